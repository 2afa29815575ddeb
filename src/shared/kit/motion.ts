import { AccessibilityInfo, Easing, LayoutAnimation } from 'react-native';

/** How sheets and pop-ups come and go. */
export const entrance = { duration: 300, easing: Easing.out(Easing.cubic) } as const;
export const exit = { duration: 200, easing: Easing.in(Easing.quad) } as const;

let reduced = false;
AccessibilityInfo.isReduceMotionEnabled().then(
  value => {
    reduced = value;
  },
  () => {},
);
AccessibilityInfo.addEventListener('reduceMotionChanged', value => {
  reduced = value;
});

/** Whether the traveller asked the device for less motion: things then fade instead of moving. */
export const isMotionReduced = () => reduced;

/** To be called right before cards are added to a list or taken out: the others then glide to their new places. */
export const makeRoom = () => {
  if (!reduced) LayoutAnimation.configureNext(LayoutAnimation.create(250, 'easeInEaseOut', 'opacity'));
};
