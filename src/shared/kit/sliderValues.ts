import { clamp } from 'es-toolkit/math/clamp';

/** A lower value alone, or a lower and an upper one. */
export type SliderValues = readonly [number] | readonly [number, number];

export interface SliderScale {
  min: number;
  max: number;
  step: number;
}

/** The nearest value that the thumb may rest on: whole steps from the minimum on, and the maximum itself. */
export const toStep = (value: number, { min, max, step }: SliderScale): number => {
  if (value >= max) return max;
  const steps = Math.round((value - min) / step);
  // Fractions of a step would print as 0.30000000000000004.
  return clamp(Number((min + steps * step).toPrecision(12)), min, max);
};

/** The values after one thumb was moved; it stops at the other one. */
export const moveThumb = (
  values: SliderValues,
  thumb: number,
  target: number,
  scale: SliderScale,
): SliderValues => {
  const value = toStep(target, scale);
  const [low, high] = values;
  if (high === undefined) return [value];
  return thumb === 0 ? [Math.min(value, high), high] : [low, Math.max(value, low)];
};

/** Where a value stands on its scale, from 0 to 1. A scale without extent has everything at its start. */
export const fractionOf = (value: number, { min, max }: Omit<SliderScale, 'step'>): number =>
  max > min ? clamp((value - min) / (max - min), 0, 1) : 0;

/**
 * The thumb that a finger means: the nearest one. Where both stand on one spot, only the one that can follow the
 * finger will do, or the two could never be parted.
 */
export const thumbAt = (values: SliderValues, touched: number, movesUp: boolean): number => {
  const [low, high] = values;
  if (high === undefined) return 0;
  if (low === high) return movesUp ? 1 : 0;
  return Math.abs(touched - low) <= Math.abs(touched - high) ? 0 : 1;
};
