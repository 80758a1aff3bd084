/*
 * Checks that a booking read back from the service is recognised as the reservation it was made
 * from, although names and phone numbers come back written differently. The people stay fixed
 * while the table varies the phone alone.
 */
import { expect, it } from 'vitest';
import { CarBookingRecord } from '../retrieve/CarBookingRecord';
import { isBookedAs } from './isBookedAs';

const mali = {
  firstName: 'MALI ANN',
  familyName: 'SUKSAN',
  email: 'Mali@example.com',
  mobileNumber: { value: '0891112222', phoneCode: { code: '66' } },
};
const reservation = {
  requestKey: '',
  bookingId: '',
  paymentKey: 'PAY_NOW',
  contact: mali,
  driver: mali,
  coverages: [],
  equipments: [],
  kudoraId: -1,
  couponCode: '',
} as const;
/**
 * Differs from `mali` in letter case and spaces alone, which the comparison evens out, so the
 * phone decides each row.
 */
const held = { firstName: 'Mali  Ann', lastName: 'Suksan ', email: 'mali@example.com' };

// With code 66, "+66 (0)89 111 2222" becomes 660891112222, which matches 66, 0 and 891112222
// joined.
it.each([
  [true, { value: '089 111 2222', phoneCode: '+66' }],
  [true, { value: '891112222', phoneCode: '0066' }],
  [true, { value: '+66891112222', phoneCode: '' }],
  [true, { value: '+66 (0)89 111 2222', phoneCode: '+66' }],
  [false, { value: '0891112223', phoneCode: '+66' }],
  [false, { value: '091112222', phoneCode: '+66' }],
  [false, { value: '', phoneCode: '+66' }],
  [false, { value: '0891112222', phoneCode: '+84' }],
])('is %s for the same people with the number %j, as a service writes them', (isSame, phone) => {
  const person = { ...held, phone };
  const reply = { contactDetail: person, driverDetail: person, payment: { type: 'PAY_NOW' } };
  expect(isBookedAs(new CarBookingRecord(reply, 'en'), reservation)).toBe(isSame);
});
