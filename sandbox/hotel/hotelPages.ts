/*
 * Answers the calls about one hotel: its content, its lowest price, and its rooms with their
 * rates. A handler first turns the id it was sent into a hotel through `knownHotel`, and the two
 * priced calls then get the stay from their criteria and search id through `stayOf`. For the
 * rooms, `roomRecords` groups the hotel's rates by room and `rateRecord` writes out each rate,
 * handing its offer to `world.hotelPrices` on the way.
 */
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { type Hotel, hotelById } from './catalogue.ts';
import { contentOf, hotelInformation, hotelPictures } from './contentRecords.ts';
import { inLanguage } from './destinations.ts';
import type { Offer } from './PriceTokens.ts';
import { ratesOf, roomsFor, startPrice } from './rates.ts';
import {
  board,
  cancellationSteps,
  rateName,
  rateNotes,
  roomFacilities,
  roomPictures,
  roomSize,
} from './roomRecords.ts';
import { stayOf } from './searches.ts';
import type { Stay } from './stay.ts';

type Named = { hotelId?: unknown; searchId?: unknown; languageCode?: unknown };
type Call = { Body?: Named & { WNDHotelId?: unknown; criteria?: Named } };

const BASE = '/hotel/green/search/v2/api/mobile/searching';

/**
 * Throws where there is no hotel, so the handlers can go on without a check of their own.
 */
function knownHotel(id: unknown): Hotel {
  const hotel = hotelById(id);
  if (!hotel) throw new Refusal('NOT_FOUND', 'No such hotel', 404);
  return hotel;
}

/**
 * The price appears under several names: `sellPrice` and `totalPrice` repeat the selling price,
 * and `basePrice` is that price less its tax. A selling price of 1,000 with 110 of tax has a base
 * of 890.
 */
function rateRecord(world: World, offer: Offer, language: unknown) {
  const { itemId, room, plan, price, allotment } = offer.rate;
  const { numberOfRoom: rooms, numberOfAdults: adults, numberOfChildren: children } = offer.stay;
  const guests = { key: 'hotel.tags.maxPerson', type: 'RoomDetail', value: String(room.maxPerson) };
  // The order of the spreads counts. What `issue` returns replaces fields of the same name from
  // `price`, and where the hotel has no offer the member fields are blanked last, after both could
  // have set them.
  return {
    itemId,
    ratePlanId: plan.id,
    rateName: rateName(plan, language),
    allotment,
    maxPerson: room.maxPerson,
    rooms,
    adults,
    children,
    ...price,
    sellPrice: price.sellingPrice,
    totalPrice: price.sellingPrice,
    basePrice: price.sellingPrice - price.taxAndFeeIncluded,
    ...world.hotelPrices.issue(offer),
    ...(offer.hotel.offer === 'none' && { memberPrice: undefined, memberEncode: undefined }),
    tags: plan.id === 'saver' ? offer.hotel.marketingTags.map((tagCode) => ({ tagCode, tagValue: '' })) : [],
    note: rateNotes(plan, language),
    itemsIncluded: [roomSize(room), guests, board(plan)],
    cancellationPolicies: cancellationSteps(offer),
  };
}

/**
 * Rates are matched to rooms by identity, which works because `roomsFor` and `ratesOf` both hand
 * out the same room objects. A copied room would end up with an empty `ratePlan`.
 */
function roomRecords(world: World, hotel: Hotel, stay: Stay, language: unknown) {
  const rates = ratesOf(hotel, stay);
  return roomsFor(hotel, stay).map((room) => ({
    hotelRoomId: room.id,
    key: room.id,
    roomName: inLanguage(room.name, language),
    text: '',
    supplierCode: '',
    isRecommend: room.id === 'deluxe',
    roomImage: roomPictures(world, hotel, room),
    beds: [inLanguage(room.beds, language)],
    facilityActivityRoom: roomFacilities(room, language),
    itemsIncluded: [roomSize(room)],
    ratePlan: rates
      .filter((rate) => rate.room === room)
      .map((rate) => rateRecord(world, { hotel, rate, stay }, language)),
  }));
}

/** One hotel: what its page tells, its lowest price, and its rooms with their rates. */
export const hotelPages: Service = (app, world) => {
  app.post<Call>('/wendora-manager/hotel-content/content-hotel_mobile', async ({ body }) =>
    answer(contentOf(world, knownHotel(body?.WNDHotelId), body?.languageCode)),
  );

  // The hotel and search ids stand beside `criteria` here; getRoomRate reads them from inside it.
  app.post<Call>(`${BASE}/getHotelPrice`, async ({ body }) => {
    const hotel = knownHotel(body?.hotelId);
    const stay = stayOf(body?.criteria, body?.searchId);
    // Sends back the stay that was priced, not the criteria as they came, so blanks filled from
    // the search show their values.
    const criteria = { ...stay, languageCode: body?.criteria?.languageCode };
    return answer({ hotelId: hotel.id, ...startPrice(hotel, stay), criteria });
  });

  app.post<Call>(`${BASE}/getRoomRate`, async ({ body }) => {
    const { hotelId, searchId, languageCode } = body?.criteria ?? {};
    const hotel = knownHotel(hotelId);
    const stay = stayOf(body?.criteria, searchId);
    return answer({
      ...stay,
      currency: 'THB',
      hotelInfo: hotelInformation(hotel, languageCode),
      ...hotelPictures(world, hotel),
      roomDetail: roomRecords(world, hotel, stay, languageCode),
    });
  });
};
