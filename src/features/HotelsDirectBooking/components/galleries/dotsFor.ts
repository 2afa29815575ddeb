type DotSize = 'active' | 'near' | 'far';

const SHOWN = 5;

/** The places from the first dot that is shown to the last: at most five, with the current one among them. */
const shownDots = (current: number, total: number): [first: number, last: number] => {
  if (current <= 2) return [1, SHOWN];
  if (current >= total - 2) return [total - SHOWN + 1, total];
  return [current - 2, current + 2];
};

const sizeOf = (distance: number): DotSize => {
  if (distance === 0) return 'active';
  return distance === 1 ? 'near' : 'far';
};

/** The dots for the photo `current` of `total`, counted from 1. */
export const dotsFor = (current: number, total: number): { place: number; size: DotSize }[] => {
  const [first, last] = shownDots(current, total);
  const from = Math.max(1, first);
  return Array.from({ length: Math.min(total, last) - from + 1 }, (_, index) => {
    const place = from + index;
    return { place, size: sizeOf(Math.abs(current - place)) };
  });
};
