/*
 * Lists the places where a car can be picked up or returned, and finds, searches and describes
 * them. Short rows are turned into `Place` objects once, when the module loads, and every lookup
 * hands out those same objects. That sharing is needed, since offers.ts compares two places with
 * `===` to see whether a rental is one-way. `findPlace` serves exact keys, `placesFitting` serves
 * typed text, and `placeRecord` and `counterAt` turn a place into the words of a reply.
 */
import { clockText } from '../geography/clocks.ts';
import { say, type WordPair } from '../language/say.ts';

/**
 * `lat` and `long` are in degrees and also set the one-way fee, which grows with the distance
 * between two places. `choice` runs from 0 to 1: at 0 no model can be picked up or returned there.
 */
export interface Place {
  readonly key: string;
  readonly type: 'city' | 'airport' | 'location';
  readonly title: WordPair;
  /** The province. */
  readonly area: WordPair;
  readonly lat: number;
  readonly long: number;
  /** What share of all models is for rent there. */
  readonly choice: number;
  /** The scene of its picture; only a place that is suggested has one. */
  readonly scene?: string;
}

/**
 * These pairs serve both as the title of a city and as the area of other places, so a search for
 * the province finds its city, airport and roads alike.
 */
const bangkok: WordPair = ['Bangkok', 'กรุงเทพฯ'];
const chiangMai: WordPair = ['Chiang Mai', 'เชียงใหม่'];
const chiangRai: WordPair = ['Chiang Rai', 'เชียงราย'];
const phuket: WordPair = ['Phuket', 'ภูเก็ต'];
const krabi: WordPair = ['Krabi', 'กระบี่'];
const chonburi: WordPair = ['Chonburi', 'ชลบุรี'];
const suratThani: WordPair = ['Surat Thani', 'สุราษฎร์ธานี'];

/**
 * Three numbers stand side by side, so the compiler won't notice if latitude, longitude and choice
 * change places.
 */
type Row = readonly [
  key: string,
  title: WordPair,
  area: WordPair,
  lat: number,
  long: number,
  choice: number,
  scene?: string,
];

/**
 * Gives every row of a group its type. A row without a scene gets `scene: undefined`.
 */
const ofType = (type: Place['type'], rows: readonly Row[]): Place[] =>
  rows.map(([key, title, area, lat, long, choice, scene]) => ({ key, type, title, area, lat, long, choice, scene }));

/**
 * Keys must be unique over all three groups, because `findPlace` stops at the first match. They
 * are also part of an offer's key, which is split at "~", so a key must not contain that sign.
 */
export const places: readonly Place[] = [
  ...ofType('city', [
    ['chiang-mai', chiangMai, chiangMai, 18.7883, 98.9853, 1, 'chiang-mai-mountains'],
    ['bangkok', bangkok, bangkok, 13.7465, 100.5348, 1, 'bangkok-city'],
    ['phuket', phuket, phuket, 7.8804, 98.3923, 0.8, 'phuket-beach'],
    ['krabi', krabi, krabi, 8.0863, 98.9063, 0.5, 'krabi-islands'],
    ['pattaya', ['Pattaya', 'พัทยา'], chonburi, 12.9236, 100.8825, 0.6, 'pattaya-bay-golden'],
    ['chiang-rai', chiangRai, chiangRai, 19.9105, 99.8406, 0.4, 'chiang-rai-temple'],
    ['hua-hin', ['Hua Hin', 'หัวหิน'], ['Prachuap Khiri Khan', 'ประจวบคีรีขันธ์'], 12.5684, 99.9577, 0.4],
    ['khon-kaen', ['Khon Kaen', 'ขอนแก่น'], ['Khon Kaen', 'ขอนแก่น'], 16.4322, 102.8236, 0.3],
    ['pai', ['Pai', 'ปาย'], ['Mae Hong Son', 'แม่ฮ่องสอน'], 19.3583, 98.4405, 0],
  ]),
  ...ofType('airport', [
    ['BKK', ['Suvarnabhumi Airport', 'สนามบินสุวรรณภูมิ'], bangkok, 13.69, 100.7501, 1, 'suvarnabhumi-sky'],
    ['DMK', ['Don Mueang Airport', 'สนามบินดอนเมือง'], bangkok, 13.9126, 100.6068, 1, 'don-mueang-city-dusk'],
    ['CNX', ['Chiang Mai Airport', 'สนามบินเชียงใหม่'], chiangMai, 18.7668, 98.9626, 1, 'doi-suthep-hills-golden'],
    ['HKT', ['Phuket Airport', 'สนามบินภูเก็ต'], phuket, 8.1132, 98.3169, 1, 'mai-khao-sea'],
    ['USM', ['Samui Airport', 'สนามบินสมุย'], suratThani, 9.5478, 100.0623, 0.4, 'samui-island'],
    ['KBV', ['Krabi Airport', 'สนามบินกระบี่'], krabi, 8.0992, 98.9862, 0.6],
    ['CEI', ['Chiang Rai Airport', 'สนามบินเชียงราย'], chiangRai, 19.9523, 99.8829, 0.5],
    ['HDY', ['Hat Yai Airport', 'สนามบินหาดใหญ่'], ['Songkhla', 'สงขลา'], 6.9332, 100.393, 0.5],
  ]),
  ...ofType('location', [
    ['patong', ['Patong Beach', 'หาดป่าตอง'], phuket, 7.8961, 98.2966, 0.4],
    ['nimman', ['Nimman Road', 'ถนนนิมมาน'], chiangMai, 18.7999, 98.968, 0.4],
    ['sukhumvit', ['Sukhumvit Road', 'ถนนสุขุมวิท'], bangkok, 13.7373, 100.5607, 0.6],
  ]),
];

