/*
 * Draws the top of a recommended hotel's card: the photo, a shade over it, then a coupon badge and
 * the name with its stars. The width is worked out once, when the module loads, and the card and
 * its strip use the same value; the height comes from the caller.
 */
import { Dimensions, View } from 'react-native';
import { analyticsPrefix } from '@/platform/configuration';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { GradientView } from '@/shared/kit/GradientView';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, deepPhotoShade, photoTextShadow, tokens } from '@/shared/kit/tokens';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { RecommendedHotel } from '@/store/model/recommendations';

/**
 * The widest a photo gets, and the size asked of the picture service even where the photo is
 * narrower. If the spacing taken off were 40, a window of 390 would give 312 and one of 320 would
 * give 280.
 */
const FULL_WIDTH = 312;

/** Narrow phones still show the whole card, and that another one follows. */
export const photoWidth = Math.min(FULL_WIDTH, Dimensions.get('window').width - tokens.spacingXxl);

type RecommendHotelPhotoProps = {
  hotel: RecommendedHotel;
  height: number;
  /** What events call the page that the card stands on. */
  analyticsScreen: string;
};

/** With the hotel's name, its stars, and what a coupon saves. */
export const RecommendHotelPhoto = ({ hotel, height, analyticsScreen }: RecommendHotelPhotoProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Without stars the count is 0 and the icon is left out, so the name stands alone.
  const { name, heroImage, stars = 0, coupon, cheapestOfferPartnerName } = hotel;
  // Later views lie over earlier ones, so the shade must come after the photo and before the
  // texts. The badge appears for direct discounts alone, with 0 when the percentage is absent. The
  // name's layer lets touches through to what is under it.
  return (
    <View style={[styles.photo, { height }]}>
      <LoadingImage
        image={heroImage && pictureAddress(heroImage, FULL_WIDTH)}
        alt={name}
        resizeMode="cover"
        style={{ width: photoWidth, height }}
      />
      <GradientView colors={deepPhotoShade} style={styles.shade} />
      {coupon?.discountType === DISCOUNT_TYPE.directDiscount && (
        <View style={styles.badge}>
          <CouponBadge
            couponDiscount={coupon.discountPercentage ?? 0}
            partnerName={cheapestOfferPartnerName || null}
            analyticsPrefix={analyticsPrefix}
            analyticsScreen={analyticsScreen}
            expirationDateTime={coupon.expirationDateTime}
          />
        </View>
      )}
      <View pointerEvents="none" style={styles.onPhoto}>
        {stars > 0 && <LmrIcon icon="star" small count={stars} style={[styles.stars, styles.white]} />}
        <LmrText numberOfLines={1} weight="emphasized" style={[styles.name, styles.white]}>
          {name}
        </LmrText>
      </View>
    </View>
  );
};

/**
 * The clipping cuts the photo and its shade to the rounded top corners; the bottom ones belong to
 * the rest of the card.
 */
const sheet = LmrDynamicStyleSheet.create({
  photo: {
    overflow: 'hidden',
    borderTopStartRadius: tokens.borderRadiusSm,
    borderTopEndRadius: tokens.borderRadiusSm,
    backgroundColor: colors.photoGroundColor,
  },
  shade: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  badge: { position: 'absolute', top: tokens.spacingMd, end: tokens.spacingMd },
  onPhoto: {
    position: 'absolute',
    start: tokens.spacingBase,
    end: tokens.spacingBase,
    bottom: tokens.spacingMd,
  },
  stars: { alignSelf: 'flex-start', fontSize: tokens.fontSizeXs, letterSpacing: tokens.spacingSm / 2 },
  name: { lineHeight: tokens.lineHeightBase },
  white: { color: colors.colorWhite, ...photoTextShadow },
});
