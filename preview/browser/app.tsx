/*
 * Starts the app in the browser and plays the host around it. The order matters: the host's
 * modules are put in place first, then the app's entry is loaded, then the home page is drawn from
 * the screens it registered, and last the page named in the settings opens. What the app asks of
 * the host arrives at one listener, which logs it and carries out what a browser can show, mostly
 * through the navigator.
 */
import './fastRefresh';
import { createRoot } from 'react-dom/client';
import { Appearance, AppRegistry, DeviceEventEmitter, NativeModules, View } from 'react-native-web';
import type { PageName } from '@/app/payloads';
import type { NavigationOptions, PopToPageOptions } from '@/platform/host/NavigationBridge';
import type { ShareModule } from '@/platform/host/ShareBridge';
import { askBackend } from '../askBackend';
import { previewFlags } from '../host/flags';
import { createHostModules, type HostListener } from '../host/modules';
import { backendPath, writeSettings } from '../host/settings';
import { translations } from '../host/translations';
import { Alert } from './Alert';
import { tellPage } from './appMessages';
import { HomePage } from './HomePage';
import { HostNavigator, type Opened } from './HostNavigator';
import { keepInLog } from './keepInLog';
import { tellScrollEnd } from './scrollEnd';
import { settings } from './settings';
import { showSystemBars } from './systemBars';
import { skipHiddenStops } from './tabKey';
import { followWayBack } from './wayBack';

/**
 * Measured once at the start, so resizing the window later doesn't turn a phone into a tablet.
 */
const tabletWidth = 600;
const home = document.getElementById('home')!;

/** A reload, another setting or a copied link opens the same page again. */
const keepInAddress = (opened: Opened) => {
  // With no page open the screen is null, and a reload then stays on the home page.
  const { name: screen = null, sample = false, properties = {} } = opened ?? {};
  const page = { screen, sample, properties };
  // Replaces the current entry and keeps its state, so this adds no step to the browser's history.
  window.history.replaceState(window.history.state, '', `?${writeSettings({ ...settings, ...page })}`);
  tellPage('opened', page);
};

const { os, culture, signedIn, location, trouble } = settings;
/**
 * Hides the browser's global `navigator` throughout this module.
 */
const navigator = new HostNavigator(document.getElementById('pages')!, home, keepInAddress, os);

/**
 * Calls to other modules or operations have no effect here; they are only logged.
 */
const carryOut = (module: string, operation: string, args: unknown[]) => {
  if (module === 'NavigationBridge') {
    const [first, second, third] = args;
    if (operation === 'push') navigator.push(String(first), second, third as NavigationOptions);
    if (operation === 'pop') navigator.pop();
    if (operation === 'popToPage') navigator.popToPage(String(first), second as PopToPageOptions);
  }
  if (module === 'NativeLinks') {
    navigator.push('web', { url: args[0] }, {}, () => DeviceEventEmitter.emit('NativeLinksDismissed'));
    // Sent right after the push, without waiting for anything to load.
    DeviceEventEmitter.emit('NativeLinksLoaded');
  }
  if (module === 'ShareBridge') {
    const [{ sharedLink }] = args as Parameters<ShareModule['share']>;
    Alert.alert('The phone offers ways to share this here', sharedLink);
  }
};

/**
 * Logged first, so a call stays in the log even if carrying it out throws.
 */
const listener: HostListener = (module, operation, args) => {
  keepInLog(module, operation, args);
  carryOut(module, operation, args);
};

/**
 * Flags from the settings are spread last and so override the preview's own of the same name.
 */
const modules = createHostModules(
  {
    os,
    culture,
    signedIn,
    location,
    trouble,
    deviceType: window.innerWidth >= tabletWidth ? 'tablet' : 'mobile',
    flags: { ...previewFlags(os, window.location.origin + backendPath(trouble)), ...settings.flags },
    translations,
  },
  listener,
);
// Adds to the existing object, so whoever imports `NativeModules` finds them there.
Object.assign(NativeModules, modules);

document.documentElement.lang = culture;
document.documentElement.dir = settings.direction;
Appearance.setColorScheme(settings.appearance);
// react-native-web swaps start and end by the direction of the views around them, which its types don't know.
const writing = { dir: settings.direction };
AppRegistry.setWrapperComponentProvider(() => ({ children }) => (
  <View {...writing} style={{ flex: 1 }}>
    {children}
  </View>
));

// The entry reads the modules above as it loads, so it must not be hoisted among the imports.
require('../../index');
require('../gallery');

/**
 * Required here for the same reason as the entry: an import would run before the modules are in
 * place. The type import leaves no code behind.
 */
const { endJourneys, openings }: typeof import('../openings') = require('../openings');

/**
 * Earlier journeys end before the new sample is asked for. A page without an opening gets an empty
 * sample, and nothing is pushed until the answer is there.
 */
const openSample = async (page: string, properties = {}) => {
  endJourneys();
  const sample = (await openings[page as PageName]?.(askBackend, properties)) ?? {};
  navigator.push(page, properties, { sample });
};

// The keys are read once, so the entry must have registered its screens by now.
createRoot(home).render(
  <HomePage
    screens={AppRegistry.getAppKeys()}
    open={(...page) => navigator.push(...page)}
    openSample={page => openSample(page)}
  />,
);
showSystemBars();
skipHiddenStops();
tellScrollEnd();
followWayBack(navigator, () => keepInAddress(undefined));
const { screen, sample, properties } = settings;
if (screen) sample ? openSample(screen, properties) : navigator.push(screen, properties);

// The page around the frame sends these. The app hears of changed prices only after the back end
// has answered.
window.addEventListener('message', async ({ origin, data }) => {
  if (origin !== window.location.origin) return;
  if (data === 'back') navigator.pressBack();
  if (data === 'changePrices') {
    await askBackend('/v41/-/-/-/changePrices');
    DeviceEventEmitter.emit('onPriceChanged');
  }
});
