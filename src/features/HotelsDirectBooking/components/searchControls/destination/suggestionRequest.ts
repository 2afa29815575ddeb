import { culture } from '@/platform/culture';
import type { AutoSuggestionRequest } from '@/services/endpoints/search';
import { toPlainText } from '@/shared/kit/toPlainText';
import type { SearchParameters } from '@/store/model/search';

/** Asks for the places that a text can mean. */
export const suggestionRequest = (
  searchText: string,
  { trafficSource }: SearchParameters,
  autoSuggestExperiment?: string,
): AutoSuggestionRequest => ({
  market: culture.market.code,
  locale: culture.fullLocale,
  currency: culture.currencyCode,
  searchText: toPlainText(searchText),
  trafficSource,
  autoSuggestExperiment,
});
