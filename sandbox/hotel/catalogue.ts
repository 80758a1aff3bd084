/*
 * Builds the whole list of hotels once, when the module loads, and offers look-ups on it by id.
 * For each destination hotelsIn lets makeHotel fill every place, then puts a known hotel in the
 * first place if one is set for that destination. The made traits are drawn from seeds that hold
 * ids, so changing an id, or the order of the destinations from which ids are counted, changes the
 * hotels themselves.
 */
import { chance, pick } from '../chance.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import { type Destination, type District, destinations, inLanguage, type Names } from './destinations.ts';

/**
 * The keys serve as hotel types and as filter keys in the choices, while the texts end the made
 * names, as in "Amberleaf Hotel".
 */
export const propertyTypes = {
  hotel: { en: 'Hotel', th: 'โฮเทล' },
  resort: { en: 'Resort', th: 'รีสอร์ต' },
  apartment: { en: 'Residence', th: 'เรสซิเดนซ์' },
  villa: { en: 'Villas', th: 'วิลล่า' },
  guesthouse: { en: 'House', th: 'เฮาส์' },
} satisfies Record<string, Names>;

/** The facilities that a search can be filtered by. */
export const facilities = {
  wifi: { en: 'Free Wi-Fi', th: 'ฟรี Wi-Fi' },
  pool: { en: 'Swimming pool', th: 'สระว่ายน้ำ' },
  restaurant: { en: 'Restaurant', th: 'ร้านอาหาร' },
  parking: { en: 'Parking', th: 'ที่จอดรถ' },
  fitness: { en: 'Fitness centre', th: 'ฟิตเนส' },
  spa: { en: 'Spa', th: 'สปา' },
  shuttle: { en: 'Airport transfer', th: 'รถรับส่งสนามบิน' },
  pets: { en: 'Pets allowed', th: 'นำสัตว์เลี้ยงเข้าพักได้' },
} satisfies Record<string, Names>;

export type Facility = keyof typeof facilities;

export interface Hotel {
  /** "h100001" */
  readonly id: string;
  readonly name: Names;
  readonly destination: Destination;
  readonly district: District;
  /**
   * Made hotels are scattered up to 0.012 degrees around their district's point; known ones lie
   * right on it.
   */
  readonly lat: number;
  readonly long: number;
  readonly type: keyof typeof propertyTypes;
  readonly stars: number;
  /** The score of its reviews, up to 10; 0 without any. */
  readonly score: number;
  readonly facilities: readonly Facility[];
  /** What its plainest room costs a night, in baht. */
  readonly nightly: number;
  /** Its offer: a lower price for members, a discount for all, or none. */
  readonly offer: 'member' | 'everyone' | 'none';
  /** Which of its rates can be cancelled for free. */
  readonly freeCancellation: 'every' | 'dearest' | 'none';
  readonly isRecommended: boolean;
  /** Label keys. */
  readonly marketingTags: readonly string[];
  /** It has no room left, whatever the days. */
  readonly isSoldOut: boolean;
  /** The names of its pictures; none for a hotel without any. */
  readonly scenes: readonly string[];
}

/**
 * Splitting on any run of white space lets the lists below span several lines. A text that began
 * or ended with a space would yield an empty pair.
 */
const words = (text: string): Names[] =>
  text.split(/\s+/).map((each) => {
    const [en = '', th = ''] = each.split('/');
    return { en, th };
  });
/**
 * With 23 beginnings and 14 endings, stepping through both together gives 322 different pairs
 * before one returns. Adding a word can break this: 24 and 14 would repeat after 168.
 */
const beginnings = words(
  `Amber/แอมเบอร์ Lotus/โลตัส Teak/ทีค Saffron/แซฟฟรอน Indigo/อินดิโก Mango/แมงโก Lantern/แลนเทิร์น Jade/เจด Coral/คอรัล
   Heron/เฮรอน Tamarind/แทมมารีน Silk/ซิลค์ Monsoon/มอนซูน Orchid/ออร์คิด Ginger/จินเจอร์ Pearl/เพิร์ล Bamboo/แบมบู
   Ivory/ไอวอรี่ Cedar/ซีดาร์ Jasmine/จัสมิน Pomelo/โพเมโล Copper/คอปเปอร์ Lychee/ลิ้นจี่`,
);
const endings = words(
  `leaf/ลีฟ gate/เกต mere/เมียร์ fold/โฟลด์ crest/เครสต์ wick/วิค nest/เนสต์ vale/เวล bloom/บลูม shade/เชด loft/ลอฟต์
   brook/บรูค field/ฟิลด์ haven/เฮเวน`,
);

