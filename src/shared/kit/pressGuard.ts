import { useState } from 'react';

const PAUSE = 2000;

/** The pause, in milliseconds, that only drops the second half of a double tap. */
export const DOUBLE_TAP = 500;

export type PressGuard = (press: () => void) => void;

/**
 * For buttons that start a step of a booking: a press counts at once, and the next one only after two quiet
 * seconds. A press that is dropped begins the two seconds anew. Elsewhere another `pause` may do, in milliseconds.
 */
export const createPressGuard = (pause = PAUSE): PressGuard => {
  let quietFrom = 0;
  return press => {
    const now = Date.now();
    const counts = now >= quietFrom;
    quietFrom = now + pause;
    if (counts) press();
  };
};

/** One guard for as long as the component stands. */
export const usePressGuard = (pause?: number): PressGuard => useState(() => createPressGuard(pause))[0];
