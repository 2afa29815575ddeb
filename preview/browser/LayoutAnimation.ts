import type { LayoutAnimationConfig } from 'react-native';
import { LayoutAnimation as WebLayoutAnimation } from 'react-native-web';

const placesOfAll = () =>
  new Map(
    [...document.body.querySelectorAll('*')].map(element => [element, element.getBoundingClientRect()]),
  );

/** Browsers jump to a new layout. Here what has moved with the next drawing glides there, and what is new fades in. */
const configureNext = ({ duration = 300 }: LayoutAnimationConfig) => {
  const before = placesOfAll();
  requestAnimationFrame(() => {
    const after = placesOfAll();
    const wayOf = (element: Element | null) => {
      const [from, to] = [element && before.get(element), element && after.get(element)];
      return from && to ? { x: from.x - to.x, y: from.y - to.y } : undefined;
    };
    const timing: KeyframeAnimationOptions = { duration, easing: 'ease-in-out', composite: 'add' };
    for (const element of after.keys()) {
      const way = wayOf(element);
      // What moves with its parent needs no movement of its own.
      const carried = wayOf(element.parentElement);
      if (!way && carried) element.animate([{ opacity: 0 }, { opacity: 1 }], { duration });
      if (!way || !carried) continue;
      const [x, y] = [way.x - carried.x, way.y - carried.y];
      if (x || y) element.animate([{ transform: `translate(${x}px,${y}px)` }, { transform: 'none' }], timing);
    }
  });
};

export const LayoutAnimation = { ...WebLayoutAnimation, configureNext };
