/*
 * Shows a remembered suggestion or point of interest as a recent search. Its name keeps to one
 * line and is cut when too long, since the row isn't told to wrap.
 */
import type { RememberedSuggestion } from '../RecentSearchesProvider';
import { RecentSearchRow } from './RecentSearchRow';

type RecentSuggestionRowProps = {
  /** A remembered suggestion or point of interest. */
  suggestion: RememberedSuggestion;
  /** Counts from 1. */
  position: number;
  onSuggestionSelected: (suggestion: RememberedSuggestion, position: number) => void;
};

export const RecentSuggestionRow = ({
  suggestion,
  position,
  onSuggestionSelected,
}: RecentSuggestionRowProps) => (
  <RecentSearchRow
    name={suggestion.entityName}
    onPress={() => onSuggestionSelected(suggestion, position)}
    stay={suggestion}
  />
);
