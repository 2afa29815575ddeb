/** A rate's reference goes back to its partner, beside a hash that may have been made over its nulls, too. */
const isReference = (key: string, value: unknown) =>
  key === 'href' && Object.values(value ?? {}).some(member => member !== null);

/** Null itself where nothing but nulls stood: without them a position would be `{}`, and pass for one. */
const clean = (value: unknown, keptIn: string | undefined, keepsNulls = false): unknown => {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const items = value.map(item => clean(item, keptIn));
    return keepsNulls ? items : items.filter(item => item !== null);
  }
  const record = value as Record<string, unknown>;
  let hadNulls = false;
  let hasValues = false;
  // Each pair of `Object.entries` is a list of its own: a big reply would take several times as long.
  for (const key in record) {
    const isKept = key === keptIn;
    const field = record[key];
    const member = isReference(key, field) ? field : clean(field, keptIn, isKept);
    if (member === null && !isKept && !keepsNulls) {
      delete record[key];
      hadNulls = true;
    } else {
      record[key] = member;
      hasValues = true;
    }
  }
  return hadNulls && !hasValues ? null : record;
};

/**
 * Leaves out a reply's null fields, the nulls in its lists and records of nothing else: a default stands in for what is
 * absent, but not for null. The field named `keptIn` may be null nevertheless, and so may what stands in its list or
 * record. A rate's reference stays as it came, unless nothing is in it. The reply is nobody else's yet, so its records
 * are changed in place.
 */
export const withoutNulls = (reply: unknown, keptIn?: string): unknown => clean(reply, keptIn) ?? reply;
