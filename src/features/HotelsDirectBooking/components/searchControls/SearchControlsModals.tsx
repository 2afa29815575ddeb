import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { analyticsPrefix } from '@/platform/configuration';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DOUBLE_TAP } from '@/shared/kit/pressGuard';
import { colors, tokens } from '@/shared/kit/tokens';
import { SemiModal } from '@/shared/ui/SemiModal';
import type { SearchParameters } from '@/store/model/search';
import type { HolidaysState } from '@/store/slices/holidays';
import type { IndiciativePricingState } from '@/store/slices/indiciativePricing';
import { AutoSuggestContainer } from './AutoSuggestContainer';
import { CalendarModal } from './CalendarModal';
import { CloseRequestObserverImpl } from './CloseRequestObserverImpl';
import type { ChosenValues } from './destination/chosenDestination';
import type { SearchOrigin } from './destination/destinationEvents';
import { hasDestination } from './hasDestination';
import { RoomsGuestsModal } from './RoomsGuestsModal';
import type { FoundPlace } from './searchBox/destinationText';
import { CARET_ROOM, type SearchFieldName } from './searchBox/SearchField';
import { SplitSearchBox } from './searchBox/SplitSearchBox';
import { searchBoxPlace } from './searchBox/searchBoxPlace';
import { onResults } from './searchControlsEvents';

export type SearchControlsModalsProps = {
  /** None while the sheet is closed. */
  openField?: SearchFieldName;
  /** Closes the sheet without a change. */
  dismiss: () => void;
  onSuggestionApply: (...values: ChosenValues) => void;
  onDatesApply: (checkin: string, checkout: string) => void;
  onRoomsGuestsApply: (rooms: number, adults: number, childrenAges: string | undefined) => void;
  searchParameters: SearchParameters;
  foundPlace?: FoundPlace;
  getSuggestions: (searchText: string) => void;
  locationInputAutoFocus: boolean;
  isRecentIncluded: boolean;
  indiciativePricingResult?: IndiciativePricingState;
  holidays?: HolidaysState;
  currentPage: string;
  /** The header has a row above its search box. */
  hasSwitch?: boolean;
  /** Where the search box stands, on another page than the results. */
  place?: ReturnType<typeof searchBoxPlace>;
  origin?: SearchOrigin;
  /** A press on the open field; as a rule it cancels. */
  onPressOpenField?: () => void;
  /** There is something to go back to, whatever is searched for. */
  keepsPage?: boolean;
};

/** What changes the search: a sheet under the open field, which lies over its own place in the header. */
export const SearchControlsModals = ({
  openField,
  dismiss,
  onSuggestionApply,
  onDatesApply,
  onRoomsGuestsApply,
  searchParameters,
  foundPlace,
  getSuggestions,
  locationInputAutoFocus,
  isRecentIncluded,
  indiciativePricingResult,
  holidays,
  currentPage,
  hasSwitch = false,
  place = searchBoxPlace(hasSwitch),
  origin,
  onPressOpenField,
  keepsPage = hasDestination(searchParameters),
}: SearchControlsModalsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [closeRequestObserver] = useState(() => new CloseRequestObserverImpl());
  // While the sheet fades out it still shows what it was opened for.
  const [shownField, setShownField] = useState(openField);
  if (openField && openField !== shownField) setShownField(openField);

  /** The open panel closes as if the traveller had cancelled. */
  const requestClose = () => {
    if (openField) closeRequestObserver.notifyAll();
  };

  const openedAt = useRef(0);
  useEffect(() => {
    if (openField) openedAt.current = Date.now();
  }, [openField]);
  const pressOpenField = () => {
    // The second half of a double tap on the header lands on the same field in the sheet, and would close it again.
    if (Date.now() - openedAt.current > DOUBLE_TAP) (onPressOpenField ?? requestClose)();
  };

  const { analyticsScreen, screenName } = origin ?? onResults;
  return (
    <SemiModal
      animationIn="fadeIn"
      animationOut="fadeOut"
      containerStyle={styles.body}
      head={
        // Lets a press beside the field through to the backdrop.
        <View
          pointerEvents="box-none"
          style={[styles.head, place, { paddingTop: place.paddingTop - ROOM_ABOVE_HEAD }]}
        >
          <SplitSearchBox
            currentPage={origin && currentPage}
            destinationInput={
              openField === 'location'
                ? { getSuggestions, autoFocus: locationInputAutoFocus, isRecentIncluded }
                : undefined
            }
            foundPlace={foundPlace}
            onPressField={pressOpenField}
            openField={shownField}
            origin={origin}
            searchParameters={searchParameters}
          />
        </View>
      }
      // Without a destination there are no results to go back to.
      onBackButtonPress={keepsPage ? requestClose : popPage}
      onBackdropPress={requestClose}
      visible={openField !== undefined}
    >
      <CalendarModal
        analyticsPrefix={analyticsPrefix}
        analyticsScreen={analyticsScreen}
        checkin={searchParameters.checkin}
        checkout={searchParameters.checkout}
        closeRequestObserver={closeRequestObserver}
        currentPage={currentPage}
        dismiss={dismiss}
        holidays={holidays}
        indiciativePricingResult={indiciativePricingResult}
        onPressApply={onDatesApply}
        visible={shownField === 'dates'}
      />
      <AutoSuggestContainer
        analyticsScreen={analyticsScreen}
        closeRequestObserver={closeRequestObserver}
        dismiss={dismiss}
        onSuggestionSelected={onSuggestionApply}
        screenName={screenName}
        searchParameters={searchParameters}
        // Not while the sheet fades out: a closed search for places starts afresh, and would say that it is loading.
        visible={openField === 'location'}
      />
      <RoomsGuestsModal
        analyticsScreen={analyticsScreen}
        childrenAges={searchParameters.childrenAges}
        closeRequestObserver={closeRequestObserver}
        dismiss={dismiss}
        guests={searchParameters.adults}
        onPressApply={onRoomsGuestsApply}
        rooms={searchParameters.rooms}
        visible={shownField === 'guestsrooms'}
      />
    </SemiModal>
  );
};

/** The semi-modal keeps it between the window's edge and its head. */
const ROOM_ABOVE_HEAD = tokens.spacingMd;

const sheet = LmrDynamicStyleSheet.create({
  head: { paddingBottom: CARET_ROOM },
  body: { flex: 1, paddingHorizontal: 0, paddingBottom: 0, backgroundColor: colors.backgroundTertiaryColor },
});
