/*
 * Lays a band with a short text over a photo, in one of two forms. The detailed form stands at the
 * photo's foot, with a badge chosen by guest type and the photo's own travel text. The other
 * stands at the top, on the end side, with the general text alone.
 */
import { Image, StyleSheet, View } from 'react-native';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, photoBand, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { headerBarHeight } from '@/shared/ui/commonStyles';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import type { GalleryImage } from '@/store/model/hotel';
import { travellerBadge } from './travellerTypes';

const group = require('@/features/HotelsDirectBooking/assets/img/GroupTraveller.png');

/**
 * A round badge in the colour that `travellerBadge` gives for the guest type. When that gives no
 * icon, the group picture takes its place.
 */
const Badge = ({ guestType }: { guestType: string | undefined }) => {
  const { color, icon } = travellerBadge(guestType);
  return (
    <View style={[styles.badge, { backgroundColor: color }]}>
      {icon ? (
        <LmrIcon icon={icon} small style={styles.white} />
      ) : (
        <Image source={group} resizeMode="contain" style={styles.group} />
      )}
    </View>
  );
};

type TravellerLabelProps = {
  /**
   * Its `guest_type` and `travel_type_info` count only in the detailed form. A missing or empty
   * `travel_type_info` falls back to the translated general label.
   */
  photo: GalleryImage;
  /** Says how the guest travelled, at the photo's foot; otherwise only that it was a guest, below the page's header. */
  isDetailed: boolean;
  /** From the gallery's bottom to the line that shows the position. */
  positionBottom: number;
};

/** Tells a guest's photo from the hotel's own. */
export const TravellerLabel = ({ photo, isDetailed, positionBottom }: TravellerLabelProps) => (
  <View
    pointerEvents="none"
    style={[
      styles.label,
      isDetailed
        ? [styles.atFoot, { bottom: positionBottom + tokens.spacingLg }]
        : [styles.belowHeader, { top: getStatusBarHeight() + headerBarHeight }],
    ]}
  >
    {isDetailed && <Badge guestType={photo.guest_type} />}
    <LmrText textStyle="xs" style={[styles.text, styles.white]}>
      {(isDetailed && photo.travel_type_info) || translate('hdb_gallery_traveller_label')}
    </LmrText>
  </View>
);

/**
 * `atFoot` and `belowHeader` hold only what is fixed; the distances are added at drawing. At the
 * foot, `spacingLg` on top of `positionBottom` lifts the label above the line with the position.
 * There, `maxWidth` together with the text's `flexShrink` makes a long text wrap instead of
 * running out of the photo.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    paddingVertical: tokens.spacingSm,
    paddingHorizontal: tokens.spacingMd,
    backgroundColor: photoBand,
  },
  atFoot: { start: 0, maxWidth: '100%' },
  belowHeader: { end: 0 },
  badge: {
    width: tokens.spacingLg,
    height: tokens.spacingLg,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tokens.spacingLg / 2,
  },
  group: { width: tokens.spacingBase, height: tokens.spacingBase },
  text: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
  white: { color: colors.colorWhite },
});
