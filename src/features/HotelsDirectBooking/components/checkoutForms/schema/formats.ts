import { once } from 'es-toolkit/function/once';
import { isNotNil } from 'es-toolkit/predicate/isNotNil';
import { markets } from '@/platform/culture';
import { type FieldType, refine, text } from './fieldTypes';

// The formats stand ready from the app's start. What checks a value is loaded with the first form.
const rules = () => (require('./validators') as typeof import('./validators')).validators;
const cards = (): typeof import('../../../payment/cards/cardNumberRules') =>
  require('../../../payment/cards/cardNumberRules');
const checks = (): typeof import('@/services/actions/checkout') => require('@/services/actions/checkout');

const rule = (name: string, validator: 'countryCode' | 'number' | 'phone' | 'cvv') =>
  refine<string>(text, name, value => rules()[validator]()(value));

const Email = refine<string>(
  text,
  'Email',
  address => rules().email()(address) && !checks().isRefusedAddress(address),
);
const CountryCode = rule('CountryCode', 'countryCode');
const AnyNumber = rule('Number', 'number');
const Telephone = rule('Telephone', 'phone');
const CardCvv = rule('CardCvv', 'cvv');
const Nationality = refine(text, 'Nationality', isNotNil);
const CardNumber = refine<string>(text, 'CardNumber', value => cards().isCardNumber(value));
const PaymentMethod = refine(text, 'PaymentMethod', isNotNil);
const CardExpiryDate = refine<string>(text, 'CardExpiryDate', value => cards().isExpiryDate(value));
const DateOfBirth = refine(text, 'DateOfBirth', isNotNil);
const date: FieldType = { is: 'date' };

/** The markets as countries, by their names in the traveller's language. */
export const getNationalities = once(() => {
  // Android takes some ten milliseconds to make one, and `localeCompare` would do so for each comparison.
  const collator = new Intl.Collator();
  return markets.availableMarketsWithIsoCodes.sort((one, other) => collator.compare(one.name, other.name));
});

const countryCaptions = once(() =>
  Object.fromEntries(getNationalities().map(({ isoCode, name }) => [isoCode, name])),
);

/** The names are the back end's; some mean the same. */
const checkoutFormats = (): Record<string, FieldType> => ({
  email: Email,
  nationality: Nationality,
  cvv: CardCvv,
  datetext: text,
  date: text,
  time: date,
  datetime: date,
  cardTypeSelector: text,
  countrySelector: {
    is: 'choice',
    // Sorted for the first form: every start of the app would wait for it.
    get captions() {
      return countryCaptions();
    },
  },
  stateSelector: text,
  telephone: Telephone,
  phone: Telephone,
  country_code: CountryCode,
  number: AnyNumber,
  card_number: CardNumber,
  payment_methods: PaymentMethod,
  card_expiry_date: CardExpiryDate,
  cardExpiryDate: CardExpiryDate,
  dateOfBirth: DateOfBirth,
});

const registered = new Map<string, FieldType>();

/** A name can be given once: fields that are on the screen already would keep the former type. */
export const registerCustomFormat = (name: string, type: FieldType | undefined) => {
  if (!name || !type) return;
  if (registered.has(name)) throw new Error(`The format "${name}" is registered already`);
  registered.set(name, type);
};

export const registerCheckoutFormFormats = () => {
  for (const [name, type] of Object.entries(checkoutFormats())) registerCustomFormat(name, type);
};

export const typeOfFormat = (name: string): FieldType => {
  const type = registered.get(name);
  if (!type) throw new Error(`The format "${name}" isn’t registered`);
  return type;
};
