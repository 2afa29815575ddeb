/** How far the list has to be dragged before the bar gives way, or comes back. */
const DISTANCE = 50;

/** The bar that floats over the list: it hides at most once for each touch. */
export interface FloatingBar {
  isShown: boolean;
  /** The bar may hide: it hasn't yet done so since the last touch. */
  mayHide: boolean;
  /** Where the list stood when it was last touched. */
  touchedAt: number;
}

export const floatingBar: FloatingBar = { isShown: true, mayHide: true, touchedAt: 0 };

export const touched = (bar: FloatingBar, offset: number): FloatingBar => ({
  ...bar,
  mayHide: true,
  touchedAt: offset,
});

export const scrolledTo = (bar: FloatingBar, offset: number): FloatingBar => {
  const distance = offset - bar.touchedAt;
  if (bar.isShown)
    return distance > DISTANCE && bar.mayHide ? { ...bar, isShown: false, mayHide: false } : bar;
  return -distance > DISTANCE || offset <= 0 ? { ...bar, isShown: true, mayHide: false } : bar;
};
