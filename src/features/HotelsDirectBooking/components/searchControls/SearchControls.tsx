import { memo, useState } from 'react';
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { createUuid } from '@/platform/uuid';
import type { AutoSuggestionRequest } from '@/services/endpoints/search';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon } from '@/shared/kit/LmrIcon';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { getThemeAttributes, useLmrTheme } from '@/shared/kit/theme';
import { colors, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { spokenName } from '@/shared/translations/spokenNames';
import { getIcon, HeaderIcons } from '@/shared/ui/headerIcons';
import { setSearchStartFinishCycleId } from '@/store/actions/search';
import { useAppStore } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import type { HolidaysState } from '@/store/slices/holidays';
import type { IndiciativePricingState } from '@/store/slices/indiciativePricing';
import { suggestionRequest } from './destination/suggestionRequest';
import { withDestination } from './editedSearch';
import { FlightsHotelsSwitch } from './FlightsHotelsSwitch';
import { SearchControlsModals } from './SearchControlsModals';
import type { FoundPlace } from './searchBox/destinationText';
import { SEARCH_FIELD_HEIGHT, type SearchFieldName } from './searchBox/SearchField';
import { SplitSearchBox } from './searchBox/SplitSearchBox';
import { searchBoxPlace, topOfSwitch } from './searchBox/searchBoxPlace';
import { searchControlsEvents } from './searchControlsEvents';
import { useEditedSearch } from './useEditedSearch';
import { useRecentSearches } from './useRecentSearches';

type SearchControlsProps = {
  searchParameters: SearchParameters;
  /** Takes the whole edited search, even after a change that came from the screen. */
  onParametersChanged: (search: SearchParameters) => void;
  /** The screen decides whether the destination search is open: it starts with it when it has no search. */
  showLocationModal: boolean;
  toggleLocationModal: (autoFocus: boolean) => void;
  locationInputAutoFocus: boolean;
  getAutoSuggestion: (request: AutoSuggestionRequest) => Promise<void>;
  hotelAutoSuggestExperiment?: string;
  hotelsFlightsDayViewCrosslinkEnabled?: boolean;
  /** What the last search found the place to be. */
  entityResults?: FoundPlace;
  indiciativePricingResult?: IndiciativePricingState;
  holidays?: HolidaysState;
  currentPage: string;
};

/** The head of the results: what is searched for, with a way to change each part of it. */
export const SearchControls = memo((props: SearchControlsProps) => {
  const { showLocationModal, toggleLocationModal, currentPage, entityResults } = props;
  const styles = useLmrDynamicStyleSheet(sheet);
  const store = useAppStore();
  const { edited, setEdited, latest } = useEditedSearch(props.searchParameters, props.onParametersChanged);
  const [openPanel, setOpenPanel] = useState<SearchFieldName>();
  const openField = showLocationModal ? 'location' : openPanel;

  const getSuggestions = (searchText: string) =>
    props.getAutoSuggestion(suggestionRequest(searchText, edited, props.hotelAutoSuggestExperiment));

  const { isRecentIncluded, rememberSearch } = useRecentSearches(getSuggestions);

  const openPanelOf = (field: SearchFieldName) => {
    if (field === 'location') return toggleLocationModal(true);
    if (field === 'dates') searchControlsEvents.calendarOpened(currentPage);
    setOpenPanel(field);
  };

  const closePanel = () => (showLocationModal ? toggleLocationModal(false) : setOpenPanel(undefined));

  const apply = (change: Partial<SearchParameters>) => {
    store.dispatch(setSearchStartFinishCycleId(createUuid()));
    setEdited(search => ({ ...search, ...change }));
    setOpenPanel(undefined);
    rememberSearch(edited, latest).then(
      isRemembered => isRemembered && searchControlsEvents.searchRemembered(),
    );
  };

  const hasSwitch = Boolean(props.hotelsFlightsDayViewCrosslinkEnabled);
  const place = searchBoxPlace(hasSwitch);
  return (
    <View style={[styles.header, place]}>
      <View
        style={
          hasSwitch ? [styles.switchRow, { top: topOfSwitch() }] : [styles.back, { top: place.paddingTop }]
        }
      >
        <BackControl />
        {hasSwitch && <FlightsHotelsSwitch searchParameters={edited} />}
      </View>
      <SplitSearchBox
        currentPage={currentPage}
        foundPlace={entityResults}
        onPressField={openPanelOf}
        searchParameters={edited}
      />
      <SearchControlsModals
        currentPage={currentPage}
        dismiss={closePanel}
        foundPlace={entityResults}
        getSuggestions={getSuggestions}
        hasSwitch={hasSwitch}
        holidays={props.holidays}
        indiciativePricingResult={props.indiciativePricingResult}
        isRecentIncluded={isRecentIncluded}
        locationInputAutoFocus={props.locationInputAutoFocus}
        onDatesApply={(checkin, checkout) => apply({ checkin, checkout })}
        onRoomsGuestsApply={(rooms, adults, childrenAges) => apply({ rooms, adults, childrenAges })}
        onSuggestionApply={(...destination) => {
          setEdited(search => withDestination(search, destination));
          toggleLocationModal(false);
        }}
        openField={openField}
        searchParameters={edited}
      />
    </View>
  );
});
SearchControls.displayName = 'SearchControls';

const BackControl = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const themed = getThemeAttributes(['dayviewHeaderTextColor'], useLmrTheme());
  return (
    <LmrTouchable
      accessibilityLabel={spokenName('back')}
      hitSlop={reachAround(tokens.spacingLg)}
      onPress={popPage}
    >
      <DirectedIcon
        icon={getIcon(HeaderIcons.BACK)}
        style={[styles.backIcon, themed && { color: themed.dayviewHeaderTextColor }]}
      />
    </LmrTouchable>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  header: { paddingBottom: tokens.spacingMd },
  back: {
    position: 'absolute',
    start: tokens.spacingMd,
    height: SEARCH_FIELD_HEIGHT,
    justifyContent: 'center',
  },
  switchRow: {
    position: 'absolute',
    start: tokens.spacingMd,
    end: tokens.spacingMd,
    flexDirection: 'row',
    alignItems: 'center',
  },
  backIcon: { color: colors.colorWhite },
});
