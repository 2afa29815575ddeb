import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Leads a screen reader to a view, which it then reads. Without one, nothing happens: no keyboard opens. */
export const leadReaderTo = (view: HostInstance | null | undefined): void => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
