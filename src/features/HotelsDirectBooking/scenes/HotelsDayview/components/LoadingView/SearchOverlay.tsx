import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { useAppSelector } from '@/store/hooks';
import { isSearchLoading } from './isSearchLoading';

export type SearchOverlayProps = {
  /** Only the filters or the sort changed: the list itself shows that it is loading. */
  noNeedDisplayLoadingBar: boolean;
  /** What stays clear at its parent's top. */
  top?: number;
};

/**
 * Dims the results until there are some, and shows in its middle that they are being looked for. Fills its parent,
 * which leaves the search header out.
 */
export const SearchOverlay = ({
  noNeedDisplayLoadingBar,
  top = 0,
  children,
}: SearchOverlayProps & { children: ReactNode }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const isShown = useAppSelector(isSearchLoading) && !noNeedDisplayLoadingBar;
  if (!isShown) return null;
  return (
    <View accessibilityViewIsModal style={[StyleSheet.absoluteFill, styles.scrim, { top }]}>
      {children}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  scrim: {
    /** Above the floating controls, which stand before it. */
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: tokens.spacingLg,
    backgroundColor: {
      light: setOpacity(colors.colorZephBlueShade03, 0.4),
      dark: setOpacity(colors.colorBlack, 0.2),
    },
  },
});
