/*
 * Turns a score, given as text, into a bundled picture of rating bubbles for the light or the dark
 * appearance. The score is looked up exactly as written, so the caller must format it with one
 * decimal: "4.5" and "5.0" are found, "4.3" and "5" are not.
 */
import type { ImageRequireSource } from 'react-native';

/**
 * The order matters: the lookup takes the pair apart by position, and as both halves have the same
 * type, the compiler wouldn't notice a swap.
 */
type Pair = readonly [light: ImageRequireSource, dark: ImageRequireSource];

/** The bundler finds pictures by literal names only, hence a line for each. */
const bubbles: Readonly<Record<string, Pair>> = {
  '0.0': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_0.0.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_0.0_Dark.png'),
  ],
  '0.5': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_0.5.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_0.5_Dark.png'),
  ],
  '1.0': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_1.0.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_1.0_Dark.png'),
  ],
  '1.5': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_1.5.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_1.5_Dark.png'),
  ],
  '2.0': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_2.0.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_2.0_Dark.png'),
  ],
  '2.5': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_2.5.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_2.5_Dark.png'),
  ],
  '3.0': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_3.0.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_3.0_Dark.png'),
  ],
  '3.5': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_3.5.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_3.5_Dark.png'),
  ],
  '4.0': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_4.0.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_4.0_Dark.png'),
  ],
  '4.5': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_4.5.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_4.5_Dark.png'),
  ],
  '5.0': [
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_5.0.png'),
    require('@/features/HotelsDirectBooking/assets/img/TA_Bubbles_5.0_Dark.png'),
  ],
};

/** The picture of a score from "0.0" to "5.0" in half steps; any other score has none and gives an empty text. */
export const getRatingBubblesImage = (score: string, light = true): ImageRequireSource | '' => {
  // Asks for the table's own keys. A plain lookup of "constructor" would find what every object
  // inherits, and taking that apart as a pair would throw.
  if (!Object.hasOwn(bubbles, score)) return '';
  // The check above proves that the entry exists, which the type of the table can't tell.
  const [forLight, forDark] = bubbles[score]!;
  return light ? forLight : forDark;
};
