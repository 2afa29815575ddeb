/*
 * Checks the form of the ids, and that a clock one millisecond later is enough to change them.
 */
import { createUuid } from './uuid';

test('ids have the form of version 4 and never repeat, also where the random numbers do', () => {
  // Gives 15 at each place, so only the clock can make a difference.
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  const clock = jest.spyOn(Date, 'now');
  const ids = [1_900_000_000_000, 1_900_000_000_001].map(time => {
    clock.mockReturnValue(time);
    return createUuid();
  });
  expect(new Set(ids).size).toBe(2);
  for (const id of ids)
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
});
