/*
 * Checks the content, opacity and height of the box after each change of `visible`. The states are
 * read right after the rerender, with no wait for the animation.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Fade } from './Fade';
import { Text } from './Text';

const fade = (visible: boolean) => (
  <Fade visible={visible} style={{ height: 40 }}>
    <Text>News</Text>
  </Fade>
);

test('content is on the screen only while it is visible, and so is its style', () => {
  const { rerender, container } = render(fade(false));
  const box = container.firstElementChild as HTMLElement;
  const state = () => [box.textContent, box.style.opacity, box.style.height];
  expect(state()).toEqual(['', '0', '']);
  rerender(fade(true));
  expect(state()).toEqual(['News', '1', '40px']);
  rerender(fade(false));
  expect(state()).toEqual(['', '0', '']);
});
