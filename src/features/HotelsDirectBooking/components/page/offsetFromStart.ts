import { I18nManager, type NativeScrollEvent } from 'react-native';

/**
 * Where `scrollTo` finds what lies so far from the beginning of a horizontal row. Phones count from the left, so that a
 * row which runs from right to left begins at its greatest offset.
 */
export const offsetFromLeft = (fromStart: number, rowWidth: number, viewWidth: number) =>
  I18nManager.isRTL ? rowWidth - viewWidth - fromStart : fromStart;

/** How far a horizontal row is scrolled from where it begins. */
export const offsetFromStart = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  // The same sum leads back.
  offsetFromLeft(contentOffset.x, contentSize.width, layoutMeasurement.width);
