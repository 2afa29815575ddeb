/**
 * Leaves out a reply's null fields and the nulls in its lists, but for what is named `keptIn`: a default stands in for
 * what is absent, but not for null. The reply is nobody else's yet, so its records are changed in place.
 */
export const withoutNulls = (value: unknown, keptIn?: string, name?: string): unknown => {
  if (Array.isArray(value)) {
    const items = name !== undefined && name === keptIn ? value : value.filter(item => item !== null);
    return items.map(item => withoutNulls(item, keptIn));
  }
  if (typeof value !== 'object' || value === null) return value;
  const record = value as Record<string, unknown>;
  for (const key in record) {
    if (record[key] === null) {
      if (key !== keptIn) delete record[key];
    } else if (typeof record[key] === 'object') record[key] = withoutNulls(record[key], keptIn, key);
  }
  return record;
};
