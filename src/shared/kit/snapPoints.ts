import { clamp } from 'es-toolkit/math/clamp';

/** A height from the bottom edge, in points or as a share of the screen's height. */
export type SnapPoint = number | `${number}%`;

export const heightsOf = (points: readonly SnapPoint[], screenHeight: number): number[] =>
  points.map(point =>
    typeof point === 'number' ? point : Math.round((Number.parseFloat(point) * screenHeight) / 100),
  );

const limitsOf = (heights: readonly number[]) => ({
  highest: heights[0] ?? 0,
  lowest: heights.at(-1) ?? 0,
});

export const within = (heights: readonly number[], height: number) => {
  const { highest, lowest } = limitsOf(heights);
  return clamp(height, lowest, highest);
};

/** 0 at the first height, 1 at the last. Where all are the same, as before any content came, the index decides. */
export const positionOf = (height: number, heights: readonly number[], index: number): number => {
  const { highest, lowest } = limitsOf(heights);
  if (highest === lowest) return index === 0 ? 0 : 1;
  return (highest - height) / (highest - lowest);
};

/** How far a let-go sheet would glide on, in milliseconds at its last speed. */
const GLIDE = 200;

/** The snap point that a drag was meant to reach. The speed counts downwards, in points per millisecond. */
export const nearestSnap = (heights: readonly number[], height: number, speed: number): number => {
  const aimedAt = height - speed * GLIDE;
  const distances = heights.map(candidate => Math.abs(candidate - aimedAt));
  return distances.indexOf(Math.min(...distances));
};
