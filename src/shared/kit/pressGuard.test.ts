/*
 * Runs the guard on a fake clock and keeps the times whose press got through.
 */
import { createPressGuard } from './pressGuard';

test('a press counts at once, and the next one two seconds later, however often the button is pressed meanwhile', () => {
  jest.useFakeTimers({ now: 0 });
  const guard = createPressGuard();
  const counted = [0, 100, 1999, 2000, 3000, 3999, 4000].filter(time => {
    jest.advanceTimersByTime(time - performance.now());
    // Somebody sets the phone's clock back at each press.
    jest.setSystemTime(-time);
    let counts = false;
    guard(() => {
      counts = true;
    });
    return counts;
  });
  // The dropped press at 1999 doesn't move the end of the pause, so 2000 counts and 4000 is next.
  expect(counted).toEqual([0, 2000, 4000]);
  jest.useRealTimers();
});
