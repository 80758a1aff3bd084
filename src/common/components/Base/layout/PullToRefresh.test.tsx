/*
 * Drives the web form of `PullToRefresh`, where the scroll view hands itself to the control and
 * gets a button above its content.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { ScrollView, Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { PullToRefresh } from './PullToRefresh';

test('a browser refreshes by a button, once at a time, and keeps its content meanwhile', async () => {
  const onRefresh = vi.fn();
  const page = (refreshing: boolean, enabled = true) => (
    <ScrollView refreshControl={<PullToRefresh refreshing={refreshing} enabled={enabled} onRefresh={onRefresh} />}>
      <Text>Bookings</Text>
    </ScrollView>
  );
  const press = () => userEvent.click(screen.getByRole('button', { name: 'navbar.refresh' }));
  const { rerender } = render(page(false));
  const content = screen.getByText('Bookings');
  await press();
  rerender(page(true));
  // While `refreshing` is true the button is still there, but a press does nothing.
  await press();
  expect(onRefresh).toHaveBeenCalledOnce();
  // Once disabled, `false` holds the button's place among the children, so the same text node
  // stays mounted.
  rerender(page(false, false));
  expect([screen.queryByRole('button'), content.isConnected]).toEqual([null, true]);
});
