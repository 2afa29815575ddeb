/** The preview in a real browser: the bundle as it is served, driven from Node. */
module.exports = {
  testEnvironment: 'node',
  testMatch: ['**/*.browser.test.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@preview/(.*)$': '<rootDir>/preview/$1' },
  globalSetup: '<rootDir>/preview/browserTests/startPreview.ts',
  globalTeardown: '<rootDir>/preview/browserTests/stopPreview.ts',
  testPathIgnorePatterns: ['/node_modules/', '/build/'],
  testTimeout: 180_000,
  maxWorkers: 2,
  // A worker takes a while to end with its browser. Jest would cut it short and report a leak.
  workerGracefulExitTimeout: 10_000,
};
