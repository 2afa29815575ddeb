/*
 * Shows a full-screen form for one card and saves what was entered. The inputs report to
 * useCardEntries, which says whether the entries are complete and does the saving. The button at
 * the end and the device's back button share one delayed path that closes the modal first and
 * saves afterwards, whereas the arrow in the header closes it without asking for a save. Through
 * changeCreateCardStatus the owner learns when saving begins and ends.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { type ReactNode, useContext, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { useLatest } from '@/shared/kit/useLatest';
import { translate } from '@/shared/translations/translate';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { useAppSelector } from '@/store/hooks';
import type { StoredCard } from '@/store/model/cards';
import { getHotelName } from '@/store/selectors/hotelContent';
import { createFocusService } from '../../../components/checkoutForms/fields/focusService';
import { panelColumn } from '../../../components/page/panelColumn';
import { brandOfNetwork } from '../../../payment/cards/cardChoice';
import { CheckoutAlert } from '../CheckoutAlert';
import { SaveThisCardSwitch } from '../notices/SaveThisCardSwitch';
import { CardFieldInput } from './CardFieldInput';
import { CardLogo } from './CardLogo';
import { CardNumberInput } from './CardNumberInput';
import { maskedNumber } from './maskedNumber';
import { useCardEntries } from './useCardEntries';

interface CardDetailsModalProps {
  showCardDetailsModal: boolean;
  /**
   * Called before the save starts, or by the header's arrow without one, so it tells nothing about
   * whether a card was stored.
   */
  closeDetailsModal: () => void;
  /** The card to change; without one, a card is added. */
  editCard?: StoredCard;
  /**
   * Drawn above the card fields, and only when a card is added; together with editCard it is left
   * out.
   */
  preForm: ReactNode;
  /** The list of stored cards is full. */
  isReachLimit: boolean;
  /**
   * Gets false right before the modal closes to save, and true once save has answered, whether it
   * worked or not. Incomplete entries lead to neither call.
   */
  changeCreateCardStatus: (hasFinished: boolean) => void;
}

/** Presses in quick succession save once, after the last of them. */
const SAVE_DELAY = 500;

/**
 * Stands where the number input would be, since a stored card keeps its number here and only its
 * expiry date and names can be edited.
 */
const StoredCardLine = ({ card }: { card: StoredCard }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.storedCard}>
      <CardLogo brand={brandOfNetwork(card.cardDetails.cardNetwork)} />
      <LmrText weight="emphasized">{maskedNumber(card)}</LmrText>
      <LmrText style={styles.expiry} textStyle="sm">
        {card.cardDetails.expirationDate}
      </LmrText>
    </View>
  );
};

/**
 * Where a card is added, or a stored one changed. Give it a new `key` at each opening, so that it forgets the last
 * entries.
 */
