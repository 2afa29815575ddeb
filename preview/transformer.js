const worker = require('metro-transform-worker');

/** In the browser the phone is a setting of the page; the bundler would write "web" wherever the app asks for it. */
module.exports = {
  ...worker,
  getCacheKey: config => `${worker.getCacheKey(config)} platform asked at run time`,
  transform: (config, root, file, data, options) =>
    worker.transform(config, root, file, data, { ...options, inlinePlatform: options.platform !== 'web' }),
};
