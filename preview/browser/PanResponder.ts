import type { PanResponderCallbacks } from 'react-native';
import { PanResponder as WebPanResponder } from 'react-native-web';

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

const stop = (click: Event) => {
  click.stopPropagation();
  click.preventDefault();
};

/** A mouse that lets go of what it has dragged clicks on it as well. A finger on a phone doesn't. */
const create = ({ onPanResponderRelease, ...callbacks }: PanResponderCallbacks) =>
  WebPanResponder.create({
    ...callbacks,
    onPanResponderRelease: (...release) => {
      window.addEventListener('click', stop, inAnyCase);
      setTimeout(() => window.removeEventListener('click', stop, inAnyCase));
      onPanResponderRelease?.(...release);
    },
  });

export const PanResponder = { create };
