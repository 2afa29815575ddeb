import { settings } from './settings';

/** Small Androids are left by three buttons in a high bar, all other phones by a stroke. */
const hasButtons = settings.os === 'Android' && window.innerWidth <= 360;
const strokeRoom = settings.os === 'iOS' ? 34 : 24;
export const homeBarHeight = hasButtons ? 48 : strokeRoom;

const isDark = (color: string) => {
  const [red = 255, green = 255, blue = 255, alpha = 1] = color.match(/[\d.]+/g)?.map(Number) ?? [];
  return alpha > 0.5 && red * 0.3 + green * 0.6 + blue * 0.1 < 140;
};

const isSeeThrough = (color: string) => /, 0\)$|transparent/.test(color);

/** An iPhone's writing is dark over pictures, too, unless the whole appearance is. */
const isWhiteOnPictures = settings.os === 'Android' || settings.appearance === 'dark';

/** The first thing drawn at the top edge decides: a picture or a dark bar asks for white writing. */
const liesOnDark = (x: number, y: number) => {
  for (const element of document.elementsFromPoint(x, y)) {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    if (element.tagName === 'IMG' || backgroundImage.startsWith('url')) return isWhiteOnPictures;
    if (!isSeeThrough(backgroundColor)) return isDark(backgroundColor);
  }
  return false;
};

/** The phone's own marks over the page's top and bottom: what lies beneath them is drawn by the screens. */
export const showSystemBars = () => {
  const top = document.getElementById('statusBar')!;
  const bottom = document.getElementById('homeBar')!;
  bottom.classList.toggle('buttons', hasButtons);
  const paint = () => {
    top.classList.toggle('onDark', liesOnDark(window.innerWidth / 2, 6));
    bottom.classList.toggle('onDark', liesOnDark(window.innerWidth / 2, window.innerHeight - 6));
  };
  paint();
  setInterval(paint, 300);
};
