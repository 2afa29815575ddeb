/**
 * Turns a seed text into a repeatable stream of numbers from 0 up to but not including 1, from
 * which the helpers draw ranges, picks and shuffles. Each generator keeps its own state and the
 * helpers advance it as they draw, so adding or reordering calls changes the values that follow.
 */
const hash = (text: string) => {
  let value = 2166136261;
  for (const character of text) value = Math.imul(value ^ character.codePointAt(0)!, 16777619);
  return value >>> 0;
};

/** The same seed gives the same values on every run, so a screenshot or a failing test can be looked at again. */
export const randomFrom = (seed: string) => {
  let state = hash(seed);
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const between = (low: number, high: number) => low + next() * (high - low);
  // Both ends count: whole(3, 8) floors a number from 3 to just below 9.
  const whole = (low: number, high: number) => Math.floor(between(low, high + 1));
  const pick = <Item>(items: readonly Item[]): Item => items[whole(0, items.length - 1)]!;
  const shuffled = <Item>(items: readonly Item[]): Item[] =>
    items
      .map(item => ({ item, order: next() }))
      .sort((one, other) => one.order - other.order)
      .map(({ item }) => item);
  return { between, whole, pick, shuffled, chance: (share: number) => next() < share };
};

export type Random = ReturnType<typeof randomFrom>;
