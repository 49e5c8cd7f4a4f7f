module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,sandbox,scripts,e2e}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/src/core/testing/setup.ts'],
  moduleNameMapper: {
    // On disk stands one picture in triple size for phones.
    '^@/(.+)\\.png$': '<rootDir>/src/$1@3x.png',
    // The web view is native code. Tests play its events through the mock.
    '^react-native-webview$': '<rootDir>/src/ui/testing/webView.tsx',
    '^@/(.*)$': '<rootDir>/src/$1',
    // What these offer to React Native are modules that Jest can't read.
    '^immer$': require.resolve('immer'),
    '^react-redux$': require.resolve('react-redux'),
  },
  testPathIgnorePatterns: ['/node_modules/', '/android/', '/ios/'],
  // On a cold cache the first test of a file compiles React Native.
  testTimeout: 60_000,
};
