/*
 * Serves the hotel search: creating a search, listing and filtering its hotels, the map, and the
 * hotels near another. `createSearchId` comes first and gives the id that the list, the filters
 * and the status then send; `stateOf` looks the search up by it and works out its hotels anew on
 * each call. What persists between calls is the search itself and the choices in
 * `world.hotelChoices`, kept by search id. The handlers sit in one table, `calls`, which is
 * registered under each of the `searchBases`.
 */
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { type Hotel, hotelById, hotels, kilometresBetween, picturesOf, regionOf } from './catalogue.ts';
import { applyChoices, type ChoicesBody, choicesRecord, type Found, readChoices } from './choices.ts';
import { inLanguage } from './destinations.ts';
import { placesFor } from './places.ts';
import { ratesOf, startPrice } from './rates.ts';
import { isFreeToCancel } from './roomRecords.ts';
import { type Search, searchBases, searchById, searchIdOf, stayOf } from './searches.ts';
import { readStay, type Stay } from './stay.ts';

type Criteria = Record<string, unknown> & ChoicesBody & { locationPoint?: { lat?: unknown; long?: unknown } };

const PAGE = 25;
/** The time that a new search is being priced, and the number of hotels that it shows until then. */
const PRICING_MS = 3000;
const EARLY_HOTELS = 12;
/**
 * How far from its centre a search reaches when its place is not a town with hotels.
 */
const REACH_KM = 35;
const MARKERS = 30;

/**
 * `toSorted` returns a new array, so the shared `hotels` keep their order.
 */
const nearest = (list: readonly Hotel[], point: { lat: number; long: number }) =>
  list.toSorted((a, b) => kilometresBetween(a, point) - kilometresBetween(b, point));

/** A town's hotels in their own order; around any other place, the nearest first. */
function hotelsOf(search: Search): Found[] {
  // The place id is tried as a town's first, then as a hotel's; if it is neither, the coordinates
  // sent with the search are the centre.
  const inTown = hotels.filter(({ destination }) => destination.id === search.placeId);
  const centre = hotelById(search.placeId) ?? search;
  // A function, so that distances are worked out only when the town has no hotels of its own.
  const around = () => nearest(hotels, centre).filter((hotel) => kilometresBetween(hotel, centre) <= REACH_KM);
  return (inTown.length ? inTown : around()).map((hotel) => ({ hotel, price: startPrice(hotel, search.stay) }));
}

const searchRecord = ({ stay, lat, long, placeId, placeName, placeType }: Search, searchId: string) => ({
  searchId,
  ...stay,
  latitude: lat,
  longitude: long,
  placeId,
  placeName,
  placeType,
  currency: 'THB',
});

function listRecord(world: World, { hotel, price }: Found, stay: Stay, language: unknown) {
  // `startPrice` gives 0 when no room suits the stay; such a hotel stays in the list, without
  // tags.
  const isAvailability = price.sellingPrice > 0;
  // The one whose price the card shows.
  const [rate] = ratesOf(hotel, stay);
  // Price and cancellation must speak of the same rate. The first one from `ratesOf` is the first
  // plan of the cheapest room, which `startPrice` prices too.
  return {
    hotelId: hotel.id,
    hotelName: inLanguage(hotel.name, language),
    regionName: regionOf(hotel, language),
    images: picturesOf(world, hotel).map((imageUrl) => ({ imageUrl })),
    tags: isAvailability ? hotel.marketingTags.map((tagCode) => ({ tagCode })) : [],
    ratingStar: hotel.stars,
    ratingReview: hotel.score,
    isRecommend: hotel.isRecommended,
    isAvailability,
    isCancellation: !!rate && isFreeToCancel({ hotel, rate, stay }),
    ...price,
  };
}

const nearbyRecord = (world: World, hotel: Hotel, stay: Stay, language: unknown) => ({
  hotelId: hotel.id,
  hotelName: inLanguage(hotel.name, language),
  hotelAddress: regionOf(hotel, language),
  imageUrl: picturesOf(world, hotel)[0],
  star: hotel.stars,
  lat: hotel.lat,
  long: hotel.long,
  ...startPrice(hotel, stay),
});

/**
 * Accepts the two bounds in either order. A bound that is missing becomes NaN, which fails both
 * comparisons, so nothing is in view.
 */
const between = (value: number, a: unknown, b: unknown) =>
  value >= Math.min(Number(a), Number(b)) && value <= Math.max(Number(a), Number(b));

/** The hotels without those whose marker would cover an earlier one at this zoom. */
function spreadOut(list: readonly Hotel[], zoomLevel: number): Hotel[] {
  // The width of one point in degrees, halved by each zoom level. At level 11 it is 360 / 256 /
  // 1024, about 0.00137, so a marker covers about 0.099 degrees of longitude and 0.049 of
  // latitude. Without a valid level no marker counts as covering another.
  const degreesPerPoint = 360 / 256 / 2 ** (zoomLevel - 1);
  const covers = (a: Hotel, b: Hotel) =>
    Math.abs(a.long - b.long) < 72 * degreesPerPoint && Math.abs(a.lat - b.lat) < 36 * degreesPerPoint;
  // Hotels are compared with those already kept, not with those dropped, so the earlier one in the
  // list wins its spot and a dropped one hides nothing.
  const kept: Hotel[] = [];
  for (const hotel of list) if (!kept.some((other) => covers(hotel, other))) kept.push(hotel);
  return kept.slice(0, MARKERS);
}

