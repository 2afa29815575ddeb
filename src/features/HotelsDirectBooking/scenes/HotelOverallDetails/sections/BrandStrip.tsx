import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { colors, tokens } from '@/shared/kit/tokens';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';
import { useAppSelector } from '@/store/hooks';
import { getDBookBrandedPartnerLogo } from '@/store/selectors/hotelContent';
import { getCheapestHotelDetailsFunnelType } from '@/store/selectors/prices';

/**
 * The rounded top of the page over the photos. A hotel whose best price can be booked here shows its brand on it; the
 * logo keeps its place until there are prices, so that nothing moves when they arrive.
 */
export const BrandStrip = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const brandLogo = useAppSelector(getDBookBrandedPartnerLogo);
  const funnelType = useAppSelector(getCheapestHotelDetailsFunnelType);
  const logo = funnelType === 'meta' ? '' : (brandLogo ?? '');
  return (
    <View style={[styles.top, logo !== '' && styles.strip]}>
      {logo !== '' && (
        <PartnerLogoWrapper>
          <LmrImage alt="" source={{ uri: ensureHttps(logo) }} resizeMode="contain" style={styles.logo} />
        </PartnerLogoWrapper>
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  top: {
    height: tokens.spacingLg,
    marginTop: -tokens.spacingLg,
    borderTopStartRadius: tokens.borderRadiusLg,
    borderTopEndRadius: tokens.borderRadiusLg,
    backgroundColor: colors.backgroundColor,
  },
  strip: {
    height: 2 * tokens.spacingLg,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: tokens.spacingBase,
  },
  logo: { width: 2 * tokens.spacingLg, height: tokens.spacingXxl / 2 },
});
