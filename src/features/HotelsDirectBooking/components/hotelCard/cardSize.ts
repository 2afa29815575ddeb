import { Dimensions, Platform, useWindowDimensions } from 'react-native';
import { ImageAddressBridge } from '@/platform/host/ImageAddressBridge';
import { tokens } from '@/shared/kit/tokens';
import { pictureAddress } from '@/shared/ui/pictureAddress';

/** From the edge of the screen to the card, on either side. */
export const cardMargin = 12;

/** How far the description covers the photos. */
export const photoOverlap = tokens.spacingBase;

/** In a lying window the photos stay as low as its height asks for: otherwise one would fill it. */
const sizeIn = (window: { width: number; height: number }) => {
  const width = window.width - 2 * cardMargin;
  return { width, photoHeight: Math.ceil(Math.min(width, window.height) * 0.41) };
};

/** The size of a card and its photos. It follows the window: tablets turn. */
export const useCardSize = () => sizeIn(useWindowDimensions());

/** Settled at the start, so that all photos are asked for in one size. */
const photoSize = sizeIn(Dimensions.get('window'));

/** The address of a photo that fills the card, from a template holding "WxH". */
export const cardPhotoAddress = (template: string): string =>
  Platform.OS === 'android' && ImageAddressBridge
    ? ImageAddressBridge.getImageAddress(template, photoSize.width, photoSize.photoHeight)
    : pictureAddress(template, photoSize.width, photoSize.photoHeight);
