import { createPressGuard } from './pressGuard';

test('a press counts at once, and the next one after two quiet seconds', () => {
  jest.useFakeTimers({ now: 0 });
  const guard = createPressGuard();
  const counted = [0, 100, 2050, 4049, 6049, 6050].filter(time => {
    jest.setSystemTime(time);
    let counts = false;
    guard(() => {
      counts = true;
    });
    return counts;
  });
  expect(counted).toEqual([0, 6049]);
  jest.useRealTimers();
});
