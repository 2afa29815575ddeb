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

/** The newer module gives its constants through a call, the older one carries them as fields. */
interface CultureModule extends CultureConstants {
  getConstants?(): CultureConstants;
}

export const readCultureConstants = (): CultureConstants => {
  const module = optionalHostModule<CultureModule>('Culture') ?? hostModule<CultureModule>('CultureBridge');
  return module.getConstants?.() ?? module;
};
