import { Platform } from 'react-native';
import type { IconName } from '@/shared/kit/LmrIcon';

export const HeaderIcons = Object.freeze({ CLOSE: 'close', BACK: 'back' } as const);

/** What a header's leading button shows: one of the two kinds that look different on each platform, or an icon. */
export type HeaderIcon = IconName | 'back';

const platformIcons = {
  close: { ios: 'native-ios-close', android: 'native-android--close' },
  back: { ios: 'chevron-left', android: 'native-android--back' },
} as const;

export const getIcon = (kind: HeaderIcon): IconName =>
  kind === 'close' || kind === 'back' ? platformIcons[kind][Platform.OS === 'ios' ? 'ios' : 'android'] : kind;

/** Which of the two deeds the button does, for its spoken name. */
export const deedOf = (kind: HeaderIcon) => (kind.includes('close') ? 'close' : 'back');
