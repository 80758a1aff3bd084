/*
 * Serves two pages of a paid stay as HTML: a voucher for one line, and a receipt for the whole
 * booking. A request finds its reservation by the secure hash in its path, and one of the two
 * builders then returns a page or undefined. Each undefined, whether from an unknown hash, a wrong
 * place or an unpaid booking, ends in the same 404 Refusal.
 */
import { paperPage, paperTable } from '../../paper.ts';
import { Refusal } from '../../reply.ts';
import type { Service } from '../../services.ts';
import { addressOf } from '../contentRecords.ts';
import { rateName } from '../roomRecords.ts';
import { discountLines, lineNumber } from './stayRecords.ts';
import { type Reservation, statusOf } from './stays.ts';

const baht = (amount: number) => `${amount.toLocaleString('en', { minimumFractionDigits: 2 })} THB`;

function voucher(reservation: Reservation, place: number): string | undefined {
  const { hotel, stay, lines, saved } = reservation;
  // The place counts from 0, while the printed line number counts from 1. A place that is out of
  // range or not a number finds no line, so there is no voucher.
  const [line, guest] = [lines[place], saved?.guests[place]];
  if (!line || !guest || statusOf(reservation, place) !== 'CONFIRMED') return undefined;
  const rows = [
    [hotel.name.en, addressOf(hotel, 'EN')],
    ['Guest', `${guest.title} ${guest.firstName} ${guest.lastName}`],
    ['Check-in', stay.checkIn],
    ['Check-out', stay.checkOut],
    ['Rooms', `${stay.numberOfRoom} x ${line.rate.room.name.en}, ${rateName(line.rate.plan, 'EN')}`],
    ...(guest.requestNote ?? []).map(({ value }) => ['Request', String(value)]),
  ];
  return paperPage('Hotel voucher', lineNumber(reservation, place), paperTable(rows));
}

function receipt(reservation: Reservation): string | undefined {
  const { number, hotel, stay, lines, saved } = reservation;
  // Payment alone is enough here, so a receipt can be had while the hotel has yet to answer,
  // unlike a voucher.
  if (!saved?.payment.paid) return undefined;
  const { fee } = saved.payment.paid;
  const rows = [
    ...lines.map(({ rate }) => [
      `${hotel.name.en}: ${stay.numberOfRoom} x ${rate.room.name.en}`,
      baht(rate.price.sellingPrice),
    ]),
    ...discountLines(reservation).map((line) => [`${line.discountName} ${line.discountDetail}`, baht(-line.amount)]),
    ...(fee > 0 ? [['Payment fee', baht(fee)]] : []),
    ['Paid', baht(saved.payment.amount + fee)],
  ];
  return paperPage('Receipt', number, paperTable(rows));
}

/** The voucher of each confirmed line, and the receipt. */
export const stayPapers: Service = (app, world) => {
  type Call = { Params: { hash: string; place?: string } };
  for (const name of ['receipt', 'voucher/:place'])
    app.get<Call>(`/hotel/papers/:hash/${name}`, async ({ params: { hash, place } }, reply) => {
      const reservation = world.hotelStays.reservations.find(({ secureHash }) => secureHash === hash);
      // A place of "0" is a non-empty string and so counts as given: the first line gets its
      // voucher, not the receipt.
      const page = reservation && (place ? voucher(reservation, Number(place)) : receipt(reservation));
      if (!page) throw new Refusal('DOCUMENT', 'There is no such paper', 404);
      return reply.type('text/html; charset=utf-8').send(page);
    });
};
