import type { Coordinates } from '@/store/model/hotel';

/** Replies write a position as its longitude and its latitude, or leave the list empty. */
export const readPosition = ([longitude = Number.NaN, latitude = Number.NaN]: readonly number[] = []):
  | Coordinates
  | undefined =>
  Number.isFinite(longitude) && Number.isFinite(latitude) ? { latitude, longitude } : undefined;
