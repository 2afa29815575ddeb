import { useLayoutEffect } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getAcceptedCardsWithNetworks, selectDBookPartnerName } from '@/store/selectors/rates';
import { setCardRules } from '../../components/checkoutForms/fields/checkoutKinds';

/** Tells the card fields what the chosen rate's partner takes. */
export const useCardRules = () => {
  const acceptedCards = useAppSelector(getAcceptedCardsWithNetworks);
  const partnerName = useAppSelector(selectDBookPartnerName) ?? '';
  useLayoutEffect(() => {
    setCardRules({ acceptedCards: acceptedCards.map(({ key }) => key), partnerName });
  }, [acceptedCards, partnerName]);
};
