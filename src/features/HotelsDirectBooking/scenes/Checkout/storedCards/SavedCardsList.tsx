/*
 * Lists the stored cards with a security code input under the chosen one, and a button to add
 * another card. The choice and the typed codes go through useCardChoice, which also receives the
 * callback for whether the card can pay. Whoever handles the press on Book gets one target at a
 * time: the chosen card's code input or, without a chosen card, the add button.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { StoredCard } from '@/store/model/cards';
import { brandOfNetwork, cardsOnShow } from '../../../payment/cards/cardChoice';
import { SavedCardCvvInput, type SecurityCodeInput } from './SavedCardCvvInput';
import { SavedCardRow } from './SavedCardRow';
import { useCardChoice } from './useCardChoice';

interface SavedCardsListProps {
  getCvvValidationResult: (isValid: boolean) => void;
  /**
   * A function that is new at each render makes the effects here and in SavedCardCvvInput run
   * again, and hand over the input anew.
   */
  getCurrentCvvValidationInput: (input: SecurityCodeInput) => void;
  /** Without a card, to add one. */
  openDetailsModal: (card?: StoredCard) => void;
}

/** The traveller's cards: one of them pays, once its security code is typed. */
export const SavedCardsList = ({
  getCvvValidationResult,
  getCurrentCvvValidationInput,
  openDetailsModal,
}: SavedCardsListProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { cards, acceptedBrands, chosenToken, changeSelectedCard, updatePaymentCvv } =
    useCardChoice(getCvvValidationResult);
  // Keeps the token that was chosen when the list was mounted. cardsOnShow gets this one and not
  // the current choice, so ticking another card doesn't change what it is asked for.
  const [tokenAtFirst] = useState(chosenToken);

  const addButton = useRef<View>(null);
  // Without a choice showCvv is false in each row, so no code input hands itself over and the
  // effect below has to do it.
  const hasChoice = chosenToken !== undefined;
  useEffect(() => {
    // All have expired, say: only another card leads on.
    if (!hasChoice) getCurrentCvvValidationInput({ blur: () => {}, field: addButton.current });
  }, [hasChoice, getCurrentCvvValidationInput]);

  return (
    <View>
      <LmrText accessibilityRole="header" style={styles.title} textStyle="lg" weight="emphasized">
        {translate('hdb_hotels_checkout_payment_section_title')}
      </LmrText>
      <LmrText style={styles.warning} textStyle="sm">
        {translate('hdb_card_fee_warning')}
      </LmrText>
      {cardsOnShow(cards, tokenAtFirst).map(card => {
        // Compares tokens, not objects, so a card that was loaded again still counts as the chosen
        // one.
        const isChosen = card.token === chosenToken;
        // The code input stays mounted under a card that isn't chosen and merely shows nothing,
        // which is how a code outlasts a look at another card. The token as key ties that state to
        // the card and not to its place in the list.
        return (
          <Fragment key={card.token}>
            <Rule />
            <SavedCardRow
              acceptedBrands={acceptedBrands}
              card={card}
              isChosen={isChosen}
              onChoose={() => changeSelectedCard(card)}
              onEdit={() => openDetailsModal(card)}
            />
            <View style={styles.securityCode}>
              <SavedCardCvvInput
                cardType={brandOfNetwork(card.cardDetails.cardNetwork)}
                getCurrentCvvValidationInput={getCurrentCvvValidationInput}
                onChange={(code, isValid) => updatePaymentCvv(card, code, isValid)}
                showCvv={isChosen}
              />
            </View>
          </Fragment>
        );
      })}
      <Rule />
      <LmrTextButton
        ref={addButton}
        // It is high enough, and would take the lower edge of the last card.
        hitSlop={0}
        icon="plus"
        onPress={() => openDetailsModal()}
        style={styles.add}
        textProps={{ textStyle: 'base' }}
        title={translate('hdb_hotels_checkout_form_add_card')}
      />
    </View>
  );
};

/** Beside the checkbox, under the card's logo. */
const INDENT = 24 + tokens.spacingBase;

const sheet = LmrDynamicStyleSheet.create({
  title: { lineHeight: tokens.lineHeightLg },
  warning: {
    marginTop: tokens.spacingSm,
    marginBottom: tokens.spacingBase,
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightSm,
  },
  securityCode: { marginStart: INDENT },
  add: { minHeight: 56 },
});