/** "2027-03-05T10:00:00+07:00": all the places keep Bangkok's time. */
export const placeTime = (date: Date): string => clockText('BKK', date.getTime());

/**
 * The match is exact: 'CNX' is found, while 'cnx' or a value that isn't a string gives undefined,
 * which callers have to handle.
 */
export const findPlace = (key: unknown) => places.find((place) => place.key === key);

/**
 * A city has the country as its address, since its area is often its own name; the other types
 * have their province.
 */
export const placeRecord = ({ key, title, type, area }: Place, lang: unknown) => ({
  key,
  title: say(title, lang),
  type,
  address: type === 'city' ? say(['Thailand', 'ประเทศไทย'], lang) : say(area, lang),
});

/**
 * Looks in the key and in both languages of title and area, ignoring case: "phuket" finds the
 * city, its airport and Patong Beach. Blank text is contained in every name, so it returns all the
 * places.
 */
export function placesFitting(text: string): Place[] {
  const wanted = text.trim().toLowerCase();
  return places.filter(({ key, title, area }) =>
    [key, ...title, ...area].some((name) => name.toLowerCase().includes(wanted)),
  );
}

/**
 * Each list needs as many spots as the largest number of counters a company has, which is three.
 */
const spots: Record<'airport' | 'town', readonly WordPair[]> = {
  airport: [
    ['arrivals, gate 3', 'ขาเข้า ประตู 3'],
    ['car park A', 'อาคารจอดรถ A'],
    ['main road', 'ถนนหน้าสนามบิน'],
  ],
  town: [
    ['town centre', 'ใจกลางเมือง'],
    ['bus station', 'สถานีขนส่ง'],
    ['night market', 'ตลาดกลางคืน'],
  ],
};

/** The n-th counter of a company at a place. A summary has one short line for its address: "CNX arrivals, gate 3". */
export function counterAt(place: Place, n: number, lang: unknown) {
  const isAirport = place.type === 'airport';
  // Undefined when `n` is past the end of the list; the address then consists of the place alone.
  const spot = spots[isAirport ? 'airport' : 'town'][n];
  // Counter 0 stands exactly at the place, and each further one is moved a little so that they
  // don't overlap on a map. Counter 1 at CNX gets 18.7708, 98.9596 and the phone number 020001101.
  return {
    address: [isAirport ? place.key : say(place.title, lang), spot && say(spot, lang)].filter(Boolean).join(' '),
    porLatitude: (place.lat + n * 0.004).toFixed(4),
    porLongitude: (place.long - n * 0.003).toFixed(4),
    phone: `02000${1100 + n}`,
  };
}
