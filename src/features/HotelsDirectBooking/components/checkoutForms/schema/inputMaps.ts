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

/** By the field's name. */
export const iOSTextContentTypeMapping: Readonly<Record<string, TextInputProps['textContentType']>> = {
  firstName: 'givenName',
  lastName: 'familyName',
  email: 'emailAddress',
  phoneNumber: 'telephoneNumber',
  cardHolderFullName: 'name',
  cardToken: 'creditCardNumber',
};

export const mapFormatToKeyboard = (format = ''): KeyboardTypeOptions | undefined => keyboardMapping[format];

/** The same for Android, which also fills in the rest of a card. */
export const autoCompleteMapping: Readonly<Record<string, TextInputProps['autoComplete']>> = {
  firstName: 'name-given',
  lastName: 'name-family',
  email: 'email',
  phoneNumber: 'tel',
  cardHolderFullName: 'name',
  cardToken: 'cc-number',
  cardExpiryDate: 'cc-exp',
  cardCVV: 'cc-csc',
  billAddressLine1: 'street-address',
  billAddressTownCity: 'postal-address-locality',
  billPostCode: 'postal-code',
};
