/*
 * Checks that a sheet keeps a screen reader away from what lies beneath it and leads the reader
 * into the sheet itself. The first test calls screenFocus.cover on plain objects; the second
 * renders SlidingModal and lets its slide run on fake timers. Expectations branch on Platform.OS,
 * because iOS should get a focus event where Android should get an announcement. The cases of the
 * second test share two mocks, so each run clears them first.
 */
import { expect, jest, test } from '@jest/globals';
import { act, render } from '@testing-library/react-native/pure';
import { createElement } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';
import { SlidingModal } from '@/common/components/Base/sheets/SlidingModal';
import { screenFocus } from '@/platform/screen/screenFocus';

test('Android’s screen reader passes over what lies beneath a sheet until it goes', () => {
  const page = { setNativeProps: jest.fn() };
  // The sheet has to stand among its parent's children, as in a real tree, or the last expectation
  // could not show that cover leaves the sheet itself alone.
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

/**
 * jest.mocked changes only the type, so this relies on AccessibilityInfo's methods being mock
 * functions already.
 */
const focused = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
const said = jest.mocked(AccessibilityInfo.announceForAccessibility);

test.each([
  ['goes on in a sheet that has slid in over its screen', {}, true, 'Your flights'],
  ['goes on in a sheet with a name of its own, too', { label: 'Search flights' }, true, 'Search flights'],
  ['stays where it is when the sheet closes at once', {}, false, undefined],
  ['is led into a window by the phone itself', { coverScreen: true }, true, undefined],
])('a screen reader %s', async (_case, props, visible, words) => {
  // The space after the title is deliberate: the words expected on Android have none, so the text
  // must arrive trimmed.
  const title = { firstChild: { nodeType: 3 }, textContent: 'Your flights ' };
  Object.assign(View.prototype, { children: [{ children: [] }, title] }); // the test renderer has no texts to read there
  focused.mockClear();
  said.mockClear();
  jest.useFakeTimers();
  const sheet = { visible: true, coverScreen: false, ...props };
  const { rerender, unmount } = await render(createElement(SlidingModal, sheet));
  expect([...focused.mock.calls, ...said.mock.calls]).toEqual([]); // it is still on its way
  // In the third case this closes the sheet before any fake time has passed, so the second that
  // follows must bring neither focus nor words.
  await rerender(createElement(SlidingModal, { ...sheet, visible }));
  await act(() => jest.advanceTimersByTime(1000));
  const cover = expect.objectContaining({ props: expect.objectContaining({ accessibilityViewIsModal: true }) });
  expect(focused.mock.calls).toEqual(words && Platform.OS === 'ios' ? [[cover, 'focus']] : []);
  expect(said.mock.calls).toEqual(words && Platform.OS === 'android' ? [[words]] : []);
  await unmount();
});
