/*
 * Tests the button that explains the results, and the line that names partners while a search
 * runs. The first test gathers analytics and sheet calls in one list, so that their order across
 * the different mocks can be checked. The others move fake timers around the 1750 milliseconds
 * between two names.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { wait } from '@/testing/wait';
import { ResultsSummary, type ResultsSummaryProps } from './ResultsSummary';

const summary = (props: Partial<ResultsSummaryProps> = {}) => (
  <ResultsSummary
    resultsSummary="214 hotels in Lisbon"
    selectedSortType="-relevance"
    searchFinished
    market="UK"
    openBottomSheet={jest.fn()}
    closeBottomSheet={jest.fn()}
    getRenderContent={jest.fn()}
    {...props}
  />
);

test.each([
  ['-relevance', ['How we sort', 'Where prices come from']],
  ['price', ['Where prices come from']],
])('with the order %s its button explains %j', (selectedSortType, titles) => {
  const steps: string[] = [];
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation(name => {
    steps.push(name);
  });
  let content: ReactElement | undefined;
  render(
    summary({
      selectedSortType,
      openBottomSheet: () => steps.push('open'),
      closeBottomSheet: () => steps.push('close'),
      // The component hands over the sheet's content instead of drawing it, so the test keeps it
      // and renders it below.
      getRenderContent: (_, next) => {
        steps.push('fill');
        content = next;
      },
    }),
  );
  fireEvent.press(screen.getByLabelText('About these results'));
  if (content) render(content);
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(titles);
  fireEvent.press(screen.getByText('Got it'));
  expect(steps).toEqual(['Hotels_DayView_PricesInfo_Tapped', 'open', 'fill', 'close']);
});

describe('while a fast search runs', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const searching = (partners?: string[], searchFinished = false) =>
    summary({ hotelsSearchPerformanceImprovement: 'B', partners, searchFinished });
  // Reads the children themselves, since they keep the trailing space that shows a name is still
  // missing.
  const shown = () => screen.getByText(/^Searching/).props.children;

  test('names the partners in turn, from the latest list, then gives the summary', async () => {
    render(searching(['Staylark', 'Citadine']));
    // One millisecond short of the first change.
    await wait(1749);
    expect(shown()).toBe('Searching ');
    await wait(1);
    expect(shown()).toBe('Searching Staylark');
    await wait(1750);
    expect(shown()).toBe('Searching Citadine');
    await wait(1750);
    expect(shown()).toBe('Searching Staylark');

    // The count of changes runs on with a new list: the fourth change takes index 3, "Roomwell",
    // where a fresh start would give "Keypost".
    screen.rerender(searching(['Keypost', 'Overnight', 'Blanket', 'Roomwell']));
    await wait(1750);
    expect(shown()).toBe('Searching Roomwell');

    screen.rerender(searching(['Keypost'], true));
    expect(screen.getByText('214 hotels in Lisbon')).toBeTruthy();
    await wait(5000);
    // A timer that outlived the search would still be counted here.
    expect(jest.getTimerCount()).toBe(0);
  });

  test.each([[undefined], [[]]])('goes on without a name when the partners are %j', async partners => {
    // By 4000 milliseconds two changes are due, at 1750 and 3500, and neither may print
    // "undefined" for want of a name.
    render(searching(partners));
    await wait(4000);
    expect(shown()).toBe('Searching ');
  });
});
