import { clamp } from 'es-toolkit/math/clamp';

/** Told to a row that the mouse drags: a finger's "touchmove" never comes. */
export const mouseDrag = 'mousedrag';

const steadyHand = 5;
const inAnyCase = { capture: true };

interface Drag {
  row: HTMLElement;
  /** Where the mouse and the row were when it began. */
  x: number;
  left: number;
  /** It comes to rest on one of its pages, not anywhere. */
  hasPages: boolean;
  isMoving: boolean;
}
let drag: Drag | null = null;

const rowAround = (pressed: Element) => {
  for (let area: Element | null = pressed; area; area = area.parentElement) {
    const isWider = area.scrollWidth > area.clientWidth;
    if (isWider && /auto|scroll/.test(getComputedStyle(area).overflowX)) return area as HTMLElement;
  }
};

const stop = (event: Event) => {
  event.stopImmediatePropagation();
  event.preventDefault();
};

/** A mouse that lets go of what it has dragged clicks on it as well. A finger on a phone doesn't. */
export const ignoreClickAfterDrag = () => {
  window.addEventListener('click', stop, inAnyCase);
  setTimeout(() => window.removeEventListener('click', stop, inAnyCase));
};

/** Where a row of pages comes to rest that was at `start`: a short pull is enough for the next page. */
export const pageAfterDrag = (row: HTMLElement, start: number) => {
  const pages = (row.scrollLeft - start) / row.clientWidth;
  const turned = Math.abs(pages) < 0.15 ? 0 : Math.sign(pages) * Math.max(1, Math.round(Math.abs(pages)));
  const end = row.scrollWidth - row.clientWidth;
  return clamp((Math.round(start / row.clientWidth) + turned) * row.clientWidth, -end, end);
};

const restOnPage = ({ row, left: start }: Drag) => {
  const left = pageAfterDrag(row, start);
  const letSnap = () => row.style.removeProperty('scroll-snap-type');
  // Pulled beyond its end, a row doesn't move, nor tell of a rest.
  if (Math.abs(left - row.scrollLeft) < 1) return letSnap();
  row.addEventListener('scrollend', letSnap, { once: true });
  row.scroll({ left, behavior: 'smooth' });
};

// A browser lets fingers and wheels move a row sideways, but not the mouse: that would press what it lets go of.
window.addEventListener(
  'pointerdown',
  ({ pointerType, button, target, clientX }) => {
    const pressed = target as Element;
    const canDrag = pointerType === 'mouse' && button === 0 && !pressed.matches('input, textarea');
    const row = canDrag ? rowAround(pressed) : undefined;
    drag = row
      ? {
          row,
          x: clientX,
          left: row.scrollLeft,
          hasPages: getComputedStyle(row).scrollSnapType !== 'none',
          isMoving: false,
        }
      : null;
  },
  inAnyCase,
);
window.addEventListener(
  'pointermove',
  ({ clientX }) => {
    if (!drag) return;
    const { row, x, left, hasPages, isMoving } = drag;
    if (!isMoving && Math.abs(clientX - x) < steadyHand) return;
    if (!isMoving) {
      drag.isMoving = true;
      if (hasPages) row.style.setProperty('scroll-snap-type', 'none');
      row.dispatchEvent(new Event(mouseDrag));
    }
    row.scrollLeft = left + x - clientX;
  },
  inAnyCase,
);
window.addEventListener(
  'pointerup',
  () => {
    const ended = drag;
    drag = null;
    if (!ended?.isMoving) return;
    ignoreClickAfterDrag();
    if (ended.hasPages) restOnPage(ended);
    else ended.row.dispatchEvent(new Event('scrollend'));
  },
  inAnyCase,
);
// Each move of the mouse is a whole scrolling to the browser. The row rests when it is let go.
window.addEventListener('scrollend', event => drag?.isMoving && stop(event), inAnyCase);
