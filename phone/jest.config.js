const SOURCE = '\\.[jt]sx?$';
/** Beginnings of the names of packages that Node cannot run as they come: Jest says "Must use import". */
const UNTRANSPILED = [
  ...['react-native', '@react-native', 'expo', '@expo', '@react-navigation', 'standard-navigation'],
  ...['@shopify', 'mobx', '@native-html', 'eventsource-parser', 'stringify-entities', 'character-entities'],
];

function phone(platform) {
  const preset = `jest-expo/${platform}`;
  const [babel, options] = require(`${preset}/jest-preset`).transform[SOURCE];
  return {
    displayName: platform,
    preset,
    rootDir: `${__dirname}/..`,
    roots: ['<rootDir>/phone'],
    testMatch: ['<rootDir>/phone/*.test.ts'],
    resolver: 'react-native-reanimated/jest/resolver',
    setupFiles: ['<rootDir>/phone/network.js', '<rootDir>/phone/modules.js'],
    // Metro answers `import()` from the one bundle; Jest would hand it to Node.
    transform: { [SOURCE]: [babel, { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }] },
    transformIgnorePatterns: [`/node_modules/(?!${UNTRANSPILED.join('|')})`, '/@react-native/babel-preset/'],
  };
}

// The app is never shut down on a phone either: its timers outlive the tests.
module.exports = {
  projects: [phone('ios'), phone('android')],
  testTimeout: 240_000,
  maxWorkers: '50%',
  forceExit: true,
};
