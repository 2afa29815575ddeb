import { type ScaledSize, useWindowDimensions } from 'react-native';
import { tokens } from '@/shared/kit/tokens';

const PHONE_HEIGHT = 3.9 * tokens.spacingXxl;
const WIDEST_PHONE = 600;

/** On a tablet a photo as low as on a phone would show a strip of wall: it grows, but leaves room for the rates. */
const heightIn = ({ width, height }: ScaledSize) =>
  width > WIDEST_PHONE ? Math.max(PHONE_HEIGHT, Math.min(0.36 * width, 0.4 * height)) : PHONE_HEIGHT;

export const useRoomPhotoHeight = () => heightIn(useWindowDimensions());
