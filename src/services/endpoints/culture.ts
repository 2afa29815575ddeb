/** The traveller's culture. It begins every address. */
export interface Culture {
  market: string;
  /** Language and region: "en-GB". */
  locale: string;
  currency: string;
}
