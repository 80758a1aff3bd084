/*
 * Holds the fixed tables of the car rental (types, models, companies, terms and add-ons) and turns
 * their rows into what replies show: facilities, picture addresses and the address of the terms.
 * The types come first, because the models point at the very same type objects, and later checks
 * compare them with `===`. offers.ts then pairs a model with the companies to make offers and
 * prices. Positions carry meaning: an offer's key holds a model's index, and the samples pick
 * models by index, so moving a row changes what those numbers stand for.
 */
import type { WordPair } from '../language/say.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';

/** `key` also names the shape of its drawing. */
export const carTypes = [
  { key: 'compact', title: ['Compact', 'รถเล็ก'], seats: 4, bags: 1, color: 'f2b632' },
  { key: 'sedan', title: ['Saloon', 'รถเก๋ง'], seats: 5, bags: 2, color: '3f7fe0' },
  { key: 'suv', title: ['SUV', 'เอสยูวี'], seats: 7, bags: 3, color: '2f8f7a' },
  { key: 'pickup', title: ['Pick-up truck', 'รถกระบะ'], seats: 4, bags: 4, color: 'd9613c' },
  { key: 'van', title: ['Van', 'รถตู้'], seats: 9, bags: 5, color: 'b9c3cf' },
  { key: 'luxury', title: ['Premium', 'รถหรู'], seats: 4, bags: 2, color: '2b3550' },
] as const;

/**
 * Taken from the table itself, so `key` is a union of the six literal keys and a new row widens it
 * without a second edit.
 */
export type CarType = (typeof carTypes)[number];
/**
 * The names follow the order of the rows above. If two rows are swapped there, they must be
 * swapped here too, or `pickup` would silently stand for another type.
 */
const [compact, sedan, suv, pickup, van, luxury] = carTypes;

/**
 * Models are compared by identity when a key is made, so pass on the objects from `models` and not
 * copies of them: `indexOf` gives -1 for a copy.
 */
export interface Model {
  readonly name: string;
  readonly type: CarType;
  /** What a member pays a day at the cheapest company. */
  readonly rate: number;
  readonly color: string;
}

/**
 * Add new rows at the end to keep the indexes of the others: 5 is the Kaiyo Lumen, 13 the Orvia
 * Trailo. The rate also decides the guests' price in `pricesOf`: one that leaves 20 when divided
 * by 70 costs guests and members the same, as 790 does (11 × 70 + 20), while other guests pay
 * about 6% more.
 */
const rows: readonly (readonly [CarType, string, number, string])[] = [
  [compact, 'Orvia Pip', 790, 'f2b632'],
  [compact, 'Tessano Mio', 830, 'e2504c'],
  [compact, 'Kaiyo Finch', 860, '4db6d6'],
  [compact, 'Belmar Dot', 890, 'eef1f5'],
  [compact, 'Orvia Pip Plus', 940, '7bbf5a'],
  [sedan, 'Kaiyo Lumen', 1050, '3f7fe0'],
  [sedan, 'Tessano Aria', 1120, 'b9c3cf'],
  [sedan, 'Belmar Corsa Vita', 1200, 'a8323f'],
  [sedan, 'Orvia Sela', 1260, 'eef1f5'],
  [sedan, 'Kaiyo Lumen Hybrid', 1390, '2f8f7a'],
  [pickup, 'Dunmoor Ox', 1300, 'd9613c'],
  [pickup, 'Kaiyo Haul', 1420, '59657a'],
  [pickup, 'Dunmoor Ox 4x4', 1650, '2f5fa8'],
  [suv, 'Orvia Trailo', 1550, '2f8f7a'],
  [suv, 'Tessano Monte', 1690, 'eef1f5'],
  [suv, 'Belmar Ridgeway', 1850, '8a5a3c'],
  [suv, 'Dunmoor Summit', 2100, '2b3550'],
  [suv, 'Kaiyo Tern Electric', 2300, '4db6d6'],
  [van, 'Kaiyo Convoy', 2200, 'b9c3cf'],
  [van, 'Belmar Famiglia', 2450, 'eef1f5'],
  [van, 'Dunmoor Grandway', 2900, '2b3550'],
  [luxury, 'Valdren S4', 3400, '2b3550'],
  [luxury, 'Valdren Coast', 3900, 'c4303c'],
  [luxury, 'Tessano Regale', 4500, 'd8c9a8'],
];

/**
 * Keeps the order of the rows, so a model's index here is its row number counted from 0.
 */
export const models: readonly Model[] = rows.map(([type, name, rate, color]) => ({ type, name, rate, color }));

/**
 * `range` is compared with a number from 0 up to but not including 1, so 1 means every model and 0
 * would mean none. `counters` is the upper bound for a counter's number, which starts at 0: with 3
 * counters, 0, 1 and 2 are valid.
 */
export interface Company {
  readonly code: string;
  readonly name: string;
  readonly color: string;
  /** Times a model's rate. */
  readonly factor: number;
  /** The number of its counters at each place. */
  readonly counters: number;
  /** What share of the models it has. */
  readonly range: number;
  readonly sellsAddOns: boolean;
}

/**
 * Sorted by factor, because `offersOf` only filters this list and relies on its order to give the
 * cheapest first. For a rate of 790 at counter 0 with no one-way fee, the rounded day prices are
 * 790, 820, 850 and 880.
 */