/** Places, searches and their hotels, the map, and the hotels around another. */
export const hotelSearch: Service = (app, world) => {
  /** A search as it stands now. */
  function stateOf(id: unknown) {
    const [searchId, search] = [String(id), searchById(id)];
    if (!search) throw new Refusal('SEARCH_NOT_FOUND', 'No such search', 404);
    // Choices are stored under the id as a string, hence the `String(id)` above.
    const choices = world.hotelChoices.get(searchId);
    // Making a choice ends the pricing at once. So does a `createdAt` of 0, which lies far in the
    // past.
    const isCompleted = !!choices || Date.now() - search.createdAt >= PRICING_MS;
    const all = hotelsOf(search);
    // `all` stays whole for the filter options, while `found` is what the list and the status
    // count.
    const found = isCompleted ? applyChoices(all, choices) : all.slice(0, EARLY_HOTELS);
    return { searchId, search, choices, isCompleted, all, found };
  }

  // A key here becomes the last part of the call's path, so renaming one changes the address that
  // the app must call.
  const calls: Record<string, (criteria: Criteria) => unknown> = {
    createSearchId(criteria) {
      // Coordinates that are missing or no number become 0, because NaN would spoil the sorting by
      // distance.
      const search: Search = {
        stay: readStay(criteria),
        placeId: String(criteria.placeId ?? ''),
        placeName: String(criteria.placeName ?? ''),
        placeType: String(criteria.placeType ?? ''),
        lat: Number(criteria.locationPoint?.lat) || 0,
        long: Number(criteria.locationPoint?.long) || 0,
        createdAt: Date.now(),
      };
      return { ...searchRecord(search, searchIdOf(search)), languageCode: criteria.languageCode };
    },

    getHotelList({ searchId: id, page, languageCode }) {
      const { searchId, search, isCompleted, found } = stateOf(id);
      // Pages count from 1: page 3 starts at (3 - 1) * 25 = 50. A missing page, or 0, is read as
      // the first.
      const first = ((Number(page) || 1) - 1) * PAGE;
      return {
        search: { ...searchRecord(search, searchId), totals: found.length, isCompleted },
        hotels: found
          .slice(first, first + PAGE)
          .map((each) => ({ searchId, ...listRecord(world, each, search.stay, languageCode) })),
      };
    },

    getSorterAndFilter({ searchId }) {
      const { all, choices } = stateOf(searchId);
      return choicesRecord(all, choices);
    },

    setSorterAndFilter(criteria) {
      // `stateOf` runs before anything is stored, so an unknown search is refused and leaves no
      // choices behind. New choices replace the earlier ones whole.
      world.hotelChoices.set(stateOf(criteria.searchId).searchId, readChoices(criteria));
      return {};
    },

    'getHotelNearBy/boundingBox'(criteria) {
      // The map needs no search: the stay is read straight from the criteria. Thinning comes
      // before pricing, so at most 30 hotels are priced.
      const { bottomRightLat, bottomRightLon, topLeftLat, topLeftLon, languageCode } = criteria;
      const inView = hotels.filter(
        ({ lat, long }) => between(lat, bottomRightLat, topLeftLat) && between(long, bottomRightLon, topLeftLon),
      );
      return spreadOut(inView, Number(criteria.zoomLevel)).map((hotel) =>
        nearbyRecord(world, hotel, readStay(criteria), languageCode),
      );
    },

    getHotelSuggest(criteria) {
      const hotel = hotelById(criteria.hotelId);
      // An unknown hotel gives an empty list here, not a refusal.
      if (!hotel) return [];
      const stay = stayOf(criteria, criteria.searchId);
      const { id: placeId, name, lat, long } = hotel;
      // The suggestions carry the id of a search around this hotel, for the same stay. With
      // `createdAt` at 0 it counts as priced from the start.
      const searchId = searchIdOf({
        stay,
        placeId,
        placeName: name.en,
        placeType: 'Property',
        lat,
        long,
        createdAt: 0,
      });
      // The nearest hotel to a hotel is itself, so the first is skipped and the next eight are
      // taken.
      return nearest(hotels, hotel)
        .slice(1, 9)
        .map((other) => ({ searchId, ...nearbyRecord(world, other, stay, criteria.languageCode) }));
    },
  };

  for (const base of searchBases.map((path) => `${path}/searching`)) {
    for (const [name, call] of Object.entries(calls))
      app.post<{ Body?: { criteria?: Criteria } }>(`${base}/${name}`, async ({ body }) =>
        answer(call(body?.criteria ?? {})),
      );

    app.get<{ Querystring: { searchText?: string } }>(`${base}/autocomplete`, async ({ query }) =>
      answer(placesFor(String(query.searchText ?? ''))),
    );
    app.get<{ Querystring: { searchId?: string } }>(`${base}/getHotelsStatus`, async ({ query }) => {
      const { searchId, isCompleted, found } = stateOf(query.searchId);
      return answer({ searchId, status: isCompleted ? 'COMPLETED' : 'PROCESSING', totals: found.length });
    });
  }
};
