/*
 * Serves two HTML pages that the API's records link to: a company's rental terms and the voucher
 * of a confirmed booking. Both are opened by address in a browser, so they do not call `callerOf`,
 * and what they need comes from the path. The voucher takes its names and sums from
 * `carBookingRecord`, so that it agrees with what the API tells.
 */
import { say, type WordPair } from '../language/say.ts';
import { paperPage, paperTable } from '../paper.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { carBookingRecord } from './carBookingRecord.ts';
import { amountText } from './carCalls.ts';
import { bookingState, findBooking } from './carOrders.ts';
import { companies } from './fleet.ts';

/**
 * English comes first in each pair and Thai second, and the page keeps the order of this list. The
 * words on cancelling have to agree with `canBeCanceled`, which allows it until the pick-up.
 */
const terms: readonly (readonly [heading: WordPair, text: WordPair])[] = [
  [
    ['The driver', 'ผู้ขับขี่'],
    ['Drivers are at least 21 and have held a licence for a year.', 'ผู้ขับขี่ต้องมีอายุ 21 ปีขึ้นไป และมีใบขับขี่มาแล้วอย่างน้อย 1 ปี'],
  ],
  [
    ['The deposit', 'เงินมัดจำ'],
    [
      '฿5,000 is held on the driver’s card, and released within a week of the return.',
      'กันวงเงินมัดจำ 5,000 บาทจากบัตรของผู้ขับขี่ และคืนภายใน 7 วันหลังคืนรถ',
    ],
  ],
  [
    ['Fuel and distance', 'น้ำมันและระยะทาง'],
    [
      'Return the car with a full tank. Drive as far as you like inside Thailand.',
      'คืนรถพร้อมน้ำมันเต็มถัง ขับได้ไม่จำกัดระยะทางภายในประเทศไทย',
    ],
  ],
  [
    ['Cancelling', 'การยกเลิก'],
    [
      'Cancel free of charge until the time of the pick-up. What you have paid goes back the way you paid.',
      'ยกเลิกได้ฟรีจนถึงเวลารับรถ และคืนเงินที่ชำระแล้วผ่านช่องทางเดิม',
    ],
  ],
];

/**
 * The zone is fixed because the counters keep Thai time: a pick-up reads "5 Mar 2099, 10:00"
 * whatever zone the server runs in.
 */
const clock = (date: Date) =>
  date.toLocaleString('en-GB', { timeZone: 'Asia/Bangkok', dateStyle: 'medium', timeStyle: 'short' });

/** The companies' terms and the bookings' vouchers, as web pages. */
export const carDocuments: Service = (app, world) => {
  // The language is part of the path, as a browser that follows the link sends no `lang` header.
  app.get<{ Params: { code: string; lang: string } }>('/carrentals/terms/:code/:lang', async ({ params }, reply) => {
    const company = companies.find(({ code }) => code === params.code);
    if (!company) throw new Refusal('DOCUMENT', 'There is no such document', 404);
    const text = terms.map(
      ([heading, line]) => `<p><b>${say(heading, params.lang)}</b><br>${say(line, params.lang)}</p>`,
    );
    const title = say(['Rental terms', 'เงื่อนไขการเช่ารถ'], params.lang);
    return reply.type('text/html; charset=utf-8').send(paperPage(title, company.name, text.join('')));
  });

  app.get<{ Params: { key: string } }>('/carrentals/vouchers/:key', async ({ params }, reply) => {
    // The state is asked anew on each visit, so an unpaid, expired or cancelled booking gets the
    // same 404 as an unknown key.
    const { order, booking } = findBooking(
      world,
      (held, { requestKey }) => requestKey === params.key && bookingState(held) === 'confirmed',
    );
    // The record is asked for in English to match the labels below. Its `amount` includes the
    // payment channel's fee.
    const { company, car, pnrId, amount, paymentInfo } = carBookingRecord(world, order, booking, 'en');
    const { title, firstName, familyName } = booking.driver;
    // Rows are a label and a value; the company's name is the label of its own reference. Each
    // add-on gets a row of its own, such as "2 x Child seat".
    const facts = paperTable([
      ['Driver', `${title} ${firstName} ${familyName}`],
      ['Car', car.model],
      [company.companyName, pnrId],
      ['Pick-up', `${company.counterPickup.address}, ${clock(order.offer.start)}`],
      ['Return', `${company.counterDropoff.address}, ${clock(order.offer.end)}`],
      ...paymentInfo.addOns.map(({ title, quantity }) => ['Extra', `${quantity} x ${title}`]),
      [booking.paysNow ? 'Paid' : 'To pay at the counter', `${amountText(amount)} THB`],
    ]);
    return reply.type('text/html; charset=utf-8').send(paperPage('Car voucher', order.number, facts));
  });
};
