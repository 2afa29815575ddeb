import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { CountdownText } from '@/shared/ui/CountdownText';
import { DISCOUNT_TYPE, DISCOUNTS } from '@/store/constants';
import type { AppliedFilter, SelectedFilter } from '@/store/model/filters';
import type { HotelCardCoupon } from '@/store/model/search';
import type { FiltersState } from '@/store/slices/filters';

type DirectDiscountBannerProps = {
  /** The one of the first hotel whose coupon is complete. */
  coupon: HotelCardCoupon;
  appliedFilters: FiltersState;
  /** The chips of the applied filters. */
  selectedFilters: SelectedFilter[];
  setFilter: (filter: AppliedFilter) => void;
  setSelectedFilter: (filter: SelectedFilter) => void;
  setSelectedFilterForDayview: (filters: SelectedFilter[]) => void;
  setSelectedAllFilters: (filters: SelectedFilter[]) => void;
};

const DEALS_ONLY = '2';

/** Says how much a traveller saves who comes from a discount campaign, and for how long. */
export const DirectDiscountBanner = ({
  coupon,
  appliedFilters,
  selectedFilters,
  setFilter,
  setSelectedFilter,
  setSelectedFilterForDayview,
  setSelectedAllFilters,
}: DirectDiscountBannerProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Settled when the banner appears: the link doesn't come back when the filter is removed elsewhere.
  const [showsDealsOnly, setShowsDealsOnly] = useState(
    () => (appliedFilters[DISCOUNTS]?.ids ?? []).length > 0,
  );
  if (coupon.discountType !== DISCOUNT_TYPE.directDiscount) return null;

  const showDealsOnly = () => {
    const chip = { type: DISCOUNTS, id: DEALS_ONLY, label: translate('hdb_filters_value_show_deals') };
    // The other filters stay in force, and so do their chips: there they are taken back.
    const chips = [chip, ...selectedFilters.filter(({ type }) => type !== DISCOUNTS)];
    setFilter({ type: DISCOUNTS, ids: [DEALS_ONLY] });
    setSelectedFilter(chip);
    setSelectedFilterForDayview(chips);
    setSelectedAllFilters(chips);
    setShowsDealsOnly(true);
  };

  const description = translate('hdb_directDiscount_banner_description');
  return (
    <View style={styles.card}>
      <LmrImage alt="" source={picture} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CountdownText
          textStyle="sm"
          translationString={description.replace('{discount}', () => String(coupon.discountPercentage))}
          timePlaceholder="{time}"
          expirationDateTime={coupon.expirationDateTime ?? ''}
          style={styles.text}
          strongTagStyle={styles.strong}
        />
        {!showsDealsOnly && (
          <LmrTextButton
            title={translate('hdb_DirectDiscount_banner_link_show_all_deals')}
            onPress={showDealsOnly}
            textProps={{ style: styles.strong }}
            style={styles.link}
          />
        )}
      </View>
    </View>
  );
};

// The banner is dark in both appearances, and so are picture and writing made for the dark.
const picture = require('@/features/HotelsDirectBooking/assets/img/direct_discount_priceDark.png');

const sheet = LmrDynamicStyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingBase,
    marginTop: tokens.spacingBase,
    marginHorizontal: tokens.spacingSm + tokens.spacingMd,
    paddingVertical: tokens.spacingSm + tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: colors.colorZephBlueShade03, dark: colors.colorBlackTint02 },
  },
  picture: { width: tokens.spacingXxl, height: tokens.spacingXxl + tokens.spacingSm },
  texts: { flex: 1 },
  text: { color: colors.colorWhite, fontSize: tokens.fontSizeSm, lineHeight: tokens.lineHeightSm },
  strong: { color: ink.colorFern.dark },
  link: { alignSelf: 'flex-start' },
});
