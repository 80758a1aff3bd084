/*
 * Checks which addresses `links` and `openInApp` open, and how the new tab is treated, with
 * `window.open` mocked so that no real tab appears.
 */
import { expect, test, vi } from 'vitest';
import { openInApp } from './browser';
import { links } from './links';

function browser() {
  const location = { href: '', replace: (address: string) => Object.assign(location, { href: new URL(address).href }) };
  const tab = { opener: window as Window | null, location, close: vi.fn() };
  return { tab, open: vi.spyOn(window, 'open').mockReturnValue(tab as unknown as Window) };
}

// Browsers ignore case, leading spaces and tabs within a scheme, so the second address would run
// as script too.
test.each(['javascript:alert(1)', ' JaVa\tScript:alert(1)', 'data:text/html,<p>', 'file:///etc/hosts', 'blob:x', ''])(
  '%j is not opened',
  async (address) => {
    const { open } = browser();
    expect([await links.open(address), await links.canOpen(address), await openInApp(address)]).not.toContain(true);
    expect(open).not.toHaveBeenCalled();
  },
);

test.each(['https://a.example/', 'tel:021234567', 'mailto:a@a.example', 'market://details'])(
  '%s is opened and cannot reach back into the app',
  async (address) => {
    const { tab } = browser();
    expect(await links.open(address)).toBe(true);
    expect(tab.opener).toBeNull();
  },
);

test.each([
  ['https://a.example/', async () => 'https://a.example/'],
  ['', async () => 'javascript:alert(1)'],
  ['', async () => 'https://'],
  ['', async () => ''],
  ['', () => Promise.reject(new Error('offline'))],
])('a tab opens before its address is known, and goes to %j or closes', async (address, ask) => {
  const { tab, open } = browser();
  const opening = links.openOnceKnown(ask());
  // Checked before the answer is awaited: a browser may block a tab that opens later than the
  // press.
  expect([open.mock.calls, tab.opener]).toEqual([[['', '_blank']], null]);
  expect(await opening).toBe(address !== '');
  expect(tab.location.href).toBe(address);
  expect(tab.close).toHaveBeenCalledTimes(address ? 0 : 1);
});

test('a link to the page itself, followed again and again, adds no further listener', () => {
  for (let n = 0; n < 3; n++) links.forget(window.location.href);
  const replace = vi.spyOn(window.history, 'replaceState');
  window.dispatchEvent(new PopStateEvent('popstate'));
  // One `popstate` after three calls must lead to one replacement; a listener for each call would
  // make three.
  expect(replace).toHaveBeenCalledOnce();
});
