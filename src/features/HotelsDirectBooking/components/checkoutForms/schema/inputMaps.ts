import type { KeyboardTypeOptions, TextInputProps } from 'react-native';

/** By the field's format. Its text isn't capitalised either. */
export const keyboardMapping: Readonly<Record<string, KeyboardTypeOptions>> = {
  number: 'numeric',
  email: 'email-address',
  dateOfBirth: 'phone-pad',
  cvv: 'numeric',
  cardCvv: 'numeric',
  date: 'numeric',
  datetext: 'numeric',
  telephone: 'phone-pad',
  phoneNumber: 'numeric',
  country_code: 'phone-pad',
  card_expiry_date: 'numeric',
  cardExpiryDate: 'numeric',
  phone: 'numeric',
};

/** Keyboards without a return key on iOS. */
export const numericTypes: readonly (KeyboardTypeOptions | undefined)[] = ['numeric', 'phone-pad'];

/** What iOS fills in, by the field's name. Nothing for a security code: no keyboard or password manager may keep it. */
export const iOSTextContentTypeMapping: Readonly<Record<string, TextInputProps['textContentType']>> = {
  firstName: 'givenName',
  lastName: 'familyName',
  email: 'emailAddress',
  phoneNumber: 'telephoneNumber',
  cardHolderFullName: 'name',
  cardToken: 'creditCardNumber',
  cardExpiryDate: 'creditCardExpiration',
  billAddressLine1: 'streetAddressLine1',
  billAddressLine2: 'streetAddressLine2',
  billAddressTownCity: 'addressCity',
  billPostCode: 'postalCode',
};

export const mapFormatToKeyboard = (format = ''): KeyboardTypeOptions | undefined => keyboardMapping[format];

/** The same for Android. */
export const autoCompleteMapping: Readonly<Record<string, TextInputProps['autoComplete']>> = {
  firstName: 'name-given',
  lastName: 'name-family',
  email: 'email',
  phoneNumber: 'tel',
  cardHolderFullName: 'name',
  cardToken: 'cc-number',
  cardExpiryDate: 'cc-exp',
  billAddressLine1: 'street-address',
  billAddressLine2: 'postal-address-extended',
  billAddressTownCity: 'postal-address-locality',
  billPostCode: 'postal-code',
};
