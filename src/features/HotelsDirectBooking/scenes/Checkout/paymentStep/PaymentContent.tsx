/*
 * Puts together the content of the payment step: the deposit note, the reason for a refused
 * payment, the way to enter a card and the legal text. The store and the login decide between the
 * list of stored cards and a typed card. The form itself is built by the parent and only placed
 * here, and the callbacks for stored cards are handed through untouched.
 */
import type { ReactNode } from 'react';
import { Alert, StyleSheet, View } from 'react-native';
import { linkOpener } from '@/platform/linkOpener';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { PAYMENT_METHODS } from '@/store/constants';
import { useAppSelector } from '@/store/hooks';
import type { StepSchema } from '@/store/model/checkout';
import type { Rate } from '@/store/model/prices';
import { getPaymentMethod } from '../../../payment/paymentSelectors';
import { paysWithStoredCard } from '../checkoutState';
import { LegalAgreementsText } from '../legal/LegalAgreementsText';
import { SaveThisCardSwitch } from '../notices/SaveThisCardSwitch';
import type { SecurityCodeInput } from '../storedCards/SavedCardCvvInput';
import { SavedCardsListContainer } from '../storedCards/SavedCardsListContainer';
import { GuaranteeNote } from './GuaranteeNote';
import { PaymentFailureBanner } from './PaymentFailureBanner';
import { PaymentPreForm } from './PaymentPreForm';

/**
 * The address is passed through `ensureHttps` before it is opened. An invalid address and a failed
 * opening each have their own alert, so a press doesn't end without an answer.
 */
const tosLinkClicked = (url: string) =>
  linkOpener.openUrl(ensureHttps(url), {
    onInvalidUrl: () => Alert.alert(translate('hdb_open_invalid_external_link')),
    onError: () => Alert.alert(translate('hdb_open_external_link_error')),
  });

/**
 * Despite names with `get`, these take a value and return nothing: they report upwards to the
 * parent.
 */
interface StoredCardCallbacks {
  getCvvValidationResult: (isValid: boolean) => void;
  getCurrentCvvValidationInput: (input: SecurityCodeInput) => void;
  changeCreateCardStatus: (hasFinished: boolean) => void;
  changeModifiedOnPaymentError: (isUnmodified: boolean) => void;
}

interface PaymentContentProps {
  spec: StepSchema;
  rate: Rate;
  /**
   * Used only when a card is typed; with stored cards it isn't rendered.
   */
  form: ReactNode;
  isLoggedIn: boolean;
  toggleSaveThisCard: (isToBeSaved: boolean) => void;
  storedCards: StoredCardCallbacks;
}

/**
 * A card is typed into the partner's form, or chosen from those that the traveller has stored. The terms are accepted
 * either way.
 */
export const PaymentContent = (props: PaymentContentProps) => {
  // Comes from the store, so the step can change between the two branches while it is open. That
  // unmounts the other branch together with its local state, such as the switch for saving the
  // card.
  const hasStoredCards = useAppSelector(state => paysWithStoredCard(state, props.isLoggedIn));
  const legalAgreements = useAppSelector(({ checkoutData }) => checkoutData.data.legalAgreements);
  return (
    <View style={styles.content}>
      <GuaranteeNote rate={props.rate} />
      <PaymentFailureBanner />
      {hasStoredCards ? (
        <SavedCardsListContainer preForm={<PaymentPreForm spec={props.spec} />} {...props.storedCards} />
      ) : (
        <TypedCard {...props} />
      )}
      {legalAgreements && (
        <LegalAgreementsText legalAgreements={legalAgreements} onLinkClicked={tosLinkClicked} />
      )}
    </View>
  );
};

/**
 * Shows the notices in any case, but the form only while card payment is the chosen method.
 */
const TypedCard = ({ spec, form, isLoggedIn, toggleSaveThisCard }: PaymentContentProps) => {
  const paysByCard = useAppSelector(getPaymentMethod) === PAYMENT_METHODS.CardPay;
  // Needs both the configuration's permission and a login.
  const canSaveCard = useAppSelector(({ config }) => config.hotelsSaveAndRetrieveCreditCard) && isLoggedIn;
  return (
    <>
      <PaymentPreForm spec={spec} />
      {paysByCard && form}
      {canSaveCard && <SaveThisCardSwitch toggleSaveThisCard={toggleSaveThisCard} />}
    </>
  );
};

/**
 * The gap falls only between children that render something, so a note or banner that returns null
 * leaves no empty space.
 */
const styles = StyleSheet.create({ content: { gap: tokens.spacingLg } });