/** Taken in turn, so that neighbours in a list do not look alike. */
const fronts = {
  city: ['city-tower', 'city-rooftop', 'city-business', 'pool-garden'],
  beach: ['beach-resort', 'infinity-beach'],
  mountain: ['mountain-lodge', 'mountain-view', 'pool-garden'],
};
/**
 * A repeated type has a larger share of the draw: hotel holds three of the five city entries.
 */
const types: Record<Destination['setting'], readonly Hotel['type'][]> = {
  city: ['hotel', 'hotel', 'hotel', 'apartment', 'guesthouse'],
  beach: ['resort', 'resort', 'hotel', 'villa', 'guesthouse'],
  mountain: ['hotel', 'resort', 'guesthouse', 'villa'],
};

function scenesOf(id: string, { setting }: Destination, front: string): string[] {
  // The view over the pool is the front of some.
  const outside = /infinity|rooftop|view/.test(front) ? 'garden' : 'infinity';
  // The order matters, since hotelPictures takes these six apart by position and the first one
  // serves as the hotel's main picture. The front is used as given; the others get the setting and
  // the id added.
  return [front, ...['room', 'lobby', outside, 'bath', 'restaurant'].map((scene) => `${scene}-${setting}-${id}`)];
}

function makeHotel(destination: Destination, place: number, id: string): Hotel {
  // Each trait has a seed of its own, made of the id and a word, so changing one word redraws that
  // trait and leaves the others as they were.
  const luck = (of: string) => chance(`${id} ${of}`);
  const looks = fronts[destination.setting];
  const district = pick(destination.districts, `${id} district`);
  const type = pick(types[destination.setting], `${id} type`);
  const stars = pick(type === 'guesthouse' ? [1, 2, 2, 2.5, 3] : [3, 3, 3.5, 4, 4, 4.5, 5, 5], `${id} stars`);
  // The two lists have no common divisor: no pair of words comes twice in a destination.
  const turn = place + Math.floor(chance(destination.id) * 300);
  // Both indexes move on by one with each hotel. Turn 0 gives Amberleaf; turn 23 is back at Amber
  // but has reached the ending shade, so it gives Ambershade.
  const [first, second] = [beginnings[turn % beginnings.length], endings[turn % endings.length]];
  const name = (language: keyof Names) => `${first?.[language]}${second?.[language]} ${propertyTypes[type][language]}`;
  // Each star multiplies the price by 1.62, and the draw then scales it from 0.75 up to 1.35. With
  // 3 stars, a priceLevel of 1 and a draw of 0.5 it is 330 x 4.25 x 1.05, about 1,473, which
  // nightly rounds to 1470.
  const price = 330 * 1.62 ** stars * destination.priceLevel * (0.75 + luck('price') * 0.6);
  // The chance of a facility rises with the stars and falls with its position in the list: at 3
  // stars the pool needs a draw below 0.63 and pets one below 0.21, while wifi is certain. Places
  // 13, 42, 71 and so on are sold out, and places 19, 66 and so on have no pictures.
  return {
    id,
    destination,
    district,
    type,
    stars,
    name: { en: name('en'), th: name('th') },
    lat: Number((district.lat + (luck('lat') - 0.5) * 0.024).toFixed(5)),
    long: Number((district.long + (luck('long') - 0.5) * 0.024).toFixed(5)),
    score: luck('reviewed') < 0.06 ? 0 : Math.min(10, Math.round((5.4 + stars * 0.5 + luck('score') * 2.4) * 10) / 10),
    facilities: (Object.keys(facilities) as Facility[]).filter(
      (key, n) => key === 'wifi' || luck(key) < stars / 5 + 0.1 - n * 0.07,
    ),
    nightly: Math.round(price / 10) * 10,
    offer: pick(['member', 'member', 'everyone', 'none'], `${id} offer`),
    freeCancellation: pick(['every', 'dearest', 'none'], `${id} cancellation`),
    isRecommended: stars >= 4 && luck('recommended') < 0.2,
    marketingTags: luck('tag') < 0.14 ? [pick(['hotel.marketing.flash', 'hotel.marketing.popular'], id)] : [],
    isSoldOut: place % 29 === 13,
    scenes: place % 47 === 19 ? [] : scenesOf(id, destination, `${looks[place % looks.length]}-${id}`),
  };
}

