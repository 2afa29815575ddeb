/*
 * Shows the payment step's notices on their own, then the stored-card list twice: in its ordinary
 * state and after a refused payment. For the list, SavedCards asks the checkout page's opening for
 * a prevState, Journey gets a store from it, and prepare dispatches the form options, the cards
 * and perhaps an error. PaymentStep mounts under the Provider once that is done, so the list's
 * first render already finds the sample cards in the store.
 */
import { askBackend } from '@preview/askBackend';
import { checkoutInfo } from '@preview/backend/checkoutForm';
import { openings } from '@preview/openings';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { useJourneyStore } from '@/app/useJourneyStore';
import { buildFormFromSpec } from '@/features/HotelsDirectBooking/components/checkoutForms/schema/buildFormFromSpec';
import { AcceptedCards } from '@/features/HotelsDirectBooking/scenes/Checkout/notices/AcceptedCards';
import { SaveThisCardSwitch } from '@/features/HotelsDirectBooking/scenes/Checkout/notices/SaveThisCardSwitch';
import { SecurePaymentNotice } from '@/features/HotelsDirectBooking/scenes/Checkout/notices/SecurePaymentNotice';
import { SavedCardsListContainer } from '@/features/HotelsDirectBooking/scenes/Checkout/storedCards/SavedCardsListContainer';
import { requestCulture } from '@/platform/culture';
import { checkoutPageKey } from '@/platform/screenKeys';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { setBookingError } from '@/store/actions/booking';
import { saveFormConfigOptions } from '@/store/actions/common';
import { setUpdateCardData } from '@/store/actions/payment';
import { useAppSelector } from '@/store/hooks';
import type { StoredCard } from '@/store/model/cards';
import type { PrevState } from '@/store/rootReducer';
import { getAcceptedCardsWithNetworks } from '@/store/selectors/rates';
import type { AppStore } from '@/store/types';
import { type GallerySection, Specimen } from '../Section';

/**
 * The token is built from the last four digits ('4242' gives card-4242), so two sample cards with
 * the same digits would share one token.
 */
const cardOf = (cardNetwork: string, last4Digits: string, expirationDate = '09/44'): StoredCard => ({
  token: `card-${last4Digits}`,
  cardDetails: { cardNetwork, last4Digits, expirationDate, firstName: 'Maria', lastName: 'Albuquerque' },
});
/**
 * The order follows the specimen's label: the visa expired in 01/20, then come two cards with the
 * default 09/44, and mir stands last as the one that isn't accepted. Reordering the list means
 * rewording the label.
 */
const storedCards = [
  cardOf('visa', '4242', '01/20'),
  cardOf('master-card', '5454'),
  cardOf('american-express', '0005'),
  cardOf('mir', '2204'),
];

const prepare = ({ dispatch }: AppStore, isRefused: boolean) => {
  const { steps } = checkoutInfo('staylark', requestCulture);
  // Each spec is built into a form just to obtain its field options; a form without any dispatches
  // an empty object instead of undefined.
  for (const { spec } of steps) dispatch(saveFormConfigOptions(buildFormFromSpec(spec).options.fields ?? {}));
  dispatch(setUpdateCardData({ data: { cardDetailsList: storedCards } }));
  // This error is all that sets the refused specimen apart from the ordinary one.
  if (isRefused) dispatch(setBookingError({ error: 'PAYMENT_FAILURE', errorReason: 'ERROR' }));
};

const Journey = ({ prevState, isRefused }: { prevState: PrevState; isRefused: boolean }) => {
  // The store may not be there on the first render, so both the effect and the returned tree check
  // for it.
  const { appStore } = useJourneyStore({ prevState, initializeStore: true });
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (!appStore) return;
    // The dispatches come before setIsReady because PaymentStep reads the store as soon as it
    // mounts. Nothing sets isReady back to false, so a changed store or isRefused runs prepare
    // again without hiding the tree.
    prepare(appStore, isRefused);
    setIsReady(true);
  }, [appStore, isRefused]);
  return (
    appStore &&
    isReady && (
      <Provider store={appStore}>
        <PaymentStep />
      </Provider>
    )
  );
};

/**
 * Reads the accepted cards through a selector, so it has to be mounted below Journey's Provider;
 * PaymentStep hands it to the list as an element.
 */
const PreForm = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.preForm}>
      <AcceptedCards acceptedCards={useAppSelector(getAcceptedCardsWithNetworks)} />
      <SecurePaymentNotice />
    </View>
  );
};

const PaymentStep = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [canPay, setCanPay] = useState(false);
  // Starts as true so that the list is shown at once. When the container reports false, the
  // spinner takes its place and the container unmounts, losing its local state; a later true
  // mounts it afresh.
  const [hasFinished, setHasFinished] = useState(true);
  return (
    <View style={styles.paper}>
      {hasFinished ? (
        <SavedCardsListContainer
          changeCreateCardStatus={setHasFinished}
          changeModifiedOnPaymentError={() => {}}
          getCurrentCvvValidationInput={() => {}}
          getCvvValidationResult={setCanPay}
          preForm={<PreForm />}
        />
      ) : (
        <LmrSpinner />
      )}
      <LmrText textStyle="xs">{canPay ? 'Can pay' : 'Can’t pay yet'}</LmrText>
    </View>
  );
};

const SavedCards = ({ isRefused = false }) => {
  const [prevState, setPrevState] = useState<PrevState>();
  useEffect(() => {
    // Runs once per mount, so the two stored-card specimens each ask for their own opening. Until
    // it resolves prevState is undefined and nothing is rendered.
    openings[checkoutPageKey](askBackend).then(opening => setPrevState(opening.prevState));
  }, []);
  return prevState && <Journey isRefused={isRefused} prevState={prevState} />;
};

/**
 * A fixed list, which lets Notices feed AcceptedCards without the selector that PreForm uses.
 */
const acceptedCards = ['visa', 'master-card', 'maestro', 'jcb', 'diners-club'].map(key => ({
  key,
  title: key,
}));

const Notices = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={[styles.paper, styles.preForm]}>
      <AcceptedCards acceptedCards={acceptedCards} />
      <SecurePaymentNotice />
      <SaveThisCardSwitch toggleSaveThisCard={() => {}} />
    </View>
  );
};

/**
 * Declared below the components that use it, which works because they read it while rendering,
 * after the module has been evaluated.
 */
const sheet = LmrDynamicStyleSheet.create({
  paper: { padding: tokens.spacingBase, backgroundColor: colors.backgroundColor },
  preForm: { gap: tokens.spacingLg },
});

export const paying: GallerySection = {
  title: 'Paying',
  Content: () => (
    <>
      <Specimen name="Notices around the card’s fields" stacked>
        <Notices />
      </Specimen>
      <Specimen name="Stored cards: expired, chosen, another, one that isn’t accepted" stacked>
        <SavedCards />
      </Specimen>
      <Specimen name="The same after a refused payment" stacked>
        <SavedCards isRefused />
      </Specimen>
    </>
  ),
};
