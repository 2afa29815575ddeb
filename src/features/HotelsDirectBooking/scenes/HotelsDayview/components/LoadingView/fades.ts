/** An opacity, and the milliseconds in which it is reached from the last one. */
type Step = readonly [opacity: number, duration: number];

/** One row for each partner. Two or three logos are seen at a time, the next appearing while the last one fades. */
// biome-ignore format: a table
export const logoFadeSteps: readonly (readonly Step[])[] = [
  [[0.6, 400], [1, 800], [0.6, 800], [0, 400]],
  [[0, 400], [0.6, 1200], [1, 800], [0.6, 800], [0, 400]],
  [[0, 2000], [0.6, 800], [1, 800], [0.6, 800], [0, 400]],
  [[0, 3600], [0.6, 400], [1, 800], [0.6, 800], [0, 400]],
  [[0, 4800], [0.6, 400], [1, 800], [0.6, 800], [0, 400]],
  [[0, 6000], [0.6, 400], [1, 800], [0.6, 400], [0, 400]],
];

/** The names take turns in one place, so they change at once. */
// biome-ignore format: a table
export const nameFadeSteps: readonly (readonly Step[])[] = [
  [[1, 2000], [0, 0]],
  [[0, 2000], [1, 0], [1, 1000], [0, 0]],
  [[0, 3200], [1, 0], [1, 1000], [0, 0]],
  [[0, 4400], [1, 0], [1, 1000], [0, 0]],
  [[0, 5600], [1, 0], [1, 1000], [0, 0]],
  [[0, 6800], [1, 0], [1, 1200], [0, 0]],
];

const lengthOf = (steps: readonly Step[]) => steps.reduce((sum, [, duration]) => sum + duration, 0);

/** Milliseconds until the last of so many partners has finished. */
export const cycleOf = (rows: readonly (readonly Step[])[], partners: number) =>
  Math.max(...rows.slice(0, partners).map(lengthOf));

/**
 * Reads the opacity off a clock that counts the cycle's milliseconds. A change at once takes one of them: after two
 * equal points in time, iPhones reckon "not a number".
 */
export const opacityByTime = (initial: number, steps: readonly Step[]) => ({
  inputRange: [
    0,
    ...steps.map(([, duration], index) => lengthOf(steps.slice(0, index)) + Math.max(duration, 1)),
  ],
  outputRange: [initial, ...steps.map(([opacity]) => opacity)],
  extrapolate: 'clamp' as const,
});
