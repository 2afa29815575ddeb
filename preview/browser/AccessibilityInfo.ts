import { AccessibilityInfo as Original } from 'react-native-web';

export const AccessibilityInfo = {
  ...Original,
  /** A phone leads only its screen reader; react-native-web would move the keyboard's focus, and scroll there. */
  sendAccessibilityEvent() {},
};
