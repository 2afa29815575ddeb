/*
 * Runs the search controls inside a small screen that owns the search, with a real store, a client
 * that gives prepared answers and a fake clock. Most tests open the screen, press buttons by their
 * names and then look at three results: the searches handed back, the events logged and the recent
 * searches in the storage. The clock moves only through wait, so delays for typing, double taps
 * and closing sheets can be measured exactly.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, TextInput } from 'react-native';
import { Provider, useDispatch } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { getAutoSuggestion } from '@/services/actions/autosuggest';
import { answering, createStoreWithClient, failing } from '@/services/testing';
import type { SearchParameters } from '@/store/model/search';
import type { AppDispatch } from '@/store/types';
import { wait } from '@/testing/wait';
import { RecentSearchesProvider } from './RecentSearchesProvider';
import { SearchControls } from './SearchControls';

/**
 * What the suggestion service answers unless a test passes another answer. Its id and name match
 * the search below.
 */
const lisbon = { entityId: '1', entityName: 'Lisbon', class: 'City', suggestItem: 'Lisbon' };
const search: SearchParameters = {
  entityId: '1',
  entityName: 'Lisbon',
  checkin: '2030-06-12',
  checkout: '2030-06-15',
  adults: 2,
  rooms: 2,
  childrenAges: '4,7',
};

/**
 * Neither an id nor coordinates: there is nothing to search for.
 */
const nowhere = { ...search, entityId: null };
/**
 * Still without an id, but the coordinates are enough for a search.
 */
const nearby = { ...nowhere, latitude: 38.7, longitude: -9.2 };

beforeEach(async () => {
  // Noon on 1 June 2030 (months count from 0), so that the stays in June used below lie ahead.
  jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) });
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

type ScreenProps = {
  opening: SearchParameters;
  isSearching: boolean;
  hasSwitch: boolean;
  handedBack: SearchParameters[];
};

/**
 * Lets a test change the search from outside the controls, as the screen itself would. Screen sets
 * it on every drawing, so it can be used only after open.
 */
let changeOnScreen: (search: SearchParameters) => void;

/** Like the results screen: it keeps the search, and adds something of its own to what it is handed. */
const Screen = ({ opening, isSearching, hasSwitch, handedBack }: ScreenProps) => {
  const dispatch = useDispatch<AppDispatch>();
  const [searchParameters, setSearch] = useState(opening);
  const [showLocationModal, setShowLocationModal] = useState(isSearching);
  changeOnScreen = setSearch;
  return (
    <SearchControls
      currentPage="HotelsDayView"
      getAutoSuggestion={request => dispatch(getAutoSuggestion(request, 'HotelsDayView'))}
      hotelsFlightsDayViewCrosslinkEnabled={hasSwitch}
      locationInputAutoFocus={false}
      onParametersChanged={edited => {
        // Noted before the screen adds its own field, so that a test sees exactly what the
        // controls handed over.
        handedBack.push(edited);
        setSearch({ ...edited, upsortHotels: '' });
      }}
      searchParameters={searchParameters}
      showLocationModal={showLocationModal}
      toggleLocationModal={() => setShowLocationModal(shown => !shown)}
    />
  );
};

/**
 * Whatever isn't named here overrides the defaults of Screen. The prepared answer is a mock, which
 * is how askedFor can list the requests.
 */
const open = async ({
  answer = answering([lisbon]),
  ...options
}: Partial<ScreenProps> & { answer?: jest.Mock } = {}) => {
  const events = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockReturnValue();
  const handedBack: SearchParameters[] = [];
  render(
    <Provider store={createStoreWithClient({}, { getAutoSuggestion: answer })}>
      <Screen hasSwitch={false} handedBack={handedBack} isSearching={false} opening={search} {...options} />
    </Provider>,
  );
  // Lets the work started by the first drawing finish. Its events are then cleared, so that a test
  // sees only those it causes.
  await wait(0);
  events.mockClear();
  return {
    handedBack,
    askedFor: () => answer.mock.calls.map(([request]) => request),
    events: () => events.mock.calls.map(([name]) => name.replace('Hotels_DayView_', '')),
  };
};

