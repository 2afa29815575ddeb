import { mapValues } from 'es-toolkit/object/mapValues';
import type { Tell } from './firstFailure';
import { nativeModules, nativeViews } from './nativeParts';
import { createNetworking } from './networking';
import { createViews } from './views';

type Known = Record<string, unknown>;

const missing = (what: string) =>
  `The app needs ${what}. If the host application has it, name it in preview/phoneTests/nativeParts.ts.`;

/** With a function for each other name, which answers nothing. */
const takingAll = (known: Known) => new Proxy(known, { get: (_, name: string) => known[name] ?? (() => {}) });

/** Old views are described here: each of them, as `createNode` tells which are missing. */
const anyView = new Proxy(
  {},
  { get: (_, name: string) => (name.includes('Manager') ? undefined : { NativeProps: {} }) },
);

/** What React Native looks for on a phone. */
export const createNativeHalf = (isIos: boolean, hostModules: Known, tell: Tell) => {
  const complete = (known: Known, kind: string) =>
    new Proxy(known, {
      get(_, name: string) {
        if (!(name in known)) tell(new Error(missing(`${kind} “${name}”`)));
        return known[name];
      },
    });

  const emitters: Record<string, () => { emit(event: string, value: unknown): void }> = {};
  const emit = (event: string, value: unknown) => emitters.RCTDeviceEventEmitter!().emit(event, value);
  const alert = ({ title, message }: Known) => tell(`An alert comes up: ${title} ${message}`);
  const modules = {
    ...mapValues(nativeModules, (known, module) =>
      takingAll({ getConstants: () => complete(known, `${module}’s constant`), ...known }),
    ),
    ...hostModules,
    AlertManager: { alertWithArgs: alert },
    // A host has either this one or `CultureBridge`.
    Culture: undefined,
    DialogManagerAndroid: { getConstants: () => ({}), showAlert: alert },
    Networking: takingAll({ sendRequest: createNetworking(isIos, emit, tell) }),
  };
  const views = createViews(name => {
    // React Native's own, which every host has, are called so.
    if (!/^(RCT|Android(?!LMR))/.test(name) && !nativeViews.includes(name))
      tell(missing(`the native view “${name}”`));
  });
  const globals = {
    HermesInternal: { hasPromise: () => true },
    nativeFabricUIManager: takingAll(views.manager),
    nativeModuleProxy: complete(modules, 'the native module'),
    RN$Bridgeless: true,
    RN$handleException: tell,
    RN$LegacyInterop_UIManager_getConstants: () => anyView,
    RN$registerCallableModule(name: string, load: () => never) {
      emitters[name] = load;
    },
    __nativeComponentRegistry__hasComponent: () => true,
  };
  return { globals, views };
};
