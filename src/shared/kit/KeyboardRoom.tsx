import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, Platform, View } from 'react-native';

/** A keyboard that is open already isn't reported again. */
const openKeyboardTop = () =>
  Platform.OS === 'android' && Keyboard.isVisible() ? Keyboard.metrics()!.screenY : Number.POSITIVE_INFINITY;

/**
 * Lifts what stands above it over the keyboard; what stands below stays behind it. Android draws modals, and on its
 * newer versions all pages, on behind it; on iOS the scroll views make room themselves. Stands at the end of a column as
 * high as the window. Where the phone has made the window itself lower, nothing is left to lift.
 */
export const KeyboardRoom = () => {
  const [keyboardTop, setKeyboardTop] = useState(openKeyboardTop);
  const [bottom, setBottom] = useState(0);

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setKeyboardTop(endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setBottom(layout.y + layout.height)}
      // Pushed out of a low window by its own height, it would see more to lift, and grow for ever.
      style={{ height: Math.max(0, Math.min(bottom, Dimensions.get('screen').height) - keyboardTop) }}
    />
  );
};
