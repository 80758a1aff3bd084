import { isDomestic } from '../geography/geography.ts';
import { insurancePlan } from './insurancePlan.ts';
import type { Leg, Reservation, Traveller } from './reservations.ts';
import { cabinOf, SEAT_PRICES } from './seatMaps.ts';
import { hasPropellers, isShuttle } from './timetable.ts';

/** An extra that a traveller can add to a journey. */
export interface Extra {
  readonly category: string;
  readonly name: string;
  readonly description: string;
  readonly price: number;
  readonly currency: string;
  readonly weight: number;
  readonly SSRReference: string;
  readonly journeyIndex: number;
  readonly segmentIndex: number;
  readonly includeReturn: boolean;
}

/** The reader's language, and the address of pictures and pages. */
export interface Reader {
  readonly isThai: boolean;
  readonly origin: string;
}
const anybody: Reader = { isThai: false, origin: '' };

const bag = (category: string, weight: number, price: number) => ({
  category,
  code: `${weight}KG`,
  price,
  weight,
  en: `${weight} kg`,
  th: `${weight} กก.`,
});
const named = (category: string, code: string, price: number, en: string, th: string) => ({
  category,
  code,
  price,
  weight: 0,
  en,
  th,
});

/** The extras that can be bought for one way. */
const catalogue = [
  ...[bag('BAGGAGE', 15, 400), bag('BAGGAGE', 20, 490), bag('BAGGAGE', 30, 850), bag('BAGGAGE', 40, 1450)],
  ...[bag('BAGGAGE_SPECIAL', 20, 900), bag('BAGGAGE_SPECIAL', 25, 1150), bag('BAGGAGE_SPECIAL', 30, 1400)],
  named('MEAL', 'CURRY', 180, 'Chicken green curry with rice', 'ข้าวแกงเขียวหวานไก่'),
  named('MEAL', 'BASIL', 160, 'Basil pork with fried egg', 'ข้าวกะเพราหมูไข่ดาว'),
  named('MEAL', 'PADTHAI', 150, 'Vegetable pad thai', 'ผัดไทยมังสวิรัติ'),
  named('MEAL', 'MANGO', 120, 'Mango with sticky rice', 'ข้าวเหนียวมะม่วง'),
  named('PRIORITY_BOARDING', 'FIRST', 120, 'Priority boarding', 'ขึ้นเครื่องก่อน'),
  named('FLEXIBLE', 'CHANGE', 350, 'Flexible ticket', 'ตั๋วยืดหยุ่น'),
  named('REFUND', 'COVER', 290, 'Refund protection', 'คุ้มครองการคืนเงิน'),
  named('INFANT', 'LAP', 500, 'Infant on lap', 'ทารกนั่งตัก'),
];
/** Bought on their own, the extras of the way back cost a little more. */
const WAY_BACK = 20;

const extra = (category: string, journeyIndex: number, code: string, price: number): Extra => ({
  category,
  name: '',
  description: '',
  price,
  currency: 'THB',
  weight: 0,
  SSRReference: `${category}.${journeyIndex}.${code}`,
  journeyIndex,
  segmentIndex: 0,
  includeReturn: false,
});

/** Stands for the seat maps among the offers, and cannot be bought. */
export const seatMarker = (journey: number): Extra => extra('SEAT', journey, 'MAP', SEAT_PRICES.rest);

/** The shuttle sells nothing, and booked infants are offered nothing. */
export const buysExtras = ({ trip }: Leg, { type }: Traveller): boolean =>
  type !== 'infant' && !isShuttle(trip.first.from, trip.last.to);

/** All but seats. One fare for both ways sells them with its first journey. */
export function offersFor({ legs }: Reservation, journey: number, traveller: Traveller, reader = anybody): Extra[] {
  const leg = legs[journey];
  if (!leg?.isCharged || !buysExtras(leg, traveller)) return [];
  const includeReturn = legs.some(({ isCharged }) => !isCharged);
  const isSold = (category: string) =>
    (category !== 'MEAL' || !leg.trip.flights.every(hasPropellers)) &&
    (category !== 'INFANT' || traveller.type === 'adult');
  const isAbroad = legs.some(({ trip }) => !isDomestic(trip.first.from, trip.last.to));
  const plan = insurancePlan(traveller.insuranceKey, isAbroad, reader.origin, reader.isThai);
  return [
    ...catalogue
      .filter(({ category }) => isSold(category))
      .map(({ category, code, price, weight, en, th }) => ({
        ...extra(category, journey, code, includeReturn ? 2 * price : price + journey * WAY_BACK),
        name: reader.isThai ? th : en,
        weight,
        includeReturn,
      })),
    { ...extra('INSURANCE', journey, 'CARE', plan.price), ...plan, includeReturn: true },
  ];
}

/** A free seat by its reference, "SEAT.0.1.12A". */
function findSeat({ trip }: Leg, journey: number, reference: string): Extra | undefined {
  const segmentIndex = Number(reference.split('.')[2]);
  const flight = trip.flights[segmentIndex];
  const cells = flight ? cabinOf(flight, journey, segmentIndex).flat() : [];
  const { no, price = 0 } = cells.find(({ ssr_ref, status }) => ssr_ref === reference && status === 'AVAILABLE') ?? {};
  if (!no) return undefined;
  const seat = { name: no, seatNumber: no, available: true, segmentIndex };
  return { ...extra('SEAT', journey, `${segmentIndex}.${no}`, price), ...seat };
}

/** What these references buy for a traveller on a journey; those that buy nothing are left out. */
export function findExtras(
  reservation: Reservation,
  journey: number,
  traveller: Traveller,
  references: readonly string[],
  reader = anybody,
): Extra[] {
  const leg = reservation.legs[journey];
  if (!leg || references.length === 0 || !buysExtras(leg, traveller)) return [];
  const offers = offersFor(reservation, journey, traveller, reader);
  return references.flatMap(
    (wanted) => offers.find(({ SSRReference }) => SSRReference === wanted) ?? findSeat(leg, journey, wanted) ?? [],
  );
}
