/*
 * Checks the focus service with fake views that know only their place and count their focus calls.
 * Fields are stored in a different order from their places, so the results show that position
 * decides and not registration.
 */
import { createFocusService } from './focusService';

/** Views that stand in the order of their numbers. */
const viewAt = (place: number) => ({
  place,
  focus: jest.fn(),
  // Bit 4 says that the other view follows, which sorts this one first; 2 lacks that bit and sorts
  // it after.
  compareDocumentPosition: (other: { place: number }) => (other.place > place ? 4 : 2),
});

test('the keyboard moves in the order on the screen, past what is answered already', () => {
  const service = createFocusService();
  // By place the order is first, late, second, answered, list.
  const [first, second, answered, list, late] = [0, 2, 3, 4, 1].map(viewAt);
  const openList = jest.fn();
  const show = jest.fn();
  service.showWith(show);
  service.storeRef('list', list!, openList);
  service.storeRef('first', first!);
  service.storeRef('answered', answered!, null);
  service.storeRef('second', second!);
  service.storeRef('late', late!);

  const next = (current: string) => {
    service.setCurrent(current);
    return service.focusNext();
  };
  expect(next('first')).toBe(true);
  expect(late!.focus).toHaveBeenCalledTimes(1);
  // The answered field was stored with null and is skipped; the list has its own way in, so it is
  // shown and opened instead of focused.
  expect(next('second')).toBe(true);
  expect(openList).toHaveBeenCalledTimes(1);
  expect(show.mock.calls).toEqual([['list']]);
  expect(next('list')).toBe(false);
  expect(service.focusFirst()).toBe(true);
  expect(first!.focus).toHaveBeenCalledTimes(1);

  service.destroyRef('late');
  next('first');
  expect(second!.focus).toHaveBeenCalledTimes(1);
  // An unknown name leaves no current view, so there is nothing to move on from.
  expect(next('gone')).toBe(false);

  // A guest before the field is removed while somebody types in it.
  service.setCurrent('second');
  // The view stays current under its new name, so the next step still finds its place and opens
  // the list again.
  service.destroyRef('second');
  service.storeRef('renamed', second!);
  service.focusNext();
  expect(openList).toHaveBeenCalledTimes(2);
});

// The title stands before the name but was stored with a way of its own, so it doesn't count as a
// text entry.
test('an added guest is entered at the first text', () => {
  const service = createFocusService();
  const [firstGuest, title, name] = [0, 1, 2].map(viewAt);
  service.storeRef('guests.0.name', firstGuest!);
  service.storeRef('guests.1.name', name!);
  service.storeRef('guests.1.title', title!, jest.fn());
  service.focusFirstTextIn('guests.1');
  expect([firstGuest, title, name].map(view => view!.focus.mock.calls.length)).toEqual([0, 0, 1]);
});
