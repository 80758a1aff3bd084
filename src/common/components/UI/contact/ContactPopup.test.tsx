/*
 * Checks a contact bubble that opens, expands and closes on timers until someone presses it. Each
 * test fills the shared `configuration`, renders `Tour`, then moves a fake clock with `pass` and
 * reads the result through `state`. Settings have to be in place before rendering, because the
 * popup's effect reads its switch once, on mount.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Text } from '@/common/components/Base/Text';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { links } from '@/platform/links/links';
import { ContactPopup } from './ContactPopup';

const configuration: Record<string, string> = {};
beforeEach(() => {
  vi.useFakeTimers();
  // The mock below holds on to this one object, so it is emptied rather than replaced; no test
  // inherits another's settings.
  for (const key of Object.keys(configuration)) delete configuration[key];
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => configuration[key]);
});

function Tour() {
  const { Component, togglePopup, isOpen } = ContactPopup({ iconTransitionCoordinate: { x: 300, y: 40 } });
  return (
    <>
      <Text onPress={togglePopup}>{isOpen ? 'is open' : 'is closed'}</Text>
      {Component}
    </>
  );
}

const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));
const button = (name: string) => screen.queryByRole('button', { name });
/**
 * Derived from which buttons are present: no `contact.open` means closed, and `contact.tel` as
 * well means expanded. Each reading also checks that the hook's `isOpen` agrees with what is
 * drawn.
 */
const state = () => {
  expect(screen.getByText(/^is /).textContent).toBe(button('contact.open') ? 'is open' : 'is closed');
  return !button('contact.open') ? 'closed' : button('contact.tel') ? 'expanded' : 'open';
};
const press = (name: string) => fireEvent.click(button(name)!);
const toggle = () => fireEvent.click(screen.getByText(/^is /));

test.each([
  ['1', ['closed', 'open', 'expanded', 'open', 'closed']],
  ['true', ['closed', 'open', 'open', 'closed', 'closed']],
  [undefined, ['closed', 'open', 'open', 'closed', 'closed']],
])('it opens and closes by itself, and with the switch at %s shows what it can do', (value, states) => {
  if (value) configuration['flight.search.result.contact.popup.should.self.animate'] = value;
  render(<Tour />);
  const seen = [state()];
  // The clock stands at 1000, 3000, 5000 and 7000 ms after these steps. Without the demonstration
  // the bubble closes at 4000, so the third reading is already "closed".
  for (const ms of [1000, 2000, 2000, 2000]) {
    pass(ms);
    seen.push(state());
  }
  expect(seen).toEqual(states);
});

test('the header and its own buttons open, expand and close it', () => {
  render(<Tour />);
  pass(1000);
  press('contact.open');
  expect(state()).toBe('expanded');
  toggle();
  expect(state()).toBe('closed');
  toggle();
  expect(state()).toBe('open');
  press('common.close');
  expect(state()).toBe('closed');
});

test('it stays open for a traveller who uses it', () => {
  render(<Tour />);
  pass(1000);
  press('contact.open');
  // This reaches 10000 ms, past every timer; the bubble stays only because the press cancelled
  // them.
  pass(9000);
  expect(state()).toBe('expanded');
});

test.each([
  ['contact.tel', { 'tour.collective.contract.tel': '021234567' }, 'tel:021234567'],
  ['contact.tel', {}, 'tel:'],
  ['contact.line', { 'tour.collective.contract.line': 'https://line.me/x' }, 'https://line.me/x'],
  ['contact.messenger', {}, undefined],
])('%s with %o, whatever the phone says it can open', async (action, values, opened) => {
  Object.assign(configuration, values);
  vi.spyOn(links, 'canOpen').mockResolvedValue(false);
  const open = vi.spyOn(links, 'open').mockResolvedValue(true);
  render(<Tour />);
  pass(1000);
  press('contact.open');
  press(action);
  // Lets pending promises settle, as the link may be opened after an awaited answer.
  await vi.advanceTimersByTimeAsync(0);
  expect(open.mock.calls).toEqual(opened ? [[opened]] : []);
});
