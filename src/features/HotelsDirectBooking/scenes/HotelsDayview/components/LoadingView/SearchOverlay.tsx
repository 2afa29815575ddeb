import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { isSearchLoading } from './isSearchLoading';

export type SearchOverlayProps = {
  /** Only the filters or the sort changed: the list itself shows that it is loading. */
  noNeedDisplayLoadingBar: boolean;
};

/**
 * Dims the results until there are some, and shows in its middle that they are being looked for. Fills its parent,
 * which leaves the search header out.
 */
export const SearchOverlay = ({
  noNeedDisplayLoadingBar,
  children,
}: SearchOverlayProps & { children: (isMoving: boolean) => ReactNode }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const isShown = useSelector(isSearchLoading) && !noNeedDisplayLoadingBar;
  // What is there from the first drawing stands still; only what comes up later moves.
  const [hasBeenHidden, setHasBeenHidden] = useState(!isShown);
  if (!isShown && !hasBeenHidden) setHasBeenHidden(true);
  if (!isShown) return null;
  return <View style={[StyleSheet.absoluteFill, styles.scrim]}>{children(hasBeenHidden)}</View>;
};

const sheet = LmrDynamicStyleSheet.create({
  scrim: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: tokens.spacingLg,
    backgroundColor: {
      light: setOpacity(colors.colorZephBlueShade03, 0.4),
      dark: setOpacity(colors.colorBlack, 0.2),
    },
  },
});