/**
 * With a sheet open, more than one button can have the name. The last one drawn is pressed.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
const dates = /Check-in: 12 Jun/;
/**
 * Reads through a provider of its own, so it sees what was really written to the storage.
 */
const remembered = () => new RecentSearchesProvider().getNewRecentSearches();

test('a new stay is handed back, and remembered with its place', async () => {
  const { handedBack, events } = await open();
  press(dates);
  // The opening stay is already complete, so this day begins a new one. The log shows it as a
  // check-in alone.
  press('Friday, 21 June 2030');
  press('Sunday, 23 June 2030');
  press('Apply');
  await wait(0);

  const changed = { ...search, checkin: '2030-06-21', checkout: '2030-06-23' };
  // The second one is the screen's addition, on its way to the store.
  expect(handedBack).toEqual([changed, { ...changed, upsortHotels: '' }]);
  expect(await remembered()).toEqual([
    {
      newSuggestion: {
        ...lisbon,
        checkin: '2030-06-21',
        checkout: '2030-06-23',
        adults: 2,
        childrenAges: '4,7',
      },
    },
  ]);
  // The second CheckInDate_And_CheckOutDate comes from no tap: the new stay returns as the
  // searched one, and the calendar follows it.
  expect(events()).toEqual([
    'Calendar_Tapped',
    'CalendarModal_CTA_Tapped',
    'CalendarModal_CheckInDate',
    'CalendarModal_CheckInDate_And_CheckOutDate',
    'CalendarModal_Apply_Tapped',
    'CalendarModal_CheckInDate_And_CheckOutDate',
    'Autosuggest_Save_Recent_Searches',
  ]);
});

test('one more adult leaves the children and rooms as they are', async () => {
  const { handedBack } = await open();
  press(/Adults: 2/);
  press('Adults +');
  press('Apply');
  await wait(0);
  // Only the first one is compared, as a later one carries the screen's addition.
  expect(handedBack[0]).toEqual({ ...search, adults: 3 });
});

test('of places with the same name, the one searched for is remembered', async () => {
  // Answered first and with an equal name, so only the id can tell it from the one searched for.
  const otherLisbon = { ...lisbon, entityId: '2' };
  await open({ answer: answering([otherLisbon, lisbon]) });
  press(dates);
  press('Apply');
  await wait(0);
  expect(await remembered()).toMatchObject([{ newSuggestion: { entityId: '1' } }]);
});

test('a place is asked for with the plain apostrophe, and remembered with its own', async () => {
  // The name has the typographic apostrophe. The request must carry the plain one, while the
  // remembered entry keeps the name as it was answered.
  const resort = { ...lisbon, entityName: 'Val d’Isère' };
  const opening = { ...search, entityName: resort.entityName };
  const { askedFor } = await open({ answer: answering([resort]), opening });
  press(dates);
  press('Apply');
  await wait(0);
  expect(askedFor()).toMatchObject([{ searchText: "Val d'Isère" }]);
  expect(await remembered()).toMatchObject([{ newSuggestion: resort }]);
});

test.each([
  ['the place can’t be looked up', { answer: failing() }],
  ['only others have its name', { answer: answering([{ ...lisbon, entityId: '2' }]) }],
  ['the search names no place', { opening: { ...search, entityName: null } }],
])('a stay isn’t remembered when %s', async (_, circumstances) => {
  // Each row spoils one condition: the answer, the matching id or the name to ask for. The stay is
  // applied as usual, but the list must stay empty.
  await open(circumstances);
  press(dates);
  press('Apply');
  await wait(0);
  expect(await remembered()).toEqual([]);
});

