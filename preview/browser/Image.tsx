import type { ComponentProps } from 'react';
import { Image as WebImage } from 'react-native-web';

type ImageProps = ComponentProps<typeof WebImage>;

/** The app loads pictures over "https" only. The preview's own come from its one plain address. */
const reachable = (source: ImageProps['source']): ImageProps['source'] => {
  if (typeof source !== 'object' || !('uri' in source)) return source;
  return { ...source, uri: source.uri?.replace(`https://${location.host}/`, `${location.origin}/`) };
};

const AppImage = ({ source, ...props }: ImageProps) => <WebImage {...props} source={reachable(source)} />;

export const Image = Object.assign(AppImage, { ...WebImage });
