/*
 * Lays out the payments of a stay one below the other, each with a heading and, where it has any,
 * its list of costs. Two or more sections are parted by dashed rules and show their totals. A
 * section paid on arrival can also show the amount in the hotel's currency beside its total, and a
 * press on that calls explainExchange.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DashedRule } from '@/shared/kit/DashedRule';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import { CostList } from './CostList';
import type { CostSection } from './costSections';

type PaymentScheduleSectionsProps = {
  sections: CostSection[];
  /** What is paid on arrival, in the hotel's currency. */
  localAmountText?: string;
  /**
   * Without it the local amount is still shown, but has no icon and does nothing on a press.
   */
  explainExchange?: () => void;
};

/** The payments of a stay. A single one needs no amount: the total stands above it. */
export const PaymentScheduleSections = ({
  sections,
  localAmountText,
  explainExchange,
}: PaymentScheduleSectionsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Also governs the local amount. A stay paid at £330 now and £8 on arrival shows both totals and
  // "€9" before the £8; one paid wholly on arrival shows just the heading and its costs, even if
  // localAmountText is given.
  const isSplit = sections.length > 1;
  // The array is returned without a wrapper, so headers, rules and lists become direct children of
  // whatever surrounds this component and follow its layout. With "when" as the key, a moment of
  // payment may appear only once in sections.
  return sections.map(({ when, total, costs }, index) => (
    <Fragment key={when}>
      {index > 0 && <DashedRule style={styles.rule} />}
      <View style={styles.header}>
        <LmrText weight="emphasized" style={styles.text}>
          {translate(titles[when])}
        </LmrText>
        {isSplit && (
          <View style={styles.amounts}>
            {when === 'onArrival' && localAmountText && (
              <LocalAmount amount={localAmountText} onPress={explainExchange} />
            )}
            <LmrText weight="emphasized" style={styles.text}>
              {total}
            </LmrText>
          </View>
        )}
      </View>
      {costs.length > 0 && <CostList costs={costs} />}
    </Fragment>
  ));
};

/**
 * Translation keys by moment of payment. A new value of "when" needs an entry here, or its heading
 * has no text to look up.
 */
const titles = {
  now: 'hotels_price_break_down_pay_online',
  onArrival: 'hotels_price_break_down_pay_on_arrival',
};

const LocalAmount = ({ amount, onPress }: { amount: string; onPress?: () => void }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrTouchable style={styles.local} hitSlop={reachAround(tokens.lineHeightBase)} onPress={onPress}>
      {onPress && <LmrIcon icon="information-circle" small style={styles.info} />}
      <LmrText style={styles.text}>{amount}</LmrText>
    </LmrTouchable>
  );
};

/**
 * The header wraps when title and amounts don't fit on one line. The automatic start margin of
 * amounts then still pushes them to the end of their own line.
 */
const sheet = LmrDynamicStyleSheet.create({
  rule: { marginVertical: tokens.spacingBase },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: tokens.spacingBase,
  },
  amounts: { flexDirection: 'row', gap: tokens.spacingMd, marginStart: 'auto' },
  text: { lineHeight: tokens.lineHeightBase, fontVariant: ['tabular-nums'] },
  local: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  info: { color: ink.colorZephGrayTint02 },
});
