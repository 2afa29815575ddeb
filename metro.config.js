const { execFileSync } = require('node:child_process');
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

// For `node --import tsx preview/server.ts` on a fresh clone: the bundle needs the events' schema. Returns at once when it
// is there.
execFileSync(process.execPath, [path.join(__dirname, 'scripts/schema.mjs')], { stdio: 'inherit' });

const aliases = { '@/': path.join(__dirname, 'src/'), '@preview/': path.join(__dirname, 'preview/') };

/** What the browser has no form of. Packages keep plain `react-native-web`: they bring browser files of their own. */
const browserForms = {
  'react-native-maps': 'preview/browser/react-native-maps.tsx',
  'react-native-safe-area-context': 'preview/browser/SafeAreaView.tsx',
  'react-native-webview': 'preview/browser/react-native-webview.tsx',
};
/** Lists are React Native's own: this stands for what they take from the rest of it. */
const formsForLists = {
  'react-native': path.join(__dirname, 'preview/browser/formsForLists.ts'),
  '../Components/View/View': 'react-native-web/dist/exports/View',
  '../StyleSheet/StyleSheet': 'react-native-web/dist/exports/StyleSheet',
  '../Utilities/Platform': path.join(__dirname, 'preview/browser/Platform.ts'),
  '../../../../Libraries/TurboModule/TurboModuleRegistry':
    'react-native-web/dist/vendor/react-native/TurboModule/TurboModuleRegistry.js',
};
const assetRegistry = 'react-native-web/dist/modules/AssetRegistry';
/** The package's own entry also brings all that reads events and describes them; a phone only writes them. */
const smallForms = {
  '@bufbuild/protobuf/wire': 'node_modules/@bufbuild/protobuf/dist/esm/wire/binary-encoding.js',
};
const isOfLists = file =>
  /node_modules[\\/](react-native|@react-native[\\/]virtualized-lists)[\\/]/.test(file);
const isOurs = file => !file.split(path.sep).includes('node_modules');

const resolveRequest = (context, request, platform) => {
  const alias = Object.keys(aliases).find(prefix => request.startsWith(prefix));
  const name = alias ? aliases[alias] + request.slice(alias.length) : request;
  if (platform !== 'web') {
    const small = smallForms[name] && path.join(__dirname, smallForms[name]);
    return context.resolveRequest(context, small ?? name, platform);
  }

  const web = { ...context, preferNativePlatform: false, mainFields: ['browser', 'module', 'main'] };
  const own = isOurs(context.originModulePath);
  if (own && browserForms[name])
    return web.resolveRequest(web, path.join(__dirname, browserForms[name]), 'web');
  if (isOfLists(context.originModulePath) && formsForLists[name])
    return web.resolveRequest(web, formsForLists[name], 'web');
  if (name === 'react-native') {
    const target = own ? path.join(__dirname, 'preview/browser/react-native.ts') : 'react-native-web';
    return web.resolveRequest(web, target, 'web');
  }
  if (name === '@react-native/assets-registry/registry' || name === 'missing-asset-registry-path') {
    return web.resolveRequest(web, assetRegistry, 'web');
  }
  // The app's own files may have an "android" and an "ios" form; the page says which of the two it plays.
  const os = context.customResolverOptions?.os ?? 'android';
  const isFile = name.startsWith('.') || path.isAbsolute(name);
  return web.resolveRequest(web, name, own && isFile ? os : 'web');
};

const defaults = getDefaultConfig(__dirname);

module.exports = mergeConfig(defaults, {
  transformerPath: path.join(__dirname, 'preview/transformer.js'),
  resolver: { platforms: ['android', 'ios', 'web'], resolveRequest },
  serializer: {
    // Both prepare a phone's JavaScript engine; a browser has all of it.
    getPolyfills: options => (options.platform === 'web' ? [] : defaults.serializer.getPolyfills(options)),
    getModulesRunBeforeMainModule: entry =>
      entry.startsWith('preview/') ? [] : defaults.serializer.getModulesRunBeforeMainModule(entry),
  },
});
