/*
 * Stacks the choice of payment method, the accepted cards and the notice about encryption. The
 * cards are left out when another method is chosen or when the step's schema has a card type
 * selector.
 */
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { PAYMENT_METHODS } from '@/store/constants';
import { useAppSelector } from '@/store/hooks';
import type { StepSchema } from '@/store/model/checkout';
import { getAcceptedCardsWithNetworks } from '@/store/selectors/rates';
import { getPaymentMethod } from '../../../payment/paymentSelectors';
import { AcceptedCards } from '../notices/AcceptedCards';
import { SecurePaymentNotice } from '../notices/SecurePaymentNotice';
import { PaymentMethods } from './PaymentMethods';

/** What to know before typing a card. */
export const PaymentPreForm = ({ spec }: { spec: StepSchema }) => {
  // The selector that `useBuiltForm` also uses for the fields, so the logos and the form go by the
  // same cards.
  const acceptedCards = useAppSelector(getAcceptedCardsWithNetworks);
  const paysByCard = useAppSelector(getPaymentMethod) === PAYMENT_METHODS.CardPay;
  // Such a field lists the cards itself.
  const hasCardChoice = spec.properties?.cardTypeCode?.format === 'cardTypeSelector';
  return (
    <View style={styles.notices}>
      <PaymentMethods />
      {paysByCard && !hasCardChoice && <AcceptedCards acceptedCards={acceptedCards} />}
      <SecurePaymentNotice />
    </View>
  );
};

/**
 * `PaymentMethods` may render nothing, and then adds no gap either.
 */
const styles = StyleSheet.create({ notices: { gap: tokens.spacingBase } });
