type Fields = Readonly<Record<string, unknown>>;

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const idOf = (item: unknown) => (isFields(item) ? item.hotelId : undefined);

/** Hotels move up and down between two replies, so they are found by their id; anything else by its place. */
const keepInList = (held: readonly unknown[], next: readonly unknown[]) => {
  let heldById: Map<unknown, unknown> | undefined;
  const heldFor = (item: unknown, place: number) => {
    const id = idOf(item);
    if (id === idOf(held[place])) return held[place];
    heldById ??= new Map(held.map(other => [idOf(other), other]));
    return heldById.get(id);
  };
  const kept = next.map((item, place) => keepUnchanged(heldFor(item, place), item));
  return kept.length === held.length && kept.every((item, place) => Object.is(item, held[place]))
    ? held
    : kept;
};

/** Every poll brings thousands of fields, nearly all unchanged: a record is made only when something in it differs. */
const keepInFields = (held: Fields, next: Fields) => {
  const keys = Object.keys(next);
  const changes: Record<string, unknown> = {};
  for (const key of keys) {
    if (held[key] === next[key]) continue;
    const kept = keepUnchanged(held[key], next[key]);
    if (!Object.is(kept, held[key])) changes[key] = kept;
  }
  const isSame =
    Object.keys(changes).length === 0 &&
    Object.keys(held).every(key => held[key] === undefined || key in next);
  return isSame
    ? held
    : Object.fromEntries(keys.map(key => [key, Object.hasOwn(changes, key) ? changes[key] : held[key]]));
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
