import type { SearchResults } from '@/store/model/search';

interface KeptTexts {
  resultsSummary?: string;
  pricePolicy?: string;
  hasHotel: boolean;
}

export const nothingKept: KeptTexts = { hasHotel: true };

/** What is known of the results; until the search has finished, where they say nothing, what was known before them. */
export const keepTexts = (kept: KeptTexts, results: SearchResults): KeptTexts => {
  const { resultsSummary, pricePolicy } = results.searchStatus?.status === 'COMPLETED' ? nothingKept : kept;
  return {
    resultsSummary: results.resultsSummary || resultsSummary,
    pricePolicy: results.pricePolicy || pricePolicy,
    hasHotel: results.hotels ? results.hotels.length > 0 : kept.hasHotel,
  };
};

/** While a search is starting, the last one's texts stand. A search without hotels has only its own summary. */
export const shownTexts = (kept: KeptTexts, results: SearchResults): KeptTexts => ({
  ...kept,
  resultsSummary: results.resultsSummary || (kept.hasHotel ? kept.resultsSummary : undefined),
});
