import { hostModule, optionalHostModule } from './hostModule';

export interface Market {
  /** Two letters in lower case, "uk" for the United Kingdom. */
  code: string;
  name: string;
  domain: string;
}

export interface CultureConstants {
  locale: string;
  /** Language and region joined by a hyphen: "en-GB". */
  fullLocale: string;
  market: Market;
  markets: Market[];
  currencyCode: string;
  currencySymbol: string;
  currencyDecimalDigits: number;
  currencyThousandsSeparator: string;
  currencyDecimalSeparator: string;
  currencySpaceBetweenAmountAndSymbol: boolean;
  currencySymbolOnLeft: boolean;
}

/** A host carries one of the two; the newer one counts. */
export const readCultureConstants = (): CultureConstants =>
  optionalHostModule<CultureConstants>('Culture') ?? hostModule<CultureConstants>('CultureBridge');
