import { Animated, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';
import { SearchOverlay, type SearchOverlayProps } from './SearchOverlay';
import { useClock } from './useClock';

/** Takes the place of the usual overlay for travellers who come from a discount campaign. */
export const DiscountLoadingModal = (props: SearchOverlayProps) => (
  <SearchOverlay {...props}>
    <DealSearchCard />
  </SearchOverlay>
);

const prices = {
  light: require('@/features/HotelsDirectBooking/assets/img/direct_discount_price.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/direct_discount_priceDark.png'),
};
const magnifiers = {
  light: require('@/features/HotelsDirectBooking/assets/img/direct_discount_loading.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/direct_discount_loadingDark.png'),
};

const TURN = 3000;
const RADIUS = 14;

/** A magnifier circles over a price. */
const DealSearchCard = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const price = useLmrDynamicValue(prices);
  const magnifier = useLmrDynamicValue(magnifiers);
  const clock = useClock(TURN);
  const turn = clock.interpolate({ inputRange: [0, TURN], outputRange: ['0deg', '360deg'] });
  const turnBack = clock.interpolate({ inputRange: [0, TURN], outputRange: ['0deg', '-360deg'] });
  return (
    <View accessible style={styles.card}>
      <View style={styles.picture}>
        <LmrImage alt="" source={price} resizeMode="contain" style={styles.price} />
        <Animated.Image
          accessible={false}
          source={magnifier}
          // Turned back by as much, it stays upright on its way round. Right to left, phones would count a `left` from the
          // other side.
          style={[
            styles.magnifier,
            {
              transform: [
                { translateX: LENS_OFFSET },
                { rotate: turn },
                { translateX: RADIUS },
                { rotate: turnBack },
              ],
            },
          ]}
        />
      </View>
      <LmrText style={styles.text}>{translate('hdb_directDiscount_loading_content')}</LmrText>
    </View>
  );
};

/** The picture's size, and how far the middle of its lens lies from its own middle. */
const MAGNIFIER = 128;
const LENS_OFFSET = 12;

const sheet = LmrDynamicStyleSheet.create({
  card: {
    width: '100%',
    maxWidth: widths.dialog,
    alignItems: 'center',
    padding: tokens.spacingLg,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint04 },
    boxShadow: tokens.cardShadow,
    opacity: 0.95,
  },
  picture: { width: MAGNIFIER, height: MAGNIFIER, alignItems: 'center', justifyContent: 'center' },
  price: { width: 3 * tokens.spacingBase, height: 3 * tokens.spacingBase },
  magnifier: {
    position: 'absolute',
    top: LENS_OFFSET,
    width: MAGNIFIER,
    height: MAGNIFIER,
  },
  text: { marginTop: tokens.spacingLg, lineHeight: tokens.lineHeightBase, textAlign: 'center' },
});
