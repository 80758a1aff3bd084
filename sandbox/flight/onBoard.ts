/*
 * Tells what a flight offers on board and what a trip's fare allows. Both answers are worked out
 * from the flight or trip itself, with `chance` keyed by its data in place of stored records. The
 * airline's price level decides how generous they are: directly for facilities, and through
 * `conditionsOf` for the rules.
 */
import { chance } from '../chance.ts';
import { conditionsOf } from './offers.ts';
import { type Flight, hasPropellers, isShuttle, networkOf } from './timetable.ts';
import type { Trip } from './trips.ts';

/** What a flight has on board. Small propeller aircraft have nothing. */
export function facilitiesOf({ airline, aircraft, number, duration }: Flight, cabin: string) {
  const isSmall = hasPropellers({ aircraft });
  // Slightly looser than the limit of 1 in `conditionsOf`: an airline at 0.97 includes hold
  // baggage, yet its fares are not refundable.
  const isFull = networkOf(airline).price >= 0.95;
  // Keyed by airline, flight number and facility, so the day and the cabin make no difference.
  // Airlines below the price limit get a quarter of the odds: wifi falls from 0.6 to 0.15.
  const has = (what: string, part: number) => ({
    available: !isSmall && chance(`${airline.code}${number}${what}`) < (isFull ? part : part / 4),
  });
  const item = (passengerType: string, baggageType: string, piece: number, weight: number) => ({
    passengerType,
    baggageType,
    piece,
    weight,
  });
  const hold = cabin === 'ECONOMY' ? 20 : 30;
  // The app calls the first that a traveller has the allowance, unless it has no weight.
  const items = ['adult', 'child'].flatMap((type) => [
    item(type, 'LOAD_BAGGAGE', isFull ? 1 : 0, isFull ? hold : 0),
    item(type, 'PERSONAL_BAGGAGE', 1, 0),
    item(type, 'CARRYON_BAGGAGE', 1, 7),
  ]);
  return {
    baggage: { available: !isSmall, items: isSmall ? [] : [...items, item('infant', 'LOAD_BAGGAGE', 1, 10)] },
    entertainment: has('films', duration > 150 ? 0.95 : 0.4),
    meal: has('meal', duration > 90 ? 1 : 0.5),
    wifi: has('wifi', 0.6),
    power: has('power', 0.8),
  };
}

/** The airline's conditions, in English or Thai. The shuttle has none. */
export function fareRulesOf(trip: Trip, thai: boolean): readonly string[] {
  if (isShuttle(trip.first.from, trip.last.to)) return [];
  // The booking record takes its flags from the same function, so text and flags agree.
  const { refundable, changable } = conditionsOf(trip);
  const fee = trip.cabin === 'ECONOMY' ? '1,000' : '1,500';
  // Each rule is a pair, English first and Thai second, and the last line picks by that position.
  const rules = [
    refundable
      ? [
          `Refunds: until 24 hours before departure, less ฿${fee} for each traveller.`,
          `การคืนเงิน: ขอคืนได้จนถึง 24 ชั่วโมงก่อนออกเดินทาง หักค่าธรรมเนียม ${fee} บาทต่อผู้โดยสาร`,
        ]
      : [
          'Refunds: this fare is not refundable. Airport taxes are returned on request.',
          'การคืนเงิน: ค่าโดยสารนี้คืนเงินไม่ได้ ขอคืนได้เฉพาะภาษีสนามบิน',
        ],
    changable
      ? [
          `Changes: until 3 hours before departure for ฿${fee} and the difference in fare.`,
          `การเปลี่ยนเที่ยวบิน: เปลี่ยนได้จนถึง 3 ชั่วโมงก่อนออกเดินทาง ค่าธรรมเนียม ${fee} บาท และส่วนต่างค่าโดยสาร`,
        ]
      : ['Changes: dates and names cannot be changed.', 'การเปลี่ยนเที่ยวบิน: เปลี่ยนวันเดินทางและชื่อผู้โดยสารไม่ได้'],
    [
      'Check-in closes 45 minutes before domestic and 60 minutes before international flights.',
      'เคาน์เตอร์เช็กอินปิดก่อนออกเดินทาง 45 นาที (ในประเทศ) และ 60 นาที (ระหว่างประเทศ)',
    ],
  ];
  return rules.map(([en = '', th = '']) => (thai ? th : en));
}
