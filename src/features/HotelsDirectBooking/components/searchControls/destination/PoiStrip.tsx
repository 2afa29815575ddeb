/*
 * Shows a suggestion's points of interest as a row of chips that scrolls sideways, and reports
 * them as shown. A pressed chip hands its point of interest to the caller, which does the
 * choosing.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { tokens } from '@/shared/kit/tokens';
import type { AutoSuggestSuggestion, SuggestedPoi } from '@/store/model/autosuggest';
import { destinationEvents, type SearchOrigin } from './destinationEvents';
import { iconFrom, PoiTypeIconMapping } from './iconTables';
import { SuggestionChip } from './SuggestionChip';

type PoiStripProps = {
  suggestion: AutoSuggestSuggestion;
  pois: readonly SuggestedPoi[];
  onPoiSelected: (poi: SuggestedPoi) => void;
  origin: SearchOrigin;
};

/** The points of interest of a suggested destination. */
export const PoiStrip = ({ suggestion, pois, onPoiSelected, origin }: PoiStripProps) => {
  // Reads the latest origin without making it a dependency: a change of origin alone reports
  // nothing again.
  const reportPois = useEffectEvent((shown: AutoSuggestSuggestion) =>
    destinationEvents.poisShown(origin, shown),
  );
  useEffect(() => {
    // Compared by identity, so a new object for the same destination counts as shown anew.
    reportPois(suggestion);
  }, [suggestion]);

  // Nothing says of what kind a point of interest is: its destination's has to do.
  const icon = iconFrom(PoiTypeIconMapping, suggestion.class);
  return (
    <ScrollView
      contentContainerStyle={styles.strip}
      {...sidewaysRow}
      keyboardShouldPersistTaps="handled"
      style={styles.toTheEdges}
    >
      {pois.map(poi => (
        <SuggestionChip
          content={poi.entityName ?? ''}
          icon={icon}
          key={poi.entityId}
          onPress={() => onPoiSelected(poi)}
        />
      ))}
    </ScrollView>
  );
};

/**
 * Margin and padding use the same token and cancel out: the first chip keeps its place, while
 * scrolled chips run on into the margins.
 */
const styles = StyleSheet.create({
  toTheEdges: { marginHorizontal: -tokens.spacingBase },
  strip: {
    gap: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    paddingBottom: tokens.spacingMd,
  },
});
