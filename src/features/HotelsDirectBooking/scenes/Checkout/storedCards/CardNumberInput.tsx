import { StyleSheet, View } from 'react-native';
import { PatternMask } from '@/shared/kit/PatternMask';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import { getAcceptedCardsWithNetworks, selectDBookPartnerName } from '@/store/selectors/rates';
import { isAcceptedBrand } from '../../../payment/cards/cardChoice';
import { DEFAULT_CARD_MASK, isCardNumber } from '../../../payment/cards/cardNumberRules';
import { getCardType } from '../../../payment/cards/getCardType';
import { CardEntry } from './CardEntry';
import type { CardInputProps } from './CardFieldInput';
import { CardLogo } from './CardLogo';
import { errorMessageOf, getCardFieldOptions } from './cardFields';
import { useCheckedText } from './useCheckedText';

const pattern = new PatternMask(DEFAULT_CARD_MASK);

/** One digit says too little: many brands begin with a 3 or a 6. */
const brandOf = (cardNumber: string) => (cardNumber.length > 1 && getCardType(cardNumber)) || '';

/** The number of a card that the partner takes. */
export const CardNumberInput = ({ focusService, onChange }: CardInputProps) => {
  const options = useAppSelector(state => getCardFieldOptions(state, 'cardToken'));
  const acceptedBrands = useAppSelector(getAcceptedCardsWithNetworks).map(({ key }) => key);
  const partnerName = useAppSelector(selectDBookPartnerName);
  const isAccepted = (number: string) => isAcceptedBrand(getCardType(number), acceptedBrands);

  const entry = useCheckedText({
    accepts: number => isAccepted(number) && isCardNumber(number),
    message: errorMessageOf(options),
    // Otherwise the owner of a card that isn't accepted would look for a typing error.
    objection: number =>
      isCardNumber(number) && !isAccepted(number)
        ? translate('hdb_cardTypeError_remindInfo', partnerName)
        : undefined,
    mask: typed => pattern.mask(typed),
    isMasked: true,
    onReport: onChange,
  });
  return (
    <CardEntry
      {...entry}
      accessoryView={
        <View style={styles.logo}>
          <CardLogo brand={brandOf(entry.value)} />
        </View>
      }
      autoFocus
      config={{ format: 'number', focusService }}
      // A pasted number may bring blanks of its own: cut to this length, it would lose digits.
      maxLength={entry.value ? DEFAULT_CARD_MASK.length : undefined}
      name="cardToken"
      options={options}
    />
  );
};

const styles = StyleSheet.create({ logo: { marginEnd: tokens.spacingMd } });
