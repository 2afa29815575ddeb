/*
 * Puts the gallery inside `AppRoot`, which gets all properties of the page, and hands on the four
 * that say which photos to show, where to begin and whose name to report under.
 */
import { AppRoot } from '@/app/AppRoot';
import type { HostProperties, PageProperties } from '@/app/payloads';
import type { galleryPageKey } from '@/platform/screenKeys';
import { GalleryContainer } from './GalleryContainer';

type Properties = PageProperties[typeof galleryPageKey] & HostProperties;

/** Photos of a hotel, a room or a review, over the whole screen. */
export default function HDBGalleryScreen(properties: Properties) {
  const { analyticsScreen, imageSource, images, initialRenderIndex } = properties;
  return (
    <AppRoot {...properties}>
      <GalleryContainer
        analyticsScreen={analyticsScreen}
        imageSource={imageSource}
        images={images}
        initialRenderIndex={initialRenderIndex}
      />
    </AppRoot>
  );
}
