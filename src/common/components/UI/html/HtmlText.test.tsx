/*
 * Draws a piece of markup, presses its links and checks where each address goes. The three ways
 * out are replaced by fakes that log to one list with a prefix: `link` for links of the app,
 * `page` for web pages at the gate, `outside` for mail and messages. The routes given to `draw`
 * decide whether the main screens count as present.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import { links } from '@/platform/links/links';
import { HtmlText } from './HtmlText';

const followed: string[] = [];
beforeEach(() => {
  followed.length = 0;
  vi.spyOn(DeeplinkManager, 'parse').mockImplementation(async (url) => void followed.push(`link ${url}`));
  vi.spyOn(LinkingManager, 'openUrl').mockImplementation((url) => void followed.push(`page ${url}`));
  // `push` returns the new length, so the comparison makes the fake resolve to true.
  vi.spyOn(links, 'open').mockImplementation(async (url) => followed.push(`outside ${url}`) > 0);
});

/**
 * Links of several kinds, plus a script, an inline handler and a `javascript:` address that would
 * each change the document title if they ran.
 */
const html = `<p>Read <a href="https://wendora.example/terms">the terms</a> or <a href="mailto:us@wendora.example">write</a>.</p>
  <a href="sms:021234567">text us</a>
  <script>document.title = 'taken'</script><img src="x" onerror="document.title = 'taken'">
  <a href="javascript:document.title='taken'">more</a>`;
const press = (text: string) => fireEvent.click(screen.getByText(text));

function draw(...routes: string[]) {
  // Only `getState` is replaced; `HtmlText` asks it when a link is pressed, not when it is drawn.
  DeeplinkManager.navigation = {
    ...DeeplinkManager.navigation,
    getState: () => ({ routes: routes.map((name) => ({ name })) }),
  };
  return render(<HtmlText html={html} />);
}

test('in the app, links are links of the app', () => {
  draw('HomeNav');
  press('the terms');
  press('write');
  press('text us');
  expect(followed).toEqual([
    'link https://wendora.example/terms',
    'outside mailto:us@wendora.example',
    'outside sms:021234567',
  ]);
});

// No route is `HomeNav`, so the web address takes the `page` way; `more` has no web address and
// leaves no entry.
test('at the gate before the app, pages open over it and nothing else does', () => {
  draw('ConsentMain');
  press('the terms');
  press('more');
  expect(followed).toEqual(['page https://wendora.example/terms']);
});

// The title is checked as well as the tree, since a script could have run without leaving an
// element behind.
test('what a page could run is left out', () => {
  const { container } = draw('HomeNav');
  expect(container.querySelector('script, [onerror], [href^="javascript"]')).toBeNull();
  expect(document.title).not.toBe('taken');
});
