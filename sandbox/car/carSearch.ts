/*
 * Answers what a customer asks before choosing a car: types, companies, places and the priced list
 * of models. A search reads the rental from the query, gathers each model's offers, filters and
 * sorts them by the price this caller would pay, and builds records for one page of the result.
 * Those records carry a key for each counter, and two such keys are what `select` takes to open an
 * order.
 */
import { say } from '../language/say.ts';
import { pointsOptions } from '../promotion/discountRules.ts';
import { answer } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { amountText, CARS, callerOf } from './carCalls.ts';
import { carPicture, carTypes, companies, facilitiesOf, logoOf, models, shortTerms, termsAddress } from './fleet.ts';
import { daysOf, keyOf, type Offer, offersOf, payNowPrice, pricesOf, readRental } from './offers.ts';
import { counterAt, placeRecord, placesFitting } from './places.ts';

type Query = Record<string, string | undefined>;

/**
 * The figures are the same for members and guests: `getNow` is the member's price, with the
 * guest's beside it.
 */
function payNowRecord(offer: Offer) {
  const { member, guest, normal } = pricesOf(offer);
  // Asked as if the balance had no end, so it does not depend on the caller's points. The last
  // option is taken; without one, `kudora` is left out of the reply.
  const points = pointsOptions(Number.POSITIVE_INFINITY, member).at(-1);
  return {
    normal: amountText(normal),
    getNow: amountText(member),
    priceNonMember: amountText(guest),
    // The saving on the price that is struck out; none where members pay what guests do.
    savedMember: amountText(guest > member ? normal - member : 0),
    kudora: points && amountText(points.discount),
  };
}

const counterRecords = (cheapest: Offer, side: 'pickup' | 'dropoff', lang: unknown) =>
  Array.from({ length: cheapest.company.counters }, (_, counter) => {
    // The copy with this counter makes the key and the prices those of the counter listed, not of
    // the offer's own.
    const offer = { ...cheapest, counter };
    const { atCounter, normal } = pricesOf(offer);
    return {
      ...counterAt(side === 'pickup' ? offer.from : offer.to, counter, lang),
      requestKey: keyOf(offer, side),
      counterCurrencyCode: 'THB',
      payNow: payNowRecord(offer),
      payAtCounter: { price: amountText(atCounter), normal: amountText(normal) },
    };
  });

function modelRecord(world: World, cheapest: Offer, offers: readonly Offer[], lang: unknown) {
  const { model } = cheapest;
  // The prices shown are the member's, also for a guest, though the list is sorted and filtered by
  // what the caller would pay.
  const { member } = pricesOf(cheapest);
  return {
    model: model.name,
    modelCategory: say(model.type.title, lang),
    modelPictureUrl: carPicture(world, model.type.key, model.color),
    modelCurrencyCode: 'THB',
    rentalAmountDay: daysOf(cheapest),
    modelLowestPrice: amountText(member),
    modelLowestPricePerDay: amountText(member / daysOf(cheapest)),
    modelLowestPricePayNow: payNowRecord(cheapest),
    facilities: facilitiesOf(model),
    companyList: offers.map((offer) => ({
      companyName: offer.company.name,
      companyLogoUrl: logoOf(world, offer.company),
      companyCurrencyCode: 'THB',
      companyLowestPricePayNow: payNowRecord(offer),
      termsAndConditions: shortTerms.map((words) => say(words, lang)),
      termsAndConditionsUrl: termsAddress(world, offer.company, lang),
      counterPickupList: counterRecords(offer, 'pickup', lang),
      counterDropoffList: counterRecords(offer, 'dropoff', lang),
    })),
  };
}

/** An absent or empty list is no filter. */
const isAmong = (list: string | undefined, key: string) => !list || list.split(',').includes(key);

/** The models that pass the filters, cheapest first. */
function search(query: Query, isMember: boolean) {
  // An unknown place or an impossible date is refused here, before a model is looked at.
  const rental = readRental(query);
  // An absent or empty limit leaves that side open. One that is no number becomes NaN, against
  // which each comparison is false, so nothing is found.
  const [low, high] = [Number(query.minPrice || 0), Number(query.maxPrice || Number.POSITIVE_INFINITY)];
  return models
    .filter(({ type }) => isAmong(query.carTypes, type.key))
    .flatMap((model) => {
      // The company filter comes before the first offer is taken, so the model is priced by the
      // companies asked for.
      const offers = offersOf(model, rental).filter(({ company }) => isAmong(query.companyCode, company.code));
      const [cheapest] = offers;
      // A model left without offers yields an empty list, which `flatMap` drops.
      return cheapest ? { offers, cheapest, price: payNowPrice(cheapest, isMember) } : [];
    })
    .filter(({ price }) => price >= low && price <= high)
    .sort((one, other) => one.price - other.price);
}

/** The car-rental service up to the list: types, companies, places and the search. */
export const carSearch: Service = (app, world) => {
  app.get(`${CARS}/car/type`, async (request) => {
    const { lang } = callerOf(world, request);
    const carTypeList = carTypes.map(({ key, title, color }) => ({
      key,
      title: say(title, lang),
      imageUrl: carPicture(world, key, color, 280, 140),
    }));
    return answer({ carTypeList });
  });

  app.get(`${CARS}/company`, async (request) => {
    // Called for its check of the key; the names are the same in each language.
    callerOf(world, request);
    const companyList = companies.map((company) => ({
      companyCode: company.code,
      companyName: company.name,
      companyLogo: logoOf(world, company),
    }));
    return answer({ companyList });
  });

  app.get<{ Querystring: Query }>(`${CARS}/place`, async (request) => {
    const { lang } = callerOf(world, request);
    // Without `q` the empty text is searched for.
    return answer({ places: placesFitting(String(request.query.q ?? '')).map((place) => placeRecord(place, lang)) });
  });

  app.get<{ Querystring: Query }>(`${CARS}/car/search`, async (request) => {
    const { member, lang } = callerOf(world, request);
    // Being a member decides the price used, and so the order and what passes the price limits.
    const found = search(request.query, !!member);
    // Absent, 0 or not a number, the size becomes 10 and the page 1. With 23 models, page 3 takes
    // places 20 to 22 of the list and `totalPage` is 3; a page past the end is empty.
    const size = Number(request.query.recordPerPage) || 10;
    const pageNumber = Number(request.query.pageNumber) || 1;
    // The lowest and highest price are read from the ends of the sorted list, so they cover the
    // whole result and not just this page. Both are 0 when nothing is found.
    return answer({
      modelCount: found.length,
      pageNumber,
      totalPage: Math.ceil(found.length / size),
      currencyCode: 'THB',
      minPrice: found[0]?.price ?? 0,
      maxPrice: found.at(-1)?.price ?? 0,
      modelList: found
        .slice((pageNumber - 1) * size, pageNumber * size)
        .map(({ cheapest, offers }) => modelRecord(world, cheapest, offers, lang)),
    });
  });
};
