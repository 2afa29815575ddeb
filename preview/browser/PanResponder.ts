import type { PanResponderCallbacks } from 'react-native';
import { PanResponder as WebPanResponder } from 'react-native-web';

const stop = (click: Event) => {
  click.stopPropagation();
  click.preventDefault();
};

/** A mouse that lets go of what it has dragged clicks on it as well. A finger on a phone doesn't. */
const create = ({ onPanResponderRelease, ...callbacks }: PanResponderCallbacks) =>
  WebPanResponder.create({
    ...callbacks,
    onPanResponderRelease: (...release) => {
      window.addEventListener('click', stop, { capture: true });
      setTimeout(() => window.removeEventListener('click', stop, { capture: true }));
      onPanResponderRelease?.(...release);
    },
  });

export const PanResponder = { create };
