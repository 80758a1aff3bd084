/*
 * Renders RetrieveContent from raw booking data and checks the texts in the page. Each test
 * creates a RootStore, builds an ActivityBooking and derives its standing from that same booking.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { ActivityBooking } from '../../models/booking/ActivityBooking';
import { bookingStanding } from '../../models/booking/bookingStanding';
import { RetrieveContent } from './RetrieveContent';

/**
 * The name marks every text of a package, so a result shows which package it came from.
 */
const pack = (name: string) => ({
  packageName: `package ${name}`,
  bookingSourceReference: `voucher ${name}`,
  paxes: [{ name: `visitor ${name}` }],
});
/**
 * Gives the matches in document order, so the expectations check order as well. getAllByText
 * throws when nothing matches, so an empty list cannot pass unnoticed.
 */
const shown = (pattern: RegExp) => screen.getAllByText(pattern).map(({ textContent }) => textContent);

test('each slide has its own package and voucher, and the visitors are those of the slide in view', () => {
  RootStore.create();
  const booking = new ActivityBooking({
    bookingStatus: 'CONFIRMED',
    reservationBookingSources: [[pack('a'), pack('b')], [pack('c')]].map((packages) => ({
      reservationBookingSourceActivityPackages: packages,
    })),
  });
  // The packages of both sources form one row, a, b, c, and selected counts along it from zero: 1
  // is b, the second package of the first source.
  render(<RetrieveContent booking={booking} standing={bookingStanding(booking)} selected={1} onSelect={() => {}} />);
  expect(shown(/^package /)).toEqual(['package a', 'package b', 'package c']);
  expect(shown(/^voucher /)).toEqual(['voucher a', 'voucher b', 'voucher c']);
  expect(shown(/^visitor /)).toEqual(['visitor b']);
  // Not beside "Paid": a card's fee came on top.
  expect(screen.getByText('0 THB').previousSibling?.textContent).toBe('tour.detail.summary.modal.title');
});

test('a day that cannot be read leaves the rest of the booking in view', () => {
  RootStore.create();
  // The date is the only unreadable part; finding the visitor proves that the render did not
  // throw.
  const packages = [{ ...pack('a'), serviceDate: 'soon' }];
  const booking = new ActivityBooking({
    reservationBookingSources: [{ reservationBookingSourceActivityPackages: packages }],
  });
  render(<RetrieveContent booking={booking} standing={bookingStanding(booking)} selected={0} onSelect={() => {}} />);
  expect(shown(/^visitor /)).toEqual(['visitor a']);
});