export const CardDetailsModal = ({
  showCardDetailsModal,
  closeDetailsModal,
  editCard,
  preForm,
  isReachLimit,
  changeCreateCardStatus,
}: CardDetailsModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const hotelName = useAppSelector(getHotelName);
  // Passed as a function, so that React calls it only for the initial state. The inputs share this
  // one service through all renders, apart from the one that the step's own form uses.
  const [focusService] = useState(createFocusService);
  // updateCardData takes the name of an entry and returns the handler for it:
  // updateCardData('firstName') is what the first name input calls on a change.
  const { entries, isComplete, updateCardData, toggleSaveThisCard, save } = useCardEntries(editCard);
  // Decides the whole layout: adding brings the number input, preForm and the switch for saving,
  // editing just the masked number above the other fields.
  const isCardAdd = editCard === undefined;
  const alert = useContext(CheckoutAlert);

  // Kept in a ref because the debounced function below is created once. Calling the closure
  // directly, it would go on using isComplete and save as they were at the first render.
  const closeModal = useLatest(async () => {
    // The button is disabled until the entries are complete, but the device's back button isn't,
    // and an entry can still change during the delay. In these cases the modal stays open and
    // nothing is saved.
    if (!isComplete) return;
    // Comes before the closing, so that the owner already waits when the modal goes. Should this
    // unmount the modal, the rest still runs, as it sets no state of its own.
    changeCreateCardStatus(false);
    closeDetailsModal();
    const isSaved = await save();
    // Comes before the alert and after a failed save, too, or the owner would go on waiting behind
    // the message.
    changeCreateCardStatus(true);
    // Otherwise the card chosen before would pay, and nobody would know.
    if (!isSaved) alert(translate('hdb_something_went_wrong'), translate('hdb_working_hard_to_fix'));
  });
  // Created once, because a new debounce at each render would have a timer of its own, and two
  // presses with a render between them would save twice. Presses at 0 and 300 ms lead to a single
  // call at 800 ms.
  const [debouncedCloseModal] = useState(() => debounce(() => closeModal.current(), SAVE_DELAY));

  return (
    <FullScreenModal
      animationIn="fadeIn"
      animationOut="fadeOut"
      isVisible={showCardDetailsModal}
      onBackButtonPress={debouncedCloseModal}
    >
      <HeaderBar bottomLine leftButton={{ icon: 'back', onPress: closeDetailsModal }} titleText={hotelName} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      >
        {isCardAdd && preForm && (
          <>
            <View style={styles.section}>{preForm}</View>
            <View style={styles.band} />
          </>
        )}
        <View style={styles.section}>
          <LmrText accessibilityRole="header" style={styles.title} textStyle="lg" weight="emphasized">
            {translate('hdb_edit_card_label_card_details')}
          </LmrText>
          {isCardAdd ? (
            <CardNumberInput focusService={focusService} onChange={updateCardData('cardToken')} />
          ) : (
            <StoredCardLine card={editCard} />
          )}
          <CardFieldInput
            focusService={focusService}
            initialText={entries.expirationDate.text}
            inputType="cardExpiryDate"
            onChange={updateCardData('expirationDate')}
          />
          <CardFieldInput
            focusService={focusService}
            initialText={entries.firstName.text}
            inputType="firstName"
            onChange={updateCardData('firstName')}
          />
          <CardFieldInput
            focusService={focusService}
            initialText={entries.lastName.text}
            inputType="lastName"
            isLastElement
            onChange={updateCardData('lastName')}
          />
        </View>
        <View style={styles.band} />
        {isCardAdd && (
          <>
            <View style={styles.section}>
              <SaveThisCardSwitch toggleSaveThisCard={toggleSaveThisCard} />
              {isReachLimit && (
                <LmrText style={styles.limit} weight="emphasized">
                  {translate('hdb_hotels_checkout_form_card_reach_limit')}
                </LmrText>
              )}
            </View>
            <View style={styles.band} />
          </>
        )}
        <View style={styles.section}>
          <LmrButton
            disabled={!isComplete}
            large
            onPress={debouncedCloseModal}
            title={translate('LABEL_CARHIRE_DBOOK_BookingSuccess_CloseButton')}
          />
        </View>
      </ScrollView>
    </FullScreenModal>
  );
};

/**
 * Serves both components above. In section, what follows the spread wins over a key of the same
 * name in panelColumn, so the order matters.
 */
const sheet = LmrDynamicStyleSheet.create({
  section: { ...panelColumn, paddingVertical: tokens.spacingLg },
  band: { height: tokens.spacingMd, backgroundColor: colors.backgroundSecondaryColor },
  title: { marginBottom: tokens.spacingBase, lineHeight: tokens.lineHeightLg },
  storedCard: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    marginBottom: tokens.spacingLg,
    paddingVertical: tokens.spacingBase,
    borderTopWidth: tokens.borderSizeSm,
    borderBottomWidth: tokens.borderSizeSm,
    borderColor: colors.lineColor,
  },
  expiry: { color: colors.textSecondaryColor },
  limit: { marginTop: tokens.spacingBase, lineHeight: tokens.lineHeightBase },
});
