/*
 * Connects the card of a rate to the store, to analytics and to the sheet of its host. A press on
 * the card's price or details logs an event and hands sheet content to openBottomSheet; the select
 * button in that content closes the sheet and passes the rate on to goToDBook. The page and the
 * modal each bring their own host, so the card needs no knowledge of where it stands.
 */
import { detailsScreenName } from '@/analytics/screenEvents';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getNightType } from '@/store/selectors/prices';
import { getStayNights } from '@/store/selectors/stayDates';
import type { SheetContent } from '../../page/ContentSheet';
import { roomEvents, type SelectClickArea } from '../choosing/roomEvents';
import { RoomRateCard, type RoomRateCardProps } from '../rateCard/RoomRateCard';
import { priceBreakdownSheet, rateDetailsSheet, totalCostSheet } from './rateSheets';

/** The sheet of the page, or of the modal, that a rate stands on. */
export type SheetHost = {
  openBottomSheet: (sheet: SheetContent) => void;
  closeBottomSheet: () => void;
};

type BookableRateProps = SheetHost &
  Pick<
    RoomRateCardProps,
    | 'rate'
    | 'roomType'
    | 'group'
    | 'withExpanded'
    | 'isFirstRate'
    | 'goToDBook'
    | 'toggleShowMoreOptionsModal'
  > & {
    /** Its place among the rates that are shown of its group. */
    rateIndex?: number;
  };

/** The card of a rate, with the sheets that it opens. */
export const BookableRate = ({ rateIndex = 0, closeBottomSheet, ...card }: BookableRateProps) => {
  // closeBottomSheet is taken out of the props because only the sheets' buttons need it;
  // everything left in card goes on to RoomRateCard.
  const { rate, roomType, goToDBook, openBottomSheet } = card;
  // The handlers read the state from the store when pressed, so the card need not render again for
  // state that only analytics uses.
  const store = useAppStore();
  const nightType = useAppSelector(getNightType);
  const totalNights = useAppSelector(getStayNights);
  const leadsWithTotalCost = useAppSelector(({ config }) => Boolean(config.hotelsTotalCostUpfrontEnabled));

  // Returns a handler, so each sheet can report its own click area. The sheet closes first: inside
  // the modal, goToDBook also closes the modal that holds the sheet.
  const selectIn = (clickArea: SelectClickArea) => () => {
    closeBottomSheet();
    goToDBook(rate, clickArea);
  };

  const openPriceBreakdown = () => {
    roomEvents.priceBreakdownOpened(store.getState());
    openBottomSheet(
      leadsWithTotalCost
        ? totalCostSheet(rate)
        : priceBreakdownSheet(rate, selectIn('detail_rate_price_modal_book')),
    );
  };

  const openRateDetails = () => {
    roomEvents.rateDetailsOpened(store.getState(), roomType.id, rate, rateIndex);
    openBottomSheet(rateDetailsSheet(rate, roomType, selectIn('detail_rate_details_modal_book')));
  };

  return (
    <RoomRateCard
      {...card}
      nightType={nightType}
      totalNights={totalNights}
      hotelsTotalCostUpfrontEnabled={leadsWithTotalCost}
      analyticsScreen={detailsScreenName}
      openPriceBreakdown={openPriceBreakdown}
      openCheapestRateInfo={openRateDetails}
    />
  );
};
