/*
 * Checks that `CachedImage` shows the copy belonging to its present address, and that
 * `ImageContain` works out its size from the measured picture and the screen. Cache, screen and
 * measuring are replaced by spies, so each test decides when an answer comes and which numbers it
 * carries.
 */
import { act, render } from '@testing-library/react';
import { Dimensions, Image } from 'react-native';
import { expect, test, vi } from 'vitest';
import { pictureCache } from '@/platform/storage/pictureCache';
import { CachedImage } from './CachedImage';
import { ImageContain } from './ImageContain';

const shown = (container: HTMLElement) => container.querySelector('img')?.getAttribute('src') ?? null;

test('the copy is shown once it is there, never that of an earlier address', async () => {
  const answers = new Map<string, (place: string) => void>();
  vi.spyOn(pictureCache, 'known').mockReturnValue(undefined);
  // Each lookup stays open until the test calls the stored `resolve`, so the answers can come back
  // in the wrong order.
  vi.spyOn(pictureCache, 'find').mockImplementation((uri) => new Promise((resolve) => answers.set(uri, resolve)));
  const { container, rerender } = render(<CachedImage source={{ uri: 'https://x.test/1' }} />);
  expect(shown(container)).toBeNull();
  rerender(<CachedImage source={{ uri: 'https://x.test/2' }} />);
  await act(async () => answers.get('https://x.test/2')?.('file:///2'));
  // The answer to the first address comes last; were it taken, the picture would fall back to the
  // old one.
  await act(async () => answers.get('https://x.test/1')?.('file:///1'));
  expect(shown(container)).toBe('file:///2');
  rerender(<CachedImage source={{ uri: '' }} />);
  expect(container.innerHTML).toBe('');
});

// The smaller scale wins, then 6 is added to the height. First row: 390 - 32 = 358, scale 0.358,
// height 179 + 6 = 185. Second: 844 / 1000 is less than 390 / 100, so 844 + 6 = 850, while the box
// keeps the full width.
test.each([
  [{ paddingVertical: 32 }, [1000, 500], ['358px', '185px']],
  [{}, [100, 1000], ['390px', '850px']],
  [{ landscape: true, heightLayout: 700 }, [1000, 500], ['700px', '356px']],
])('a picture with %o of %o', (props, [width = 0, height = 0], size) => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
  vi.spyOn(Image, 'getSize').mockImplementation(((_uri: string, measured: (...size: number[]) => void) =>
    measured(width, height)) as typeof Image.getSize);
  const { container } = render(<ImageContain uri="https://x.test/p" {...props} />);
  const { style } = container.firstElementChild as HTMLElement;
  expect([style.width, style.height]).toEqual(size);
});

test('a picture that cannot be measured is not drawn', () => {
  vi.spyOn(Image, 'getSize').mockImplementation((() => {}) as unknown as typeof Image.getSize);
  expect(render(<ImageContain uri="https://x.test/p" />).container.innerHTML).toBe('');
});
