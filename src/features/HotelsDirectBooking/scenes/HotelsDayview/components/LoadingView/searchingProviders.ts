/**
 * Chooses the partners to name for a market and joins each id to its display name. The keys of
 * this table make up the id type, so a market's list can't hold an id that has no name here.
 */
const names = {
  h_bc: 'Booking.com',
  d_ct: 'Trip.com',
  h_hc: 'Hotels.com',
  h_hy: 'Hyatt',
  h_xp: 'Expedia',
  h_ic: 'Intercontinental',
  h_wo: 'Wotif.com',
  h_a_: 'Accor',
  h_ri: 'Rakuten Japan',
  h_jt: 'JTB Japan',
  h_jl: 'Jalan',
  h_jp: 'Japanican',
  h_oi: 'Oyorooms',
  h_i2: 'Holiday Inn',
  h_hi: 'Hilton',
} as const;

/** The partners' ids across the system. */
export type ProviderId = keyof typeof names;

export interface SearchingProvider {
  id: ProviderId;
  name: string;
}

/** Partners that travellers know, in the order of their appearance. The culture calls the United Kingdom "UK". */
const searchingProvidersByMarket: { default: ProviderId[]; [marketCode: string]: ProviderId[] | undefined } =
  {
    default: ['h_bc', 'd_ct', 'h_hc', 'h_hy', 'h_xp', 'h_ic'],
    AU: ['h_bc', 'h_wo', 'h_xp', 'h_hc', 'h_a_', 'd_ct'],
    JP: ['h_ri', 'h_xp', 'h_jt', 'h_bc', 'h_ic', 'd_ct'],
    HK: ['h_hc', 'h_bc', 'h_xp', 'd_ct', 'h_jl', 'h_jp'],
    IN: ['h_bc', 'h_oi', 'd_ct', 'h_xp', 'h_hc', 'h_i2'],
    PH: ['h_xp', 'h_bc', 'h_oi', 'h_hc', 'h_i2', 'd_ct'],
    MY: ['d_ct', 'h_bc', 'h_xp', 'h_hc', 'h_oi', 'h_hy'],
    TH: ['h_jp', 'h_bc', 'h_xp', 'h_hc', 'h_hi', 'd_ct'],
    KR: ['h_bc', 'h_hc', 'd_ct', 'h_hi', 'h_ic'],
    UK: ['h_bc', 'd_ct', 'h_hc', 'h_hy', 'h_ic'],
    DE: ['h_bc', 'd_ct', 'h_hc', 'h_hy', 'h_ic'],
  };

export const getSearchingProviders = (marketCode: string): SearchingProvider[] => {
  // An inherited key such as "constructor" would otherwise find a function without map and throw;
  // this way it gets the default list.
  const ids = Object.hasOwn(searchingProvidersByMarket, marketCode)
    ? searchingProvidersByMarket[marketCode]
    : undefined;
  // "KR" gives its own five partners, an unlisted "FR" the default six. The array and its records
  // are new at each call.
  return (ids ?? searchingProvidersByMarket.default).map(id => ({ id, name: names[id] }));
};
