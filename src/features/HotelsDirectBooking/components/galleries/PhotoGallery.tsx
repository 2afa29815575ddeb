import { type ReactNode, useState } from 'react';
import { type ImageProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { GalleryPhoto } from './GalleryPhoto';
import { GalleryPosition } from './GalleryPosition';
import { countText } from './ImageCountLabel';
import { PagedRow } from './PagedRow';

/** What every gallery takes. */
export type GalleryProps = {
  /** With several, the gallery is a strip of thumbnails. */
  itemsPerPage?: number;
  height?: number;
  /** Shown first. */
  selectedIndex?: number;
  /** When it changes, the gallery glides to the page that holds it. */
  leadingIndex?: number;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageProps['resizeMode'];
  /** False leaves out the position. */
  showImageCount?: boolean;
  /** From the gallery's bottom to the count and the dots. */
  countLabelBottom?: number;
  countLabelRightMargin?: number;
  /** Another photo came into view. */
  onSwipe?: (index: number) => void;
  onPress?: (index: number) => void;
  onImageLoaded?: () => void;
};

interface Photo {
  /** Address template; empty for the no-image picture. */
  address: string;
}

type PhotoGalleryProps<Item extends Photo> = GalleryProps & {
  photos: readonly Item[];
  hasLoadingPicture?: boolean;
  /** Whether dots mark the position while this photo is in view. */
  hasDots?: (photo: Item) => boolean;
  renderOnPhoto?: (photo: Item) => ReactNode;
  /** Lies over all photos and lets touches through. Gets the photo in view. */
  renderOnGallery?: (index: number) => ReactNode;
};

/** One photo alone makes no strip; without any there is the no-image picture to look at. */
const cellsFor = <Item extends Photo>(photos: readonly Item[], itemsPerPage: number) => {
  if (itemsPerPage > 1) return photos.length > 1 ? photos : [];
  return photos.length > 0 ? photos : [null];
};

/** Photos to be leafed through, and which of them is in view. */
export const PhotoGallery = <Item extends Photo>({
  photos,
  itemsPerPage = 1,
  height = 300,
  selectedIndex = 0,
  leadingIndex,
  style,
  resizeMode,
  showImageCount = true,
  countLabelBottom = tokens.spacingBase,
  countLabelRightMargin = tokens.spacingBase,
  onSwipe,
  onPress,
  onImageLoaded,
  hasLoadingPicture,
  hasDots = () => true,
  renderOnPhoto,
  renderOnGallery,
}: PhotoGalleryProps<Item>) => {
  const cells = cellsFor(photos, itemsPerPage);
  const [index, setIndex] = useState(selectedIndex < cells.length ? selectedIndex : 0);
  const shown = cells[index];
  // Leafing through so many would keep a keyboard or screen reader from the page: the photo in view leads to them all.
  const leadsToAll = itemsPerPage === 1 && onPress !== undefined;

  return (
    <View accessible={false} style={style}>
      <PagedRow
        cellCount={cells.length}
        itemsPerPage={itemsPerPage}
        height={height}
        initialCell={index}
        leadingCell={leadingIndex}
        onMove={next => {
          onSwipe?.(next);
          setIndex(next);
        }}
        renderCell={(cell, size) => {
          const photo = cells[cell];
          const position = countText(cell + 1, cells.length);
          return (
            <GalleryPhoto
              address={photo?.address}
              size={size}
              resizeMode={resizeMode}
              isFramed={itemsPerPage > 1}
              hasLoadingPicture={hasLoadingPicture}
              accessibilityLabel={leadsToAll ? `${translate('Search_image_label')}, ${position}` : position}
              isReachable={!leadsToAll || cell === index}
              onPress={onPress && (() => onPress(cell))}
              onImageLoaded={onImageLoaded}
            >
              {photo && renderOnPhoto?.(photo)}
            </GalleryPhoto>
          );
        }}
      />
      {renderOnGallery?.(index)}
      {showImageCount && shown && cells.length > 1 && (
        <GalleryPosition
          currentItem={index + 1}
          totalItems={cells.length}
          hasDots={hasDots(shown)}
          bottom={countLabelBottom}
          endMargin={countLabelRightMargin}
        />
      )}
    </View>
  );
};
