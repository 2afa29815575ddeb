/*
 * Shows the destination search of the hotel pages in six states side by side, without a back end
 * or the phone's own memory. Each entry of `states` is laid over `asked`, and the result goes to
 * an `AutoSuggest` in a panel of its own. Recent searches don't come in as props, so `Content`
 * swaps two methods on the prototype of `RecentSearchesProvider` while it is mounted. The panels
 * wait for that swap, and the real methods come back on unmount.
 */
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { AutoSuggest } from '@/features/HotelsDirectBooking/components/searchControls/destination/AutoSuggest';
import {
  type RecentSearch,
  RecentSearchesProvider,
} from '@/features/HotelsDirectBooking/components/searchControls/RecentSearchesProvider';
import type { AutoSuggestSuggestion } from '@/store/model/autosuggest';
import type { AutosuggestionSearch } from '@/store/slices/autosuggest';
import { createTestStore } from '@/store/testing';
import { type GallerySection, PanelSpecimen } from '../Section';

/**
 * Left out, `suggestItem` is the plain name, so nothing in it is marked as matching. The names of
 * `pois` serve as their ids too, so a name may stand only once in a list.
 */
const place = (
  entityId: string,
  placeClass: string,
  entityName: string,
  suggestItem = entityName,
  pois: string[] = [],
): AutoSuggestSuggestion => ({
  entityId,
  entityName,
  class: placeClass,
  suggestItem,
  pois: pois.map(name => ({ entityId: name, entityName: name })),
});

/**
 * `{strong}` marks the part that matches the typed "Lis". Between them the entries cover five
 * classes, a line too long for one row, and places with and without points of interest.
 */
const suggestions = [
  place('1', 'City', 'Lisbon', '{strong}Lis{/strong}bon, Portugal', [
    'Castelo de São Jorge',
    'Torre de Belém',
    'Oceanário de Lisboa',
  ]),
  place('2', 'Airport', 'Lisbon Humberto Delgado', '{strong}Lis{/strong}bon Humberto Delgado, Lisbon'),
  place('3', 'TrainStation', 'Lisboa Oriente', '{strong}Lis{/strong}boa Oriente, Lisbon'),
  place(
    '4',
    'Hotel',
    'Grande Hotel dos Descobrimentos',
    'Grande Hotel dos Descobrimentos e das Índias Orientais de {strong}Lis{/strong}boa, Praça dos Restauradores',
  ),
  place('5', 'Beach', 'Praia de Lis', 'Praia de {strong}Lis{/strong}, Leiria', ['Farol do Penedo']),
];

/**
 * The name is id, name and text at once, so the names have to differ.
 */
const popular = ['Lisbon', 'Barcelona', 'Tokyo', 'Istanbul', 'Mexico City', 'Buenos Aires', 'Marrakesh'].map(
  name => place(name, 'City', name),
);

/**
 * One entry for each of the three shapes: `newSuggestion`, `place` and `poi`. The stays last 3, 5
 * and 3 nights; the second runs into another month and the third into another year.
 */
const recent: RecentSearch[] = [
  {
    newSuggestion: {
      entityId: '1',
      entityName: 'Lisbon',
      checkin: '2030-06-12',
      checkout: '2030-06-15',
      adults: 2,
      childrenAges: '4,9',
    },
  },
  {
    place: {
      id: '8',
      name: 'Sant Pere, Santa Caterina i la Ribera, Barcelona',
      latitude: 41.38,
      longitude: 2.18,
      checkin: '2030-09-28',
      checkout: '2030-10-03',
      adults: 2,
    },
  },
  {
    poi: {
      entityId: '9',
      entityName: 'Museum of Traditional Boats and Maritime Folklore',
      checkin: '2030-12-30',
      checkout: '2031-01-02',
      adults: 1,
    },
  },
];

const doNothing = () => undefined;
/**
 * A finished search for "Lis" that found nothing. "Nothing found" overrides none of it, so a
 * change here changes that panel, too.
 */
const asked: AutosuggestionSearch = {
  error: false,
  finishedLoading: true,
  searchText: 'Lis',
  data: [],
  foundFor: 'Lis',
};

/**
 * Only what differs from `asked`. In "Typed on" the text is already "Lisb" while `foundFor` is
 * still "Lis", so the suggestions belong to the earlier text.
 */
const states: [name: string, search: Partial<AutosuggestionSearch>][] = [
  ['Before typing', { searchText: '', data: popular }],
  ['Suggestions', { data: suggestions }],
  ['While the answer is on its way', { finishedLoading: false }],
  ['Typed on', { finishedLoading: false, searchText: 'Lisb', data: suggestions }],
  ['Without a connection', { error: true }],
  ['Nothing found', {}],
];

/**
 * Instances look their methods up here, so a swap reaches those that `AutoSuggest` gets hold of by
 * itself.
 */
const remembered = RecentSearchesProvider.prototype;

const Content = () => {
  // Passed uncalled, so that React creates the store once per mount and not at each render. The
  // six panels share it.
  const [store] = useState(createTestStore);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    // Nothing is kept on the device: the real search would offer these places, too, which have no hotels.
    const { getNewRecentSearches, saveNewRecentSearch } = remembered;
    // This holds for the whole app while the section is mounted, not just for these panels.
    Object.assign(remembered, {
      getNewRecentSearches: async () => recent,
      saveNewRecentSearch: async () => {},
    });
    // Effects of children run before those of their parent. Were the panels drawn at once, they
    // could ask for recent searches before the swap.
    setIsReady(true);
    return () => {
      Object.assign(remembered, { getNewRecentSearches, saveNewRecentSearch });
    };
  }, []);
  if (!isReady) return null;

  // `??` keeps the empty text of "Before typing"; with `||` it would turn into "Lis".
  return (
    <Provider store={store}>
      {states.map(([name, search]) => (
        <PanelSpecimen key={name} name={name} height={640}>
          <AutoSuggest
            dismiss={doNothing}
            hasPois
            onSearchAgain={doNothing}
            onSuggestionSelected={doNothing}
            origin={{ analyticsScreen: 'DayView', screenName: 'HotelsDayView' }}
            search={{ ...asked, ...search }}
            searchParameters={{ entityId: '1', searchText: search.searchText ?? asked.searchText }}
            setAutoSuggestionSearchFinishedLoading={doNothing}
            setSearchStartFinishCycleId={doNothing}
            visible
          />
        </PanelSpecimen>
      ))}
    </Provider>
  );
};

export const destinationSearch: GallerySection = { title: 'Search for a destination', Content };
