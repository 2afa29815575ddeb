/*
 * Fills the floating banner with a picture for the current colour scheme and a line about the
 * lower price. Showing and dismissing are passed through untouched, and there is nothing to press
 * but the close button.
 */
import { StyleSheet } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LiveText } from '@/shared/kit/LiveText';
import { LmrImage } from '@/shared/kit/LmrImage';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { FloatingBanner, type FloatingBannerProps } from './FloatingBanner';

/**
 * The keys are the names of the colour schemes, by which the picture is looked up. The paths are
 * written out because the bundler resolves `require` at build time.
 */
const pictures = {
  light: require('@/features/HotelsDirectBooking/assets/img/checkout_rate_price_drop.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/checkout_rate_price_dropDark.png'),
};

type RatePriceDropBannerProps = Omit<FloatingBannerProps, 'children'>;

/** The rate has just become cheaper. */
export const RatePriceDropBanner = (props: RatePriceDropBannerProps) => {
  const scheme = useLmrColorScheme();
  return (
    <FloatingBanner {...props}>
      <LmrImage alt="" source={pictures[scheme]} style={styles.picture} />
      <LiveText textStyle="sm" style={styles.text}>
        {translate('LABEL_CARHIRE_DBOOK_PriceDecrease_Title')}
      </LiveText>
    </FloatingBanner>
  );
};

const styles = StyleSheet.create({
  picture: { width: tokens.spacingXl, height: tokens.spacingXl },
  text: { flex: 1, lineHeight: tokens.lineHeightSm, marginVertical: tokens.spacingSm + tokens.spacingMd },
});
