import type { ViewStyle } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';

/** On a wide screen everything in a panel stands in one column, as wide as the calendar and the kit's fields. */
export const panelColumn = {
  width: '100%',
  maxWidth: widths.form + 2 * tokens.spacingBase,
  alignSelf: 'center',
  paddingHorizontal: tokens.spacingBase,
} as const satisfies ViewStyle;
