/*
 * Lists the steps of a refund from top to bottom under a title and, where it is known, the amount.
 * RefundTimeline hands every step its successor as well, because the line between two icons is
 * coloured by both. hasStarted decides icon and colours, and stepTimeOf turns the timestamp into a
 * readable text.
 */
import { ScrollView, View } from 'react-native';
import { formatCurrency } from '@/platform/money';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { RefundDetails, RefundStep } from '@/store/model/bookingDetails';
import { readingColumn } from '../../../components/subPage/readingColumn';
import { hasStarted } from './refundState';
import { stepTimeOf } from './stepTime';

export const RefundTimeline = ({ refund }: { refund: RefundDetails }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The default covers a refund without steps, which then shows the title and perhaps the amount
  // above an empty list.
  const { refundAmount, refundSteps = [] } = refund;
  // The amount is compared with undefined, not tested for truth, so a total of 0 still gets its
  // box. Steps are keyed by their place, which suits rows that hold no state of their own.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <LmrText textStyle="xl" weight="emphasized" accessibilityRole="header" style={styles.title}>
        {translate('hdb_cancellation_Refund_status')}
      </LmrText>
      {refundAmount?.total !== undefined && (
        <View style={styles.summary}>
          <LmrText weight="emphasized" style={styles.summaryName}>
            {translate('hdb_cancellation_Your_refund')}
          </LmrText>
          <LmrText textStyle="lg" weight="emphasized" style={styles.amount}>
            {formatCurrency(refundAmount.total, refundAmount.currency)}
          </LmrText>
        </View>
      )}
      <View>
        {refundSteps.map((step, place) => (
          <TimelineStep key={place} step={step} next={refundSteps[place + 1]} />
        ))}
      </View>
    </ScrollView>
  );
};

/**
 * `next` is undefined for the last step, which then draws no line and needs no room below it.
 */
type TimelineStepProps = { step: RefundStep; next: RefundStep | undefined };

/** A step, and the way from it to the next one: each half of that belongs to the step that it touches. */
const TimelineStep = ({ step, next }: TimelineStepProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Anything but 'not_started' counts, so a step that is under way, or has no status at all, gets
  // the tick too.
  const isStarted = hasStarted(step);
  const time = stepTimeOf(step.timestamp);
  // Take three steps of which the first two have started. The first has a tick and two coloured
  // halves; the second has a tick, a coloured half and a grey one; the third has the clock icon
  // and no line.
  return (
    <View style={styles.step}>
      <View style={styles.way}>
        <LmrIcon
          icon={isStarted ? 'tick' : 'time'}
          style={[styles.icon, isStarted ? styles.startedIcon : styles.waiting]}
        />
        {next && (
          <>
            <View style={[styles.line, isStarted && styles.startedLine]} />
            <View style={[styles.line, hasStarted(next) && styles.startedLine]} />
          </>
        )}
      </View>
      <View style={[styles.texts, next && styles.beforeNext]}>
        <LmrText weight="emphasized" style={[styles.name, !isStarted && styles.waiting]}>
          {step.refundStatus}
        </LmrText>
        {step.details ? (
          <LmrText textStyle="sm" style={styles.detail}>
            {step.details}
          </LmrText>
        ) : null}
        {time !== '' && (
          <LmrText textStyle="sm" style={styles.detail}>
            {time}
          </LmrText>
        )}
      </View>
    </View>
  );
};

/**
 * A row stretches its children to equal height, so the `way` column grows with the texts beside
 * it, and the two halves share what the icon leaves through `flex: 1`. `beforeNext` gives the
 * texts a minimum height, without which a step with just a name would have hardly any line.
 * `startedLine` and `waiting` must come after the base style in their arrays to override its
 * colour.
 */
const sheet = LmrDynamicStyleSheet.create({
  content: { ...readingColumn, paddingTop: tokens.spacingLg, paddingBottom: tokens.spacingXxl },
  title: { marginBottom: tokens.spacingXl, lineHeight: tokens.lineHeightXl },
  /** Beside a long name, the amount gets a line of its own. */
  summary: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: tokens.spacingBase,
    marginBottom: tokens.spacingXl,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.softGroundColor,
  },
  summaryName: { flexShrink: 1, lineHeight: tokens.lineHeightBase },
  amount: { lineHeight: tokens.lineHeightLg },
  step: { flexDirection: 'row', gap: tokens.spacingMd },
  way: { alignItems: 'center' },
  icon: { marginBottom: tokens.spacingSm, lineHeight: tokens.lineHeightBase },
  startedIcon: { color: ink.colorFern },
  line: {
    flex: 1,
    width: tokens.borderSizeLg,
    backgroundColor: { light: colors.colorZephGrayTint05, dark: colors.colorBlackTint04 },
  },
  startedLine: { backgroundColor: ink.colorFern },
  texts: { flex: 1, gap: tokens.spacingSm },
  beforeNext: { minHeight: 3 * tokens.spacingXxl, paddingBottom: tokens.spacingXxl },
  name: { color: ink.colorZephGrayTint01, lineHeight: tokens.lineHeightBase },
  waiting: { color: colors.textQuaternaryColor },
  detail: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
});
