/*
 * Turns a reservation into the records that the app reads, without changing it. stayRecord joins a
 * header for the whole booking, the hotel's details, a record for each line and the contact with
 * the guests, while summaryRecord gives only the hotel and the dates. Status and seconds left are
 * worked out at each call by stays.ts, so the same reservation reads differently once it is saved,
 * paid and answered. The printed papers use lineNumber and discountLines too, which keeps their
 * numbers and discounts equal to those shown here.
 */
import { midnightOf } from '../../geography/clocks.ts';
import type { World } from '../../world.ts';
import { picturesOf } from '../catalogue.ts';
import { addressOf } from '../contentRecords.ts';
import { inLanguage } from '../destinations.ts';
import { hotelNote, policiesOf, timeOfStay } from '../houseRules.ts';
import type { Quote } from '../PriceTokens.ts';
import { board, cancellationSteps, rateNotes, roomFacilities, roomPictures } from '../roomRecords.ts';
import { nightsOf } from '../stay.ts';
import { purchaseOf, type Reservation, secondsLeft, statusOf, sumOver } from './stays.ts';

const currency = 'THB';

const wishes = {
  room: [
    ['quiet', 'Quiet room', 'ห้องที่เงียบสงบ'],
    ['high', 'High floor', 'ห้องชั้นสูง'],
    ['lift', 'Near the lift', 'ห้องใกล้ลิฟต์'],
  ],
  arrival: [
    ['early', 'Early check-in', 'เช็กอินก่อนเวลา'],
    ['late', 'Late check-in', 'เช็กอินช่วงดึก'],
  ],
} as const;

/**
 * Each key of wishes becomes one group of choices, and a free text field comes last. The part of a
 * choice that stays the same in every language is its key, such as hotel.request.quiet; text and
 * keyRef both change with the language.
 */
const preferences = (language: unknown) => [
  ...Object.entries(wishes).map(([key, choices]) => ({
    key,
    type: 'choice',
    choice: choices.map(([name, en, th]) => {
      const text = inLanguage({ en, th }, language);
      return { key: `hotel.request.${name}`, text, value: '', keyRef: text };
    }),
  })),
  { key: 'message', type: 'text' },
];

/**
 * The order of the tests decides: king is looked for before single, so beds that name both count
 * as KING_BED, and beds that name neither fall to DOUBLE_BEDS.
 */
const bedType = ({ rate: { room } }: Quote) => {
  const kind = room.beds.en.includes('king')
    ? 'KING_BED'
    : room.beds.en.includes('single')
      ? 'TWIN_BEDS'
      : 'DOUBLE_BEDS';
  return { key: `ROOM.BEDTYPES.${kind}`, type: 'BedType', value: room.beds.en[0] };
};

/**
 * Place 0 of WH100001 reads WH100001-1. The bookingId in lineRecord takes the place as it is, so
 * the same line ends in -0 there.
 */
export const lineNumber = ({ number }: Reservation, place: number): string => `${number}-${place + 1}`;
const paper = (world: World, { secureHash }: Reservation, name: string) =>
  `${world.origin}/hotel/papers/${secureHash}/${name}`;

function lineRecord(world: World, reservation: Reservation, line: Quote, place: number, language: unknown) {
  const { hotel, stay, rate, amount } = line;
  const { room, plan, price } = rate;
  // The voucher link below needs the same CONFIRMED status that the voucher page tests. In any
  // other state the page would answer 404, so the link is an empty text.
  const status = statusOf(reservation, place);
  // Only this share is rounded, and the service charge is what remains, so the two always add up
  // to the whole: 107 gives 64 and 43.
  const vat = Math.round(price.taxAndFeeIncluded * 0.6);
  return {
    bookingId: `${reservation.bookingMasterId}-${place}`,
    bookingIdRef: lineNumber(reservation, place),
    status,
    uRLBookingDetail: status === 'CONFIRMED' ? paper(world, reservation, `voucher/${place}`) : '',
    hotelRoomId: room.id,
    roomName: inLanguage(room.name, language),
    maxPerson: room.maxPerson,
    numberOfRooms: stay.numberOfRoom,
    numberOfNights: nightsOf(stay),
    currency,
    sellingPriceMarkup: price.sellingPrice,
    totalPrice: amount,
    totalTaxesAndFeesIncluded: price.taxAndFeeIncluded,
    taxesAndFeesIncluded: [
      { text: 'hotel.tax.vat', amount: vat },
      { text: 'hotel.tax.service', amount: price.taxAndFeeIncluded - vat },
    ],
    hotelRoomImages: roomPictures(world, hotel, room),
    beds: [inLanguage(room.beds, language)],
    bedType: [bedType(line)],
    itemIncluded: [board(plan)],
    roomFacility: roomFacilities(room, language),
    cancellationPolicy: cancellationSteps(line, amount).map((step) => ({
      chargeAmount: step.amount,
      fromDate: step.from,
    })),
    note: rateNotes(plan, language),
    preferences: preferences(language),
  };
}

