import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { LoadingPlaceholder } from '@/shared/kit/LoadingPlaceholder';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { HotelCardCoupon, HotelCardCug } from '@/store/model/search';
import { OldPrice, PriceLine } from '../rates/PriceLine';
import { oldPriceOf, type PriceStage, priceSlot, priceSuffix } from './hotelCardRules';

const loadingPictures = {
  light: require('@/features/HotelsDirectBooking/assets/img/Card_price_LoadingState.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/Card_price_LoadingState_dark.png'),
};

/** The width of an ordinary price. It is kept free while the price is still to come, or the card would grow with it. */
const USUAL_WIDTH = 112;
/** A blank without width: the line is as high as with the price that is to come. */
const NOTHING_YET = '\u200b';

type HotelCardPriceProps = {
  price?: string;
  cug?: HotelCardCug | null;
  coupon?: HotelCardCoupon | null;
  isWholeStay: boolean;
  stage: PriceStage;
  searchCompleted?: boolean;
};

/** The price to pay, after what it was without the deal; or why there is none. */
export const HotelCardPrice = (props: HotelCardPriceProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  const { price, isWholeStay, stage } = props;
  const isOldPriceFinal = oldPriceOf(props, stage) !== undefined;
  const oldPrice = (
    <OldPrice style={!isOldPriceFinal && styles.unseen}>{oldPriceOf(props, 'settled')}</OldPrice>
  );

  switch (priceSlot(props, stage)) {
    case 'notAvailable':
      return (
        <LmrText textStyle="sm" weight="emphasized" style={styles.notAvailable}>
          {translate('hdb_not_available')}
        </LmrText>
      );
    case 'placeholder':
      return <LoadingPlaceholder placeHolderImage={loadingPictures[scheme]} width={USUAL_WIDTH} />;
    case 'price':
      return (
        <PriceLine style={styles.row}>
          {/* Its room is kept free from the start, with the spinner in it. */}
          {!isOldPriceFinal && oldPrice}
          {stage === 'loading' && <LmrSpinner small style={styles.spinner} testID="price-spinner" />}
          {isOldPriceFinal && oldPrice}
          <View style={styles.current}>
            <LmrText textStyle="lg" weight="emphasized" style={styles.price}>
              {price || NOTHING_YET}
            </LmrText>
            {/* A blank before the word would stand on its far side where a line runs from right to left. */}
            {price && (
              <LmrText textStyle="sm" style={[styles.suffix, !isWholeStay && styles.apart]}>
                {priceSuffix(isWholeStay).trim()}
              </LmrText>
            )}
          </View>
        </PriceLine>
      );
  }
};

const GAP = 1.5 * tokens.spacingSm;
const SPINNER = 20;
/** From the spinner to the price. */
const NEAR = tokens.spacingSm / 2;

const sheet = LmrDynamicStyleSheet.create({
  row: { flexShrink: 1, columnGap: GAP, minWidth: USUAL_WIDTH },
  /**
   * Takes no room: it would send the price to the next line on a small phone, and the card would shrink when it goes.
   * There a long distance ends just before it.
   */
  spinner: {
    alignSelf: 'center',
    width: SPINNER,
    marginStart: -SPINNER - NEAR,
    marginEnd: NEAR - GAP,
    transform: [{ scale: 0.8 }],
  },
  unseen: { opacity: 0 },
  current: { flexDirection: 'row', alignItems: 'baseline' },
  price: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  suffix: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  apart: { marginStart: tokens.spacingSm },
  notAvailable: { lineHeight: tokens.lineHeightLg },
});
