import { I18nManager, type NativeScrollEvent } from 'react-native';

/**
 * How far a horizontal row is scrolled from where it begins. Phones count from the left, so that a row which runs from
 * right to left begins at its greatest offset.
 */
export const offsetFromStart = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  I18nManager.isRTL ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;
