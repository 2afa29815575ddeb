/** One place in the row of photos. The last one leads to more of them. */
export interface GalleryCell {
  address: string;
  isEnd: boolean;
}

/** The last photo comes once more as the end cell. A single photo makes no row. */
export const galleryCells = (addresses: readonly string[]): GalleryCell[] =>
  addresses.length < 2
    ? []
    : [...addresses, addresses.at(-1)!].map((address, index) => ({
        address,
        isEnd: index === addresses.length,
      }));

interface Row {
  cellWidth: number;
  itemsPerPage: number;
  cellCount: number;
}

/** The first cell of the page in view, or the last cell at the row's end. Negative when pulled beyond its start. */
export const cellInView = (offset: number, { cellWidth, itemsPerPage, cellCount }: Row) => {
  const nearest = Math.floor((offset + cellWidth / 2) / cellWidth);
  if (nearest + itemsPerPage >= cellCount) return cellCount - 1;
  return Math.floor(nearest / itemsPerPage) * itemsPerPage;
};
