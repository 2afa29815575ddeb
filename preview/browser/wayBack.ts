import type { HostNavigator } from './HostNavigator';

/** The page around the phone's frame; where the app is alone, or in a page that isn't the preview's, its own. */
const page = window.frameElement ? window.parent : window;
const { history } = page;

/**
 * The browser's way back, an everyday gesture on phones, presses the phone's back button as long as a page is open.
 * Browsers pass over steps that come without a press: so the first press adds the only one, and each way back is taken
 * forward again.
 */
export const followWayBack = (navigator: HostNavigator, keepHomeInAddress: () => void) => {
  window.addEventListener(
    'click',
    () => {
      if (!history.state) history.pushState('pressed', '');
    },
    { capture: true },
  );
  // Not one more listener: a frame that is loaded anew takes the place of the one before.
  page.onpopstate = () => {
    if (history.state) navigator.pressBack();
    else if (navigator.isPageOpen) history.forward();
    else {
      // Where nothing comes before the preview, it stays, with the address of the first press.
      keepHomeInAddress();
      history.back();
    }
  };
};
