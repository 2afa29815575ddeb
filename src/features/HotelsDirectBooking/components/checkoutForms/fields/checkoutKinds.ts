import { translate } from '@/shared/translations/translate';
import { type AcceptedBrands, isAcceptedBrand } from '../../../payment/cards/cardChoice';
import { getExpectedCvvLength, isCardNumber } from '../../../payment/cards/cardNumberRules';
import { getCardType } from '../../../payment/cards/getCardType';
import { refine, text } from '../schema/fieldTypes';
import { registerCustomFormat } from '../schema/formats';

interface CardRules {
  acceptedCards: AcceptedBrands;
  partnerName: string;
}

let rules: CardRules = { acceptedCards: [], partnerName: '' };
let expectedCvvLength: number | null = null;

/** Of the rate that is being booked. */
export const setCardRules = (newRules: CardRules) => {
  rules = newRules;
};

const isAccepted = (cardNumber: string) => isAcceptedBrand(getCardType(cardNumber), rules.acceptedCards);

const checkCardNumber = (cardNumber: string) => {
  expectedCvvLength = getExpectedCvvLength(cardNumber);
  return isAccepted(cardNumber) && isCardNumber(cardNumber);
};

/** A right number of a wrong card: its owner would look for a mistake in the digits. */
const explainCard = (cardNumber: string) =>
  isCardNumber(cardNumber) && !isAccepted(cardNumber)
    ? translate('hdb_cardTypeError_remindInfo', rules.partnerName)
    : undefined;

const checkSecurityCode = (code: string) => (expectedCvvLength === 3 ? /^\d{3}$/ : /^\d{3,4}$/).test(code);

/** Chinese numbers have a length of their own; elsewhere six digits will do. */
const checkPhoneNumber = (number: string) =>
  number.startsWith('+86') ? /^\+86(0\d{7,11}|[1-9]\d{7,10})$/.test(number) : /\d{6,}$/.test(number);

let isRegistered = false;

/** Formats that only a checkout knows. */
export const registerCheckoutKinds = () => {
  if (isRegistered) return;
  isRegistered = true;
  registerCustomFormat('cardNumber', refine(text, 'CardNumber', checkCardNumber, { message: explainCard }));
  registerCustomFormat('cardCvv', refine(text, 'CardCvv', checkSecurityCode));
  registerCustomFormat('phoneNumber', refine(text, 'LmrTelephone', checkPhoneNumber));
};
