/*
 * Reads a position from a text in either order. readPosition takes longitude first, so
 * "38.71,-9.14" is turned round to -9.14, 38.71 beforehand.
 */
import type { Coordinates } from '@/store/model/hotel';
import { readPosition } from '../../../components/maps/readPosition';

/** "38.71,-9.14". Nothing for a text that names no position. */
export const parsePosition = (
  text: string | null | undefined,
  order: 'latitudeFirst' | 'longitudeFirst' = 'latitudeFirst',
): Coordinates | undefined => {
  const numbers = text?.split(',').map(Number.parseFloat);
  return readPosition(order === 'latitudeFirst' ? numbers?.reverse() : numbers);
};
