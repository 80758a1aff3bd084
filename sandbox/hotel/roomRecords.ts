/*
 * Builds the parts of a hotel reply that describe a room and its rate: names, facilities,
 * pictures, size, board, notes and cancellation terms. The functions keep no state; they read a
 * room type, a plan or an offer and return plain values. The cancellation terms have two readers
 * here: `cancellationSteps` works out dates and amounts, and `isFreeToCancel` parses those same
 * dates and compares them with the clock.
 */
import { clockText, dayAfter, momentAt } from '../geography/clocks.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import type { Hotel } from './catalogue.ts';
import { inLanguage, type Names } from './destinations.ts';
import type { Offer } from './PriceTokens.ts';
import type { Plan, RoomType } from './rates.ts';

// What the rooms call and a booking both say of a room and its rate.

const planNames: Record<Plan['id'], Names> = {
  saver: { en: 'Saver', th: 'ราคาประหยัด' },
  breakfast: { en: 'Bed and breakfast', th: 'ห้องพักพร้อมอาหารเช้า' },
  flexible: { en: 'Flexible', th: 'ราคายืดหยุ่น' },
};
export const rateName = (plan: Plan, language: unknown): string => inLanguage(planNames[plan.id], language);

/** Larger rooms have more of them. */
const amenities = [
  ['WIFI', 'Free Wi-Fi', 'ฟรี Wi-Fi'],
  ['AIR', 'Air conditioning', 'เครื่องปรับอากาศ'],
  ['TV', 'Television', 'โทรทัศน์'],
  ['BALCONY', 'Balcony', 'ระเบียง'],
  ['FRIDGE', 'Refrigerator', 'ตู้เย็น'],
  ['SAFE', 'In-room safe', 'ตู้นิรภัยในห้อง'],
  ['BATHTUB', 'Bathtub', 'อ่างอาบน้ำ'],
  ['COFFEE', 'Coffee machine', 'เครื่องชงกาแฟ'],
  ['SOFA', 'Sitting area', 'มุมนั่งเล่น'],
] as const;

/**
 * The order of the table matters, because a room gets its first entries: 29 square metres give
 * three, 30 give six, and from 60 up `slice(0, undefined)` keeps the whole list.
 */
export const roomFacilities = ({ squareMetres }: RoomType, language: unknown) =>
  amenities
    .slice(0, squareMetres < 30 ? 3 : squareMetres < 60 ? 6 : undefined)
    .map(([key, en, th]) => ({ key: `ROOM.${key}`, type: 'default', text: inLanguage({ en, th }, language) }));

/**
 * A hotel without scenes gets an empty list. Otherwise there are two addresses, a bedroom and a
 * bath; the bedroom is the twin scene when the English bed text starts with "2", so rewording that
 * text can change the picture.
 */
export const roomPictures = (world: World, hotel: Hotel, room: RoomType): string[] =>
  (hotel.scenes.length ? [room.beds.en.startsWith('2') ? 'room-twin' : 'room', 'bath'] : []).map((scene) =>
    pictureUrl(world, 'hotel', `${scene}-${hotel.destination.setting}-${hotel.id}-${room.id}`, {
      width: 720,
      height: 340,
    }),
  );

export const roomSize = ({ squareMetres }: RoomType) => ({
  key: 'ROOM.POLICY_ROOM_SIZE.ROOM_SIZE',
  type: 'Policy',
  value: String(squareMetres),
});

export const board = ({ hasBreakfast }: Plan) =>
  hasBreakfast
    ? { key: 'PROPERTY.POLICY_BOARD.BREAKFAST', type: 'complete', value: '' }
    : { key: 'PROPERTY.POLICY_BOARD.NON_ALL_INCLUSIVE', type: 'default', value: '' };

/** The steps in no order of dates, with their parts of `total`; none for a rate without a refund. */
export function cancellationSteps({ hotel, rate, stay }: Offer, total = rate.price.sellingPrice) {
  const { countryCode } = hotel.destination;
  // One charge and the moment it starts, on the clock of the hotel's country. With a total of
  // 1000, `step(0.3, 800)` charges 300, rounded to a whole amount.
  const step = (share: number, daysBefore: number) => ({
    amount: Math.round(total * share),
    from: clockText(countryCode, momentAt(countryCode, dayAfter(stay.checkIn, -daysBefore), 0)),
  });
  // For a stay less than 800 days away the first "charged" step has already begun, so 30% is due
  // at once. "free" costs nothing until three days before check-in, then half, then everything
  // from the day before.
  return { none: [], charged: [step(0.3, 800), step(1, 1)], free: [step(1, 1), step(0.5, 3)] }[rate.plan.cancellation];
}

const DAY_MS = 86_400_000;

/** Reads the steps as the app does: a rate is free until the nearest, if that is a day away. */
export function isFreeToCancel(offer: Offer): boolean {
  const starts = cancellationSteps(offer).map(({ from }) => Date.parse(from));
  // `Math.min()` of no values is Infinity, so without the length test a rate that gives no refund
  // would count as free.
  return starts.length > 0 && Math.min(...starts) - Date.now() >= DAY_MS;
}

export const rateNotes = ({ hasBreakfast }: Plan, language: unknown) =>
  hasBreakfast
    ? [
        {
          title: inLanguage({ en: 'Breakfast', th: 'อาหารเช้า' }, language),
          description: inLanguage(
            {
              en: 'Served from 06:30 to 10:30. Children under 6 eat for free.',
              th: 'ให้บริการเวลา 06:30 - 10:30 น. เด็กอายุต่ำกว่า 6 ปีรับประทานฟรี',
            },
            language,
          ),
        },
      ]
    : [];
