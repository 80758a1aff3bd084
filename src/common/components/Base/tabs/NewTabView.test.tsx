/*
 * Tests `NewTabView` together with its real bar and pager: which page is selected, what the caller
 * hears, how wide the tabs are and which pages are drawn. Presses go through the tabs, and swipes
 * are imitated by moving the scroller and firing its event. Selection is read from the tabs, reach
 * from the pages that no `aria-hidden` box encloses.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ComponentProps, useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Text } from '../Text';
import { CM } from '../theme/CM';
import { NewTabView, TabPage } from './NewTabView';

const WIDTH = 390;
beforeEach(() => {
  // Fixes the width on which the expected tab widths and the scroll distances rest.
  vi.spyOn(CM, 'screenWidth').mockReturnValue(WIDTH);
});

type Props = ComponentProps<typeof NewTabView>;
const page = (title: string, more = {}) => (
  <TabPage key={title} tabtitle={title} {...more}>
    <Text>{`Page ${title}`}</Text>
  </TabPage>
);
const tabs = () => screen.getAllByRole('tab');
const selected = () => screen.getByRole('tab', { selected: true }).textContent;
const press = (name: string) => userEvent.click(screen.getByRole('tab', { name }));
/** What is left of the pages for a keyboard or a screen reader. */
const inReach = () => {
  const texts = screen.getAllByText(/^Page /);
  return texts.filter((text) => !text.closest('[aria-hidden]')).map((text) => text.textContent);
};

/**
 * Finds the scroller by climbing from page A to the first box with `overflowX: auto`, so page A
 * must be drawn. One page is 390 wide: index 1 means a `scrollLeft` of 390. `offsetWidth` is set
 * by hand, and a 0 stands for a scroller without any room.
 */
function swipeTo(index: number, offsetWidth = WIDTH) {
  let scroller = screen.getByText('Page A');
  while (getComputedStyle(scroller).overflowX !== 'auto') scroller = scroller.parentElement!;
  Object.defineProperty(scroller, 'offsetWidth', { value: offsetWidth, configurable: true });
  scroller.scrollLeft = index * WIDTH;
  fireEvent.scroll(scroller);
}

test('a tap and a swipe turn the page, and tell so in order', async () => {
  const heard: string[] = [];
  render(
    <NewTabView
      setIndex={(index) => heard.push(`set ${index}`)}
      onIndexChange={(index) => heard.push(`change ${index}`)}
    >
      {page('A')}
      {page('B')}
      {page('C')}
    </NewTabView>,
  );
  expect([selected(), inReach()]).toEqual(['A', ['Page A']]);
  await press('C');
  // The second press must not be heard: the view passes on only a tab other than the current one.
  await press('C');
  expect([selected(), inReach()]).toEqual(['C', ['Page C']]);
  swipeTo(2); // the pages arrive
  swipeTo(1);
  await waitFor(() => expect(selected()).toBe('B'));
  expect(heard).toEqual(['set 2', 'change 2', 'set 1', 'change 1']);
});

// The index is `currentIndexTab || own`, cut to the last page: 0 with an `indexTab` of 1 gives 1,
// and 7 among three pages gives 2, which is C.
test.each<[string, Props, string]>([
  ['the first page', {}, 'A'],
  ['the page to begin with', { indexTab: 1 }, 'B'],
  ['the page that the caller keeps', { currentIndexTab: 2, indexTab: 1 }, 'C'],
  ['a 0 that counts as not given', { currentIndexTab: 0, indexTab: 1 }, 'B'],
  ['a page that is no longer there', { indexTab: 7 }, 'C'],
])('it opens with %s', (_what, props, expected) => {
  render(<NewTabView {...props}>{['A', 'B', 'C'].map((title) => page(title))}</NewTabView>);
  expect(selected()).toBe(expected);
});

function Kept() {
  const [index, setIndex] = useState(2);
  return (
    <>
      <Text onPress={() => setIndex(0)}>Start again</Text>
      <NewTabView currentIndexTab={index} onIndexChange={setIndex}>
        {page('A')}
        {page('B')}
        {page('C')}
      </NewTabView>
    </>
  );
}

test('it follows a caller that keeps the index, also back to the first page', async () => {
  render(<Kept />);
  await press('B');
  expect(selected()).toBe('B');
  await userEvent.click(screen.getByText('Start again'));
  // A 0 counts here because it is a change from 1: the view then copies it into its own index, so
  // `0 || 0` gives the first page.
  expect(selected()).toBe('A');
});

test('pages that are held up at the start of their way do not turn back', () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  render(<Kept />);
  fireEvent.click(screen.getByRole('tab', { name: 'B' }));
  // From C to B the way starts at 780; 1.999 × 390 = 779.61 is barely off it, nearest to the page
  // being left.
  swipeTo(1.999);
  act(() => void vi.advanceTimersByTime(500));
  expect(selected()).toBe('B');
});

test('it keeps its page while another screen covers it', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  render(<Kept />);
  fireEvent.click(screen.getByRole('tab', { name: 'B' }));
  // Without width the scroller also falls back to 0, which must not pass for a swipe to page A.
  swipeTo(0, 0);
  act(() => void vi.advanceTimersByTime(500));
  expect(selected()).toBe('B');
});

// `null` and `false` count as slots but get no tab: three slots give (390 - 32) / 3 = 119.33 each,
// rounded to 119, and five exceed the limit of three and fall back to 100.
test.each([
  ['two share the bar', [page('A'), page('B')], {}, 2, (WIDTH - 32) / 2],
  ['one has it for itself', page('A'), {}, 1, WIDTH - 32],
  ['an empty slot has its share', [page('A'), false, page('B')], {}, 2, 119],
  ['more than three slots scroll', [null, page('A'), false, page('B'), page('C')], {}, 3, 100],
  ['in a width of the caller', ['A', 'B', 'C', 'D'].map((title) => page(title)), { tabbarWidth: 130 }, 4, 130],
])('the tabs: %s', (_how, children, props, count, width) => {
  render(<NewTabView {...props}>{children}</NewTabView>);
  expect(tabs().map((tab) => Math.round(Number.parseFloat(getComputedStyle(tab).width)))).toEqual(
    Array(count).fill(width),
  );
  expect(inReach()).toEqual(['Page A']);
});

test('a lazy page is drawn when it first comes into view, and then stays', async () => {
  render(
    <NewTabView lazy>
      {page('A')}
      {page('B')}
      {page('C')}
    </NewTabView>,
  );
  const drawn = () => screen.getAllByText(/^Page /).map((text) => text.textContent);
  expect(drawn()).toEqual(['Page A']);
  await press('C');
  // B lies between the two but was never selected, so it stays undrawn, while A is kept after it
  // is left.
  expect(drawn()).toEqual(['Page A', 'Page C']);
});

test('without pages nothing but the outer view is drawn', () => {
  const error = vi.spyOn(console, 'error');
  const { container } = render(<NewTabView>{false}</NewTabView>);
  expect(container.querySelectorAll('*')).toHaveLength(1);
  expect(error).not.toHaveBeenCalled();
});
