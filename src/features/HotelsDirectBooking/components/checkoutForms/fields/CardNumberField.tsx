import { Image, StyleSheet } from 'react-native';
import { PatternMask } from '@/shared/kit/PatternMask';
import { createMaskFromCardNumber, DEFAULT_CARD_MASK } from '../../../payment/cards/cardNumberRules';
import { cardPictures } from '../../../payment/cards/cardPictures';
import { getCardType } from '../../../payment/cards/getCardType';
import type { FieldProperties } from './fieldProperties';
import { TextBox } from './TextBox';

const groupDigits = (text: string) => new PatternMask(createMaskFromCardNumber(text)).mask(text);

/** One digit says too little: many brands begin with a 3 or a 6. */
const logoOf = (cardNumber: string) =>
  cardNumber.length > 1 ? cardPictures[getCardType(cardNumber) as keyof typeof cardPictures] : undefined;

/** Groups the digits as they stand on the card, and shows whose card it is. */
export const CardNumberField = ({ value, config, ...field }: FieldProperties) => {
  const number = value ?? '';
  const logo = logoOf(number);
  return (
    <TextBox
      {...field}
      // The same for all brands: another one lays the text out anew, and the caret moves while a digit is mended.
      config={{ ...config, format: 'number', mask: DEFAULT_CARD_MASK }}
      mask={groupDigits}
      trailingView={logo && <Image accessibilityIgnoresInvertColors source={logo} style={styles.logo} />}
      value={value}
    />
  );
};

const styles = StyleSheet.create({ logo: { width: 38, height: 24, resizeMode: 'contain' } });
