/*
 * Renders three small views by themselves and checks their texts, the events they log and the
 * callbacks they call. `NoResultsView` is rendered within a store, from which the chips of the
 * selected filters come; the other two get what they need as props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { createTestStore } from '@/store/testing';
import { DirectDiscountBanner } from './DirectDiscountBanner';
import { NoResultsView } from './NoResultsView';
import { StartSearchPrompt } from './StartSearchPrompt';

const message = 'No rooms left here for these dates';
const advice = 'Try other dates or a place nearby.';
const others = 'Here are others nearby.';
const filters = 'No hotel matches all your filters.';

// The text about the filters takes the place of all others. Without it, `searchForHotelText`
// stands alone when the message is empty, and the advice is shown with or without a message.
test.each([
  [{ message, showResetFilters: false }, [message, advice]],
  [{ message, showResetFilters: true }, [filters]],
  [{ message: '', searchForHotelText: others, showResetFilters: false }, [others]],
  [{ message: '', searchForHotelText: others, showResetFilters: true }, [filters]],
  [{ showResetFilters: false }, [advice]],
])('NoResultsView with %j says %j', (props, texts) => {
  render(
    <Provider store={createTestStore()}>
      <NoResultsView {...props} />
    </Provider>,
  );
  // The pattern finds every text of at least one character, so an unexpected extra text fails as
  // well as a missing one.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

test('NoResultsView offers to take the filters back', () => {
  const chip = { type: 'stars', id: '5', label: 'Five stars' };
  render(
    <Provider store={createTestStore({ selectedFiltersForDayview: [chip] })}>
      <NoResultsView showResetFilters />
    </Provider>,
  );
  expect(screen.getByText('Five stars')).toBeTruthy();
});

// `[[]]` stands for one call without arguments: the press event must not be passed on.
test('StartSearchPrompt opens the destination search without the keyboard', () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const toggleLocationModal = jest.fn();
  render(<StartSearchPrompt toggleLocationModal={toggleLocationModal} />);
  fireEvent.press(screen.getByTestId('hdb_search_hotels'));
  expect(log.mock.calls).toEqual([['Hotels_DayView__startPage_onSearchPress', {}]]);
  expect(toggleLocationModal.mock.calls).toEqual([[]]);
});

describe('DirectDiscountBanner', () => {
  const stars = { type: 'stars', id: '5', label: 'Five stars' };
  const discounts = { type: 'discounts', id: '1', label: 'Discounts' };
  const deeds = {
    setFilter: jest.fn(),
    setSelectedFilter: jest.fn(),
    setSelectedFilterForDayview: jest.fn(),
    setSelectedAllFilters: jest.fn(),
  };
  // The coupon runs out two hours after the element is made, so it is valid whenever the test
  // runs.
  const banner = (discountType: number, ids: string[] = []) => (
    <DirectDiscountBanner
      coupon={{
        discountType,
        discountPercentage: 15,
        expirationDateTime: new Date(Date.now() + 7_200_000).toISOString(),
      }}
      appliedFilters={{ discounts: { type: 'discounts', ids } }}
      selectedFilters={[discounts, stars]}
      {...deeds}
    />
  );
  // A query gives null for a missing link, where `getByText` would throw.
  const link = () => screen.queryByText('Show me all deals');

  // The new chip takes the place of the discounts chip with id 1, and the stars stay behind it.
  // The setters are mocks and the props stay as they were, so the link has to go without waiting
  // for `appliedFilters` to change.
  test('leaves only the deals, once, and the chips of the other filters', () => {
    render(banner(2));
    expect(screen.getByText(/15% off selected hotels for another/)).toBeTruthy();
    fireEvent.press(screen.getByText('Show me all deals'));

    const chip = { type: 'discounts', id: '2', label: 'Deals only' };
    expect(deeds.setFilter).toHaveBeenCalledWith({ type: 'discounts', ids: ['2'] });
    expect(deeds.setSelectedFilter).toHaveBeenCalledWith(chip);
    expect(deeds.setSelectedFilterForDayview).toHaveBeenCalledWith([chip, stars]);
    expect(deeds.setSelectedAllFilters).toHaveBeenCalledWith([chip, stars]);
    expect(link()).toBeNull();
  });

  // Id 2 among the applied discounts hides the link only. With discount type 1 nothing at all is
  // rendered; `screen` then stands for the second render.
  test('has no link while the deals filter is on, and is none for a coupon', () => {
    render(banner(2, ['2']));
    expect(link()).toBeNull();
    render(banner(1));
    expect(screen.toJSON()).toBeNull();
  });
});
