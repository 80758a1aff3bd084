/*
 * Tests AlertHost with a real AlertStore: each test opens an alert through the store and checks
 * what appears in the document, from looks and focus to the typed confirmation and the title's
 * markup. beforeEach draws the host once with nothing open, so show has to make it appear by way
 * of the observed store.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Animated } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { setRootStore } from '@/core/rootStore';
import type { RootStore } from '../RootStore';
import { type AlertOptions, AlertStore } from '../stores/AlertStore';
import { AlertHost } from './AlertHost';

let store: AlertStore;
beforeEach(() => {
  store = new AlertStore({} as RootStore);
  setRootStore({ AlertStore: store } as RootStore);
  render(<AlertHost />);
});

const actions = (...texts: string[]) => texts.map((text) => ({ text, onPress: vi.fn() }));
const show = (options: AlertOptions) => act(() => store.show(options));
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Reads the look from computed styles, as the button's type does not show in the document: the
 * blue background means solid, a border of 1px outline, and neither means clear.
 */
const look = (name: string) => {
  const { backgroundColor, borderTopWidth } = getComputedStyle(button(name));
  return backgroundColor === 'rgb(47, 151, 255)' ? 'solid' : borderTopWidth === '1px' ? 'outline' : 'clear';
};

test.each([
  [true, ['outline', 'solid', 'solid']],
  [false, ['solid', 'outline', 'clear']],
])('the looks of the buttons with buttonRow %s', (buttonRow, looks) => {
  show({ buttonRow, actions: actions('One', 'Two', 'Three') });
  expect(['One', 'Two', 'Three'].map(look)).toEqual(looks);
});

test('it takes the focus and stays until an action closes it', async () => {
  // close is passed on without its store, so it has to work when called as a bare function.
  show({ header: 'Pay now?', title: 'You pay 1,290 baht.', actions: [{ text: 'Pay', onPress: store.close }] });
  const dialog = screen.getByRole('alertdialog', { name: 'Pay now? You pay 1,290 baht.' });
  expect(document.activeElement).toBe(dialog);
  // The listener shows that the Escape key does not get past the dialog, where other handlers on
  // the document would react to it.
  const below = vi.fn();
  document.addEventListener('keyup', below);
  await userEvent.keyboard('{Escape}');
  await userEvent.click(dialog);
  document.removeEventListener('keyup', below);
  expect([store.visible, below.mock.calls]).toEqual([true, []]);

  await userEvent.click(button('Pay'));
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('while it fades out it keeps its words and takes no second tap', async () => {
  // The animation never ends, so after the first tap the closed alert stays drawn and its button
  // can be hit again.
  vi.spyOn(Animated, 'timing').mockReturnValue({ start() {}, stop() {}, reset() {} });
  const pay = vi.fn(() => store.close());
  show({ title: 'You pay 1,290 baht.', actions: [{ text: 'Pay', onPress: pay }] });
  fireEvent.click(button('Pay'));
  fireEvent.click(button('Pay'));
  expect(pay).toHaveBeenCalledOnce();
  expect(screen.getByText('You pay 1,290 baht.')).toBeTruthy();
});

test.each([
  ['success', ColorManager.complete],
  ['error', ColorManager.error],
] as const)('the icon of "%s"', (iconCommon, color) => {
  // Only the name of the icon is given; its colour and the flag that lets icons appear have to
  // come from the store.
  show({ header: 'Done', iconCommon });
  const icons = [...document.querySelectorAll('svg')];
  expect(icons.map((icon) => icon.getAttribute('width'))).toEqual(['45']);
  expect(icons[0]?.innerHTML).toContain(color);
});

test('only the exact word enables the actions that ask for it', async () => {
  const [cancel, remove] = actions('Cancel', 'Delete');
  const line = { perfixlabelConfirm: 'Type', textKeyConfirm: 'DELETE', postfixlabelConfirm: 'to confirm' };
  show({ ...line, actions: [cancel!, { ...remove!, confirm: true }] });
  expect(screen.getByRole('alertdialog').textContent).toContain('Type "DELETE" to confirm');
  const isEnabled = () => button('Delete').getAttribute('aria-disabled') !== 'true';
  const field = () => screen.getByRole('textbox');
  const states: boolean[] = [];
  // Wrong case and a trailing space both keep the action disabled; the comparison neither trims
  // nor folds case.
  for (const typed of ['delete', 'DELETE ', 'DELETE']) {
    await userEvent.clear(field());
    await userEvent.type(field(), typed);
    states.push(isEnabled());
  }
  expect(states).toEqual([false, false, true]);
  expect(button('Cancel').getAttribute('aria-disabled')).not.toBe('true');

  act(() => store.close());
  // A later alert that asks for the same word must start with an empty field, or its action would
  // be enabled at once.
  show({ textKeyConfirm: 'DELETE' });
  expect((field() as HTMLInputElement).value).toBe('');
});

// Without a div at either end, tags and signs appear literally, as in the first row. One end is
// enough to count as markup, as the third row shows. In the last row the image is dropped and the
// word after it stays.
test.each([
  ['5 < 6 & <b>so on</b>', '5 < 6 & <b>so on</b>', undefined],
  ['<div>All is <b>gone</b></div>', 'All is gone', 'gone'],
  ['All is <b>gone</b></div>', 'All is gone', 'gone'],
  ['<div><img src=x onerror=alert(1)>Hello</div>', 'Hello', undefined],
])('the title %s', async (title, text, bold) => {
  show({ title });
  const dialog = screen.getByRole('alertdialog');
  // Markup may be drawn later than the dialog itself, so the text is awaited.
  await waitFor(() => expect(dialog.lastElementChild?.textContent).toBe(text));
  if (bold) expect(getComputedStyle(within(dialog).getByText(bold)).fontFamily).toContain('NotoSans_Bold');
  expect(dialog.querySelector('[onerror]')).toBeNull();
});

test('the notice without words goes after a second and takes a later alert with it', () => {
  // Has to come before showUpdate, so that its timer runs on the fake clock.
  vi.useFakeTimers();
  act(() => store.showUpdate(true));
  vi.advanceTimersByTime(999);
  // Shown at 999 ms, this alert does not restart the notice's timer, so 1 ms later it is closed as
  // well and its header emptied.
  show({ header: 'Another' });
  expect(store.visible).toBe(true);
  act(() => vi.advanceTimersByTime(1));
  expect([store.visible, store.header]).toEqual([false, '']);
});
