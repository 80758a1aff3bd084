/*
 * Replaces the carousel by a stub that keeps the props it was given, so that a test can report
 * progress by hand and read what the indicator says.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import type { CarouselProps } from 'react-native-reanimated-carousel';
import { expect, test, vi } from 'vitest';
import { CarouselGallery } from './CarouselGallery';
import { Indicator } from './Indicator';

let carousel: CarouselProps<string>;
vi.mock('react-native-reanimated-carousel', () => ({
  Carousel: (props: CarouselProps<string>) => {
    carousel = props;
    return null;
  },
}));

const gallery = (data?: string[]) => (
  <CarouselGallery
    data={data}
    height={270}
    renderItem={({ item }) => <Text>{item}</Text>}
    ListEmptyComponent={<Text>No pictures</Text>}
    indicatorComponent={(total, index) => <Indicator total={total} index={index} />}
  />
);

test('the indicator names the nearest picture, also round the loop in either direction', () => {
  render(gallery(['a', 'b', 'c']));
  const seen = [0.4, 0.6, 2.6, 7, -0.6].map((progress) => {
    act(() => carousel.onProgressChange?.(progress));
    return screen.getByText(/ \/ /).textContent;
  });
  // Progress is rounded, then brought into the range 0 to 2: 2.6 becomes 3 and then 0, shown as 1;
  // 7 becomes 1, shown as 2; -0.6 becomes -1 and then 2, shown as 3.
  expect(seen).toEqual(['1 / 3', '2 / 3', '1 / 3', '2 / 3', '3 / 3']);
});

test('without pictures their stand-in shows, and the indicator is told of none', () => {
  const { container } = render(gallery());
  // With a total of 0 the index is 0 as well, and the indicator adds 1 to it.
  expect(container.textContent).toBe('No pictures1 / 0');
});
