/** What a finger needs to hit something, in points. */
export const TOUCH_SIZE = 44;

/** How far around something smaller a finger may land. */
export const reachAround = (size: number) => (TOUCH_SIZE - size) / 2;
