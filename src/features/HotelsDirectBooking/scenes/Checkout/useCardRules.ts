import { useContext, useLayoutEffect } from 'react';
import { PageInFront } from '@/shared/kit/pageInFront';
import { useAppSelector } from '@/store/hooks';
import { getAcceptedCardsWithNetworks, selectDBookPartnerName } from '@/store/selectors/rates';
import { setCardRules } from '../../components/checkoutForms/fields/checkoutKinds';

/** The card fields of all checkouts share these rules: they are those of the checkout in front. */
export const useCardRules = () => {
  const acceptedCards = useAppSelector(getAcceptedCardsWithNetworks);
  const partnerName = useAppSelector(selectDBookPartnerName) ?? '';
  const isInFront = useContext(PageInFront);
  useLayoutEffect(() => {
    if (isInFront) setCardRules({ acceptedCards: acceptedCards.map(({ key }) => key), partnerName });
  }, [isInFront, acceptedCards, partnerName]);
};
