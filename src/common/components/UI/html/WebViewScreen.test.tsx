/*
 * Renders the web page screen with its settings and link calls replaced by spies, and checks what
 * it frames, how it titles itself and whether it hands the address on. Every test goes through
 * `open`, which installs the spies, renders, lets pending calls finish and returns the results
 * with a log of outgoing calls in their order.
 */
import { render, screen } from '@testing-library/react';
import type { ComponentProps, ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { links } from '@/platform/links/links';
import { WebViewScreen } from './WebViewScreen';

type Props = ComponentProps<typeof WebViewScreen>;

async function open(params?: object, canOpen = true, opens = true) {
  const done: unknown[] = [];
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue('https://line.me/, https://m.me/,,TEL:');
  vi.spyOn(links, 'canOpen').mockResolvedValue(canOpen);
  vi.spyOn(links, 'open').mockImplementation(async (url) => {
    done.push(`outside ${url}`);
    return opens;
  });
  vi.spyOn(DeeplinkManager, 'parse').mockImplementation(async (url, noFallback) => {
    done.push(`parse ${url} ${noFallback}`);
  });
  const setOptions = vi.fn();
  const navigation = { setOptions, pop: () => done.push('pop') } as unknown as Props['navigation'];
  render(<WebViewScreen navigation={navigation} route={{ key: 'w', name: 'WebView', params } as Props['route']} />);
  // Read before the wait, so it shows that the page is framed while the calls are still undecided.
  const frame = document.querySelector('iframe')?.getAttribute('src');
  // A timer fires after the queued promise steps, so the chain of awaits has ended before the log
  // is read.
  await new Promise((next) => setTimeout(next));
  const header = setOptions.mock.calls[0]?.[0].headerTitle() as ReactElement<{ title: string }>;
  return { done, frame, title: header.props.title };
}

test.each([
  ['https://news.test/a', true, true, ['parse https://news.test/a true']],
  ['https://news.test/a', false, true, []],
  ['https://line.me/x', true, true, ['outside https://line.me/x', 'pop']],
  ['https://line.me/x', true, false, ['outside https://line.me/x']],
  ['HTTPS://line.me/x', true, true, ['parse HTTPS://line.me/x true']],
  ['https://m.me/x', true, true, ['parse https://m.me/x true']], // the blank before it is part of the entry
])('%s, openable: %s, opens: %s', async (uri, canOpen, opens, expected) => {
  const { done, frame, title } = await open({ uri, title: '', message: '' }, canOpen, opens);
  expect([frame, title, done]).toEqual([uri, 'web.view.title', expected]);
});

test('without an address it shows its texts', async () => {
  // `toEqual` passes over undefined properties, so a `frame` that is undefined fits this object
  // too.
  expect(await open({ title: 'Notice', message: 'We are closed.' })).toEqual({ done: [], title: 'Notice' });
  expect(screen.getByText(/Notice/)).toBeTruthy();
  expect(screen.getByText('We are closed.')).toBeTruthy();
});

test.each(['javascript:alert(1)', 'file:///etc/passwd', 'data:text/html,x', window.location.href])(
  'it does not frame %s',
  async (uri) => {
    expect((await open({ uri })).frame).toBeUndefined();
  },
);
