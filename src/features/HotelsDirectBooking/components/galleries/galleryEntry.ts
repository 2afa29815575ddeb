const PAIR_START = 'url=';

/** An address together with the photo's category, for a list that otherwise holds addresses alone. */
export const entryWithCategory = (url: string, category: string) =>
  new URLSearchParams([
    ['url', url],
    ['category', category],
  ]).toString();

/** An address may have a query of its own: only what begins as above is taken apart. */
export const readEntry = (entry: string): { address: string; category?: string | null } => {
  if (!entry.startsWith(PAIR_START)) return { address: entry };
  const pair = new URLSearchParams(entry);
  return { address: pair.get('url') ?? '', category: pair.get('category') };
};
