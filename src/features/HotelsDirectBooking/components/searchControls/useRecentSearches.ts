import { type RefObject, useEffect, useState } from 'react';
import { toPlainText } from '@/shared/kit/toPlainText';
import { useAppStore } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import type { RootState } from '@/store/rootReducer';
import { RecentSearchesProvider } from './RecentSearchesProvider';

const recentSearches = new RecentSearchesProvider();

/**
 * Of all places of that name, the one searched for. Nothing when the request failed: the store then still holds the
 * answer to an older text.
 */
const suggestionOf = ({ entityId, entityName }: SearchParameters, { autosuggest }: RootState) => {
  const { error, searchText, data } = autosuggest.autosuggestionSearch;
  if (error || searchText !== toPlainText(entityName ?? '')) return undefined;
  return entityId ? data.find(place => place.entityId === entityId) : data[0];
};

export const useRecentSearches = (getSuggestions: (searchText: string) => Promise<void>) => {
  const store = useAppStore();
  const [isRecentIncluded, setIsRecentIncluded] = useState(false);
  useEffect(() => {
    recentSearches.getNewRecentSearches().then(
      remembered => setIsRecentIncluded(remembered.length > 0),
      () => undefined,
    );
  }, []);

  /**
   * Answers whether it could: the search holds its place by name only, and the recent searches need the whole
   * suggestion. The stay is that of the moment when it has come.
   */
  const rememberSearch = async (search: SearchParameters, latest: Readonly<RefObject<SearchParameters>>) => {
    const { entityName } = search;
    if (!entityName) return false;
    await getSuggestions(entityName);
    const place = suggestionOf(search, store.getState());
    if (!place) return false;
    const { checkin, checkout, adults, childrenAges } = latest.current;
    recentSearches
      .saveNewRecentSearch({ newSuggestion: { ...place, checkin, checkout, adults, childrenAges } })
      .catch(() => undefined);
    return true;
  };

  return { isRecentIncluded, rememberSearch };
};
