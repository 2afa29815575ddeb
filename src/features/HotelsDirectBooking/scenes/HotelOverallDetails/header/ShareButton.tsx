/*
 * Draws the share button from what its container gives it: the header's ground decides the colour,
 * and `enabled` whether it can be pressed. It holds no state and does no sharing itself.
 */
import { Platform } from 'react-native';
import { spokenName } from '@/shared/translations/spokenNames';
import { HeaderButton } from './HeaderButton';
import { type HeaderGround, headerInk } from './headerColors';

type ShareButtonProps = { enabled: boolean; ground: HeaderGround; onPress: () => void };

/** Each platform's own sign for sharing. */
export const shareIcon = Platform.OS === 'ios' ? 'share--ios' : 'share--android';

export const ShareButton = ({ enabled, ground, onPress }: ShareButtonProps) => (
  <HeaderButton
    icon={shareIcon}
    color={headerInk(ground)}
    enabled={enabled}
    onPress={onPress}
    accessibilityLabel={spokenName('share')}
    testID="ShareButton"
  />
);