/** The hotels that the home screen shows. */
const known: readonly (Partial<Hotel> & { id: string; at: string; quarter: number; front: string })[] = [
  {
    id: 'h100001',
    at: 'koh-samui',
    quarter: 0,
    front: 'resort-pool-noon',
    type: 'resort',
    name: { en: 'Baan Haad Samui', th: 'บ้านหาดสมุย' },
    stars: 4.5,
    score: 9.1,
    nightly: 2490,
    offer: 'member',
  },
  {
    id: 'h100002',
    at: 'bangkok',
    quarter: 1,
    front: 'city-river-dusk',
    type: 'hotel',
    name: { en: 'Riverleaf Bangkok', th: 'ริเวอร์ลีฟ กรุงเทพฯ' },
    stars: 5,
    score: 8.6,
    nightly: 3190,
    offer: 'member',
    marketingTags: ['hotel.marketing.flash'],
  },
  {
    id: 'h100003',
    at: 'chiang-mai',
    quarter: 3,
    front: 'mountain-lodge',
    type: 'resort',
    name: { en: 'Sai Mok Lodge', th: 'สายหมอก ลอดจ์' },
    stars: 3.5,
    score: 10,
    nightly: 1290,
    offer: 'everyone',
  },
];

function hotelsIn(destination: Destination, n: number): Hotel[] {
  // The ids leave room for 1,000 hotels in a destination: the first starts at h101000, the second
  // at h102000. REFUSING_HOTEL and HASTY_HOTEL in stays.ts are such ids, at places 5 and 6 of the
  // first destination.
  const made = Array.from({ length: destination.hotelCount }, (_, place) =>
    makeHotel(destination, place, `h${101000 + n * 1000 + place}`),
  );
  const [first, ...others] = made;
  const own = known.find(({ at }) => at === destination.id);
  if (!own || !first) return made;
  // These fields are spread last, so the id, name and price of the known hotel win over the made
  // ones, and a tag of its own wins over the empty list. What it leaves out, such as isSoldOut,
  // comes from the made hotel at place 0.
  const { at: _at, quarter, front, ...fields } = own;
  const district = destination.districts[quarter] ?? destination;
  return [
    {
      ...first,
      district,
      lat: district.lat,
      long: district.long,
      marketingTags: [],
      freeCancellation: 'dearest',
      isRecommended: true,
      scenes: scenesOf(own.id, destination, front),
      facilities: ['wifi', 'pool', 'restaurant', 'parking', 'fitness', 'spa', 'shuttle'],
      ...fields,
    },
    ...others,
  ];
}

export const hotels: readonly Hotel[] = destinations.flatMap(hotelsIn);

const byId = new Map(hotels.map((hotel) => [hotel.id, hotel]));
/**
 * Any value may come in: "H100001" finds its hotel, and undefined becomes a text that matches
 * none.
 */
export const hotelById = (id: unknown): Hotel | undefined => byId.get(String(id).toLowerCase());

/** "Silom, Bangkok" */
export const regionOf = ({ district, destination }: Hotel, language: unknown): string =>
  `${inLanguage(district, language)}, ${inLanguage(destination, language)}`;

export const picturesOf = (world: World, hotel: Hotel): string[] =>
  hotel.scenes.map((scene) => pictureUrl(world, 'hotel', scene, { width: 720, height: 400 }));

type Point = { readonly lat: number; readonly long: number };
/**
 * This treats the ground as flat, which suits short distances. A degree of longitude shrinks with
 * the latitude: at 60 degrees the cosine is 0.5, so it counts 55.66 km instead of 111.32.
 */
export const kilometresBetween = (a: Point, b: Point): number =>
  111.32 * Math.hypot(a.lat - b.lat, (a.long - b.long) * Math.cos((a.lat * Math.PI) / 180));
