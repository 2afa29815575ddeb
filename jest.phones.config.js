/** The bundles in `build/` as the phones would start them. `npm run test:phones` builds them first. */
module.exports = {
  testEnvironment: 'node',
  testMatch: ['**/*.phone.test.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@preview/(.*)$': '<rootDir>/preview/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/build/'],
  testTimeout: 180_000,
};
