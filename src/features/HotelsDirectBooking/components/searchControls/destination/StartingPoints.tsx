/*
 * Lists the ways to a destination that need no typing: the current location, recent searches and
 * popular places. The recent ones are read from storage after the first render, while the popular
 * ones come ready from the caller. A press passes the entry on with its place in the list, and
 * nothing is chosen or saved here. The only state is the entries read and whether all of them are
 * shown.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DevicePlace } from '@/platform/host/LocationBridge';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type {
  RecentSearch,
  RecentSearchesProvider,
  RememberedPlace,
  RememberedSuggestion,
} from '../RecentSearchesProvider';
import { CurrentLocationRow } from './CurrentLocationRow';
import { PanelList } from './PanelList';
import { RecentPlaceRow } from './RecentPlaceRow';
import { RecentSuggestionRow } from './RecentSuggestionRow';
import { SuggestionChip } from './SuggestionChip';
import { SuggestionSection } from './SuggestionSection';

/** Recent searches shown before the traveller asks for all. */
const FIRST = 2;

type StartingPointsProps = {
  /**
   * Should be the same object from render to render: the effect depends on it, and a new one would
   * read the storage again.
   */
  recentSearches: RecentSearchesProvider;
  popular: readonly AutoSuggestSuggestion[];
  /**
   * Called by the cancel button; closing the panel is up to the caller.
   */
  onCancel: () => void;
  onCurrentLocationSelected: (place: DevicePlace) => void;
  /** Positions count from 1. */
  onRecentSuggestionSelected: (suggestion: RememberedSuggestion, position: number) => void;
  onRecentPlaceSelected: (place: RememberedPlace, position: number) => void;
  onPopularSelected: (suggestion: AutoSuggestSuggestion, position: number) => void;
};

/** What the panel offers before anything is typed. */
export const StartingPoints = ({
  recentSearches,
  popular,
  onCancel,
  onCurrentLocationSelected,
  onRecentSuggestionSelected,
  onRecentPlaceSelected,
  onPopularSelected,
}: StartingPointsProps) => {
  // Stays empty until the storage has answered, and for good when reading fails.
  const [recent, setRecent] = useState<RecentSearch[]>([]);
  const [isViewAll, setIsViewAll] = useState(false);

  useEffect(() => {
    // Without a readable storage there is nothing to offer again.
    recentSearches.getNewRecentSearches().then(setRecent, () => undefined);
  }, [recentSearches]);

  // An entry is told apart by the key it carries: "place" is tested first, then "poi", and what is
  // left has to carry "newSuggestion". A further kind of entry needs a branch of its own before
  // that.
  const recentRow = (entry: RecentSearch, index: number) => {
    // The first row is 1. It can serve as the key too, because the list is set as a whole and is
    // shown from its start, so a row keeps its number when more are revealed.
    const position = index + 1;
    if ('place' in entry) {
      return (
        <RecentPlaceRow
          key={position}
          onPlaceSelected={onRecentPlaceSelected}
          place={entry.place}
          position={position}
        />
      );
    }
    return (
      <RecentSuggestionRow
        key={position}
        onSuggestionSelected={onRecentSuggestionSelected}
        position={position}
        suggestion={'poi' in entry ? entry.poi : entry.newSuggestion}
      />
    );
  };

  // With three entries, two rows and the link for more appear; a press shows all three and turns
  // the link into the one for less. With two entries there is no link, as nothing is hidden.
  const moreOrLess = translate(isViewAll ? 'hdb_label_viewLess' : 'hdb_label_viewMore');
  return (
    <PanelList>
      <View style={styles.ways}>
        <LmrTextButton
          onPress={onCancel}
          style={styles.cancel}
          textProps={{ textStyle: 'base' }}
          title={translate('LABEL_COMMON_Cancel')}
        />
        <CurrentLocationRow onLocationSelected={onCurrentLocationSelected} />
      </View>
      <SuggestionSection
        linkText={recent.length > FIRST ? moreOrLess : undefined}
        onPressLink={() => setIsViewAll(!isViewAll)}
        title={translate('hdb_auto_suggestion_Recent_searches')}
      >
        {recent.slice(0, isViewAll ? undefined : FIRST).map(recentRow)}
      </SuggestionSection>
      {popular.length > 0 && (
        <SuggestionSection title={translate('hdb_auto_suggestion_Popular_destinations')}>
          <View style={styles.popular}>
            {popular.map((suggestion, index) => (
              <SuggestionChip
                content={suggestion.entityName ?? ''}
                key={suggestion.entityId}
                onPress={() => onPopularSelected(suggestion, index + 1)}
              />
            ))}
          </View>
        </SuggestionSection>
      )}
    </PanelList>
  );
};

/**
 * The negative top margin takes back the top padding of PanelList, which uses the same token, so
 * the cancel button begins at the upper edge. If one changes, the other has to follow.
 */
const styles = StyleSheet.create({
  ways: { alignItems: 'flex-start', gap: tokens.spacingMd, marginTop: -tokens.spacingBase },
  cancel: { minHeight: 48 },
  popular: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
});
