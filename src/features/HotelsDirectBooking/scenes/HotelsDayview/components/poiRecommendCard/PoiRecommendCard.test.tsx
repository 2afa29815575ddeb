/*
 * Renders the card over a real test store and checks what a tap leaves in the state and in the
 * analytics log. The store has an empty page 0, two points on page 1 and no entry for page 2,
 * which covers both the filled and the missing case.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { setFilterSortType } from '@/store/actions/filters';
import type { PoiOption } from '@/store/model/poi';
import { createTestStore } from '@/store/testing';
import { PoiRecommendCard } from './PoiRecommendCard';

const point = (id: string, name: string): PoiOption => ({
  id,
  name,
  type: 'Sights',
  icon: 'landmark',
  coordinate: '',
  image_url: '',
  sub_poi_type: '',
});
const castle = point('1', 'Castle');
const tower = point('2', 'Tower');

/**
 * The spy on dispatch has to be in place before render, or the component would pick up the
 * unwatched function. mockClear drops the log calls of earlier tests.
 */
const show = (pageIndex = 1) => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockClear();
  const store = createTestStore({
    poiFilter: { clusterList: [[], [castle, tower]], quickSelectOptions: [castle], defaultPoiItem: castle },
  });
  const dispatch = jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <PoiRecommendCard
        pageIndex={pageIndex}
        setSelectedSortType={sortType => store.dispatch(setFilterSortType(sortType))}
      />
    </Provider>,
  );
  return { store, dispatch, log };
};

// Castle is among the quick choices from the start, so the list stays at "1"; tower is new and
// goes in front, which gives "2", "1".
test.each([
  ['a new point joins the quick choices', tower, ['2', '1']],
  ['one of the quick choices is not offered twice', castle, ['1']],
])('sorts by the distance from the chosen point: %s', (_, chosen, quickChoices) => {
  const { store, dispatch, log } = show();
  fireEvent.press(screen.getByText(chosen.name));

  expect(log).toHaveBeenLastCalledWith('Hotels_DayView_Poi_Recommend_Card_Tapped', { poi: chosen });
  const { filterSortType, filters, poiFilter } = store.getState();
  expect(filterSortType).toBe('distance');
  expect(filters.poi).toEqual({ type: 'poi', ids: [], poi: chosen });
  expect(poiFilter.quickSelectOptions.map(({ id }) => id)).toEqual(quickChoices);
  // The sort order has to be the first action, ahead of the filter.
  expect(dispatch.mock.calls[0]![0]).toEqual(setFilterSortType('distance'));
});

test('a page without points of its own shows nothing, and says that it was there', () => {
  const { log } = show(2);
  expect(screen.toJSON()).toBeNull();
  expect(log.mock.calls).toEqual([['Hotels_DayView_Poi_Recommend_Card_Rendered', {}]]);
});