/** What was taken off the guests' price. */
export function discountLines(reservation: Reservation) {
  const line = (discountTypeCode: string, discountName: string, discountDetail: string, amount: number) => ({
    discountTypeCode,
    discountName,
    discountDetail,
    amount,
    currency,
  });
  // Before the save there are no discounts, so only the member line can remain: a selling price of
  // 2,000 against a quoted amount of 1,800 gives 200. The filter at the end drops lines of 0, and
  // with them a points line whose detail would read "undefined".
  const { coupons = [], points } = reservation.saved?.discounts ?? {};
  return [
    line(
      'MEMBER',
      'Member price',
      '',
      sumOver(reservation, ({ rate, amount }) => rate.price.sellingPrice - amount),
    ),
    ...coupons.map(({ code, discount }) => line('COUPON', 'Coupon', code, discount)),
    line('KUDORA', 'Points', String(points?.point_to_use), points?.discount ?? 0),
  ].filter(({ amount }) => amount > 0);
}

function headerRecord(world: World, reservation: Reservation) {
  const { number, reservationId, bookingMasterId, secureHash, saved } = reservation;
  const status = statusOf(reservation);
  // Undefined until the booking is paid, which leaves paymentStatus undefined and both the fee and
  // the received total at 0. Once paid, a booking refused as a whole reads CANCEL, but one in
  // PARTIAL_CANCEL still reads PAID.
  const paid = saved?.payment.paid;
  // This is the price before the member price, coupons and points, which discountLines lists
  // apart.
  const guestPrice = sumOver(reservation, ({ rate }) => rate.price.sellingPrice);
  const taxes = sumOver(reservation, ({ rate }) => rate.price.taxAndFeeIncluded);
  // After the save this is the amount to pay, less coupons and points, which book keeps at 1 or
  // more; before the save it is the sum of the quoted amounts. Neither holds the payment fee,
  // which receivedTotalAmount adds.
  const price = saved?.payment.amount ?? purchaseOf(reservation).amount;
  return {
    bookingMasterId,
    orderIdRef: number,
    reservationId,
    secureHash,
    couponTag: '',
    status,
    currency,
    paymentStatus: paid && (status === 'CANCELED' ? 'CANCEL' : 'PAID'),
    paymentIdRef: saved?.payment.reference ?? '',
    expiredSecond: secondsLeft(reservation),
    uRLBookingDetail: status === 'CONFIRMED' || status === 'PARTIAL_CANCEL' ? paper(world, reservation, 'receipt') : '',
    sellingPriceMarkup: guestPrice,
    totalPrice: guestPrice,
    sellingPrice: price,
    netPrice: price,
    memberPrice: sumOver(reservation, ({ rate }) => rate.price.memberPrice),
    subtotal: guestPrice - taxes,
    totalTaxesAndFeesIncluded: taxes,
    surchargeExcluded: '',
    paymentFee: paid?.fee ?? 0,
    receivedTotalAmount: paid ? price + paid.fee : 0,
    discounts: discountLines(reservation),
  };
}

/** A prebooking or a booking, as the app reads it. */
export function stayRecord(world: World, reservation: Reservation, language: unknown) {
  // This works before the save too: contactInfo then holds nothing but an empty guestInfo. Lines
  // and guests are matched by place, so both lists must keep their order.
  const { hotel, stay, lines, saved } = reservation;
  const details = {
    hotelId: hotel.id,
    hotelName: inLanguage(hotel.name, language),
    address: addressOf(hotel, language),
    hotelImage: picturesOf(world, hotel)[0] ?? '',
    bookingDateOfStay: [
      { checkIn: midnightOf(stay.checkIn), checkOut: midnightOf(stay.checkOut), numberOfNights: nightsOf(stay) },
    ],
    timeOfStay: timeOfStay(hotel),
    policy: policiesOf(hotel, language).map(({ key, headingText, description }) => ({
      key,
      title: headingText,
      text: description,
    })),
    notes: [{ text: hotelNote(language) }],
  };
  return {
    bookingHeader: headerRecord(world, reservation),
    hotelBookingDetail: [details],
    bookingDetail: lines.map((line, place) => lineRecord(world, reservation, line, place, language)),
    contactInfo: { ...saved?.contact, guestInfo: saved?.guests ?? [] },
  };
}

/** The stay without its people and its price: the number alone is enough to get it. */
export function summaryRecord(world: World, { hotel, stay }: Reservation, languageCode: unknown) {
  const times = timeOfStay(hotel);
  return {
    HotelId: hotel.id,
    HotelName: inLanguage(hotel.name, languageCode),
    HotelImage: picturesOf(world, hotel)[0] ?? '',
    CheckInDate: midnightOf(stay.checkIn),
    CheckInTime1: times.checkInFrom,
    CheckInTime2: times.checkInTo,
    CheckOutDate: midnightOf(stay.checkOut),
    CheckOutTime1: times.checkOutFrom,
    CheckOutTime2: times.checkOutTo,
    NumberOfNights: nightsOf(stay),
    Criteria: { ...stay, languageCode },
  };
}
