/*
 * Checks how `SVGBase` colours, sizes, filters and downloads vector markup. `draw` renders one
 * picture and hands back lookups that read the page afresh at each call, while `serve` puts a
 * chosen reply in place of `fetch`. Downloads are remembered for the whole module, so the download
 * tests use addresses of their own; a shared one could be answered from an earlier test without
 * any request.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { SVGBase, type SVGBaseProps } from './SVGBase';

/**
 * The root has fill "none" and the path has its own fill and stroke, so a test can tell which of
 * the three attributes were overwritten.
 */
const picture = (inside = '') =>
  `<svg width="20" height="10" fill="none"><path fill="black" stroke="red" stroke-width="2" d="M0 0h9"/>${inside}</svg>`;
const draw = (props: SVGBaseProps) => {
  const view = render(<SVGBase {...props} />);
  const svg = () => view.container.querySelector('svg');
  return { ...view, svg, path: () => view.container.querySelector('path') };
};
const serve = (reply: (url: string) => Response | Promise<Response>) =>
  vi.stubGlobal(
    'fetch',
    vi.fn(async (url: string) => reply(url)),
  );

// One paint is applied: `color` goes before `fill`, and `fill` before `stroke`. That is why the
// third row turns both fills green but leaves the stroke red, although pink was given.
test.each<[SVGBaseProps, string[]]>([
  [{}, ['none', 'black', 'red']],
  [{ color: 'blue', fill: 'green' }, ['blue', 'blue', 'blue']],
  [{ fill: 'green', stroke: 'pink' }, ['green', 'green', 'red']],
  [{ stroke: 'pink' }, ['none', 'black', 'pink']],
])('colours with %o', (props, colours) => {
  const { svg, path } = draw({ xml: picture(), ...props });
  expect([svg()?.getAttribute('fill'), path()?.getAttribute('fill'), path()?.getAttribute('stroke')]).toEqual(colours);
  // The pattern looks for `stroke="`, so `stroke-width` must come through unchanged.
  expect(path()?.getAttribute('stroke-width')).toBe('2');
});

// An unpainted picture takes a single measure, giving 24 by 10. With a colour, a width alone is
// ignored and the markup's 20 by 10 stays.
test.each<[SVGBaseProps, (string | null)[]]>([
  [{}, ['20', '10']],
  [{ width: 24 }, ['24', '10']],
  [{ width: 24, color: 'red' }, ['20', '10']],
  [{ width: 24, height: 24, color: 'red' }, ['24', '24']],
])('size with %o', (props, size) => {
  const svg = draw({ xml: picture(), ...props }).svg();
  expect([svg?.getAttribute('width'), svg?.getAttribute('height')]).toEqual(size);
});

test('markup from outside brings no handlers and stops no screen', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const evil = picture(
    '<g onclick="alert(1)" dangerouslySetInnerHTML="x" ref="y" onPress="z"><script>alert(1)</script></g>',
  );
  const { container } = draw({ xml: evil });
  // Names are matched without regard to case, so `onclick` and `onPress` both go, along with `ref`
  // and the inner HTML.
  expect(container.querySelector('g')?.getAttributeNames()).toEqual([]);
  expect(container.querySelector('script')).toBeNull();
  // Markup that cannot be parsed, or whose root is not `svg`, gives null instead of an exception.
  expect(draw({ xml: '<svg><path' }).svg()).toBeNull();
  expect(draw({ xml: '<html><p>Not found</p></html>' }).svg()).toBeNull();
  expect(error).not.toHaveBeenCalled();
});

test('two drawings of one picture keep their gradients apart', () => {
  const xml = picture('<defs><linearGradient id="a"/></defs><rect fill="url(#a)"/>');
  const [first, second] = [draw({ xml }), draw({ xml })].map(({ container }) => ({
    id: container.querySelector('lineargradient, linearGradient')?.id,
    fill: container.querySelector('rect')?.getAttribute('fill'),
  }));
  // The id and the reference to it must get the same ending, or the gradient would no longer be
  // found.
  expect(first?.fill).toBe(`url(#${first?.id})`);
  expect(first?.id).not.toBe(second?.id);
});

test('an address is downloaded once, and `xml` needs none', async () => {
  serve(() => new Response(picture()));
  const onLoad = vi.fn();
  const uri = 'https://x.test/once.svg';
  const first = draw({ uri, onLoad });
  const second = draw({ uri });
  await waitFor(() => expect([first.svg(), second.svg()]).not.toContain(null));
  // The third drawing has its picture in the very first render, because finished downloads are
  // read while rendering; the first two share one running request.
  expect(draw({ uri }).svg()).not.toBeNull();
  draw({ uri: 'https://x.test/never.svg', xml: picture() });
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(onLoad).toHaveBeenCalledTimes(1);
});

// The error page carries a valid picture, so only its status 404 can turn it down.
test.each([
  ['no network', () => Promise.reject(new Error('offline'))],
  ['an error page', () => new Response(picture(), { status: 404 })],
  ['a bitmap', () => new Response('\x89PNG')],
])('%s draws nothing, and is asked again later', async (what, reply) => {
  serve(reply);
  const onLoad = vi.fn();
  const uri = `https://x.test/${encodeURIComponent(what)}.svg`;
  const { svg, unmount } = draw({ uri, onLoad });
  await expect.poll(() => fetch).toHaveBeenCalled();
  await Promise.resolve();
  expect(svg()).toBeNull();
  expect(onLoad).not.toHaveBeenCalled();
  unmount();
  serve(() => new Response(picture()));
  // A failed download leaves nothing behind, so a new drawing asks again. Each try mounts another
  // one, until the markup has arrived.
  await waitFor(() => expect(draw({ uri }).svg()).not.toBeNull());
});

test('a slow answer to an earlier address is dropped', async () => {
  const answers = new Map<string, (reply: Response) => void>();
  serve((url) => new Promise((resolve) => answers.set(url, resolve)));
  const [slow, fast] = ['https://x.test/slow.svg', 'https://x.test/fast.svg'] as const;
  const { rerender, container } = render(<SVGBase uri={slow} />);
  rerender(<SVGBase uri={fast} />);
  answers.get(fast)?.(new Response(picture('<circle r="1"/>')));
  await waitFor(() => expect(container.querySelector('circle')).not.toBeNull());
  answers.get(slow)?.(new Response(picture()));
  // Gives the late answer time to pass through its promises; checked at once, the circle would
  // still be there in any case.
  await new Promise((next) => setTimeout(next, 10));
  expect(container.querySelector('circle')).not.toBeNull();
  rerender(<SVGBase />);
  expect(container.querySelector('svg')).toBeNull();
  expect(screen.queryByRole('img')).toBeNull();
});
