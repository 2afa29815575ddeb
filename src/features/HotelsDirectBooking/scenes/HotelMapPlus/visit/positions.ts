/*
 * Turns pairs and texts into positions with named parts, so that callers needn't remember which
 * number comes first.
 */
import type { Coordinates } from '@/store/model/hotel';

export const positionOf = ([longitude, latitude]: readonly [number, number]): Coordinates => ({
  latitude,
  longitude,
});

/** "38.71,-9.14". Nothing for a text that names no position. */
export const readPosition = (
  text: string | null | undefined,
  order: 'latitudeFirst' | 'longitudeFirst' = 'latitudeFirst',
): Coordinates | undefined => {
  // A missing part becomes NaN, so "38.71" alone gives nothing, just as words or no text do.
  const numbers = text?.split(',').map(Number.parseFloat) ?? [];
  const [latitude = Number.NaN, longitude = Number.NaN] =
    order === 'latitudeFirst' ? numbers : numbers.reverse();
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined;
};
