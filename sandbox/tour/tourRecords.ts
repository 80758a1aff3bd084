/*
 * Turns a tour of the catalogue into the records that the app reads. The list record takes its
 * price from the lowest one among the tour's periods; the detail record starts from the list
 * record, replaces some of its fields and adds the days, pictures, remarks and full calendar. Both
 * work on one set of periods, so the price and the calendar agree.
 */
import { airlines } from '../flight/airlines.ts';
import { type Language, words } from '../language/Words.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import type { Day, Tour } from './catalogue.ts';
import { conditions } from './conditions.ts';
import { lowestPrice, type Period, periodsOf } from './periods.ts';

/** The most that points take off a tour. */
const POINTS_WORTH = 3000;

/**
 * Picks the n-th picture, starting one to three scenes further on for neighbouring ids. With id 4
 * and three scenes, n = 1 gives (3 + 1) % 3 = 1; the remainder keeps the index inside the list. As
 * n is also in the name, two pictures of one scene still differ in name.
 */
const tourPicture = (world: World, { circuit, id, code }: Tour, n: number) => {
  const scene = circuit.scenes[(((id - 1) % 4) + n) % circuit.scenes.length];
  return pictureUrl(world, 'place', `${scene}-${code.toLowerCase()}-${n}`, { width: 780, height: 580 });
};

export const coverImage = (world: World, tour: Tour): string => tourPicture(world, tour, 0);

/**
 * The id is the airline's position in the list plus one, so a new order of airlines changes the
 * ids. A tour without an airline gets null.
 */
export const airlineRecord = (world: World, { airline }: Tour, language: Language) =>
  airline
    ? {
        airlineID: airlines.indexOf(airline) + 1,
        airlineCode: airline.code,
        airlineName: airline[language],
        airlineLogo: pictureUrl(world, 'airline', airline.code, { width: 64, height: 64 }),
      }
    : null;

/**
 * Groups by the first seven characters of the date: '2027-03-20' falls under '2027-03' and becomes
 * year '2027', month '3'. The months stand in the order in which the periods first name them.
 */
function monthGroups(periods: readonly Period[]) {
  const months = Map.groupBy(periods, ({ dateFrom }) => dateFrom.slice(0, 7));
  return [...months].map(([key, periodData]) => ({
    year: key.slice(0, 4),
    month: String(Number(key.slice(5))),
    periodData,
  }));
}

/**
 * A caller that already has the periods, or wants those of another day, passes them in; otherwise
 * they are worked out here.
 */
export function listRecord(world: World, tour: Tour, language: Language, periods = periodsOf(tour)) {
  const { price, discount } = lowestPrice(periods);
  // minPrice is the price before the discount: 20000 with 1000 off gives minPrice 20000 and
  // salePrice 19000. Without a discount the field is a string, so readers must check its type.
  return {
    tourID: tour.id,
    tourCode: tour.code,
    title: tour.title[language],
    coverImage: coverImage(world, tour),
    rating: tour.stars,
    minPrice: price,
    discount: discount
      ? { normalPrice: price, salePrice: price - discount, discountPrice: discount, type: 'baht' }
      : '',
    maxKudoraDiscount: price ? POINTS_WORTH : 0,
    numDay: tour.days.length,
    numNight: tour.days.length - 1,
    mealAmount: tour.meals,
    festival: tour.festival?.[language] ?? '',
    airline: airlineRecord(world, tour, language),
    periods: monthGroups(periods).map(({ year, month }) => ({ year: Number(year), month: Number(month) })),
  };
}

const breakfast = words('Breakfast at the hotel. | รับประทานอาหารเช้าที่โรงแรม');
const night = words('Overnight at a {}-star hotel. | พักโรงแรมระดับ {} ดาว');
const firstDayNote = words(
  '*** Be at the airport 3 hours before your flight, with your passport. | *** กรุณามาถึงสนามบินก่อนเวลาบิน 3 ชั่วโมง พร้อมหนังสือเดินทาง',
);

/** The paragraphs of a day. */
export function dayParagraphs(tour: Tour, day: Day, language: Language): string[] {
  // The first and last day are told by identity, so day must be an element of tour.days. A tour of
  // one day gets the airport note and no overnight line. Stars are rounded down: 4.5 is shown as
  // 4.
  return [
    day === tour.days[0] ? firstDayNote[language] : breakfast[language],
    day.text[language],
    ...(day === tour.days.at(-1) ? [] : [night[language].replace('{}', String(Math.floor(tour.stars)))]),
  ];
}

export function detailRecord(world: World, tour: Tour, language: Language) {
  const periods = periodsOf(tour);
  const summary = listRecord(world, tour, language, periods);
  // The summary is spread first because the keys below replace its own: a price of 0 becomes null,
  // a missing discount becomes an object of zeros, and the plain months become groups with their
  // departures.
  return {
    ...summary,
    minPrice: summary.minPrice || null,
    discount: summary.discount || { normalPrice: 0, salePrice: 0, discountPrice: 0, type: '' },
    description: tour.description[language],
    type: 'group',
    galleries: [0, 1, 2].map((n) => ({ image: tourPicture(world, tour, n) })),
    information: tour.days.map((day, order) => ({
      order,
      dayNum: order + 1,
      title: day.title[language],
      meal: day.meals,
      detailHtml: dayParagraphs(tour, day, language)
        .map((text) => `<p>${text}</p>`)
        .join(''),
    })),
    remarks: conditions(tour, language),
    periods: { periodGroup: monthGroups(periods) },
  };
}
