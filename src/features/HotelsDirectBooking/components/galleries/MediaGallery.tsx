import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { GALLERY_FILTER_ALL } from '@/store/constants';
import type { GalleryCategory, GalleryImage } from '@/store/model/hotel';
import { type CategoryChoice, GalleryCategoryFilter } from './GalleryCategoryFilter';
import { entryWithCategory } from './galleryEntry';
import { OverallGallery } from './OverallGallery';
import { SimpleGallery } from './SimpleGallery';

type MediaGalleryProps = {
  categories?: readonly GalleryCategory[];
  initialCategoryIndex?: number;
  items?: readonly GalleryImage[];
  initialItemIndex?: number;
  /** A press on the main view. */
  onPress?: (index: number) => void;
  /** The main view moved to another photo. */
  onSwipe?: (index: number) => void;
  /** Another photo is on show, whatever brought it there. */
  onSelectedImageChanged?: () => void;
  onSelectCategory?: (choice: CategoryChoice) => void;
  /** Of the main view, as are the next ones. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  countLabelBottom?: number;
  countLabelRightMargin?: number;
  onImageLoaded?: () => void;
  /** 0 leaves the thumbnails out. */
  thumbnailsPerPage?: number;
  thumbnailsHeight?: number;
};

const inCategory = (items: readonly GalleryImage[], name: string | undefined) =>
  name === GALLERY_FILTER_ALL ? items : items.filter(({ category }) => category === name);

const thumbnailOf = ({ thumbnail, dynamic = '', category }: GalleryImage) =>
  entryWithCategory(thumbnail || dynamic, category);

/** A hotel's photos by category: a large one, and thumbnails below it that go along. */
export const MediaGallery = ({
  categories = [],
  initialCategoryIndex = 0,
  items = [],
  initialItemIndex = 0,
  onPress,
  onSwipe,
  onSelectedImageChanged,
  onSelectCategory,
  thumbnailsPerPage = 5,
  thumbnailsHeight = 80,
  ...mainView
}: MediaGalleryProps) => {
  const [shown, setShown] = useState({ items, categoryIndex: initialCategoryIndex });
  const [itemIndex, setItemIndex] = useState(initialItemIndex);
  /** The thumbnails glide to its page when it changes. None leads after a press: they have been moved by hand. */
  const [leadingThumbnail, setLeadingThumbnail] = useState<number | undefined>(initialItemIndex);
  // Both views read their photos and the first of them when they appear: a new key has them appear anew.
  const [mainKey, setMainKey] = useState(0);
  const [thumbnailsKey, setThumbnailsKey] = useState(0);

  const selectCategory = (choice: CategoryChoice) => {
    onSelectCategory?.(choice);
    setShown({
      items: inCategory(items, categories[choice.index]?.name),
      categoryIndex: choice.index,
    });
    setItemIndex(0);
    setLeadingThumbnail(0);
    setMainKey(mainKey + 1);
    setThumbnailsKey(thumbnailsKey + 1);
  };

  const thumbnails = useMemo(() => shown.items.map(thumbnailOf), [shown.items]);
  const pageOf = (index: number) => Math.floor(index / thumbnailsPerPage);

  const followSwipe = (index: number) => {
    onSwipe?.(index);
    if (index === itemIndex) return;
    onSelectedImageChanged?.();
    setItemIndex(index);
    if (pageOf(index) !== pageOf(itemIndex)) setLeadingThumbnail(index);
  };

  const selectThumbnail = (index: number) => {
    if (index === itemIndex) return;
    onSelectedImageChanged?.();
    setItemIndex(index);
    setLeadingThumbnail(undefined);
    setMainKey(mainKey + 1);
  };

  return (
    <View>
      {categories.length > 0 && (
        <View style={styles.categories}>
          <GalleryCategoryFilter
            categories={categories.map(({ name, displayName = name }) => displayName)}
            selectedIndex={shown.categoryIndex}
            onSelect={selectCategory}
          />
        </View>
      )}
      <OverallGallery
        key={`main ${mainKey}`}
        className="mainGallery"
        images={shown.items}
        selectedIndex={itemIndex}
        resizeMode="contain"
        onPress={onPress}
        onSwipe={followSwipe}
        {...mainView}
      />
      {thumbnailsPerPage > 0 && (
        <SimpleGallery
          key={`thumbnails ${thumbnailsKey}`}
          urls={thumbnails}
          itemsPerPage={thumbnailsPerPage}
          selectedIndex={leadingThumbnail}
          leadingIndex={leadingThumbnail}
          height={thumbnailsHeight}
          resizeMode="cover"
          showImageCount={false}
          onPress={selectThumbnail}
          style={styles.thumbnails}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  categories: { marginBottom: tokens.spacingLg },
  thumbnails: { marginTop: tokens.spacingLg },
});
