/*
 * Mounts the carousel in a simulated browser page and checks what a user or caller can notice: the
 * widths of the dots, the calls for reached slides, and the styles that steer touches. The wide
 * dot, 12 against 6, marks the active slide.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { CarouselView } from './CarouselView';

const WIDTH = 300;
const slides = { sliderWidth: 390, itemWidth: WIDTH, usePagination: true, testID: 'list' };
const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;
/** The widths of the dots under the carousel. */
const widths = (container: Element) =>
  [...(container.firstElementChild!.children[1]?.children ?? [])].map((dot) => getComputedStyle(dot).width);

test('the dots and the caller follow the slide that the carousel stands at', () => {
  vi.useFakeTimers();
  const onSnapItem = vi.fn();
  const { container } = render(
    <CarouselView {...slides} data={['One', 'Two', 'Three']} renderItem={renderItem} onSnapItem={onSnapItem} />,
  );
  const scrollTo = (x: number) => {
    const list = screen.getByTestId('list');
    // The simulated page has no layout and would report a width of 0, for which the carousel
    // ignores the scroll event.
    Object.defineProperty(list, 'offsetWidth', { value: 390, configurable: true });
    list.scrollLeft = x;
    fireEvent.scroll(list);
    // Runs past the 80 ms of rest after which a slide is reported, inside `act` so that state
    // changes are rendered.
    act(() => void vi.advanceTimersByTime(500));
  };
  expect(widths(container)).toEqual(['12px', '6px', '6px']);
  scrollTo(WIDTH / 2 + 10); // a finger rests half way
  // 160 / 300 rounds to slide 1, so its dot grows, but 160 is 140 short of 300 and no call is
  // made.
  expect([widths(container), onSnapItem.mock.calls]).toEqual([['6px', '12px', '6px'], []]);
  scrollTo(WIDTH);
  scrollTo(WIDTH * 2);
  expect([widths(container), onSnapItem.mock.calls]).toEqual([
    ['6px', '6px', '12px'],
    [[1], [2]],
  ]);
});

test('one that only its caller moves leaves the swipes up and down to the page', () => {
  render(<CarouselView {...slides} data={['One', 'Two']} renderItem={renderItem} scrollEnabled={false} />);
  const { overflowX, touchAction } = getComputedStyle(screen.getByTestId('list'));
  expect([overflowX, touchAction]).toEqual(['hidden', 'pan-y']);
});

test.each([[undefined], [[]], [['One']]])('no dots under %o', (data) => {
  const { container } = render(<CarouselView {...slides} data={data} renderItem={renderItem} />);
  expect(widths(container)).toEqual([]);
});
