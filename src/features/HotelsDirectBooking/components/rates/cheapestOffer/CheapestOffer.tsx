/*
 * Lays out the cheapest offer from the store: a title, the partner's logo or the hotel's name, the
 * price with its extra costs, what is included, and one button. The selectors of `bestOffer`
 * decide who makes the offer, and `isBookedHere` settles both the button's text and where it
 * leads. Two settings change the layout: one puts total costs first, the other drops the title.
 * The ranking notice is added in the British market alone.
 */
import { View } from 'react-native';
import { markets } from '@/platform/culture';
import { shouldPernightWithNightType } from '@/platform/money';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { DOUBLE_TAP, usePressGuard } from '@/shared/kit/pressGuard';
import { colors, tokens } from '@/shared/kit/tokens';
import { strongReplacement } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { getNightType, getPolicyInfo } from '@/store/selectors/prices';
import { getNights } from '@/store/selectors/stayDates';
import { goToPartner } from '../goToPartner';
import { PartnerLogo } from '../PartnerLogo';
import { RatesButton } from '../RatesButton';
import {
  getCheapestOffer,
  getOfferPartnerLogo,
  getOfferPartnerName,
  getPartnerOffer,
  isBookedHere,
  isHotelsOwnOffer,
} from './bestOffer';
import { cheapestOfferEvents } from './cheapestOfferEvents';
import { OfferPrice } from './OfferPrice';
import { ProviderRankingNotice } from './ProviderRankingNotice';
import { RateAttributes } from './RateAttributes';

/** Stays of up to nine nights have a text of their own. */
const lowestPriceTitle = (nights: number) =>
  nights <= 9
    ? translate(`lowestPriceFor_${nights}nights`)
    : translate('lowestPriceFor_numNights').replace('{num}', String(nights));

type CheapestOfferProps = { hotelName: string; showBookableRooms: () => void };

/** The best offer for the stay, and the button that leads to it: down to the rooms, or to a partner's site. */
export const CheapestOffer = ({ hotelName, showBookableRooms }: CheapestOfferProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { dispatch, getState } = useAppStore();
  const guardPress = usePressGuard(DOUBLE_TAP);
  // Falls back on one shared empty object while there is no offer, so the selector returns the
  // same reference each time and causes no needless render.
  const offer = useAppSelector(getCheapestOffer);
  const partnerName = useAppSelector(getOfferPartnerName);
  const partnerLogo = useAppSelector(getOfferPartnerLogo);
  const isHotelsOwn = useAppSelector(isHotelsOwnOffer);
  const leadsToRooms = useAppSelector(isBookedHere);
  // The partners' own text for the button. It is passed over when the offer leads to the rooms,
  // and a general text stands in when it is missing or empty.
  const partnersButton = useAppSelector(state => state.hotelPrices.prices.metaInfo?.ratesCta);
  const policyInfo = useAppSelector(getPolicyInfo);
  const nightType = useAppSelector(getNightType);
  // Counts in the title only where amounts are for the whole stay: 9 nights pick
  // `lowestPriceFor_9nights`, 12 are put in place of `{num}`. Where amounts are per night, the
  // title for 1 night is used however long the stay is.
  const nights = useAppSelector(getNights);
  const isTotalCostUpfront = useAppSelector(state => Boolean(state.config.hotelsTotalCostUpfrontEnabled));
  const isSortedByPartners = useAppSelector(state => Boolean(state.config.hotelPartnersSortingEnabled));

  const { totalWithTaxes } = offer;
  // Translated only if there is an amount; otherwise the empty value goes through and no line of
  // costs is drawn.
  const totalCost = totalWithTaxes && translate('hotels_main_price_total_with_taxe_fee', totalWithTaxes);
  // The two never stand together: with the total cost upfront, the policy text isn't shown even
  // when the total is missing.
  const costs = isTotalCostUpfront ? totalCost : policyInfo;

  const press = () => {
    // Read at the press and not taken from the last render, so that the events, the choice of way
    // and the partner's offer all rest on one and the same state.
    const state = getState();
    // Reported for both ways, so it must come before the early return; `partnerChosen` below is
    // for presses that lead to a partner.
    cheapestOfferEvents.pricePressed(state, hotelName);
    if (isBookedHere(state)) {
      showBookableRooms();
      return;
    }
    cheapestOfferEvents.partnerChosen(state);
    // Undefined when the partners' list is empty. The press is then reported but leads nowhere.
    const partnerOffer = getPartnerOffer(state);
    if (partnerOffer) dispatch(goToPartner(partnerOffer));
  };

  return (
    <View>
      {!isSortedByPartners && (
        <LmrText textStyle="lg" accessibilityRole="header" style={styles.title}>
          {strongReplacement(lowestPriceTitle(shouldPernightWithNightType(nightType) ? 1 : nights))}
        </LmrText>
      )}
      {isHotelsOwn && (
        <LmrText numberOfLines={1} style={styles.hotelName}>
          {hotelName}
        </LmrText>
      )}
      <View style={styles.offer}>
        {!isHotelsOwn && (
          <View style={styles.partner}>
            <PartnerLogo
              name={partnerName}
              logo={partnerLogo}
              width={20 * tokens.spacingSm}
              height={9 * tokens.spacingSm}
            />
          </View>
        )}
        <View style={styles.price}>
          <OfferPrice
            offer={offer}
            partnerName={partnerName}
            nightType={nightType}
            isTotalCostUpfront={isTotalCostUpfront}
          />
          {Boolean(costs) && (
            <LmrText textStyle="xs" style={styles.costs}>
              {costs}
            </LmrText>
          )}
          <RateAttributes attributes={offer.rateAttributes ?? []} isColored={!isTotalCostUpfront} />
        </View>
      </View>
      <RatesButton
        title={(!leadsToRooms && partnersButton) || translate('hdb_coupon_modal_view_details')}
        onPress={() => guardPress(press)}
        testID="StickyRatesButton"
      />
      {markets.currentMarket.code === 'uk' && <ProviderRankingNotice />}
    </View>
  );
};

/**
 * The price takes the width the partner leaves and keeps to the far edge. `costs` needs its own
 * `textAlign` as well, since `alignItems` places the block but not the lines within it.
 */
const sheet = LmrDynamicStyleSheet.create({
  title: { lineHeight: tokens.lineHeightLg, marginBottom: tokens.spacingMd },
  hotelName: { lineHeight: tokens.lineHeightBase },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    marginBottom: tokens.spacingBase,
  },
  /** A partner without a logo is named, at any length. */
  partner: { maxWidth: '40%' },
  price: { flex: 1, alignItems: 'flex-end', gap: tokens.spacingSm },
  costs: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs, textAlign: 'right' },
});
