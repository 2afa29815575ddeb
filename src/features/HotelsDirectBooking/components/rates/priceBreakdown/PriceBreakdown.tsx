/*
 * Shows what a price consists of, then the savings, the total and the payments. priceLines and
 * paymentLines turn the price into rows, with the number of nights taken from the store, so the
 * component needs a Redux provider. Explanations of payments and of the deal share a single note:
 * whichever is pressed last replaces its content.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DashedRule } from '@/shared/kit/DashedRule';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import { useAppSelector } from '@/store/hooks';
import type { CouponDeal, CugDeal, Price } from '@/store/model/prices';
import { getStayNights } from '@/store/selectors/stayDates';
import { AmountRow } from './AmountRow';
import { CouponRow } from './CouponRow';
import { PayItem } from './PayItem';
import { PriceItem } from './PriceItem';
import { PriceNote, type PriceNoteContent } from './PriceNote';
import { paymentLines, priceLines } from './priceLines';

/** Of its sheet: three nights, a city tax and what is paid when. A share would hide the end on a small phone. */
export const priceBreakdownHeight = 500;

export type PriceBreakdownProps = {
  prices: Price;
  showTitle?: boolean;
  /** Offers to explain a deal for travellers who also fly. */
  showFSSInfo?: boolean;
  cugInfo?: CugDeal | null;
  /**
   * Hides the deal in both places where it could stand, among the lines and below the rule.
   */
  hideCugInfo?: boolean;
  couponDeal?: CouponDeal | null;
  /** Who grants the coupon: without a name it isn't listed. */
  partnerName?: string;
};

/** What a rate's price is made of, line by line, and when it is paid. */
export const PriceBreakdown = ({
  prices,
  showTitle = false,
  showFSSInfo = false,
  cugInfo,
  hideCugInfo = false,
  couponDeal,
  partnerName,
}: PriceBreakdownProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const nights = useAppSelector(getStayNights);
  // Content and visibility are kept apart. Closing only clears isNoteVisible, so the note stays
  // mounted with its text and can close without going blank. Until the first explanation there is
  // no note at all.
  const [note, setNote] = useState<PriceNoteContent>();
  const [isNoteVisible, setIsNoteVisible] = useState(false);
  const explain = (content: PriceNoteContent) => {
    setNote(content);
    setIsNoteVisible(true);
  };

  // From here on only deal is used, not cugInfo, so that hideCugInfo holds everywhere. A deal with
  // a discount becomes a line with its saving; one without, such as discount "", has no amount to
  // list and gets just its badge under the rule.
  const deal = hideCugInfo ? undefined : cugInfo;
  // The schedule's total goes first: with £210 there and £207 on the price itself, £210 is shown.
  // An empty string falls back too, which ?? would not do.
  const total = prices.paymentScheduleBreakdown?.totalWithTaxes || prices.totalWithTaxes;

  // paymentLines must give distinct names, as they serve as keys. The colours of the savings are
  // passed as values rather than styles, because AmountRow sets them on its texts and not on the
  // row.
  return (
    <View>
      {showTitle && (
        <LmrText weight="emphasized" accessibilityRole="header" style={styles.title}>
          {translate('hdb_bottom_sheet_price_breakdown')}
        </LmrText>
      )}
      <View style={styles.lines}>
        {priceLines(prices, nights).map((line, index) => (
          <PriceItem key={index} {...line} />
        ))}
        {deal?.discount ? (
          <AmountRow
            name={<DealBadges deal={deal} onExplain={showFSSInfo ? explain : undefined} />}
            amount={deal.saveAmount}
            color={styles.saving.color}
          />
        ) : null}
        {couponDeal && partnerName && (
          <CouponRow coupon={couponDeal} partnerName={partnerName} color={styles.couponSaving.color} />
        )}
      </View>
      <DashedRule style={styles.rule} />
      {deal && !deal.discount && <CugBadgePlus description={deal.cugWithoutLabel} />}
      <View style={styles.total}>
        <LmrText weight="emphasized" style={styles.totalText}>
          {translate('hdb_price_breakdown_total')}
        </LmrText>
        <LmrText weight="emphasized" style={styles.totalText}>
          {total}
        </LmrText>
      </View>
      {paymentLines(prices).map(({ name, payment }) => (
        <PayItem
          key={name}
          label={name}
          payment={payment}
          onExplain={text => explain({ about: 'exchange', text })}
        />
      ))}
      {note && <PriceNote {...note} isVisible={isNoteVisible} onClose={() => setIsNoteVisible(false)} />}
    </View>
  );
};

type DealBadgesProps = { deal: CugDeal; onExplain?: (note: PriceNoteContent) => void };

/**
 * The icon needs two things: onExplain, which the parent passes only with showFSSInfo, and a deal
 * that brings FSSInfo. Its lines of text are joined by line breaks into the one string that the
 * note takes.
 */
const DealBadges = ({ deal, onExplain }: DealBadgesProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { cugWithoutLabel, discount, FSSInfo } = deal;
  return (
    <View style={styles.badges}>
      <CugBadgePlus description={cugWithoutLabel} discount={discount} align="left" />
      {onExplain && FSSInfo && (
        <LmrTouchable
          accessibilityLabel={FSSInfo.title}
          hitSlop={reachAround(tokens.spacingBase)}
          onPress={() =>
            onExplain({ about: 'flyStaySave', title: FSSInfo.title, text: FSSInfo.text.join('\n') })
          }
        >
          <LmrIcon icon="information-circle" small style={styles.info} />
        </LmrTouchable>
      )}
    </View>
  );
};

/**
 * The two savings differ only in the dark appearance, where the coupon's amount turns ochre; by
 * day colorCrimson is named for both.
 */
const sheet = LmrDynamicStyleSheet.create({
  title: { lineHeight: tokens.lineHeightBase, marginBottom: tokens.spacingBase },
  lines: { gap: tokens.spacingBase },
  badges: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  info: { color: ink.colorZephGrayTint02 },
  saving: { color: ink.colorCrimson },
  couponSaving: { color: { light: colors.colorCrimson, dark: colors.colorOchre } },
  rule: { marginVertical: tokens.spacingBase },
  total: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: tokens.spacingBase,
    marginTop: tokens.spacingSm,
  },
  totalText: { lineHeight: tokens.lineHeightBase, fontVariant: ['tabular-nums'] },
});
