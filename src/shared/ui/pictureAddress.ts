import { PixelRatio } from 'react-native';
import { ensureHttps } from './ensureHttps';

/**
 * The address of a picture in the size in which it is drawn, in points. Templates hold "WxH" where the size in
 * pixels belongs; a height of 0 leaves it to the picture. An address without "WxH" has its size already.
 */
export const pictureAddress = (template: string, width: number, height = 0): string => {
  const size = [width, height].map(points => PixelRatio.getPixelSizeForLayoutSize(points)).join('x');
  return ensureHttps(template.replace('WxH', size));
};
