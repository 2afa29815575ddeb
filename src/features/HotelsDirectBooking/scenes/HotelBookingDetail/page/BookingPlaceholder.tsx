/*
 * Draws a fixed set of plain blocks in the rough shape of a booking: name, status, two dates,
 * photo and room facts. It takes no props and keeps no state, and it is hidden from screen readers
 * because the blocks say nothing.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { readingColumn } from '../../../components/subPage/readingColumn';

/** The outline of a booking until it is there. */
export const BookingPlaceholder = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.page} testID="booking_placeholder" aria-hidden>
      <View style={[styles.line, styles.name]} />
      <View style={[styles.line, styles.status]} />
      <View style={styles.dates}>
        <View style={[styles.line, styles.date]} />
        <View style={[styles.line, styles.date]} />
      </View>
      <View style={styles.photo} />
      <View style={styles.facts}>
        <View style={[styles.line, styles.room]} />
        <View style={[styles.line, styles.fact]} />
        <View style={[styles.line, styles.fact]} />
        <View style={[styles.line, styles.fact]} />
      </View>
    </View>
  );
};

/**
 * Blocks combine `line` with a style of their own, and the later one in the array wins: `name`
 * replaces the small line height with the XL one, while `fact` sets just a width and keeps it. A
 * date block is as high as two small lines, each with a small gap, plus one large line. What
 * doesn't fit the page is cut off by `overflow`.
 */
const sheet = LmrDynamicStyleSheet.create({
  page: {
    ...readingColumn,
    flex: 1,
    gap: tokens.spacingLg,
    paddingTop: tokens.spacingBase,
    overflow: 'hidden',
  },
  line: {
    height: tokens.lineHeightSm,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.softGroundColor,
  },
  name: { width: '75%', height: tokens.lineHeightXl },
  status: { width: '30%', height: tokens.spacingLg },
  dates: { flexDirection: 'row', gap: tokens.spacingBase },
  /** A day between what it is called and the hour. */
  date: { flex: 1, height: 2 * (tokens.lineHeightSm + tokens.spacingSm) + tokens.lineHeightLg },
  photo: {
    height: 3 * tokens.spacingXxl,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.softGroundColor,
  },
  facts: { gap: tokens.spacingBase },
  room: { width: '50%', height: tokens.lineHeightBase },
  fact: { width: '80%' },
});
