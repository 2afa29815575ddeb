import { Dimensions } from 'react-native';

/** The back end cuts photos for a box of these sizes, in layout units. */
export const heroImageSizesFor = (windowWidth: number) => {
  const width = Math.round((100 * windowWidth) / 320 + 2);
  const minHeight = width >= 131 ? 95 : width >= 119 ? 100 : 105;
  return { width, minHeight, maxHeight: Math.round(windowWidth / 1.5) };
};

/** Settled at the start: a turned phone must not ask for all photos anew in another size. */
const sizes = heroImageSizesFor(Dimensions.get('window').width);

export const getHotelHeroImageWidth = () => sizes.width;
export const getHotelHeroImageMinHeight = () => sizes.minHeight;
export const getHotelHeroImageMaxHeight = () => sizes.maxHeight;
