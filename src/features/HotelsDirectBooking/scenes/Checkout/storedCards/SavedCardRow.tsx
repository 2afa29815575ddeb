/*
 * Draws one stored card as a row: checkbox, logo, number, description and, if the card is
 * selectable, a chevron that leads to its details. It holds no state of its own: whether the card
 * is chosen comes in through the props, and presses go out through onChoose and onEdit. The
 * description and the selectability are both judged by the same accepted brands.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrCheckbox } from '@/shared/kit/LmrCheckbox';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { StoredCard } from '@/store/model/cards';
import {
  type AcceptedBrands,
  brandOfNetwork,
  checkAcceptedCard,
  isSelectableCard,
} from '../../../payment/cards/cardChoice';
import { isCardExpired } from '../../../payment/cards/cardNumberRules';
import { CardLogo } from './CardLogo';
import { maskedNumber } from './maskedNumber';

interface SavedCardRowProps {
  card: StoredCard;
  isChosen: boolean;
  acceptedBrands: AcceptedBrands;
  /**
   * Called by the checkbox and by a press on the area beside it, so it must bear being called for
   * a card that is already chosen.
   */
  onChoose: () => void;
  onEdit: () => void;
}

/** Until when a card is good, or why it can't pay. */
const getCardDesc = (card: StoredCard, acceptedBrands: AcceptedBrands): string => {
  // An undefined date becomes an empty string, so that the function has a string to return.
  const { expirationDate = '' } = card.cardDetails;
  // This comes before the expiry: a card that is both unsupported and expired is described as
  // unsupported, since a new date wouldn't help it.
  if (!checkAcceptedCard(card, acceptedBrands)) return translate('hdb_payment_details_card_not_supported');
  return isCardExpired(expirationDate)
    ? translate('hdb_hotels_checkout_payment__card_expired', expirationDate)
    : expirationDate;
};

export const SavedCardRow = ({ card, isChosen, acceptedBrands, onChoose, onEdit }: SavedCardRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // One answer rules the checkbox, the press area, the faded look and the chevron. A card that
  // isn't selectable therefore can't be opened for editing from its row either.
  const isSelectable = isSelectableCard(card, acceptedBrands);
  const number = maskedNumber(card);
  const description = getCardDesc(card, acceptedBrands);
  // For a screen reader the checkbox speaks for the row, with number and description as its label.
  // The touchable beside it is marked as not accessible and calls the same onChoose.
  return (
    <View style={styles.row}>
      <LmrCheckbox
        accessibilityLabel={`${number}, ${description}`}
        checked={isChosen}
        disabled={!isSelectable}
        onChange={onChoose}
        testID="card-check-box"
      />
      <LmrTouchable
        accessible={false}
        disabled={!isSelectable}
        onPress={onChoose}
        style={styles.card}
        testID="card-check-box-press"
      >
        <CardLogo brand={brandOfNetwork(card.cardDetails.cardNetwork)} isDisabled={!isSelectable} />
        <View style={styles.texts}>
          <LmrText style={[styles.number, !isSelectable && styles.disabled]} weight="emphasized">
            {number}
          </LmrText>
          <LmrText
            numberOfLines={1}
            style={[styles.description, !isSelectable && styles.disabled]}
            textStyle="sm"
          >
            {description}
          </LmrText>
        </View>
      </LmrTouchable>
      {isSelectable && (
        <LmrIconButton
          accessibilityLabel={`${translate('hdb_edit_card_label_card_details')}, ${number}`}
          icon="chevron-right"
          iconStyle={styles.chevron}
          onPress={onEdit}
          small
          style={styles.edit}
        />
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingBase },
  card: {
    flex: 1,
    minHeight: 72,
    paddingVertical: tokens.spacingMd,
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingBase,
  },
  texts: { flex: 1 },
  number: { lineHeight: tokens.lineHeightBase },
  description: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  disabled: { color: colors.textQuaternaryColor },
  /** The chevron itself ends where the fields end. */
  edit: { marginEnd: -reachAround(tokens.spacingBase) },
  chevron: { color: ink.colorZephGrayTint03 },
});
