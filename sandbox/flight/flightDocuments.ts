import { clockText } from '../geography/clocks.ts';
import { escaped } from '../pictures/Canvas.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { bookingRecord } from './reservationRecords.ts';
import { type Booking, bookingStatus, type Reservation } from './reservations.ts';
import type { Flight } from './timetable.ts';

const style = `
  body { margin: 0 auto; max-width: 40rem; padding: 24px 20px 48px; color: #26334d; font: 16px/1.6 system-ui, sans-serif }
  header { display: flex; justify-content: space-between; align-items: center; border-bottom: 2px solid #2f77ff; padding-bottom: 12px }
  img { height: 32px } h1 { font-size: 1.25rem; margin: 24px 0 8px } td { padding: 6px 24px 6px 0; vertical-align: top }
  td:last-child { text-align: right; padding-right: 0; font-weight: 600 } table { width: 100%; border-collapse: collapse }
  tr + tr { border-top: 1px solid #e6ebf5 }`;

const table = (rows: readonly (readonly string[])[]) =>
  `<table>${rows.map((cells) => `<tr>${cells.map((cell) => `<td>${escaped(cell)}</td>`).join('')}</tr>`).join('')}</table>`;

const clock = (text: string) => `${text.slice(0, 10)} ${text.slice(11, 16)}`;
const flightRow = ({ airline, number, from, to, departs, arrives }: Flight) => [
  `${airline.en} ${airline.code} ${number}`,
  `${from.en} (${from.code}), ${clock(clockText(from.city, departs))}`,
  `${to.en} (${to.code}), ${clock(clockText(to.city, arrives))}`,
];

/** The text of a paper, or none when the booking has no such paper yet. */
function paper(world: World, reservation: Reservation, booking: Booking, name: string) {
  const { pnrs, reservation: record, payment } = bookingRecord(world, reservation, booking);
  const [, leg, traveller] = /^ticket-(\d+)-(\d+)$/.exec(name)?.map(Number) ?? [];
  const ticket = pnrs[(leg ?? 0) - 1]?.eTickets[(traveller ?? 0) - 1];
  if (ticket && leg && traveller) {
    const { title, firstname, lastname } = {
      title: '',
      firstname: '',
      ...reservation.travellers[traveller - 1]?.details,
    };
    const facts = [
      ['Passenger', `${title} ${firstname} ${lastname ?? ''}`],
      ['Airline booking', pnrs[leg - 1]?.pnr ?? ''],
      ['Ticket', ticket.eTicketNumber],
    ];
    return ['E-ticket', table(facts) + table((reservation.legs[leg - 1]?.trip.flights ?? []).map(flightRow))];
  }
  const isReceipt = name === 'receipt' && bookingStatus(booking) === 'ticketed';
  if (!isReceipt && name !== 'invoice') return undefined;
  const { total, fee } = payment.confirmedPaymentPrice;
  const trips = reservation.legs.map(({ trip }) => `${trip.first.from.en} to ${trip.last.to.en}`);
  const amounts = [
    ...trips.map((trip) => [trip, `${reservation.travellers.length} travellers`]),
    ['Flights', `${record.totalAmount.toLocaleString('en')} THB`],
    ...(fee ? [['Payment fee', `${fee.toLocaleString('en')} THB`]] : []),
    ['Total', `${total.toLocaleString('en')} THB`],
  ];
  return [isReceipt ? 'Receipt' : 'Invoice', table(amounts)];
}

/** The papers of a booking, as web pages. */
export const flightDocuments: Service = (app, world) => {
  app.get<{ Params: { uuid: string; name: string } }>('/flight/documents/:uuid/:name', async ({ params }, reply) => {
    const reservation = [...world.flights.reservations.values()].find(({ booking }) => booking?.uuid === params.uuid);
    const found = reservation?.booking && paper(world, reservation, reservation.booking, params.name);
    if (!found) throw new Refusal('DOCUMENT', 'There is no such document', 404);
    const [title, text] = found;
    return reply.type('text/html; charset=utf-8').send(
      `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${style}</style>
<header><img src="/pictures/brand/180x40/wendora.svg" alt="Wendora"><b>${reservation?.booking?.number}</b></header>
<h1>${title}</h1>${text}</html>`,
    );
  });
};
