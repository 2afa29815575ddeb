// Runs in the measured page before anything else. A production React tells the hook below of every commit.
{
  const bench = { commits: 0, redrawn: new Set(), firstCardAt: 0 };
  window.bench = bench;

  const isCardOrField = ({ testID, onChangeText }) =>
    /^(hdb_search_result_card_\d|roomSummary$)/.test(testID) || (testID && onChangeText);
  const wasPerformed = 1;

  /** What React left alone is the same fiber as before; what it only passed through lacks the flag. */
  const noteRedrawn = fiber => {
    const before = fiber.alternate;
    if (before && fiber.flags & wasPerformed && isCardOrField(fiber.memoizedProps ?? {}))
      bench.redrawn.add(fiber.memoizedProps.testID);
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) noteRedrawn(child);
  };

  /** Called once the browser has drawn what is on the page now: a message comes in after the frame. */
  const whenDrawn = tell =>
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = tell;
      port2.postMessage(undefined);
    });

  let hasCard = false;

  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_renderer, { current }) {
      bench.commits += 1;
      noteRedrawn(current);
      if (hasCard || !document.querySelector('[data-testid^=hdb_search_result_card_]')) return;
      hasCard = true;
      whenDrawn(() => {
        bench.firstCardAt = performance.now();
      });
    },
  };

  /** From the last byte of the first search's reply until the first hotel is on the screen. */
  bench.firstCardMilliseconds = () => {
    const reply = performance.getEntriesByType('resource').find(({ name }) => name.includes('/search/'));
    return bench.firstCardAt - reply.responseEnd;
  };

  const room = ({ scrollHeight, clientHeight }) => scrollHeight - clientHeight;
  const longestList = () =>
    [...document.querySelectorAll('div')].reduce((one, other) => (room(other) > room(one) ? other : one));

  /** Scrolls some points in every frame until it has come far enough, and back at once. Gives how long each frame took. */
  bench.scroll = (distance, pointsPerFrame) =>
    new Promise(resolve => {
      const list = longestList();
      const durations = [];
      let last = 0;
      const step = now => {
        if (last) durations.push(now - last);
        last = now;
        list.scrollTop += pointsPerFrame;
        if (list.scrollTop < distance) return requestAnimationFrame(step);
        list.scrollTop = 0;
        resolve(durations);
      };
      requestAnimationFrame(step);
    });
}
