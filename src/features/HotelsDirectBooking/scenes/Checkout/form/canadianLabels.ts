import { culture } from '@/platform/culture';
import { translate } from '@/shared/translations/translate';
import type { ConfigState } from '@/store/slices/config';

/** Field name → what stands in place of the partner's own words. */
export type FieldLabels = Readonly<Record<string, { label: string; requiredErrorMessage: string }>>;

const canadianLabelSettings = {
  countryCode: 'CA',
  /** As the tokeniser names the country of a card's bank. */
  countryOfIssuance: 'CAN',
  enabledLocale: ['en-GB', 'en-US'],
};

const labelled = (key: string) => ({
  label: translate(key),
  requiredErrorMessage: translate(`${key}_error_message`),
});

const canadian = (): FieldLabels => ({
  billPostCode: labelled('hdb_checkout_payment_postal_code'),
  billState: labelled('hdb_checkout_payment_province'),
});

const international = (): FieldLabels => ({
  billPostCode: labelled('hdb_checkout_payment_post_code'),
  billState: labelled('hdb_checkout_payment_state'),
});

const partnersOwn: FieldLabels = {};

/** Canadians write English, but have provinces and postal codes. */
export const hasCanadianLabels = ({ canadianPaymentLabelEnabled }: ConfigState) =>
  canadianPaymentLabelEnabled === true && canadianLabelSettings.enabledLocale.includes(culture.fullLocale);

/** Before a card has been looked at, other countries keep the partner's own words. */
export const paymentLabels = (billCountry: unknown, isCardKnown: boolean): FieldLabels => {
  if (billCountry === canadianLabelSettings.countryCode) return canadian();
  return isCardKnown ? international() : partnersOwn;
};

export const billingCountryOf = (countryOfIssuance: string | undefined, defaultCountry: unknown) =>
  countryOfIssuance === canadianLabelSettings.countryOfIssuance
    ? canadianLabelSettings.countryCode
    : defaultCountry;
