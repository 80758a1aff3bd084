/*
 * Lets the first fetch of a page fail and the second succeed, then draws the page anew to see that
 * it is kept.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { later, once, type Waiting } from './later';

const Page = ({ name }: { name: string }) => <Text>{`page of ${name}`}</Text>;
const StandIn = ({ again }: Waiting) => <Text onPress={again}>{again ? 'again' : 'wait'}</Text>;

test('a page that could not be fetched can be asked for again, and is then at hand', async () => {
  const fetch = vi.fn(async () => Page);
  fetch.mockRejectedValueOnce(new Error('offline'));
  const LatePage = later(once(fetch), StandIn);
  const { unmount } = render(<LatePage name="Mali" />);
  expect(screen.getByText('wait')).toBeTruthy();
  fireEvent.click(await screen.findByText('again'));
  // Asking again takes the button away until the new load has ended.
  expect(screen.getByText('wait')).toBeTruthy();
  await screen.findByText('page of Mali');
  unmount();

  render(<LatePage name="Somchai" />);
  // The page is there at the first drawing, without a wait; the two fetches are the failed one and
  // its repeat.
  expect(screen.getByText('page of Somchai')).toBeTruthy();
  expect(fetch).toHaveBeenCalledTimes(2);
});
