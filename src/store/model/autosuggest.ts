/** A point of interest offered beneath a suggested destination. */
export interface SuggestedPoi {
  entityId: string;
  entityName: string;
}

/** One suggested destination, as the back end sends it. */
export interface AutoSuggestSuggestion {
  entityId: string;
  entityName: string;
  /** The kind of place, such as "City" or "Airport". */
  class: string;
  /** Display text; the part that matches what was typed stands between "{strong}" and "{/strong}". */
  suggestItem: string;
  pois?: SuggestedPoi[];
  /** Reported with the search when present. */
  type?: string;
  nation?: string;
  city?: string;
  adm1?: string;
  adm2?: string;
}
