import type { Dayjs } from 'dayjs';

/** A field of a layout with the sign written onto it: "D.", "YYYY年". Texts in brackets are no fields. */
const FIELD = /\[[^\]]*]|([YMD])\1*[^\s,[YMD]*/g;

const sharedFields = (start: Dayjs, end: Dayjs): string => {
  if (start.year() !== end.year()) return '';
  return start.month() === end.month() ? 'YM' : 'Y';
};

/**
 * The layouts of both ends of a range. What the two dates share is written once, where the language puts it:
 * "12 – 15 Jun 2030", "Jun 12 – 15, 2030", "2030年6月12日 – 15日".
 */
export const rangeLayouts = (layout: string, start: Dayjs, end: Dayjs): [string, string] => {
  const shared = sharedFields(start, end);
  const own = [...layout.matchAll(FIELD)].filter(([, unit]) => unit && !shared.includes(unit));
  const first = own[0];
  const last = own.at(-1);
  if (!first || !last) return [layout, layout];
  return [layout.slice(0, last.index + last[0].length), layout.slice(first.index)];
};
