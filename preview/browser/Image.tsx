import type { ComponentProps } from 'react';
import { PixelRatio, Image as WebImage } from 'react-native-web';
import { getAssetByID } from 'react-native-web/dist/modules/AssetRegistry';

type ImageProps = ComponentProps<typeof WebImage>;

/** A phone takes the next finer form of a picture, react-native-web the nearest, which may be blurred. */
const inScreenDensity = (asset: number) => {
  const { httpServerLocation, name, type, scales, width, height } = getAssetByID(asset);
  const scale = scales.find(candidate => candidate >= PixelRatio.get()) ?? scales.at(-1);
  return { uri: `${httpServerLocation}/${name}${scale === 1 ? '' : `@${scale}x`}.${type}`, width, height };
};

/** The app loads pictures over "https" only. The preview's own come from its one plain address. */
const reachable = (source: ImageProps['source']): ImageProps['source'] => {
  if (typeof source === 'number') return inScreenDensity(source);
  if (typeof source !== 'object' || !('uri' in source)) return source;
  return { ...source, uri: source.uri?.replace(`https://${location.host}/`, `${location.origin}/`) };
};

const AppImage = ({ source, ...props }: ImageProps) => <WebImage {...props} source={reachable(source)} />;

export const Image = Object.assign(AppImage, { ...WebImage });
