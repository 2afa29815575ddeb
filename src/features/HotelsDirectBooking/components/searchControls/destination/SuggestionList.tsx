/*
 * Renders the found destinations as one titled section of rows inside the panel's list, with a
 * strip of points of interest under a row that has some. A press on a row or in a strip goes up
 * through the two callbacks together with a position. Nothing is held here: the suggestions, the
 * title's state and the origin of the search come from the caller.
 */
import { Fragment } from 'react';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { strongReplacement } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';
import type { AutoSuggestSuggestion, SuggestedPoi } from '@/store/model/autosuggest';
import type { SearchOrigin } from './destinationEvents';
import { AutoSuggestIconMapping, iconFrom } from './iconTables';
import { PanelList } from './PanelList';
import { PoiStrip } from './PoiStrip';
import { SuggestionRow } from './SuggestionRow';
import { SuggestionSection } from './SuggestionSection';

type SuggestionListProps = {
  suggestions: readonly AutoSuggestSuggestion[];
  /**
   * Left out, it hides the strips even for suggestions that carry points of interest.
   */
  hasPois?: boolean;
  /** Others are on their way: these were found for the beginning of the text. */
  isLooking: boolean;
  /** Positions count from 1; a point of interest has that of its suggestion. */
  onSuggestionSelected: (suggestion: AutoSuggestSuggestion, position: number) => void;
  onPoiSelected: (poi: SuggestedPoi, position: number) => void;
  origin: SearchOrigin;
};

/**
 * The entityId is the key of a row, so it has to be unique within the list. The index starts at 0
 * and is reported plus one: a press on the second row, or on a point of interest in its strip,
 * reports 2. An empty suggestItem gives way to entityName.
 */
export const SuggestionList = ({
  suggestions,
  hasPois,
  isLooking,
  onSuggestionSelected,
  onPoiSelected,
  origin,
}: SuggestionListProps) => (
  <PanelList topFor={suggestions}>
    <SuggestionSection
      title={translate(isLooking ? 'hdb_searching_for_destinations' : 'hdb_auto_suggestion_Did_you_mean')}
    >
      {suggestions.map((suggestion, index) => (
        <Fragment key={suggestion.entityId}>
          <SuggestionRow
            onPress={() => onSuggestionSelected(suggestion, index + 1)}
            prefixIcon={iconFrom(AutoSuggestIconMapping, suggestion.class)}
          >
            <LmrText style={{ lineHeight: tokens.lineHeightBase }}>
              {strongReplacement(suggestion.suggestItem || suggestion.entityName)}
            </LmrText>
          </SuggestionRow>
          {hasPois && suggestion.pois?.length ? (
            <PoiStrip
              onPoiSelected={poi => onPoiSelected(poi, index + 1)}
              origin={origin}
              pois={suggestion.pois}
              suggestion={suggestion}
            />
          ) : null}
        </Fragment>
      ))}
    </SuggestionSection>
  </PanelList>
);
