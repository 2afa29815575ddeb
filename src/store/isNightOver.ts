import { addMinutes, now, toDayText } from '@/platform/dates';

const SIX_HOURS = 6 * 60;

/**
 * Whether nobody can stay on that day any more. A night ends at six in the morning: until then, whoever looks for a bed
 * means the one that has begun.
 */
export const isNightOver = (checkIn: string | null | undefined) =>
  !!checkIn && checkIn < toDayText(addMinutes(now(), -SIX_HOURS));
