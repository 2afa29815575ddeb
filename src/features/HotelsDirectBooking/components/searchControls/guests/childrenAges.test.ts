/*
 * Checks how children's ages are read from a text and from the storage, and which age one more
 * child gets.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { addChild, readChildrenAges, rememberedAges } from './childrenAges';

test.each([
  [undefined, []],
  ['', []],
  ['5', [5]],
  ['5,12', [5, 12]],
  ['5,x', [5, 0]],
])('the text %j names the ages %j', (text, ages) => {
  expect(readChildrenAges(text)).toEqual(ages);
});

// The new child takes the remembered age at its own place: after [3] that is the second, 8.
// Without one it gets 0, and a sixth child isn't added.
test.each([
  [[], [5, 8, 12], [5]],
  [[3], [5, 8, 12], [3, 8]],
  [
    [3, 8, 12],
    [5, 8, 12],
    [3, 8, 12, 0],
  ],
  [[3], [], [3, 0]],
  [[1, 2, 3, 4, 5], [], [1, 2, 3, 4, 5]],
])('to %j, with %j remembered, a child more makes %j', (ages, remembered, more) => {
  expect(addChild(ages, remembered)).toEqual(more);
});

// Whatever isn't a whole age up to 17 becomes 0 but keeps its place, even the empty piece after
// the last comma.
test.each([
  [null, []],
  ['5,8', [5, 8]],
  ['17,18,-1,4.5,x,', [17, 0, 0, 0, 0, 0]],
])('%j in the storage reads as %j', async (stored, ages) => {
  jest.spyOn(AsyncStorage, 'getItem').mockResolvedValue(stored);
  expect(await rememberedAges.read()).toEqual(ages);
  // The space at the start belongs to the key; without it another entry would be read.
  expect(AsyncStorage.getItem).toHaveBeenCalledWith(' last_setting_children_ages');
});

test('a storage that fails remembers nothing', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('full'));
  expect(await rememberedAges.read()).toEqual([]);
});
