import { useContext, useEffect, useRef } from 'react';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getCheapestRawPrice } from '@/store/selectors/prices';
import { KnownFromList } from '../../knownFromList';
import { offerStage } from './bestOffer';
import { cheapestOfferEvents } from './cheapestOfferEvents';

/** Reports the first price that is on show, and the first that can be compared with the list's; each once. */
export const useFirstPriceReports = () => {
  const { getState } = useAppStore();
  const { dayViewPrice = 0, dayViewCheapestOfferPartnerId } = useContext(KnownFromList);
  const isOnShow = useAppSelector(state => offerStage(state) === 'offer');
  const rawPrice = useAppSelector(getCheapestRawPrice) ?? 0;
  const reported = useRef({ comparison: false, content: false });

  useEffect(() => {
    if (!isOnShow) return;
    const { comparison, content } = reported.current;
    if (!comparison && dayViewPrice > 0 && rawPrice > 0) {
      cheapestOfferEvents.priceCompared(getState(), dayViewPrice, dayViewCheapestOfferPartnerId);
      reported.current.comparison = true;
    }
    if (!content) {
      cheapestOfferEvents.contentLoaded(getState());
      reported.current.content = true;
    }
  }, [isOnShow, rawPrice, dayViewPrice, dayViewCheapestOfferPartnerId, getState]);
};
