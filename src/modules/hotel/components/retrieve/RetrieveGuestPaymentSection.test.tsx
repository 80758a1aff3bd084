/*
 * Checks the retrieve page's parts by rendering them from raw booking data. The data goes through
 * the real booking model and total calculation, so the cases cover these together with the
 * components. Only the opening of links is replaced by a spy.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import { detailsTotalAmount } from '../../models/booking/detailsTotalAmount';
import { ModelBooking } from '../../models/booking/ModelBooking';
import { BookedRoomCard } from './BookedRoomCard';
import { RetrieveGuestPaymentSection } from './RetrieveGuestPaymentSection';
import { RoomStatus } from './RoomStatus';

// Two pages are expected for the web address, one from the room's voucher and one from the
// receipt. The script address must open none, though both buttons are still clicked.
test.each([
  ['https://stays.example/WH1', 2],
  ['javascript:alert(1)', 0],
])('a receipt and a voucher at %s open %d pages', async (uRLBookingDetail, pages) => {
  // The reset clears the calls counted in the case before, without which the second case would
  // start at 2.
  const open = vi.spyOn(LinkingManager, 'openUrl').mockReset().mockReturnValue();
  const confirmed = { status: 'CONFIRMED', uRLBookingDetail, roomName: 'Suite' };
  const booking = new ModelBooking({ data: { bookingHeader: confirmed, bookingDetail: [confirmed] } });
  render(
    <>
      <RoomStatus room={booking.rooms[0]!} isExpired={false} />
      <RetrieveGuestPaymentSection booking={booking} details={detailsTotalAmount(booking)} isExpired={false} />
    </>,
  );
  for (const name of ['hotel.booking.room.voucher, Suite', 'hotel.booking.button.receipt'])
    await userEvent.click(screen.getByRole('button', { name }));
  expect(open).toHaveBeenCalledTimes(pages);
});

// With nothing received the selling price of 1500 stands; once 1530 has come in, that sum replaces
// it.
test.each([
  [0, '1,500'],
  [1530, '1,530'],
])('a stay whose payment has brought in %d so far costs %s', (receivedTotalAmount, total) => {
  const header = { currency: 'THB', sellingPrice: 1500, paymentStatus: 'PENDING', receivedTotalAmount };
  const booking = new ModelBooking({ data: { bookingHeader: header } });
  const details = detailsTotalAmount(booking, { receivedTotalAmount });
  render(<RetrieveGuestPaymentSection booking={booking} details={details} isPAID isExpired={false} />);
  expect(screen.getByTestId('stay-total').textContent).toBe(total);
});

test.each([
  ['CONFIRMED', false, 1],
  ['CONFIRMED', true, 0],
  ['CANCELED', false, 0],
])('a room that is %s tells what cancelling costs, unless its stay is over (%s)', (status, isExpired, terms) => {
  const [room] = new ModelBooking({ data: { bookingDetail: [{ status, totalPrice: 2000 }] } }).rooms;
  render(<BookedRoomCard room={room!} isExpired={isExpired} />);
  // The query that returns an empty list is needed here, since the cases expecting 0 would throw
  // with a getter.
  expect(screen.queryAllByText('hotel.tag.cancellation.non.refundable.card')).toHaveLength(terms);
});
