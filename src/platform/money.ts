import { culture, markets } from './culture';

export const getSymbol = (code?: string | null): string => {
  if (!code || code === culture.currencyCode) return culture.currencySymbol;
  // The host's record names the symbols of other currencies too, each under the currency's code.
  const symbol = (culture as Readonly<Record<string, unknown>>)[code];
  return typeof symbol === 'string' && symbol !== '' ? symbol : code;
};

const WITHOUT_DECIMALS = 'BIF CLP DJF GNF ISK JPY KMF KRW PYG RWF UGX UYI VND VUV XAF XOF XPF';
const WITH_THREE_DECIMALS = 'BHD IQD JOD KWD LYD OMR TND';

/** Of a booking's currency, say, which needn't be the traveller's: yen have none, and dollars keep their cents. */
const decimalDigitsOf = (code?: string | null): number => {
  if (!code || code === culture.currencyCode) return culture.currencyDecimalDigits;
  if (WITHOUT_DECIMALS.includes(code)) return 0;
  return WITH_THREE_DECIMALS.includes(code) ? 3 : 2;
};

const groupThousands = (digits: string) =>
  digits.replace(/\B(?=(\d{3})+$)/g, culture.currencyThousandsSeparator);

/** An amount in the traveller's format, in their currency unless another is named: "£1,234.50". */
export const formatCurrency = (
  amount: number,
  code?: string | null,
  decimals = decimalDigitsOf(code),
): string => {
  // In a reply it may be a text.
  const [whole = '', fraction] = Number(amount).toFixed(decimals).split('.');
  const digits = groupThousands(whole) + (fraction ? culture.currencyDecimalSeparator + fraction : '');
  const joint = culture.currencySpaceBetweenAmountAndSymbol ? ' ' : '';
  const symbol = getSymbol(code);
  return culture.currencySymbolOnLeft ? symbol + joint + digits : digits + joint + symbol;
};

/** Whole per cent by which a price rose or fell. A change of one per cent at most counts as none. */
export const diffPercentage = (previous: number, next: number): number => {
  const hundredfold = 100 * (next - previous);
  return Math.abs(hundredfold) <= previous ? 0 : Math.trunc(hundredfold / previous);
};

export const getPriceDiff = (previous: number, next: number) => ({
  prev: previous,
  new: next,
  rate: diffPercentage(previous, next),
});

/** Travellers of these markets compare hotels by the price of a night. */
const shouldPernight = (): boolean => ['US', 'JP'].includes(markets.currentMarket.code.toUpperCase());

export const shouldPernightWithNightType = (nightType?: string | null): boolean => nightType === 'per';

export const cultureNight = (nights: number): number => (shouldPernight() ? 1 : nights);

/** The amount to show for a stay: that of one night, rounded up, where nightly prices are asked for. */
export const cultureAmount = (amount: number, nights: number, perNight = false): number => {
  if (!Number.isFinite(nights) || nights === 0) throw new Error('Invalid nights');
  return perNight || shouldPernight() ? Math.ceil(amount / nights) : amount;
};

export const cultureAmountIntegerCurrency = (amount: number, nights: number, perNight = false): string =>
  formatCurrency(cultureAmount(amount, nights, perNight), undefined, 0);
