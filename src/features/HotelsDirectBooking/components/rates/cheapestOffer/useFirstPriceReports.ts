import { useContext } from 'react';
import { useOnce } from '@/shared/kit/useOnce';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getCheapestRawPrice } from '@/store/selectors/prices';
import { KnownFromList } from '../knownFromList';
import { offerStage } from './bestOffer';
import { cheapestOfferEvents } from './cheapestOfferEvents';

/** Reports the first price that is on show, and the first that can be compared with the list's; each once. */
export const useFirstPriceReports = () => {
  const { getState } = useAppStore();
  const { dayViewPrice = 0, dayViewCheapestOfferPartnerId } = useContext(KnownFromList);
  const isOnShow = useAppSelector(state => offerStage(state) === 'offer');
  const rawPrice = useAppSelector(getCheapestRawPrice) ?? 0;

  useOnce(isOnShow && dayViewPrice > 0 && rawPrice > 0, () =>
    cheapestOfferEvents.priceCompared(getState(), dayViewPrice, dayViewCheapestOfferPartnerId),
  );
  useOnce(isOnShow, () => cheapestOfferEvents.contentLoaded(getState()));
};
