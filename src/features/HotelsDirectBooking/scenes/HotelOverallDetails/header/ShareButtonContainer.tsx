/*
 * Connects the share button to the store. The button stays disabled until there is a cheapest
 * price other than zero; a press reports the event, then opens the share page with the query as it
 * is in the store at that moment.
 */
import { goToHotelDetailShare } from '@/app/navigation';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getCheapestRawPrice } from '@/store/selectors/prices';
import { getAdults, getRooms } from '@/store/selectors/stayDates';
import { detailsEvents } from '../detailsEvents';
import type { HeaderGround } from './headerColors';
import { ShareButton } from './ShareButton';

/** Hands the hotel to the host's share page, with the traveller's days and guests. */
export const ShareButtonContainer = ({ ground }: { ground: HeaderGround }) => {
  const store = useAppStore();
  const hasPrice = useAppSelector(state => Boolean(getCheapestRawPrice(state)));

  const share = () => {
    const state = store.getState();
    const { queryParameters } = state;
    const { trafficSource = '', childrenAges = '' } = queryParameters;
    detailsEvents.sharePressed(queryParameters);
    // The fields after the spread must stay there to win over the query's own: adults '2' goes out
    // as 2, and a missing traffic source as an empty text.
    goToHotelDetailShare({
      ...queryParameters,
      // Those of a link are texts.
      adults: Number(getAdults(state)),
      rooms: Number(getRooms(state)),
      trafficSource,
      childrenAges,
      navigationStartTimestamp: Date.now(),
    });
  };

  return <ShareButton enabled={hasPrice} ground={ground} onPress={share} />;
};
