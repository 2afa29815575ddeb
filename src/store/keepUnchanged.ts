type Fields = Readonly<Record<string, unknown>>;

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Hotels move up and down between two replies, so they are found by their id; anything else by its place. */
const keyOf = (item: unknown, place: number) => (isFields(item) && item.hotelId) || place;

const keepInList = (held: readonly unknown[], next: readonly unknown[]) => {
  const heldByKey = new Map(held.map((item, place) => [keyOf(item, place), item]));
  const kept = next.map((item, place) => keepUnchanged(heldByKey.get(keyOf(item, place)), item));
  return kept.length === held.length && kept.every((item, place) => Object.is(item, held[place]))
    ? held
    : kept;
};

/** Most records are unchanged, so a new one is made only when something in it differs. */
const keepInFields = (held: Fields, next: Fields) => {
  const keys = Object.keys(next);
  const kept = keys.map(key => keepUnchanged(held[key], next[key]));
  const isSame =
    kept.every((value, place) => Object.is(value, held[keys[place]!])) &&
    Object.keys(held).every(key => held[key] === undefined || key in next);
  return isSame ? held : Object.fromEntries(keys.map((key, place) => [key, kept[place]]));
};

/**
 * `next`, with all that equals what is held replaced by what is held: `held` itself when nothing has changed. Every
 * reply brings new records for everything; whoever draws one of them can then tell by its identity whether to draw
 * it again. An undefined field counts as an absent one.
 */
export const keepUnchanged = <Value>(held: unknown, next: Value): Value => {
  if (Object.is(held, next)) return next;
  if (Array.isArray(held) && Array.isArray(next)) return keepInList(held, next) as Value;
  if (isFields(held) && isFields(next)) return keepInFields(held, next) as Value;
  return next;
};

/** Equal by value. An undefined field counts as an absent one. */
export const isUnchanged = (held: unknown, next: unknown) => Object.is(keepUnchanged(held, next), held);
