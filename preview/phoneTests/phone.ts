import { readFileSync } from 'node:fs';
import path from 'node:path';
import { inspect } from 'node:util';
import vm from 'node:vm';
import { previewFlags } from '../host/flags';
import { createHostModules, defaultHostSettings } from '../host/modules';
import { watchForFailures } from './firstFailure';
import { createNativeHalf } from './nativeHalf';

export type Phone = ReturnType<typeof startPhone>;

/** What Node's engine has and the phones' hasn't. */
const takeAway = `
  delete Array.fromAsync;
  delete Array.prototype.toSorted;
  delete Map.groupBy;
  delete Object.groupBy;
  delete globalThis.FinalizationRegistry;
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!/^(Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)$/.test(name)) delete Intl[name];
`;

/** Starts a bundle as its phone would, with the preview's host and back end around it. */
export const startPhone = (platform: 'android' | 'ios') => {
  const os = platform === 'ios' ? 'iOS' : 'Android';
  const { tell, throwFirst } = watchForFailures();

  let pages = 0;
  /** Over the pages that are open, as the host does it. */
  const open = (moduleName: string, properties: object) => {
    pages += 1;
    const initialProps = { ...properties, moduleName, moduleUUID: String(pages) };
    globals.RN$AppRegistry.runApplication(moduleName, { rootTag: pages, initialProps, fabric: true });
  };
  const hostModules = createHostModules(
    { ...defaultHostSettings, os, flags: previewFlags(os, 'http://localhost') },
    (_, operation, args) => {
      if (operation === 'push') setTimeout(() => open(args[0] as string, args[1] as object));
      // An event that can't be made is told as one, too: the app goes on without it.
      if (/^log.*(Error|Failed)/.test(`${operation} ${args[0]}`))
        tell(`The app reports to the host: ${inspect(args)}`);
    },
  );
  const { globals: nativeHalf, views } = createNativeHalf(os === 'iOS', hostModules, tell);

  // With `console` among them, it tells what the app logs.
  const globals = vm.createContext({
    ...{ atob, btoa, clearInterval, clearTimeout, Date, setInterval, setTimeout, TextEncoder },
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
    ...nativeHalf,
  }) as { RN$AppRegistry: { runApplication(page: string, how: object): void } };
  const filename = path.join(__dirname, '../../build', `${platform}.js`);
  vm.runInContext(takeAway, globals);
  vm.runInContext(readFileSync(filename, 'utf8'), globals, { filename });
  throwFirst();

  return {
    open,
    /** All that is on the page in front. */
    views: () => views.of(pages),
    sendEvent: (...event: Parameters<typeof views.sendEvent>) => setTimeout(views.sendEvent, 0, ...event),
    async wait(milliseconds: number) {
      await jest.advanceTimersByTimeAsync(milliseconds).catch(tell);
      throwFirst();
    },
  };
};
