// Runs in the measured page before anything else. Production React tells the hook below of every commit.
{
  const card = '[data-testid^="hdb_search_result_card_"]';
  const performedWork = 1;

  const bench = { commits: 0, redrawnCards: new Set(), firstCardAt: 0 };
  window.bench = bench;

  /** What React hasn't touched is the same fiber as before; what it has only passed through carries no flag. */
  const noteRedrawnCards = (fiber, before) => {
    const { testID } = fiber.memoizedProps ?? {};
    if (before && fiber.flags & performedWork && /^hdb_search_result_card_\d/.test(testID))
      bench.redrawnCards.add(testID);
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) {
      if (child !== child.alternate) noteRedrawnCards(child, child.alternate);
    }
  };

  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    checkDCE() {},
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_renderer, { current }) {
      bench.commits += 1;
      noteRedrawnCards(current, current.alternate);
      if (!bench.firstCardAt && document.querySelector(card)) bench.firstCardAt = performance.now();
    },
  };

  /** From the last byte of the first search's reply until React has put the first hotel on the page. */
  bench.firstCardMilliseconds = () => {
    const reply = performance.getEntriesByType('resource').find(({ name }) => name.includes('/search/'));
    return bench.firstCardAt - reply.responseEnd;
  };

  /** Scrolls by the same distance in every frame. Gives the duration of each frame in milliseconds. */
  bench.scroll = (frames, pointsPerFrame) =>
    new Promise(resolve => {
      const list = [...document.querySelectorAll('*')].find(
        ({ scrollHeight, clientHeight }) => scrollHeight > 20 * clientHeight && clientHeight > 0,
      );
      const durations = [];
      let last;
      const step = now => {
        if (last) durations.push(now - last);
        last = now;
        list.scrollTop += pointsPerFrame;
        if (durations.length < frames) requestAnimationFrame(step);
        else resolve(durations);
      };
      requestAnimationFrame(step);
    });
}
