import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, openAsMember } from './account.ts';
import { phonePage } from './phone.ts';

const TABS = ['Home', 'Bookings', 'Deals', 'Kudora', 'Account'];

/**
 * Presses all that the tab in front offers, each twice, and gives what led elsewhere the second time. One coupon is
 * enough, and one entry of a row that scrolls sideways. It runs in the page: a call for every step would take minutes.
 */
const pressAll = (page: Page, tab: string) =>
  page.evaluate(
    async ([tab, tabs]) => {
      const inFront = (selector: string) =>
        [...document.querySelectorAll<HTMLElement>(selector)].filter(
          (each) => each.getClientRects().length > 0 && !each.closest('[aria-hidden=true], [inert]'),
        );
      // The name without its digits: a countdown changes the name of its booking.
      const nameOf = (each?: HTMLElement) => (each?.ariaLabel ?? each?.textContent ?? '').replace(/\d/g, '').trim();
      const buttons = () => inFront('[role=button]:not([aria-disabled=true])');
      const find = (name: string) => buttons().find((each) => nameOf(each) === name);
      const rowOf = (start: HTMLElement) => {
        if (start.closest('[data-testid^=coupon]')) return document.body;
        for (let node: HTMLElement | null = start; node && node.clientHeight < 300; node = node.parentElement)
          if (node.scrollWidth > node.clientWidth + 1 && getComputedStyle(node).overflowX === 'auto') return node;
        return start;
      };

      const isBusy = () => inFront('dialog:not([role=alertdialog])').length > 0;
      const windows = () => inFront('dialog, [aria-modal=true]');
      const isOnTab = () => !windows().length && !find('Back') && find(tab)?.ariaPressed === 'true';
      const place = () => {
        if (isBusy()) return '';
        return isOnTab() ? tab : nameOf(windows()[0] ?? inFront('h1')[0] ?? buttons()[0]);
      };

      const until = async (isDone: () => boolean, frames: number) => {
        while (frames-- > 0 && !isDone()) await new Promise(requestAnimationFrame);
      };
      /** What `read` gives once it has stayed the same for so many frames, or is what was expected. */
      const rest = async (read: () => string, frames: number, expected?: string) => {
        let [last, still] = ['', 0];
        await until(() => {
          const now = read();
          still = now && now === last ? still + 1 : 0;
          last = now;
          // Whoever is still on the tab may wait for a part of the app that has to load first.
          return still > (now === tab ? 90 : frames) || now === expected;
        }, 600);
        return last;
      };
      const open = async (name: string, expected?: string) => {
        await until(() => !!find(name), 300); // a link from home replaces it, and it loads anew
        find(name)?.click();
        const opened = await rest(place, expected ? 90 : 8, expected); // a call may come first
        for (let steps = 0; steps < 9 && !isOnTab(); steps++) {
          const left = place();
          const answer = inFront('[role=alertdialog] [role=button]')[0];
          if (answer) answer.click();
          else history.back();
          await until(() => place() !== left, 120);
        }
        return opened;
      };

      await rest(() => String(buttons().length), 40);
      const rows = new Set<HTMLElement>();
      const single = buttons().filter((each) => !rows.has(rowOf(each)) && rows.add(rowOf(each)));
      const changes: string[] = [];
      for (const name of new Set(single.map(nameOf))) {
        const first = tabs.includes(name) ? tab : await open(name);
        const second = first === tab ? tab : await open(name, first);
        if (second !== first) changes.push(`${tab}, ${name}: ${first}, then ${second}`);
      }
      return changes;
    },
    [tab, TABS] as const,
  );

test('every button of the tabs leads to the same place each time', async () => {
  await (await phonePage()).route('**/ads-popups?*', (route) => route.abort());
  const page = await openAsMember();
  const changes: string[] = [];
  for (const tab of TABS) {
    await button(page, tab).last().click();
    changes.push(...(await pressAll(page, tab)));
  }
  expect(changes).toEqual([]);
});
