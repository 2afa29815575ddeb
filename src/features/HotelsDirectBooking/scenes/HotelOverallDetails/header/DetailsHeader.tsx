import { useMemo, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { shallowEqual } from 'react-redux';
import { tokens } from '@/shared/kit/tokens';
import { headerBarHeight } from '@/shared/ui/commonStyles';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { getHotelName } from '@/store/selectors/hotelContent';
import type { ScrollAnchor } from '@/store/slices/hotelStatic';
import { anchorTabs, tabInView } from '../scroll/anchorTabs';
import { GALLERY_HEIGHT } from '../scroll/galleryHeight';
import type { PageScroll } from '../scroll/pageScroll';
import { type AnchorTab, HotelDetailsHeaderBar } from './HotelDetailsHeaderBar';

type DetailsHeaderProps = {
  scroll: PageScroll;
  isLoaded: boolean;
  onPressNavigator: (anchorName: ScrollAnchor) => void;
};

const NO_TABS: AnchorTab[] = [];

/** Scrolled this far, the header no longer lies on the photos, and needs a ground of its own. */
const endOfPhoto = () => GALLERY_HEIGHT - tokens.spacingLg - getStatusBarHeight() - headerBarHeight;

/** The places to scroll to that the page has at the moment. */
const shownAnchors = ({ hotelStatic }: RootState) =>
  (Object.keys(hotelStatic.scrollAnchors) as ScrollAnchor[]).filter(
    anchor => hotelStatic.scrollAnchors[anchor],
  );

/** Follows the scrolling. It is drawn anew only when that changes its look, not at every step. */
export const DetailsHeader = ({ scroll, isLoaded, onPressNavigator }: DetailsHeaderProps) => {
  const hotelName = useAppSelector(getHotelName) ?? '';
  const anchors = useAppSelector(shownAnchors, shallowEqual);
  const tabs = useMemo(() => anchorTabs(anchors), [anchors]);
  const isPastPhoto = useSyncExternalStore(scroll.subscribe, () => scroll.getOffset() >= endOfPhoto());
  const selected = useSyncExternalStore(scroll.subscribe, () =>
    tabInView(tabs, scroll.getPlaces(), scroll.getOffset()),
  );

  const shadedGround = isLoaded ? 'photo' : 'placeholder';
  const groundOfTop = Platform.OS === 'ios' ? 'circles' : shadedGround;
  return (
    <HotelDetailsHeaderBar
      hotelName={hotelName}
      ground={isPastPhoto ? 'bar' : groundOfTop}
      navigators={selected ? tabs : NO_TABS}
      selectedNavItem={selected?.name ?? ''}
      onPressNavigator={onPressNavigator}
    />
  );
};
