/*
 * Joins the map's search box to the modals that edit its parts. A press on a field opens its
 * modal, and what is applied there goes into the edited search, which the box and the modals both
 * show and which useEditedSearch connects to the map's own parameters. The open field is kept
 * here, so both sides agree on it.
 */
import { useState } from 'react';
import { ScreenNames } from '@/analytics/monitoring';
import { screenEventNames } from '@/analytics/screenEvents';
import { hotelMapplusKey } from '@/platform/screenKeys';
import { getAutoSuggestion } from '@/services/actions/autosuggest';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import type { ChosenValues } from '../../../components/searchControls/destination/chosenDestination';
import { suggestionRequest } from '../../../components/searchControls/destination/suggestionRequest';
import { withDestination } from '../../../components/searchControls/editedSearch';
import {
  SearchControlsModals,
  type SearchControlsModalsProps,
} from '../../../components/searchControls/SearchControlsModals';
import type { SearchFieldName } from '../../../components/searchControls/searchBox/SearchField';
import { SplitSearchBox } from '../../../components/searchControls/searchBox/SplitSearchBox';
import { useEditedSearch } from '../../../components/searchControls/useEditedSearch';
import { useRecentSearches } from '../../../components/searchControls/useRecentSearches';

const pageName = screenEventNames[hotelMapplusKey];
const origin = { analyticsScreen: pageName, screenName: ScreenNames.HOTEL_MAPPLUS };

type MapSearchControlsProps = {
  searchParameters: SearchParameters;
  onParametersChanged: (search: SearchParameters) => void;
  /** Of the search box on the screen. */
  place: SearchControlsModalsProps['place'];
};

/** What is searched for, with a way to change each part of it. */
export const MapSearchControls = ({
  searchParameters,
  onParametersChanged,
  place,
}: MapSearchControlsProps) => {
  const dispatch = useAppDispatch();
  const holidays = useAppSelector(state => state.holidays);
  const experiment = useAppSelector(({ config }) => config.hotelAutoSuggestExperiment);
  // While the map searches, its hotels are still those of the place before.
  const foundPlace = useAppSelector(({ hotelMapPlus: { searchFinished, results } }) =>
    searchFinished ? results.entity : undefined,
  );
  const { edited, setEdited, latest } = useEditedSearch(searchParameters, onParametersChanged);
  const [openField, setOpenField] = useState<SearchFieldName>();
  // No open field is written as undefined, both at the start and after a modal is dismissed or
  // applied.
  const close = () => setOpenField(undefined);

  // The modals and the recent searches ask through this one function, so both send the same
  // experiment and screen name.
  const getSuggestions = (searchText: string) =>
    dispatch(getAutoSuggestion(suggestionRequest(searchText, {}, experiment), ScreenNames.HOTEL_MAPPLUS));
  const { isRecentIncluded, rememberSearch } = useRecentSearches(getSuggestions);

  // For dates, rooms and guests: only the given parts are replaced, the rest of the search stays.
  // The update takes the search it is handed, not the one of this render.
  const apply = (change: Partial<SearchParameters>) => {
    setEdited(search => ({ ...search, ...change }));
    close();
    // Here edited is still the search from before the change, as setEdited doesn't alter this
    // render's constant.
    rememberSearch(edited, latest);
  };

  /** On the map a recent search brings its place alone: the stay goes on. */
  const applyDestination = ([id, latitude, longitude, name, placeId]: ChosenValues) => {
    // Takes the first five values only; whatever else a suggestion brings, such as its stay, is
    // dropped here. Unlike a change of dates or guests, this doesn't call rememberSearch.
    setEdited(search => withDestination(search, [id, latitude, longitude, name, placeId]));
    close();
  };

  return (
    <>
      <SplitSearchBox
        currentPage={pageName}
        foundPlace={foundPlace}
        onPressField={setOpenField}
        origin={origin}
        searchParameters={edited}
      />
      <SearchControlsModals
        currentPage={pageName}
        dismiss={close}
        foundPlace={foundPlace}
        getSuggestions={getSuggestions}
        holidays={holidays}
        isRecentIncluded={isRecentIncluded}
        keepsPage
        locationInputAutoFocus
        onDatesApply={(checkin, checkout) => apply({ checkin, checkout })}
        onPressOpenField={close}
        onRoomsGuestsApply={(rooms, adults, childrenAges) => apply({ rooms, adults, childrenAges })}
        onSuggestionApply={(...destination) => applyDestination(destination)}
        openField={openField}
        origin={origin}
        place={place}
        searchParameters={edited}
      />
    </>
  );
};
