import { spokenName } from '@/shared/translations/spokenNames';
import { HeaderButton } from './HeaderButton';
import { type HeaderGround, headerInk, savedHeartInk } from './headerColors';

type SaveHotelButtonProps = {
  isHotelSaved: boolean;
  enabled: boolean;
  /** The heart of a saved hotel is in the header's own colour, not red. */
  saveToListEnabled: boolean;
  ground: HeaderGround;
  onPress: () => void;
};

/** Full for a saved hotel. */
export const SaveHotelButton = ({
  isHotelSaved,
  enabled,
  saveToListEnabled,
  ground,
  onPress,
}: SaveHotelButtonProps) => (
  <HeaderButton
    icon={isHotelSaved ? 'heart' : 'heart--outline'}
    color={isHotelSaved ? savedHeartInk(ground, saveToListEnabled) : headerInk(ground)}
    enabled={enabled}
    onPress={onPress}
    accessibilityLabel={spokenName('save')}
    accessibilityState={{ selected: isHotelSaved }}
    testID="SaveHotelButton"
  />
);
