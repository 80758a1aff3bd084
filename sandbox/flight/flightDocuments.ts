/*
 * Writes the papers of a flight booking as web pages: e-tickets, invoice and receipt. The route
 * finds the booking by its uuid, paper() returns a heading and the HTML for the name asked for,
 * and paperPage sets them on a page with the booking number. Papers are built from the current
 * booking on each request and are not stored.
 */
import { clockText } from '../geography/clocks.ts';
import { baht } from '../language/baht.ts';
import { paperPage, paperTable } from '../paper.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { bookingRecord } from './reservationRecords.ts';
import { type Booking, bookingStatus, type Reservation } from './reservations.ts';
import type { Flight } from './timetable.ts';

/**
 * Cuts a text shaped like YYYY-MM-DDTHH:MM:SS down to YYYY-MM-DD HH:MM.
 */
const clock = (text: string) => `${text.slice(0, 10)} ${text.slice(11, 16)}`;
/**
 * Each end is written in the time of its own city.
 */
const flightRow = ({ airline, number, from, to, departs, arrives }: Flight) => [
  `${airline.en} ${airline.code} ${number}`,
  `${from.en} (${from.code}), ${clock(clockText(from.city, departs))}`,
  `${to.en} (${to.code}), ${clock(clockText(to.city, arrives))}`,
];

/** The text of a paper, or none when the booking has no such paper yet. */
function paper(world: World, reservation: Reservation, booking: Booking, name: string) {
  const { pnrs, reservation: record, payment } = bookingRecord(world, reservation, booking);
  // Both numbers count from 1: "ticket-2-1" is the second journey of the first traveller. The
  // whole match turns into NaN and is skipped, and for other names both stay undefined.
  const [, leg, traveller] = /^ticket-(\d+)-(\d+)$/.exec(name)?.map(Number) ?? [];
  const pnr = pnrs.find(({ reservationJourneyIndex }) => reservationJourneyIndex + 1 === leg);
  // Without a traveller the index is -1, which finds no ticket.
  const ticket = pnr?.eTickets[(traveller ?? 0) - 1];
  if (ticket && leg && traveller) {
    const { title, firstname, lastname } = {
      title: '',
      firstname: '',
      ...reservation.travellers[traveller - 1]?.details,
    };
    const facts = [
      ['Passenger', `${title} ${firstname} ${lastname ?? ''}`],
      ['Airline booking', pnr?.pnr ?? ''],
      ['Ticket', ticket.eTicketNumber],
    ];
    return ['E-ticket', paperTable(facts) + paperTable((reservation.legs[leg - 1]?.trip.flights ?? []).map(flightRow))];
  }
  // An invoice can be had in any status, a receipt only once the booking is ticketed. A ticket
  // name without a ticket also ends here, with undefined.
  const isReceipt = name === 'receipt' && bookingStatus(booking) === 'ticketed';
  if (!isReceipt && name !== 'invoice') return undefined;
  const { total, fee } = payment.confirmedPaymentPrice;
  const trips = reservation.legs.map(({ trip }) => `${trip.first.from.en} to ${trip.last.to.en}`);
  const amounts = [
    ...trips.map((trip) => [trip, `${reservation.travellers.length} travellers`]),
    ['Flights', baht(record.totalAmount)],
    ...(fee ? [['Payment fee', baht(fee)]] : []),
    ['Total', baht(total)],
  ];
  return [isReceipt ? 'Receipt' : 'Invoice', paperTable(amounts)];
}

/** The papers of a booking, as web pages. */
export const flightDocuments: Service = (app, world) => {
  app.get<{ Params: { uuid: string; name: string } }>('/flight/documents/:uuid/:name', async ({ params }, reply) => {
    // Reservations are not looked up by this uuid, so all are searched; one without a booking
    // cannot match.
    const reservation = [...world.flights.reservations.values()].find(({ booking }) => booking?.uuid === params.uuid);
    const found = reservation?.booking && paper(world, reservation, reservation.booking, params.name);
    if (!found) throw new Refusal('DOCUMENT', 'There is no such document', 404);
    const [title, text] = found;
    return reply
      .type('text/html; charset=utf-8')
      .send(paperPage(title ?? '', reservation?.booking?.number ?? '', text ?? ''));
  });
};
