// What stands in for a phone's native modules, beyond the stand-ins that jest-expo brings.
// A new package with native code may need a line here.
require('react-native-gesture-handler/jestSetup');
require('@shopify/flash-list/jestSetup');
jest.mock('react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings', () => ({
  installUIRuntimeBindings() {},
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'MapMarker' }));
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler() {},
  addNotificationReceivedListener: jest.fn(() => ({ remove() {} })),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse() {},
  getPermissionsAsync: async () => ({ granted: true }),
  getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
}));
for (const name of ['DatePicker', 'TimePicker', 'MaterialDatePicker', 'MaterialTimePicker'])
  jest.doMock(`@react-native-community/datetimepicker/src/specs/NativeModule${name}`, () => ({
    open: async () => ({ action: 'dismissedAction' }),
    dismiss: async () => true,
  }));
jest.mock('expo-sensors', () => ({ Accelerometer: { isAvailableAsync: async () => false } }));
jest.mock('expo-device', () => ({ deviceName: 'มือถือ Mali’s', modelName: 'Phone', osVersion: '18' }));
jest.mock('expo-secure-store', () => {
  const kept = new Map();
  const checked = (key) => {
    if (!/^[\w.-]+$/.test(key)) console.error(`The keychain refuses the key "${key}"`);
    return key;
  };
  return {
    getItemAsync: async (key) => kept.get(checked(key)) ?? null,
    setItemAsync: async (key, value) => void kept.set(checked(key), value),
    deleteItemAsync: async (key) => void kept.delete(checked(key)),
  };
});
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: require('node:crypto').randomUUID,
}));

jest.mock('expo-image', () => {
  const real = jest.requireActual('expo-image');
  real.Image.loadAsync = async () => ({ width: 300, height: 200, release() {} });
  return real;
});

// iOS shows a modal window over the screen or over the one that holds it, never beside another, and takes it away
// only once the one above it has gone.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { createContext, createElement, use, useLayoutEffect } = require('react');
  const Depth = createContext(0);
  const shown = new Set();
  function Window(props) {
    const depth = use(Depth);
    useLayoutEffect(() => {
      if (process.env.EXPO_OS === 'ios' && shown.has(depth))
        console.error('iOS does not show this second modal window');
      shown.add(depth);
      return () => {
        if (process.env.EXPO_OS === 'ios' && shown.has(depth + 1))
          console.error('iOS keeps this modal window, unseen: the one above it leaves with it');
        shown.delete(depth);
      };
    }, [depth]);
    return createElement(Depth, { value: depth + 1 }, createElement('Modal', props));
  }
  return { __esModule: true, default: (props) => props.visible !== false && createElement(Window, props) };
});

// The test renderer lays nothing out: every view is as wide as the next, and whatever is measured has room.
Object.assign(require('react-native').View.prototype, { children: [], getBoundingClientRect: () => ({ width: 0 }) });

// Node has these, a phone has not.
delete Array.prototype.toSorted;
delete Array.fromAsync;
delete RegExp.escape;
for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Locale', 'Segmenter'])
  delete Intl[name];
delete globalThis.crypto;
