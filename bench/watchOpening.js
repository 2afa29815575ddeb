// Runs in the measured page before anything else.
{
  const opening = { pressedAt: 0, contentAt: 0, shifts: 0 };
  window.opening = opening;

  let content = '[data-testid=HotelsOverallDetail_ScrollView]';
  /** Starts anew, with another page's content. */
  opening.awaits = selector => {
    content = selector;
    opening.contentAt = 0;
  };

  window.addEventListener(
    'pointerup',
    () => {
      opening.pressedAt = performance.now();
    },
    true,
  );

  new MutationObserver(() => {
    if (opening.contentAt || !document.querySelector(content)) return;
    opening.contentAt = performance.now();
  }).observe(document, { childList: true, subtree: true });

  /** The browser's own measure: the share of the window that moved, times how far. 0.1 counts as good. */
  new PerformanceObserver(list => {
    for (const { startTime, value } of list.getEntries())
      if (opening.contentAt && startTime > opening.contentAt) opening.shifts += value;
  }).observe({ type: 'layout-shift', buffered: true });
}
