import type { PanResponderCallbacks } from 'react-native';
import { PanResponder as WebPanResponder } from 'react-native-web';
import { ignoreClickAfterDrag } from './mouseDrag';

const inAnyCase = { capture: true };

/**
 * A finger's moves all go to what it touched first, a mouse's to whatever it passes over: pulled quickly, it would
 * have left a sheet's edge before the sheet had heard of the pull.
 */
let pressed: Element | null = null;
window.addEventListener(
  'mousedown',
  ({ target }) => {
    pressed = target as Element;
  },
  inAnyCase,
);
window.addEventListener(
  'mouseup',
  () => {
    pressed = null;
  },
  inAnyCase,
);
window.addEventListener(
  'mousemove',
  event => {
    if (!pressed?.isConnected || event.target === pressed) return;
    event.stopImmediatePropagation();
    pressed.dispatchEvent(new MouseEvent('mousemove', event));
  },
  inAnyCase,
);

const create = ({ onPanResponderRelease, ...callbacks }: PanResponderCallbacks) =>
  WebPanResponder.create({
    ...callbacks,
    onPanResponderRelease: (...release) => {
      ignoreClickAfterDrag();
      onPanResponderRelease?.(...release);
    },
  });

export const PanResponder = { create };
