const worker = require('metro-transform-worker');
const babelConfig = require('../babel.config');

/**
 * In the browser the phone is a setting of the page; the bundler would write "web" wherever the app asks for it.
 * `hot` marks components so that an edit can replace them in place; this bundler no longer asks for it by itself.
 * Nor does its cache notice changed settings of Babel.
 */
module.exports = {
  ...worker,
  getCacheKey: config =>
    `${worker.getCacheKey(config)} platform asked at run time, hot, ${JSON.stringify(babelConfig)}`,
  transform: (config, root, file, data, options) => {
    const isWeb = options.platform === 'web';
    return worker.transform(config, root, file, data, {
      ...options,
      inlinePlatform: !isWeb,
      hot: isWeb && options.dev,
    });
  },
};
