import type { GestureResponderEvent } from 'react-native';

/**
 * The `onStartShouldSetPanResponder` of what waits for a movement. The framework's `Modal` takes each finger that nothing
 * in it takes at once, and then asks none of its parts about movements: it must not hear of this one. Can go once the
 * framework has mended that (its #14295).
 */
export const keepFromModal = (event: GestureResponderEvent) => {
  event.stopPropagation();
  return false;
};
