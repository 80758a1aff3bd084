import { expect, jest, test } from '@jest/globals';
import { Platform } from 'react-native';
import { screenFocus } from '@/platform/screen/screenFocus';

test('Android’s screen reader passes over what lies beneath a sheet until it goes', () => {
  const page = { setNativeProps: jest.fn() };
  const sheet = { setNativeProps: jest.fn(), parentElement: { children: [page] as object[] } };
  sheet.parentElement.children.push(sheet);
  const uncover = screenFocus.cover(sheet);
  uncover();
  const told = page.setNativeProps.mock.calls.map(([props]) => props);
  const [hidden, shown] = ['no-hide-descendants', 'auto'].map((importantForAccessibility) => ({
    importantForAccessibility,
  }));
  expect(told).toEqual(Platform.OS === 'android' ? [hidden, shown] : []); // iOS knows by itself
  expect(sheet.setNativeProps).not.toHaveBeenCalled();
});
