/*
 * Checks how the slider turns screen reader actions and finger drags into values, and that it
 * holds the page still during a drag. The slider is controlled and these tests never feed new
 * values back, so each gesture starts again from the values first rendered. Drags need a layout
 * event first, because the slider counts any distance as zero until it knows the width of its
 * track.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { I18nManager } from 'react-native';
import { drag } from '@/testing/finger';
import { LmrSlider, type SliderValues } from './LmrSlider';
import { SteadyScrollView } from './SteadyScrollView';

const nudge = (name: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName } });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a screen reader reads both ends of a range and moves them, each move being a choice of its own', () => {
  const [onChange, onChangeEnd] = [jest.fn(), jest.fn()];
  render(
    <LmrSlider
      accessibilityLabels={['From', 'To']}
      describeValue={value => `€${value}`}
      max={500}
      min={100}
      onChange={onChange}
      onChangeEnd={onChangeEnd}
      values={[150, 500]}
    />,
  );
  expect(screen.getByLabelText('From')).toHaveAccessibilityValue({
    min: 100,
    max: 500,
    now: 150,
    text: '€150',
  });

  // No step is given, so one nudge is a twentieth of the scale: (500 - 100) / 20 = 20, which takes
  // 150 to 170.
  nudge('From', 'increment');
  expect(onChangeEnd).toHaveBeenLastCalledWith([170, 500]);
  nudge('To', 'decrement');
  expect(onChangeEnd).toHaveBeenLastCalledWith([150, 480]);
  // The upper thumb is still at the maximum of 500, so it can't move and neither callback is
  // called a third time.
  nudge('To', 'increment');
  expect(onChangeEnd).toHaveBeenCalledTimes(2);
  expect(onChange).toHaveBeenCalledTimes(2);
});

// Columns are the case, the values before, the values after and whether the layout runs from right
// to left. When two thumbs share a spot, the direction of the drag decides which is taken, as only
// one of them can go that way without passing the other.
test.each<[string, SliderValues, SliderValues, boolean]>([
  ['the upper one', [100, 200], [100, 260], false],
  ['from right to left the lower one', [200, 300], [140, 300], true],
  ['the one that it came down on, though it has passed the middle by then', [180, 250], [240, 250], false],
  ['of two on one spot the upper one', [200, 200], [200, 260], false],
  ['of two on one spot, from right to left, the lower one', [200, 200], [140, 200], true],
])('a thumb follows the finger to the right: %s', (_, values, moved, isRTL) => {
  jest.replaceProperty(I18nManager, 'isRTL', isRTL);
  const onChangeEnd = jest.fn();
  render(
    <LmrSlider
      accessibilityLabels={['From', 'To']}
      max={400}
      min={0}
      onChangeEnd={onChangeEnd}
      testID="prices"
      values={values}
    />,
  );
  // The track around the thumb hears it. Half of the way is gone before the slider takes the finger over.
  fireEvent(screen.getByLabelText('From'), 'layout', { nativeEvent: { layout: { width: 400 } } });
  // With 400 points for a scale of 400, a point is worth one. The 30 gone before the slider takes
  // over are added to the 30 after it, so a thumb at 200 ends at 260, or at 140 from right to
  // left.
  drag('prices', 30);
  expect(onChangeEnd.mock.calls).toEqual([[moved]]);
});

test('the page stands still while a thumb is held; a drag that the phone ends chooses nothing', () => {
  const [onChange, onChangeEnd] = [jest.fn(), jest.fn()];
  const page = (slider?: ReactElement) => <SteadyScrollView testID="page">{slider}</SteadyScrollView>;
  render(
    page(
      <LmrSlider
        accessibilityLabels={['At least']}
        max={400}
        min={0}
        onChange={onChange}
        onChangeEnd={onChangeEnd}
        testID="rating"
        values={[100]}
      />,
    ),
  );
  fireEvent(screen.getByLabelText('At least'), 'layout', { nativeEvent: { layout: { width: 400 } } });
  // Looked up afresh on each call, since the prop changes while the finger is down.
  const canScroll = () => screen.getByTestId('page').props.scrollEnabled;
  drag('rating', 30, 0, { isCancelled: true, whileHeld: () => expect(canScroll()).toBe(false) });
  expect(canScroll()).toBe(true);
  // The first 30 points give 130 and the next 30 give 160; the cancelled end then puts the thumb
  // back at 100. That return is reported to `onChange` too, so an owner that follows the drag is
  // set right.
  expect(onChange.mock.calls).toEqual([[[130]], [[160]], [[100]]]);
  expect(onChangeEnd).not.toHaveBeenCalled();

  // A new search may take the slider away.
  drag('rating', 60, 0, {
    // With the slider gone, its end handler can't be counted on to release the page, so the
    // cleanup of its effect has to do it while the finger is still down.
    whileHeld: () => {
      screen.rerender(page());
      expect(canScroll()).toBe(true);
    },
  });
});
