import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors } from '@/shared/kit/tokens';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import { isSearchLoading } from './isSearchLoading';

export type SearchOverlayProps = {
  /** From the status bar to the lower edge of the search controls, which stay free. */
  searchControlsHeight: number;
  /** Only the filters or the sort changed: the list itself shows that it is loading. */
  noNeedDisplayLoadingBar: boolean;
};

/** Dims the results until there are some, and shows in its middle that they are being looked for. */
export const SearchOverlay = ({
  searchControlsHeight,
  noNeedDisplayLoadingBar,
  children,
}: SearchOverlayProps & { children: (isMoving: boolean) => ReactNode }) => {
  const isShown = useSelector(isSearchLoading) && !noNeedDisplayLoadingBar;
  // What is there from the first drawing stands still; only what comes up later moves.
  const [hasBeenHidden, setHasBeenHidden] = useState(!isShown);
  if (!isShown && !hasBeenHidden) setHasBeenHidden(true);
  if (!isShown) return null;
  return <Dimmed searchControlsHeight={searchControlsHeight}>{children(hasBeenHidden)}</Dimmed>;
};

type DimmedProps = Pick<SearchOverlayProps, 'searchControlsHeight'> & { children: ReactNode };

const Dimmed = ({ searchControlsHeight, children }: DimmedProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <View style={[styles.scrim, { top: getStatusBarHeight() + searchControlsHeight }]} />
      <View pointerEvents="none" style={styles.middle}>
        {children}
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  scrim: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    backgroundColor: {
      light: setOpacity(colors.colorZephBlueShade03, 0.4),
      dark: setOpacity(colors.colorBlack, 0.2),
    },
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
