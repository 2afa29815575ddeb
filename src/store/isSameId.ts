/** Ids come as numbers from one endpoint and as text from another. */
export const isSameId = (one: unknown, other: unknown): boolean => String(one ?? '') === String(other ?? '');
