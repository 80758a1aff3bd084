/*
 * Checks the padding that the layout components put around their content for known insets.
 * `paddingAround` renders an element with these insets, climbs from the text to the padded box and
 * reads its sides; the two tables below feed it.
 */
import { render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { Text } from '../Text';
import { FixBottomView } from './FixBottomView';
import { MainLayout } from './MainLayout';
import { SafeAreaWrapper, type SafeAreaWrapperProps } from './SafeAreaWrapper';
import { ScrollViewWapper } from './ScrollViewWapper';

/**
 * Four different values, so that a swapped or missing edge shows.
 */
const insets = { top: 1, right: 2, bottom: 3, left: 4 };
/**
 * `levels` is the number of parents from the text up to the padded box.
 */
const paddingAround = (element: ReactNode, levels: number) => {
  render(<SafeAreaInsetsContext value={insets}>{element}</SafeAreaInsetsContext>);
  let box: Element = screen.getByText('Content');
  for (let n = 0; n < levels; n++) box = box.parentElement!;
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(box);
  // The order is that of the expected lists. A side without padding may parse to NaN, which
  // becomes 0.
  return [paddingTop, paddingRight, paddingBottom, paddingLeft].map((side) => Number.parseFloat(side) || 0);
};
const content = <Text>Content</Text>;

// An empty string names no edge, so `['']` pads all four sides as `[]` does.
test.each<[SafeAreaWrapperProps['noneFocus'], number[]]>([
  [undefined, [1, 2, 3, 4]],
  [[], [1, 2, 3, 4]],
  [[''], [1, 2, 3, 4]],
  [
    ['top', 'bottom'],
    [0, 2, 0, 4],
  ],
  [
    ['bottom', 'left', 'right'],
    [1, 0, 0, 0],
  ],
  [
    ['top', 'right', 'bottom', 'left'],
    [0, 0, 0, 0],
  ],
])('without the edges %o', (noneFocus, padding) => {
  expect(paddingAround(<SafeAreaWrapper noneFocus={noneFocus}>{content}</SafeAreaWrapper>, 1)).toEqual(padding);
});

// By default `FixBottomView` leaves the top unpadded; an empty `noneFocus` brings the 1 back.
test.each<[string, ReactNode, number, number[]]>([
  ['a bottom area', <FixBottomView key="1">{content}</FixBottomView>, 2, [0, 2, 3, 4]],
  [
    'a bottom area over all edges',
    <FixBottomView key="2" noneFocus={[]}>
      {content}
    </FixBottomView>,
    2,
    [1, 2, 3, 4],
  ],
  [
    'a layout below the notch',
    <MainLayout key="3" useInsetTop>
      {content}
    </MainLayout>,
    1,
    [1, 16, 32, 16],
  ],
  [
    "a layout with the caller's padding",
    <MainLayout key="4" useInsetTop style={{ paddingTop: 50 }}>
      {content}
    </MainLayout>,
    1,
    [50, 16, 32, 16],
  ],
  [
    'a scroll area above the bar',
    <ScrollViewWapper key="5" useInsetBottom>
      {content}
    </ScrollViewWapper>,
    1,
    [0, 0, 3, 0],
  ],
])('%s', (_what, element, levels, padding) => {
  expect(paddingAround(element, levels)).toEqual(padding);
});
