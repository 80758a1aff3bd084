/*
 * Checks the search card with a flight lookup whose answer the test holds back. Each case taps
 * twice, may unmount the card, and only then lets the answer arrive. It then counts lookups,
 * navigations and toasts, which shows that a late answer has no effect.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { Translations } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { SearchBookingCard } from './SearchBookingCard';

test.each([
  { isFound: true, isLeft: false, opened: 1, toasts: [] },
  { isFound: false, isLeft: false, opened: 0, toasts: ['error'] },
  { isFound: false, isUnanswered: true, isLeft: false, opened: 0, toasts: ['unanswered'] },
  { isFound: true, isLeft: true, opened: 0, toasts: [] },
  { isFound: false, isLeft: true, opened: 0, toasts: [] },
])('two taps ask once, and only a card on show answers: %o', async (given) => {
  const { isFound, isUnanswered, isLeft, opened, toasts } = given;
  const root = RootStore.create();
  vi.spyOn(Translations, 't').mockImplementation((key) => key);
  vi.spyOn(root, 'AppStore', 'get').mockReturnValue({ show: async () => {}, hide: async () => {} } as never);
  const toast = vi.fn();
  vi.spyOn(root, 'StickyStore', 'get').mockReturnValue({ show: toast } as never);
  const navigate = vi.spyOn(DeeplinkManager.navigation, 'navigate').mockImplementation(() => {});
  // Filled with the promise's `resolve` below, so the test decides when the lookup ends.
  let answer = (_isFound: boolean) => {};
  const answered = new Promise<boolean>((resolve) => {
    answer = resolve;
  });
  const fetchRetrieveBooking = vi.fn(() => answered);
  vi.spyOn(root.FlightRootStore, 'RetrieveBookingUIStore', 'get').mockReturnValue({
    fetchRetrieveBooking,
    isUnanswered,
  } as never);

  const { unmount } = render(<SearchBookingCard type="Flight" />);
  // The trailing space proves the trimming: the lookup must get `DEMO` in capitals and `demo` in
  // the case typed, both without the space.
  for (const field of screen.getAllByRole('textbox')) fireEvent.change(field, { target: { value: 'demo ' } });
  const search = screen.getByRole('button', { name: 'retrieve.booking.nav.title' });
  fireEvent.click(search);
  fireEvent.click(search);
  // The lookup need not start within the click itself, so the test waits for the call before it
  // leaves the card.
  await expect.poll(() => fetchRetrieveBooking).toHaveBeenCalled();
  if (isLeft) unmount();
  await act(async () => answer(isFound));

  expect(fetchRetrieveBooking.mock.calls).toEqual([['DEMO', 'demo']]);
  expect(navigate).toHaveBeenCalledTimes(opened);
  // `t` returns its key here, so the last part but one names the toast:
  // `retrieve.booking.error.text` gives `error`.
  expect(toast.mock.calls.map(([{ message }]) => message.split('.').at(-2))).toEqual(toasts);
});
