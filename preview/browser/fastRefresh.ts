import HMRClient from 'metro-runtime/src/modules/HMRClient';
import Refresh from 'react-refresh/runtime';

/**
 * Edited components change in place, with their state. Only inside the phone's frame, where somebody looks: a browser
 * test or a screenshot must not change under its own eyes. Has to run before React does.
 */
if (window.parent !== window) {
  Refresh.injectIntoGlobalHook(window);
  Object.assign(window, {
    __ReactRefresh: { ...Refresh, performFullRefresh: () => window.location.reload() },
  });

  const { src } = document.querySelector<HTMLScriptElement>('script[src*=".bundle"]')!;
  const changes = new HMRClient(`ws://${window.location.host}/hot`);
  changes.send(JSON.stringify({ type: 'register-entrypoints', entryPoints: [src] }));
  changes.enable();
}
