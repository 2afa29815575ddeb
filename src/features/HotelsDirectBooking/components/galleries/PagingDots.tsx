/*
 * Draws the row of dots that `dotsFor` chooses for the current position. Each dot comes with a
 * place, which serves as its React key, and a size, which picks its style. Through `memo` the row
 * is drawn anew only when one of the two numbers changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { setOpacity } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { dotsFor } from './dotsFor';

type PagingDotsProps = {
  /** Counted from 1. */
  currentItem?: number;
  totalItems?: number;
};

/** Where one is among the photos. However many there are, five dots show it. */
export const PagingDots = memo(({ currentItem = 1, totalItems = 1 }: PagingDotsProps) => (
  <View style={styles.row}>
    {dotsFor(currentItem, totalItems).map(({ place, size }) => (
      <View key={place} style={[styles.dot, styles[size]]} />
    ))}
  </View>
));

const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

/**
 * `active`, `near` and `far` must match the sizes that `dotsFor` returns. They come after `dot` in
 * the style array, so the active one's solid white replaces the fainter white. The row is as high
 * as the largest dot.
 */
const styles = StyleSheet.create({
  row: {
    height: 2 * tokens.spacingSm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    marginStart: tokens.spacingSm,
    backgroundColor: setOpacity(colors.colorWhite, 0.8),
    boxShadow: `0px 0px ${tokens.spacingSm}px ${setOpacity(colors.colorBlack, 0.2)}`,
  },
  active: { ...circle(2 * tokens.spacingSm), backgroundColor: colors.colorWhite },
  near: circle(1.5 * tokens.spacingSm),
  far: circle(tokens.spacingSm),
});
