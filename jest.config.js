// For `npx jest FILE` on a fresh clone: whatever sends events needs their schema. Returns at once when it is there.
require('node:child_process').execFileSync(process.execPath, [`${__dirname}/scripts/schema.mjs`], {
  stdio: 'inherit',
});

// Clocks change at midnight there, which finds what counts a day as 24 hours.
process.env.TZ ??= 'Africa/Cairo';

const preset = require('@react-native/jest-preset');

/** Packages that ship untranspiled code. */
const untranspiled = ['react-native[^/]*', '@react-native[^/]*', 'react-redux'].join('|');

module.exports = {
  ...preset,
  haste: { ...preset.haste, defaultPlatform: 'android' },
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@preview/(.*)$': '<rootDir>/preview/$1',
    '^react-native-maps$': '<rootDir>/preview/host/mapsForTests.tsx',
    '^react-native-webview$': '<rootDir>/preview/host/webViewForTests.tsx',
    '^@react-native-async-storage/async-storage$': '@react-native-async-storage/async-storage/jest',
  },
  setupFiles: [...preset.setupFiles, '<rootDir>/jest.setup.ts'],
  transformIgnorePatterns: [`node_modules/(?!(${untranspiled})/)`],
  testPathIgnorePatterns: ['/node_modules/', '/build/', '\\.(browser|phone)\\.test\\.ts$'],
  restoreMocks: true,
  // A busy machine is slow, not wrong.
  testTimeout: 180_000,
  // A worker takes about half a second to give its memory back. Jest would cut it short and report a leak.
  workerGracefulExitTimeout: 10_000,
};
