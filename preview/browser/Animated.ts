import type { Animated as Phone } from 'react-native';
import { Animated as WebAnimated } from 'react-native-web';

/** react-native-web plays what the phone's native driver would repeat only once; a sequence begins anew each time. */
const loop: typeof Phone.loop = (animation, config) =>
  WebAnimated.loop(WebAnimated.sequence([animation]), config);

export const Animated = { ...WebAnimated, loop };
