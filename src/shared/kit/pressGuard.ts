import { useState } from 'react';

const PAUSE = 2000;

/** The pause, in milliseconds, that only drops the second half of a double tap. */
export const DOUBLE_TAP = 500;

export type PressGuard = (press: () => void) => void;

/**
 * For buttons that start a step of a booking: a press counts at once, and the next one only two seconds later. Presses
 * that are dropped don't lengthen the wait, or the button would be dead for whoever keeps pressing it. Elsewhere another
 * `pause` may do, in milliseconds.
 */
export const createPressGuard = (pause = PAUSE): PressGuard => {
  let openFrom = 0;
  return press => {
    const now = performance.now();
    if (now < openFrom) return;
    openFrom = now + pause;
    press();
  };
};

/** One guard for as long as the component stands. */
export const usePressGuard = (pause?: number): PressGuard => useState(() => createPressGuard(pause))[0];
