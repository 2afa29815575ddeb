/**
 * Edited components change in place, with their state. Only inside the phone's frame, where somebody looks: a browser
 * test or a screenshot must not change under its own eyes. Has to run before React does. A production bundle can't
 * even load what this needs.
 */
if (__DEV__ && window.parent !== window) {
  const HMRClient: typeof import('metro-runtime/src/modules/HMRClient').default = require('metro-runtime/src/modules/HMRClient');
  const Refresh: typeof import('react-refresh/runtime').default = require('react-refresh/runtime');

  Refresh.injectIntoGlobalHook(window);
  Object.assign(window, {
    __ReactRefresh: { ...Refresh, performFullRefresh: () => window.location.reload() },
  });

  const { src } = document.querySelector<HTMLScriptElement>('script[src*=".bundle"]')!;
  const changes = new HMRClient(`${window.location.origin.replace('http', 'ws')}/hot`);
  changes.send(JSON.stringify({ type: 'register-entrypoints', entryPoints: [src] }));
  changes.enable();
}
