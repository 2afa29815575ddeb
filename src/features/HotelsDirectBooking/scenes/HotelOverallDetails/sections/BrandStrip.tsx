import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { useAppSelector } from '@/store/hooks';
import { getDBookBrandedPartnerLogo } from '@/store/selectors/hotelContent';
import { getCheapestHotelDetailsFunnelType } from '@/store/selectors/prices';
import { PartnerLogo } from '../../../components/rates/PartnerLogo';

const LOGO_WIDTH = 118;

/**
 * The rounded top of the page over the photos. A hotel whose best price can be booked here shows its brand on it. Where
 * a partner turns out cheaper, the logo goes and its room stays, or the page would jump when the prices arrive.
 */
export const BrandStrip = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const logo = useAppSelector(getDBookBrandedPartnerLogo);
  const isPartnerCheaper = useAppSelector(state => getCheapestHotelDetailsFunnelType(state) === 'meta');
  return (
    <View style={[styles.top, Boolean(logo) && styles.strip]}>
      {logo && !isPartnerCheaper && <PartnerLogo logo={logo} width={LOGO_WIDTH} height={tokens.spacingLg} />}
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
});
