const preset = require('jest-expo/jest-preset')
const ignore = ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/android/', '<rootDir>/ios/']
module.exports = {
  // A worker that holds more takes so long to give it back that it is ended by force.
  workerIdleMemoryLimit: '350MB',
  projects: [
    // .test.ts: reducers, tasks, server — plain Node, no React Native set-up.
    {
      displayName: 'logic',
      // What only a device or a browser has is replaced by the halves in testing/platform.
      moduleNameMapper: {
        '^@/platform/(.*)$': ['<rootDir>/testing/platform/$1', '<rootDir>/platform/$1'],
        '^@/(.*)$': '<rootDir>/$1',
      },
      testEnvironment: 'node',
      globals: {__DEV__: true},
      transform: {'\\.[jt]sx?$': ['babel-jest', {presets: ['babel-preset-expo']}]},
      // These are ES modules. Build settings are read through the first.
      transformIgnorePatterns: ['/node_modules/(?!(expo/virtual|supercluster|kdbush)/)'],
      setupFilesAfterEnv: ['<rootDir>/testing/patience.js'],
      testMatch: ['**/*.test.ts'],
      testPathIgnorePatterns: ignore,
    },
    // .test.tsx: components, on React Native's own JavaScript with the native side stubbed.
    {
      ...preset,
      displayName: 'components',
      // These start other makers' services, which need a device.
      moduleNameMapper: {
        '^@/platform/(analytics|attribution|crash|push|tracking)$': '<rootDir>/testing/platform/$1',
        ...preset.moduleNameMapper,
      },
      testMatch: ['**/*.test.tsx'],
      testPathIgnorePatterns: ignore,
      resolver: 'react-native-worklets/jest/resolver.js',
      // The Redux packages' "react-native" entries are ES module text, so they go through Babel too.
      transformIgnorePatterns: preset.transformIgnorePatterns.map(p =>
        p.replace('(?!(', '(?!(immer|redux|react-redux|reselect|@reduxjs|'),
      ),
      setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/testing/patience.js', '<rootDir>/jest.setup.js'],
    },
  ],
}
