/** So long without a move, and a row is at rest. In milliseconds. */
const stillness = 150;

/** Safari before version 26.2 doesn't tell when a scrolling has ended. Can go when nobody has it any more. */
export const tellScrollEnd = () => {
  if (window.onscrollend !== undefined) return;
  const waiting = new WeakMap<EventTarget, ReturnType<typeof setTimeout>>();
  window.addEventListener(
    'scroll',
    ({ target }) => {
      const area = target!;
      clearTimeout(waiting.get(area));
      waiting.set(
        area,
        setTimeout(() => area.dispatchEvent(new Event('scrollend')), stillness),
      );
    },
    { capture: true },
  );
};
