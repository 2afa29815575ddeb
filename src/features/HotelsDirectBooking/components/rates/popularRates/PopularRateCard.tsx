/*
 * Draws one card of a row: the provider on top, the stay's price under it. The rate decides both
 * halves. With isShowHotelName a "direct" label and a new-window icon take the place of the
 * partner's logo, and without a rawPrice a crossed-out icon takes the place of the amount. A press
 * goes through the guard and hands the whole rate to the parent, which decides where it leads.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { DOUBLE_TAP, usePressGuard } from '@/shared/kit/pressGuard';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { RateItem } from '@/store/model/prices';
import { PartnerLogo } from '../PartnerLogo';

/** Three cards stand side by side on the narrowest phone: longer amounts are written smaller. */
const USUAL_LENGTH = 7;

/** Where even that is too wide, the currency gets a line of its own. */
const breakable = (price: string) => price.replaceAll('\u00A0', ' ');

type PopularRateCardProps = { rate: RateItem; onPress: (rate: RateItem) => void };

/** What the stay costs at one provider. */
export const PopularRateCard = ({ rate, onPress }: PopularRateCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The empty default lets the length check and breakable work on a rate without a price, and
  // filter(Boolean) then keeps it out of the spoken label. Length picks the size: "£12,345" has 7
  // characters and stays at base, "£123,456" has 8 and drops to sm.
  const { partnerName, partnerLogo, price = '', rawPrice, isShowHotelName } = rate;
  const guardPress = usePressGuard(DOUBLE_TAP);
  // Both the text and the number must be missing before the card is disabled. The amount itself
  // depends on rawPrice alone.
  const hasNoOffer = !price && !rawPrice;
  return (
    <LmrTouchable
      accessibilityLabel={[partnerName, price].filter(Boolean).join(', ')}
      disabled={hasNoOffer}
      onPress={() => guardPress(() => onPress(rate))}
      style={styles.card}
    >
      <View style={styles.provider}>
        {isShowHotelName ? (
          <View style={styles.direct}>
            <LmrText textStyle="sm" numberOfLines={1} style={styles.directText}>
              {translate('hdb_label_direct')}
            </LmrText>
            <DirectedIcon icon="new-window" small />
          </View>
        ) : (
          <PartnerLogo
            name={partnerName}
            logo={partnerLogo}
            width={13.75 * tokens.spacingSm}
            height={5 * tokens.spacingSm}
          />
        )}
      </View>
      {rawPrice ? (
        <LmrText textStyle={price.length > USUAL_LENGTH ? 'sm' : 'base'} weight="heavy" style={styles.price}>
          {breakable(price)}
        </LmrText>
      ) : (
        <LmrIcon icon="not-allowed" small style={styles.noPrice} />
      )}
    </LmrTouchable>
  );
};

/**
 * The cards share the row's width equally through flex: 1, whatever their content. The price's
 * line height stays at base when its text shrinks to sm, so prices of neighbouring cards keep to
 * one line.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingSm,
    paddingHorizontal: tokens.spacingSm,
    paddingVertical: tokens.spacingMd + tokens.spacingSm,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundSecondaryColor,
  },
  /** Fills the row's height: a word stands on one line with its neighbours' logos. */
  provider: { flexGrow: 1, minHeight: tokens.spacingLg, maxWidth: '100%', justifyContent: 'center' },
  direct: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  directText: { flexShrink: 1, lineHeight: tokens.lineHeightSm },
  price: {
    color: ink.colorFern,
    lineHeight: tokens.lineHeightBase,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  noPrice: { color: ink.colorZephGrayTint04, lineHeight: tokens.lineHeightBase },
});
