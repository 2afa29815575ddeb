interface Window {
  width: number;
  height: number;
}

const ORDINARY_PHONE = 350;

export const photoHeight = ({ height }: Window) => 0.55 * height;

/** A photo that stands alone grows with the screen, at half its pace, but leaves room for the bar and the count. */
export const carouselHeight = (window: Window) => {
  const height = photoHeight(window);
  const growth = Math.min(window.width, window.height) / ORDINARY_PHONE - 1;
  return Math.min(height * (1 + growth / 2), 0.75 * window.height);
};
