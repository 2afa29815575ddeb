/*
 * Runs the footer through combinations of experiment, search state and hotel count, and checks its
 * label and whether a press gets through.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { SearchProgress } from '@/store/model/search';
import { FilterApplyFooter } from './FilterApplyFooter';

/** [experiment, search, hotels, what stands on the button, whether it can be pressed] */
test.each<[string | undefined, SearchProgress | 'failed', number | undefined, string | null, boolean]>([
  [undefined, 'PENDING', 12, null, false],
  ['A', 'NOT_STARTED', undefined, null, false],
  ['A', 'COMPLETED', 12, 'Show 12 hotels', true],
  ['A', 'COMPLETED', undefined, 'No hotels match', false],
  ['A', 'failed', undefined, 'Show hotels', true],
  ['B', 'PENDING', 12, 'Show hotels', true],
  ['', 'COMPLETED', 0, 'Show 0 hotels', true],
])('variant %s, %s with %s hotels: %s', (variant, search, totalHotelsFiltered, title, works) => {
  // A failure is no status of its own: the search stays PENDING, and hasFailed alone must free the
  // button.
  const status = search === 'failed' ? 'PENDING' : search;
  const onPressApply = jest.fn();
  render(
    <FilterApplyFooter
      hasFailed={search === 'failed'}
      hotelsSearchPerformanceImprovement={variant}
      onPressApply={onPressApply}
      searchResults={{
        searchStatus: { status, firstPageStatus: status, completionPercentage: 0, searchId: '' },
        totalHotelsFiltered,
      }}
    />,
  );
  // While the footer waits it shows a spinner and no button, which the table writes as null.
  const button = screen.queryByRole('button');
  if (button) fireEvent.press(button);
  expect(button?.props.accessibilityLabel ?? null).toBe(title);
  // Pressing a disabled button must not reach the handler.
  expect(onPressApply).toHaveBeenCalledTimes(works ? 1 : 0);
});
