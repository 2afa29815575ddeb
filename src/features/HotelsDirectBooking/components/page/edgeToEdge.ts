import { StyleSheet } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { contentContainerPadding } from '@/shared/ui/commonStyles';

/** For a row that scrolls from edge to edge of the page, though it stands within the page's padding. */
export const edgeToEdge = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -contentContainerPadding },
  content: { gap: tokens.spacingMd, paddingHorizontal: contentContainerPadding },
});
