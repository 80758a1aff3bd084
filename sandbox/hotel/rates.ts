import { chance } from '../chance.ts';
import { pointsOptions } from '../promotion/discountRules.ts';
import type { Hotel } from './catalogue.ts';
import type { Names } from './destinations.ts';
import { nightsOf, type Stay } from './stay.ts';

export interface RoomType {
  readonly id: string;
  readonly name: Names;
  readonly beds: Names;
  readonly squareMetres: number;
  readonly maxPerson: number;
  /** Its price level: that of the hotel's plainest room is 1. */
  readonly priceLevel: number;
}

export interface Plan {
  readonly id: 'saver' | 'breakfast' | 'flexible';
  readonly hasBreakfast: boolean;
  readonly cancellation: 'free' | 'charged' | 'none';
  readonly priceLevel: number;
}

/** The price in baht, for the whole stay and all rooms, with the tax; under the service's own names. */
export interface Price {
  readonly sellingPrice: number;
  readonly memberPrice: number;
  readonly strikethroughPrice: number;
  readonly discount: number;
  readonly taxAndFeeIncluded: number;
  /** The most that points take off. */
  readonly commissionProtect: number;
  readonly currency: 'THB';
}

export interface Rate {
  /** "h100002-deluxe-breakfast"; a number where members pay what guests pay. */
  readonly itemId: string | number;
  readonly room: RoomType;
  readonly plan: Plan;
  readonly price: Price;
  /** How many such rooms are left. */
  readonly allotment: number;
}

const king = { en: '1 king bed', th: '1 เตียงคิงไซส์' };
const roomTypes: readonly RoomType[] = [
  {
    id: 'superior',
    name: { en: 'Superior room', th: 'ห้องซูพีเรียร์' },
    beds: { en: '2 single beds', th: '2 เตียงเดี่ยว' },
    squareMetres: 26,
    maxPerson: 2,
    priceLevel: 1,
  },
  {
    id: 'deluxe',
    name: { en: 'Deluxe room', th: 'ห้องดีลักซ์' },
    beds: king,
    squareMetres: 34,
    maxPerson: 3,
    priceLevel: 1.25,
  },
  {
    id: 'family',
    name: { en: 'Family room', th: 'ห้องแฟมิลี่' },
    beds: { en: '2 double beds', th: '2 เตียงใหญ่' },
    squareMetres: 44,
    maxPerson: 4,
    priceLevel: 1.6,
  },
  {
    id: 'suite',
    name: { en: 'Suite', th: 'ห้องสวีท' },
    beds: king,
    squareMetres: 62,
    maxPerson: 4,
    priceLevel: 2.3,
  },
];

const saver = { id: 'saver', hasBreakfast: false, cancellation: 'none', priceLevel: 1 } as const;
const breakfast = { id: 'breakfast', hasBreakfast: true, cancellation: 'charged', priceLevel: 1.12 } as const;
const flexible = { id: 'flexible', hasBreakfast: true, cancellation: 'free', priceLevel: 1.2 } as const;
const plans: Readonly<Record<Hotel['freeCancellation'], readonly [Plan, ...Plan[]]>> = {
  every: [
    { ...saver, cancellation: 'free' },
    { ...breakfast, cancellation: 'free' },
  ],
  dearest: [saver, breakfast, flexible],
  none: [saver, breakfast],
};

/** Friday and Saturday nights cost more. */
function nightsToPay(stay: Stay): number {
  const first = new Date(stay.checkIn).getUTCDay();
  let sum = 0;
  for (let night = 0; night < nightsOf(stay); night++) sum += (first + night) % 7 >= 5 ? 1.1 : 1;
  return sum;
}

/** The one rule that prices a stay: the list, the map, the hotel's page and the booking all ask it. */
export function priceOf(hotel: Hotel, room: RoomType, plan: Plan, stay: Stay): Price {
  const perRoom = Math.round((hotel.nightly * room.priceLevel * plan.priceLevel * nightsToPay(stay)) / 10) * 10;
  const sellingPrice = perRoom * stay.numberOfRoom;
  const saving = hotel.offer === 'none' ? 0 : Math.round((sellingPrice * (0.05 + chance(hotel.id) * 0.07)) / 10) * 10;
  const memberPrice = hotel.offer === 'member' ? sellingPrice - saving : sellingPrice;
  return {
    sellingPrice,
    memberPrice,
    discount: saving,
    currency: 'THB',
    // A member's is the price for guests.
    strikethroughPrice: saving && memberPrice + saving,
    taxAndFeeIncluded: Math.round(sellingPrice * 0.11),
    commissionProtect: pointsOptions(memberPrice / 5, memberPrice).at(-1)?.discount ?? 0,
  };
}

export const roomsOf = (hotel: Hotel): readonly RoomType[] => roomTypes.slice(0, hotel.stars >= 4 ? 4 : 3);

/** The rooms that hold the guests, the cheapest first; none in a hotel that is sold out. */
export function roomsFor(hotel: Hotel, { numberOfRoom, numberOfAdults, numberOfChildren }: Stay): RoomType[] {
  if (hotel.isSoldOut) return [];
  return roomsOf(hotel).filter(({ maxPerson }) => maxPerson * numberOfRoom >= numberOfAdults + numberOfChildren);
}

/** Room by room. */
export function ratesOf(hotel: Hotel, stay: Stay): Rate[] {
  const itemId = (room: RoomType, plan: Plan, n: number) =>
    hotel.offer === 'none'
      ? Number(hotel.id.slice(1)) * 100 + roomTypes.indexOf(room) * 10 + n
      : `${hotel.id}-${room.id}-${plan.id}`;
  return roomsFor(hotel, stay).flatMap((room) =>
    plans[hotel.freeCancellation].map((plan, n) => ({
      itemId: itemId(room, plan, n),
      room,
      plan,
      price: priceOf(hotel, room, plan, stay),
      allotment: stay.numberOfRoom + 1 + Math.floor(chance(`${hotel.id} ${room.id}`) * 9),
    })),
  );
}

const NO_PRICE: Price = {
  sellingPrice: 0,
  memberPrice: 0,
  strikethroughPrice: 0,
  discount: 0,
  taxAndFeeIncluded: 0,
  commissionProtect: 0,
  currency: 'THB',
};

/** The price of its cheapest rate, which a hotel is shown with; all 0 when it has no room for the stay. */
export function startPrice(hotel: Hotel, stay: Stay): Price {
  const [room] = roomsFor(hotel, stay);
  return room ? priceOf(hotel, room, plans[hotel.freeCancellation][0], stay) : NO_PRICE;
}