test('a change on the screen comes back once, an equal search never', async () => {
  const { handedBack } = await open();
  // It already holds the field that the screen adds, so the screen's echo has equal content and
  // causes no further hand-back.
  const changed = { ...search, adults: 3, upsortHotels: '' };
  await act(async () => changeOnScreen(changed));
  // A new object with the same content: the comparison has to go by the fields, not by identity.
  await act(async () => changeOnScreen({ ...changed }));
  expect(handedBack).toEqual([changed]);
});

test('a press on the open field closes the sheet as a cancel, the second half of a double tap doesn’t', async () => {
  const { events } = await open();
  press(dates);
  // Follows the first press with no time between, like a double tap, and must leave the sheet
  // open. After 600 ms the same press counts as a cancel.
  press(dates);
  await wait(600);
  screen.getByText('When are you going?');
  press(dates);
  await wait(500);
  expect(screen.queryByText('When are you going?')).toBeNull();
  // Leaves out the first three events. A cancel puts the searched stay back, which logs the choice
  // after the tap.
  expect(events().slice(3)).toEqual([
    'Calendar_Tapped',
    'CalendarModal_Cancel_Tapped',
    'CalendarModal_CheckInDate_And_CheckOutDate',
  ]);
});

test('typing asks for suggestions once it pauses', async () => {
  const { askedFor } = await open({ isSearching: true });
  const input = screen.getByPlaceholderText('Destination or hotel');
  // Long enough for the text the field opens with to be asked for, which is the request for Lisbon
  // below.
  await wait(300);
  for (const text of ['R', 'Ro', 'Rom']) {
    fireEvent.changeText(input, text);
    await wait(200);
  }
  // Together with the 200 ms after the last key this makes a pause of 300 ms. The shorter pauses
  // after "R" and "Ro" must not lead to a request.
  await wait(100);
  expect(askedFor()).toMatchObject([{ searchText: 'Lisbon' }, { searchText: 'Rom', locale: 'en-GB' }]);
});

test('on an iPhone, too, the first key takes the place of the last destination', async () => {
  const setSelection = jest.fn();
  // The framework’s stand-in lacks it.
  Object.assign(TextInput.prototype, { setSelection });
  // The property is replaced after the import, so code that reads the platform while a module
  // loads doesn't see it.
  jest.replaceProperty(Platform, 'OS', 'ios');
  await open({ isSearching: true });
  fireEvent(screen.getByPlaceholderText('Destination or hotel'), 'focus');
  // The text is selected a moment after the focus, not at once.
  await wait(20);
  // From 0 to 6 the whole of "Lisbon" is selected, so the first key overwrites it.
  expect(setSelection).toHaveBeenCalledWith(0, 'Lisbon'.length);
});

// Each row names the event sent to the backdrop, the opening search and whether the results are
// left.
test.each([
  ['the back button leaves the results when there is nowhere to search', 'requestClose', nowhere, true],
  ['the back button closes the sheet otherwise', 'requestClose', search, false],
  ['the back button closes the sheet over hotels around the traveller', 'requestClose', nearby, false],
  ['a tap beside the sheet closes it', 'press', search, false],
])('%s', async (_, deed, opening, leaves) => {
  const pop = jest.spyOn(NavigationBridge, 'pop').mockReturnValue();
  await open({ isSearching: true, opening });
  // The backdrop is hidden from screen readers, so the query has to ask for hidden elements too.
  fireEvent(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }), deed);
  await wait(500);
  expect(pop).toHaveBeenCalledTimes(leaves ? 1 : 0);
  // When the results are left, the mocked pop goes nowhere and the field is still there. Otherwise
  // the sheet must be gone after the wait.
  expect(screen.queryByPlaceholderText('Destination or hotel') === null).toBe(!leaves);
});

test('the switch hands the search to the flights', async () => {
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  await open({ hasSwitch: true });
  press('Flights');
  // The whole search goes along unchanged, beside the flag that FlightsHotelsSwitch adds.
  expect(push).toHaveBeenCalledWith('dayview', { hotelsDayViewParameters: true, ...search }, {});
});
