/*
 * Shows the photos of a room type in a gallery, or nothing when it has none. The gallery's key is
 * made of the addresses, so other photos mount a new gallery instead of keeping the state of the
 * old one.
 */
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import type { RateGroup, RoomType } from '@/store/model/prices';
import { SimpleGallery } from '../../galleries';
import { useRoomPhotoHeight } from '../useRoomPhotoHeight';

type RoomPhotosProps = {
  roomType: RoomType;
  /** Knows which partners the photos come from. */
  group: RateGroup | undefined;
  onPress?: (index: number) => void;
};

export const RoomPhotos = ({ roomType, group, onPress }: RoomPhotosProps) => {
  const height = useRoomPhotoHeight();
  const backgroundColor = useLmrDynamicValue(colors.photoGroundColor);
  // A photo without an address stays as an empty string: the index given to onPress must still fit
  // roomType.photos.
  const urls = (roomType.photos ?? []).map(({ url = '' }) => url);
  return (
    urls.length > 0 && (
      <SimpleGallery
        key={urls.join()}
        urls={urls}
        photoPartners={(group?.photos ?? []).map(({ fromPartner = '' }) => fromPartner)}
        height={height}
        countLabelBottom={tokens.spacingMd}
        countLabelRightMargin={tokens.spacingMd}
        resizeMode="cover"
        onPress={onPress}
        style={{ backgroundColor }}
      />
    )
  );
};
