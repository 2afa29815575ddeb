import { optionalHostModule } from './hostModule';

/** Android: the address of a picture at a size in layout units, made from a template that holds "WxH". */
interface ImageAddressModule {
  /** Answers at once, without a promise: cards are drawn with it. */
  getImageAddress(template: string, width: number, height: number): string;
}

export const ImageAddressBridge = optionalHostModule<ImageAddressModule>('ImageAddressBridge');
