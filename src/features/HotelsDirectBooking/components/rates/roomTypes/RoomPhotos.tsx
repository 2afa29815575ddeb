import { tokens } from '@/shared/kit/tokens';
import type { RateGroup, RoomType } from '@/store/model/prices';
import { SimpleGallery } from '../../galleries';

type RoomPhotosProps = {
  roomType: RoomType;
  /** Knows which partners the photos come from. */
  group: RateGroup | undefined;
  onPress?: (index: number) => void;
};

export const RoomPhotos = ({ roomType, group, onPress }: RoomPhotosProps) => {
  const urls = (roomType.photos ?? []).map(({ url }) => url);
  return (
    urls.length > 0 && (
      <SimpleGallery
        key={urls.join()}
        urls={urls}
        photoPartners={(group?.photos ?? []).map(({ fromPartner = '' }) => fromPartner)}
        height={3.9 * tokens.spacingXxl}
        countLabelBottom={tokens.spacingMd}
        countLabelRightMargin={tokens.spacingMd}
        resizeMode="cover"
        onPress={onPress}
      />
    )
  );
};