export const companies: readonly Company[] = [
  { code: 'TARN', name: 'Tarnway', color: '1f6fe0', factor: 1, counters: 1, range: 1, sellsAddOns: true },
  { code: 'LAMD', name: 'Lamduan Drive', color: 'c2417a', factor: 1.04, counters: 3, range: 0.7, sellsAddOns: true },
  { code: 'KITE', name: 'Kitewheel', color: '0d8a72', factor: 1.07, counters: 1, range: 0.5, sellsAddOns: false },
  { code: 'MOTO', name: 'Motoria Hire', color: 'd2582a', factor: 1.12, counters: 2, range: 0.4, sellsAddOns: true },
];

export const shortTerms: readonly WordPair[] = [
  ['Unlimited kilometres', 'ไม่จำกัดระยะทาง'],
  ['Basic insurance included', 'รวมประกันภัยพื้นฐาน'],
  ['Free cancellation until pick-up', 'ยกเลิกฟรีก่อนรับรถ'],
  ['Full tank out, full tank back', 'รับรถและคืนรถน้ำมันเต็มถัง'],
];

/**
 * `list` says which of the two groups an add-on belongs to; `inList` fills it in, so the rows
 * don't repeat it.
 */
export interface AddOn {
  readonly key: string;
  readonly list: 'coverages' | 'equipments';
  readonly title: WordPair;
  readonly description: WordPair;
  /** One unit for the whole rental. */
  readonly amount: number;
}

/**
 * The tuples are read by position: key, amount, title, description. The two word pairs have the
 * same type, so swapping them would still compile.
 */
const inList = (list: AddOn['list'], entries: readonly (readonly [string, number, WordPair, WordPair])[]): AddOn[] =>
  entries.map(([key, amount, title, description]) => ({ key, list, amount, title, description }));

/**
 * The order matters to the sample bookings, which take add-ons from the front: one gives CDW, two
 * give CDW and PAI.
 */
export const addOns: readonly AddOn[] = [
  ...inList('coverages', [
    [
      'CDW',
      450,
      ['Collision damage waiver', 'ประกันความเสียหายจากการชน'],
      ['No excess after an accident', 'ไม่ต้องจ่ายค่าเสียหายส่วนแรก'],
    ],
    [
      'PAI',
      250,
      ['Personal accident insurance', 'ประกันอุบัติเหตุส่วนบุคคล'],
      ['For the driver and all passengers', 'คุ้มครองผู้ขับขี่และผู้โดยสาร'],
    ],
    [
      'TPW',
      300,
      ['Theft protection', 'ประกันการโจรกรรม'],
      ['If the car is stolen or broken into', 'คุ้มครองเมื่อรถสูญหายหรือถูกงัด'],
    ],
  ]),
  ...inList('equipments', [
    ['CSI', 200, ['Baby seat', 'เบาะนั่งทารก'], ['Up to 13 kg', 'น้ำหนักไม่เกิน 13 กก.']],
    ['CSB', 200, ['Child seat', 'เบาะนั่งเด็ก'], ['9 to 18 kg', 'น้ำหนัก 9 ถึง 18 กก.']],
    ['CST', 150, ['Booster seat', 'เบาะเสริมสำหรับเด็ก'], ['15 to 36 kg', 'น้ำหนัก 15 ถึง 36 กก.']],
    ['ADD', 300, ['Additional driver', 'ผู้ขับขี่เพิ่มเติม'], ['', '']],
    ['NVS', 250, ['Navigation', 'ระบบนำทาง'], ['In English and Thai', 'ภาษาไทยและอังกฤษ']],
  ]),
];

export function facilitiesOf({ type, name }: Model) {
  // Only pick-ups can be manual, and "4x4" in the name makes one automatic: the Dunmoor Ox is
  // manual, the Dunmoor Ox 4x4 is not. Renaming a model can therefore change its gearbox.
  const isManual = type === pickup && !name.includes('4x4');
  // The entries keep the order written here. The transmission is part of the key and not of the
  // value, and a compact leaves out `usb`, so it has six facilities where the other types have
  // seven.
  return Object.entries({
    seat: type.seats,
    [`transmission.${isManual ? 'manual' : 'automatic'}`]: '',
    largeBag: type.bags,
    door: type === suv || type === compact ? 5 : 4,
    air: '',
    smallBag: 2,
    ...(type === compact ? {} : { usb: '' }),
  }).map(([facility, value]) => ({ key: `car.type.${facility}`, keyShort: `car.type.${facility}.short`, value }));
}

/**
 * The colour is passed separately from the shape, so models of one type share a drawing and differ
 * in paint.
 */
export const carPicture = (world: World, shape: CarType['key'], color: string, width = 600, height = 200) =>
  pictureUrl(world, 'car', shape, { width, height, color });

/**
 * The company's name, not its code, is what the picture is asked for, so a new name also changes
 * the logo's address.
 */
export const logoOf = (world: World, { name, color }: Company) =>
  pictureUrl(world, 'carCompany', name, { width: 130, height: 66, color });

/**
 * Any language but exactly 'th' leads to the English page, so a missing or unknown one still gives
 * a complete address.
 */
export const termsAddress = (world: World, { code }: Company, lang: unknown) =>
  `${world.origin}/carrentals/terms/${code}/${lang === 'th' ? 'th' : 'en'}`;
