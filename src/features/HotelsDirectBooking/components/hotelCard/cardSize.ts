import { Dimensions, Platform } from 'react-native';
import { ImageAddressBridge } from '@/platform/host/ImageAddressBridge';
import { tokens } from '@/shared/kit/tokens';
import { pictureAddress } from '@/shared/ui/pictureAddress';

/** From the edge of the screen to the card, on either side. */
export const cardMargin = 12;

/** Settled at the start, so that all photos are asked for in one size. */
export const cardWidth = Dimensions.get('window').width - 2 * cardMargin;
export const photoHeight = Math.ceil(cardWidth * 0.41);
/** How far the description covers the photos. */
export const photoOverlap = tokens.spacingBase;

/** The address of a photo that fills the card, from a template holding "WxH". */
export const cardPhotoAddress = (template: string): string =>
  Platform.OS === 'android' && ImageAddressBridge
    ? ImageAddressBridge.getImageAddress(template, cardWidth, photoHeight)
    : pictureAddress(template, cardWidth, photoHeight);
