module.exports = {
  preset: 'jest-expo/web',
  setupFiles: ['<rootDir>/jest.setup.js'],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/{sandbox,tools,e2e}/**/*.test.ts'],
  // a busy machine takes its time
  testTimeout: 30_000,
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // libraries must draw with the same renderer as our own code
    '^react-native$': 'react-native-web',
  },
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/ios'],
};
