import type { ViewStyle } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';

/** On a wide screen lines of text stay short enough to be read with ease. */
export const readingColumn = {
  width: '100%',
  maxWidth: widths.text + 2 * tokens.spacingBase,
  alignSelf: 'center',
  paddingHorizontal: tokens.spacingBase,
} as const satisfies ViewStyle;
