import { expect, test, vi } from 'vitest';
import { openInApp } from './browser';
import { links } from './links';

function browser() {
  const tab = { opener: window as Window | null };
  return { tab, open: vi.spyOn(window, 'open').mockReturnValue(tab as Window) };
}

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

test('a link to the page itself, followed again and again, adds no further listener', () => {
  for (let n = 0; n < 3; n++) links.forget(window.location.href);
  const replace = vi.spyOn(window.history, 'replaceState');
  window.dispatchEvent(new PopStateEvent('popstate'));
  expect(replace).toHaveBeenCalledOnce();
});
