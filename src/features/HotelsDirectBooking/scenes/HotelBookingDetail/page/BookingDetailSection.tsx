/*
 * Frames one part of the booking page: an optional header and the children in the reading column,
 * then an optional band below.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { readingColumn } from '../../../components/subPage/readingColumn';

type BookingDetailSectionProps = {
  /**
   * Left out or empty, it takes the header away together with its margins, and the children start
   * the section.
   */
  title?: string;
  /** A band as wide as the page that parts the section from the next one. */
  isBottomLine?: boolean;
  children: ReactNode;
};

export const BookingDetailSection = ({
  title = '',
  isBottomLine = true,
  children,
}: BookingDetailSectionProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The band is a sibling of the column, not a child, so the column's style doesn't apply to it.
  // The fragment adds no view around the two.
  return (
    <>
      <View style={readingColumn}>
        {title !== '' && (
          <LmrText accessibilityRole="header" textStyle="lg" weight="emphasized" style={styles.title}>
            {title}
          </LmrText>
        )}
        {children}
      </View>
      {isBottomLine && <View style={styles.band} />}
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  title: {
    marginTop: tokens.spacingLg,
    marginBottom: tokens.spacingLg,
    lineHeight: tokens.lineHeightLg,
  },
  band: {
    height: tokens.spacingMd,
    marginTop: tokens.spacingXl,
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack },
  },
});
