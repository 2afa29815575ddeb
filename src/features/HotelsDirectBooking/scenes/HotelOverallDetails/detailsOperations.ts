import type { RefObject } from 'react';
import { detailsScreenName } from '@/analytics/screenEvents';
import {
  goToGallery,
  goToHotelAmenities,
  goToHotelDetails,
  goToHotelPolicies,
  goToHotelRates,
  goToNearbyMapPlus,
  goToNewHotelReviews,
} from '@/app/navigation';
import type { FromHotelDetails } from '@/app/payloads';
import { HOTEL_DETAILS_IMAGE_DATA_SOURCE_NAME } from '@/store/constants';
import type { ScrollAnchor } from '@/store/slices/hotelStatic';
import type { ContentSheetHandle, SheetContent } from '../../components/page/ContentSheet';
import type { ViewedEventOrigin } from './detailsEvents';
import type { BedTypeSheetHandle } from './rooms/BedTypeSheet';
import type { PageScroll } from './scroll/pageScroll';

interface PageParts {
  scroll: PageScroll;
  sheet: RefObject<ContentSheetHandle | null>;
  bedTypeSheet: RefObject<BedTypeSheetHandle | null>;
  setMetaPriceConsistency: (isShown: boolean) => void;
  openCard: (roomTypeId: string) => void;
  /** Called with the page that is about to open. */
  leaveFor: (page: ViewedEventOrigin) => void;
}

/** What the sections can do with the page around them. Made once, so that none is drawn anew for it. */
export const createOperations = (page: PageParts) => {
  const opening =
    <Page>(origin: ViewedEventOrigin, goTo: (page: Page) => void) =>
    (opened: Page) => {
      page.leaveFor(origin);
      goTo(opened);
    };

  /** These pages can lead back to the rates, and need to know how far this one is scrolled. */
  const openingSubPage = <Page extends object>(
    origin: ViewedEventOrigin,
    goTo: (page: Page & FromHotelDetails) => void,
  ) => opening(origin, (opened: Page) => goTo({ ...opened, HDScrollPosition: page.scroll.getOffset() }));

  return {
    goToNewHotelReviews: openingSubPage('NewHotelReivews', goToNewHotelReviews),
    goToHotelAmenities: openingSubPage('Amenities', goToHotelAmenities),
    goToHotelPolicies: openingSubPage('HotelPolicies', goToHotelPolicies),
    goToNearbyMapPlus: openingSubPage('NearbyMapPlus', goToNearbyMapPlus),
    goToHotelRates: openingSubPage('HotelRates', goToHotelRates),
    goToHotelDetails: opening('HotelDetails', goToHotelDetails),
    goToGallery: opening('Gallery', (initialRenderIndex: number) =>
      goToGallery({
        analyticsScreen: detailsScreenName,
        initialRenderIndex,
        imageSource: HOTEL_DETAILS_IMAGE_DATA_SOURCE_NAME,
      }),
    ),

    /** Opens the card of the room type too, if one is named. */
    scrollToAnchor: (anchor: ScrollAnchor, roomTypeId?: string) => {
      if (roomTypeId) page.openCard(roomTypeId);
      page.scroll.scrollTo(anchor);
    },
    setScrollAnchor: page.scroll.setAnchor,

    openBottomSheet: (content: SheetContent) => page.sheet.current?.open(content),
    closeBottomSheet: () => page.sheet.current?.close(),
    /** The sheet in which bed types are chosen. */
    openRoomTypeBottomSheet: (height: number) => page.bedTypeSheet.current?.open(height),

    /** Shows or hides the notice on how partners' prices compare. */
    setMetaPriceConsistency: page.setMetaPriceConsistency,
  };
};

export type DetailsOperations = ReturnType<typeof createOperations>;
