/*
 * Drives `screenFocus` through changes of screen and through covers, with faked timers because it
 * looks for a title or button again every 100 ms. The first three tests follow the focus and the
 * tab's name, the last one which elements are `inert`. The state lives in the module, so each test
 * has to begin and end with `follow`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { screenFocus } from './screenFocus';

const add = (markup: string) => document.body.insertAdjacentHTML('beforeend', markup);
const focused = () => document.activeElement?.textContent;

beforeEach(() => {
  vi.useFakeTimers();
  // `isInFront` takes an element without rectangles for hidden, so each gets one.
  vi.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as unknown as DOMRectList); // all is drawn
  document.title = 'Wendora';
  add('<button role="button">Back</button>');
  // The first screen after none moves no focus; only the next `follow` does.
  screenFocus.follow('home');
});
afterEach(() => {
  // Without this the next test's `home` would not count as a first screen.
  screenFocus.follow(undefined);
  document.body.replaceChildren();
});

test('a new screen begins at its title, also at one that has to load, and the tab is called by it', () => {
  screenFocus.follow('hotel');
  // Five attempts have gone by. The button counts only after 15, so the focus is still on the
  // body.
  vi.advanceTimersByTime(500);
  expect([document.activeElement, document.title]).toEqual([document.body, 'Wendora']);
  add('<h1>Gingerleaf House</h1>');
  vi.advanceTimersByTime(200);
  expect([focused(), document.title]).toEqual(['Gingerleaf House', 'Gingerleaf House | Wendora']);
});

test('a screen without a title begins at its first button', () => {
  screenFocus.follow('scanner');
  // Long enough for the attempt at 1600 ms, the first that accepts a button.
  vi.advanceTimersByTime(3000);
  expect([focused(), document.title]).toEqual(['Back', 'Wendora']);
});

test('whoever went on to a button meanwhile stays there', () => {
  add('<button role="button">Share</button>');
  screenFocus.follow('hotel');
  document.querySelectorAll('button')[1]?.focus();
  add('<h1>Gingerleaf House</h1>');
  vi.advanceTimersByTime(3000);
  expect(focused()).toBe('Share');
});

test('covers shut off what they lie over, at every level, until the last of them has gone', () => {
  add(`
    <main>
      <section>
        <div id="question" style="z-index: 10"></div>
        <div id="banner" style="z-index: 10"></div>
        <div id="page"><p id="form"></p><div><p id="price"></p><div id="sheet"></div></div></div>
      </section>
      <dialog id="busy" open></dialog>
    </main>`);
  const [page, form, price, sheet, question, banner, busy] = 'page form price sheet question banner busy'
    .split(' ')
    .map((id) => document.getElementById(id) as HTMLElement);
  const all = [page, form, price, sheet, question, banner, busy];
  const shut = () => all.flatMap((each) => (each?.inert ? each.id : []));

  const closeSheet = screenFocus.cover(sheet);
  // `form` is found a level up, before the box around `price`. `question` and `banner` lie higher
  // by their `z-index`, so they stay in reach.
  expect(shut()).toEqual(['form', 'price']);
  // Covering twice counts `page` twice, so one closing does not free it.
  const [closeFirst, closeSecond] = [1, 2].map(() => screenFocus.cover(question));
  expect(shut()).toEqual(['page', 'form', 'price']);
  closeFirst?.();
  expect(shut()).toEqual(['page', 'form', 'price']);
  page?.remove(); // another screen takes its place
  // Its covers end out of order and off the page: `form` and `price` are freed, while `page` still
  // belongs to the second `question`.
  closeSheet();
  expect(shut()).toEqual(['page']);
  closeSecond?.();
  expect(shut()).toEqual([]);
});
