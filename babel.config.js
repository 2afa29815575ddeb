const { version } = require('@babel/runtime/package.json');

// Without its version, each file gets a copy of the newer helpers. That of `import * as React` copies React anew each time.
module.exports = { presets: [['module:@react-native/babel-preset', { enableBabelRuntime: version }]] };
