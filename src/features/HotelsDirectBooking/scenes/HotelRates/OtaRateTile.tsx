/*
 * Draws one offer in one of two forms, decided by whether the rate has a deeplink. With one, the
 * whole card is wrapped in a link and a line of text stands in for the button; without one, the
 * card holds a real button. Both forms run the same onPress from the page, so the tile itself
 * never decides what a press means. Stay dates and night type come from the store and settle the
 * number of nights passed to the price column.
 */
import { View } from 'react-native';
import { shouldPernightWithNightType } from '@/platform/money';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ExternalLink } from '@/shared/kit/ExternalLink';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrCard } from '@/shared/kit/LmrCard';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { useAppSelector } from '@/store/hooks';
import type { RateItem } from '@/store/model/prices';
import { getHotelName } from '@/store/selectors/hotelContent';
import { getNightType } from '@/store/selectors/prices';
import { getStayNights } from '@/store/selectors/stayDates';
import { PartnerLogo } from '../../components/rates/PartnerLogo';
import { RatePriceColumn } from './RatePriceColumn';

/**
 * The index serves the test identifiers here; the page puts its own copy into onPress.
 */
type OtaRateTileProps = { rateItem: RateItem; index: number; onPress: () => void };

/** Accessible itself, a tile would hide its button from screen readers. */
const aroundButton = { accessible: false, accessibilityRole: undefined, tabIndex: -1 } as const;

/** One provider's offer. A press on any part of it leads on: to the partner's site, or to the rooms on the details page. */
export const OtaRateTile = ({ rateItem, index, onPress }: OtaRateTileProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const hotelName = useAppSelector(getHotelName);
  // The label supplied with the prices is used for partner offers alone and may be missing, in
  // which case the translated text takes its place. The button for rooms booked here always uses
  // the translation.
  const ratesCta = useAppSelector(state => state.hotelPrices.prices.metaInfo?.ratesCta);
  const nights = useAppSelector(getStayNights);
  // Where the night type calls for prices per night, the column is told 1 whatever the length of
  // stay. Three nights then read as one beside a nightly price, and as three beside a total.
  const nightType = useAppSelector(getNightType);
  const { deeplink, isShowHotelName, partnerName, partnerLogo, roomType, roomPolicies } = rateItem;

  // Without a deeplink the card steps back for screen readers, so that the button inside can be
  // reached, yet a touch beside the button still works. A tile shows either the hotel's name or
  // the partner's logo, never both. The room type may be plain text or an object with a name.
  // Boolean around the deeplink keeps a bare string from becoming a child of the view.
  const tile = (
    <LmrCard onPress={onPress} {...(!deeplink && aroundButton)}>
      {isShowHotelName && (
        <LmrText weight="emphasized" style={styles.hotelName}>
          {hotelName}
        </LmrText>
      )}
      <View style={styles.row} testID="OtaRateTile_MainView">
        <View style={styles.provider}>
          {!isShowHotelName && (
            <PartnerLogo
              name={partnerName}
              logo={partnerLogo}
              width={20 * tokens.spacingSm}
              height={7.5 * tokens.spacingSm}
            />
          )}
          <LmrText textStyle="sm" style={styles.room}>
            {typeof roomType === 'object' ? roomType.name : roomType}
          </LmrText>
          <LmrText textStyle="xs" style={styles.policies}>
            {roomPolicies}
          </LmrText>
        </View>
        <View style={styles.price}>
          <RatePriceColumn rate={rateItem} nights={shouldPernightWithNightType(nightType) ? 1 : nights} />
          {Boolean(deeplink) && (
            <LmrText
              textStyle="sm"
              weight="emphasized"
              style={styles.link}
              testID={`OtaRateTile_LmrButton_${index}`}
            >
              {ratesCta || translate('hdb_coupon_modal_view_details')}
            </LmrText>
          )}
        </View>
      </View>
      {!deeplink && (
        <LmrButton
          title={translate('hdb_coupon_modal_view_details')}
          onPress={onPress}
          style={styles.button}
          testID={`OtaRateTile_LmrButton_${index}`}
        />
      )}
    </LmrCard>
  );
  // The link is given the address to open, forced to https, while onPress adds the reports and the
  // store's part. Opening the address in onPress as well would open it twice.
  return deeplink ? (
    <ExternalLink url={ensureHttps(deeplink)} onPress={onPress}>
      {tile}
    </ExternalLink>
  ) : (
    tile
  );
};

/**
 * Provider and price share the width left after the gap as 45 to 55: of 200 points they get 90 and
 * 110. The price side is aligned to the end, so prices line up from tile to tile.
 */
const sheet = LmrDynamicStyleSheet.create({
  hotelName: { lineHeight: tokens.lineHeightBase, marginBottom: tokens.spacingMd },
  row: { flexDirection: 'row', gap: tokens.spacingMd },
  provider: { flex: 45, alignItems: 'flex-start', gap: tokens.spacingSm },
  room: { lineHeight: tokens.lineHeightSm },
  policies: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  price: { flex: 55, alignItems: 'flex-end', gap: tokens.spacingSm },
  link: { color: ink.colorZephBlue, lineHeight: tokens.lineHeightSm, textAlign: 'right' },
  button: { marginTop: tokens.spacingBase },
});
