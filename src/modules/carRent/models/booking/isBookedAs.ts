import type { CarBookingRecord } from '../retrieve/CarBookingRecord';
import type { CarPerson } from './CarPerson';
import type { CarReservation } from './CarReservation';

// The service writes names and numbers in a form of its own.
const plain = (text: string) => text.trim().replace(/\s+/g, ' ').toUpperCase();
const digits = (text = '') => text.replace(/\D/g, '').replace(/^0+/, '');

/** Either number may begin with the calling code, and keep its zero behind it. */
function isSameNumber(a: CarPerson['mobileNumber'], b: CarPerson['mobileNumber']): boolean {
  const [value, other] = [digits(a.value), digits(b.value)];
  const [code, otherCode] = [digits(a.phoneCode.code), digits(b.phoneCode.code)];
  if (code && otherCode && code !== otherCode) return false;
  const formsOf = (number: string) => [number, `${code || otherCode}${number}`, `${code || otherCode}0${number}`];
  return formsOf(value).includes(other) || formsOf(other).includes(value);
}

const isSamePerson = (a: CarPerson, b: CarPerson) =>
  (['firstName', 'familyName', 'email'] as const).every((name) => plain(a[name]) === plain(b[name])) &&
  isSameNumber(a.mobileNumber, b.mobileNumber);

const unitsOf = (lines: readonly { readonly key: string; readonly quantity: number }[]) =>
  lines
    .filter(({ quantity }) => quantity > 0)
    .map(({ key, quantity }) => plain(`${key} ${quantity}`))
    .sort()
    .join();

/** Whether a booking has the people, the extras and the way to pay of this reservation. */
export const isBookedAs = (booking: CarBookingRecord, reservation: CarReservation): boolean =>
  booking.paymentChannel.type === reservation.paymentKey &&
  isSamePerson(booking.contact, reservation.contact) &&
  isSamePerson(booking.diver, reservation.driver) &&
  unitsOf(booking.pricedCar.addOns) === unitsOf([...reservation.coverages, ...reservation.equipments]);
