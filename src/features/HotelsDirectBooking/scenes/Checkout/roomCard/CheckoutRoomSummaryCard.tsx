/*
 * Sums up a booking as one pressable card: partner, dates, nights, room, features and policies.
 * The rate comes from the caller, while the room's name and photo, the partner's logo and the
 * dates are read from the store. The card and its Stay part subscribe on their own, so a change in
 * the store redraws them even if the props stay the same. Feature lines are picked by place,
 * 'summary' or 'policies', and drawn by FeatureList.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { formatWeekDayRange } from '@/platform/format';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import { selectPartnerLogo } from '@/store/selectors/rates';
import { getCheckInDate, getCheckOutDate, getStayNights } from '@/store/selectors/stayDates';
import { PartnerLogo } from '../../../components/rates/PartnerLogo';
import { pickFeatures } from '../../../components/rates/rateCard/rateFeatures';
import { FeatureList } from './FeatureList';
import { SummaryCard } from './SummaryCard';

type CheckoutRoomSummaryCardProps = {
  /**
   * Compared by identity in memo, as is onPress: a caller that makes a new function on every
   * render undoes the saving.
   */
  rate: Rate;
  /** Opens all there is to know about the rate. */
  onPress: () => void;
};

/** What is being booked, above the guest's details. */
export const CheckoutRoomSummaryCard = memo(({ rate, onPress }: CheckoutRoomSummaryCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const partnerLogo = useAppSelector(state => selectPartnerLogo(state, rate));
  // The room may be missing, for instance after a pre-check has taken its last rate out of the
  // hotel's prices. The card must still draw then, so the name falls back to the one on the rate
  // and the photo is left undefined.
  const room = useAppSelector(selectRoomTypes).find(({ id }) => id === rate.roomId);
  const photo = room?.photos?.[0]?.url;
  // The first policy gets a line to itself and the others share a wrapping row below. Of three
  // policies, one stands above and two beside each other; with one, the second list is empty and
  // FeatureList draws nothing; with none, the whole block goes, its gap included.
  const [firstPolicy, ...otherPolicies] = pickFeatures(rate, 'policies');

  return (
    <SummaryCard onPress={onPress} testID="roomSummary">
      <View style={styles.header}>
        <LmrText weight="emphasized" style={styles.title}>
          {translate('LABEL_CARHIRE_DBOOK_BookingUnconfirmed_BookingLabel')}
        </LmrText>
        <PartnerLogo
          name={rate.partner?.name}
          logo={partnerLogo}
          width={2 * tokens.spacingXxl}
          height={tokens.spacingLg}
        />
      </View>
      <Rule />
      <Stay />
      <View style={styles.room}>
        <LoadingImage
          image={photo && pictureAddress(photo, photoSize, photoSize)}
          style={styles.photo}
          resizeMode="cover"
        />
        <View style={styles.roomTexts}>
          <LmrText textStyle="lg" weight="emphasized" style={styles.roomName}>
            {room?.name ?? rate.roomName}
          </LmrText>
          <FeatureList rate={rate} features={pickFeatures(rate, 'summary')} />
        </View>
      </View>
      {firstPolicy && (
        <View style={styles.policies}>
          <FeatureList rate={rate} features={[firstPolicy]} />
          <FeatureList rate={rate} features={otherPolicies} isRow />
        </View>
      )}
      <Rule />
      <View style={styles.more}>
        <LmrText textStyle="sm" weight="emphasized" style={styles.link}>
          {translate('hdb_coupon_modal_view_details')}
        </LmrText>
        <DirectedIcon icon="chevron-right" small style={styles.chevron} />
      </View>
    </SummaryCard>
  );
});

/**
 * Needs no props, as the dates and nights belong to the search and not to the rate. It shares the
 * style sheet with the card above.
 */
const Stay = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Selectors are called straight in the arguments, which keeps to the rules of hooks because they
  // run unconditionally and in the same order on every render.
  const days = formatWeekDayRange(useAppSelector(getCheckInDate), useAppSelector(getCheckOutDate));
  // The text doubles as the React key in the list below, so it has to differ from the text of the
  // days.
  const nights = translate('dbook_nights', useAppSelector(getStayNights));
  return (
    <View style={styles.stay}>
      {[days, nights].map(fact => (
        <View key={fact} style={styles.chip}>
          <LmrText textStyle="sm" weight="emphasized" style={styles.fact}>
            {fact}
          </LmrText>
        </View>
      ))}
    </View>
  );
};

/**
 * Serves both the address of the picture and the box it is drawn in, so the two stay in step. It
 * has to stand before the style sheet, which reads it while the module loads; moved below, it
 * would throw on import.
 */
const photoSize = 80;

/**
 * The chip's corners and paddings are built from shared tokens, so they follow when the tokens
 * change. The text column beside the photo takes the remaining width through flex, which lets long
 * room names wrap.
 */
const sheet = LmrDynamicStyleSheet.create({
  /** A partner without a logo may have a long name, which takes a line of its own. */
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: tokens.spacingBase,
  },
  title: { flexShrink: 1, lineHeight: tokens.lineHeightBase },
  stay: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
  chip: {
    paddingVertical: 1.5 * tokens.spacingSm,
    paddingHorizontal: tokens.spacingSm + tokens.spacingMd,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: colors.softGroundColor,
  },
  fact: { lineHeight: tokens.lineHeightSm },
  room: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm + tokens.spacingMd },
  photo: {
    width: photoSize,
    height: photoSize,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.softGroundColor,
  },
  roomTexts: { flex: 1, gap: tokens.spacingSm },
  roomName: { lineHeight: tokens.lineHeightLg },
  policies: { gap: tokens.spacingMd },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { color: ink.colorZephBlue, lineHeight: tokens.lineHeightSm },
  chevron: { color: ink.colorZephGrayTint03 },
});
