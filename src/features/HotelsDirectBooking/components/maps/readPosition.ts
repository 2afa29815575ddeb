import { isPosition } from '@/platform/isPosition';
import type { Coordinates } from '@/store/model/hotel';

/** Replies write a position as its longitude and its latitude, or leave the list empty. */
export const readPosition = ([longitude, latitude]: readonly number[] = []): Coordinates | undefined => {
  const position = { latitude, longitude };
  return isPosition(position) ? position : undefined;
};
