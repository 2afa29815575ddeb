/*
 * Moves a pile of two steps forward and back and checks which heading gets the screen reader's
 * focus. The pile's cards slide on timers, so the clock is faked and run on by 500 ms after each
 * render.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { StepStack } from './StepStack';

test('a screen reader follows to the next step, and back', () => {
  jest.useFakeTimers();
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  const stepsAt = (current: number) => (
    <StepStack
      current={current}
      renderStep={index => (
        <LmrText accessibilityRole="header">{['Who is staying', 'Payment'][index]}</LmrText>
      )}
    />
  );
  const settle = () => act(() => jest.advanceTimersByTime(500));

  render(stepsAt(0));
  settle();
  // Opening the checkout moves no focus: the first step only gets it when the traveller comes
  // back.
  expect(lead).not.toHaveBeenCalled();
  screen.rerender(stepsAt(1));
  settle();
  screen.rerender(stepsAt(0));
  settle();
  expect(lead.mock.calls).toMatchObject([
    [{ props: { children: 'Payment' } }, 'focus'],
    [{ props: { children: 'Who is staying' } }, 'focus'],
  ]);
  jest.useRealTimers();
});
