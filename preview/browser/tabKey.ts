/**
 * Leads the Tab key past what screen readers don't find, such as the page under an open sheet: react-native-web can't
 * make that `inert`. It is so only for a moment, as what they don't find may still be pressed.
 */
export const skipHiddenStops = () =>
  window.addEventListener(
    'keydown',
    ({ key }) => {
      if (key !== 'Tab') return;
      const hidden = document.querySelectorAll<HTMLElement>('[aria-hidden=true]');
      const setInert = (isInert: boolean) => {
        for (const element of hidden) element.inert = isInert;
      };
      setInert(true);
      setTimeout(setInert, 0, false);
    },
    { capture: true },
  );
