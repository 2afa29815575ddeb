import AsyncStorage from '@react-native-async-storage/async-storage';
import type { DevicePlace } from '@/platform/host/LocationBridge';
import type { AutoSuggestSuggestion, SuggestedPoi } from '@/store/model/autosuggest';
import { childrenAgesText } from './guests/childrenAges';

/** The stay and the travellers of a remembered search. */
export interface RememberedStay {
  /** "YYYY-MM-DD" */
  checkin?: string;
  checkout?: string;
  adults?: number;
  /** Joined by commas; empty without children. */
  childrenAges?: string;
}

type RememberedPoi = SuggestedPoi & RememberedStay;
/** A remembered point of interest that is chosen again is kept as a suggestion: only its id and name are certain. */
export type RememberedSuggestion = RememberedPoi & Partial<AutoSuggestSuggestion>;
export type RememberedPlace = DevicePlace & RememberedStay;

export type RecentSearch =
  { place: RememberedPlace } | { poi: RememberedPoi } | { newSuggestion: RememberedSuggestion };

const STORAGE_KEY = 'HotelsDayViewRecentSearches';
const MOST = 5;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isRecentSearch = (entry: unknown): entry is RecentSearch =>
  isRecord(entry) &&
  isRecord([entry.place, entry.poi, entry.newSuggestion].find(content => content !== undefined));

/** Earlier versions stored entries of other kinds. They are skipped, and the next save drops them. */
export const readRecentSearches = (stored: string | null): RecentSearch[] => {
  try {
    const entries: unknown = JSON.parse(stored ?? '[]', (key, value) =>
      key === 'childrenAges' ? childrenAgesText(value) : value,
    );
    return Array.isArray(entries) ? entries.filter(isRecentSearch) : [];
  } catch {
    return [];
  }
};

const identityOf = (entry: RecentSearch) => {
  if ('place' in entry) return { key: entry.place.id, name: entry.place.name };
  const { entityId, entityName } = 'poi' in entry ? entry.poi : entry.newSuggestion;
  return { key: entityId, name: entityName };
};

/** The same place can come under two ids, from the back end and from the device: an equal name is enough. */
const isSameDestination = (one: RecentSearch, other: RecentSearch) => {
  const [first, second] = [identityOf(one), identityOf(other)];
  if (!first.key || !second.key) return false;
  return first.key === second.key || (Boolean(first.name) && first.name === second.name);
};

/** The newest first, each destination once. */
export const withRecentSearch = (entry: RecentSearch, remembered: readonly RecentSearch[]): RecentSearch[] =>
  [entry, ...remembered.filter(other => !isSameDestination(entry, other))].slice(0, MOST);

/** The last destinations searched for, kept on the device. It fails when the storage does. */
export class RecentSearchesProvider {
  async getNewRecentSearches(): Promise<RecentSearch[]> {
    return readRecentSearches(await AsyncStorage.getItem(STORAGE_KEY));
  }

  async saveNewRecentSearch(entry: RecentSearch): Promise<void> {
    const remembered = await this.getNewRecentSearches();
    await AsyncStorage.setItem(STORAGE_KEY, JSON.stringify(withRecentSearch(entry, remembered)));
  }
}
