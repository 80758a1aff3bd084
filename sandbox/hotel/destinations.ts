/**
 * Keeps the towns and islands of the sandbox's hotels as compact rows, and expands them once, when
 * the module loads, into `destinations`. The last field of a row is a text of districts, which
 * `districtsOf` parses; the first of them also gives the town its own position. The row's country
 * code is looked up in `countries` for the country's names. English and Thai names stay side by
 * side in the records, so the choice of language waits until `inLanguage` is asked.
 */
export interface Names {
  readonly en: string;
  readonly th: string;
}

export interface District extends Names {
  readonly lat: number;
  readonly long: number;
}

/** A town or an island with hotels. Its own position is that of its first district. */
export interface Destination extends District {
  readonly id: string;
  readonly countryCode: string;
  readonly country: Names;
  /** What its hotels look like. */
  readonly setting: 'city' | 'beach' | 'mountain';
  readonly hotelCount: number;
  /** Its price level: Bangkok's is 1. */
  readonly priceLevel: number;
  readonly districts: readonly District[];
}

const countries: Record<string, Names> = {
  TH: { en: 'Thailand', th: 'ประเทศไทย' },
  JP: { en: 'Japan', th: 'ญี่ปุ่น' },
  SG: { en: 'Singapore', th: 'สิงคโปร์' },
};

/** "Silom/สีลม/13.728/100.533, ..." */
const districtsOf = (text: string): District[] =>
  text.split(',').map((each) => {
    // Trimming drops the blanks and line breaks after a comma, so a long row may wrap. A name can
    // hold neither a comma nor a slash. "Silom/สีลม/13.727/100.533" gives the two names, then
    // 13.727 and 100.533; a number left out would become NaN.
    const [en = '', th = '', lat, long] = each.trim().split('/');
    return { en, th, lat: Number(lat), long: Number(long) };
  });

/**
 * The order must match the destructuring in `destinations`. The first four fields are all strings,
 * so the compiler would not notice two of them swapped.
 */
type Row = readonly [string, string, string, string, Destination['setting'], number, number, string];
/**
 * `as const` makes the seven leading values a tuple, so that the spread fills the places of Row
 * one by one.
 */
const rows: readonly Row[] = [
  [
    ...(['bangkok', 'Bangkok', 'กรุงเทพฯ', 'TH', 'city', 300, 1] as const),
    `Siam/สยาม/13.745/100.534, Riverside/ริมแม่น้ำ/13.724/100.514, Silom/สีลม/13.727/100.533,
     Sukhumvit/สุขุมวิท/13.737/100.561, Old Town/เกาะรัตนโกสินทร์/13.756/100.499, Ari/อารีย์/13.78/100.545,
     Thonglor/ทองหล่อ/13.731/100.582, Sathorn/สาทร/13.712/100.534, Ratchada/รัชดา/13.772/100.573,
     Chatuchak/จตุจักร/13.808/100.555, Chinatown/เยาวราช/13.741/100.509, On Nut/อ่อนนุช/13.706/100.601`,
  ],
  [
    ...(['chiang-mai', 'Chiang Mai', 'เชียงใหม่', 'TH', 'mountain', 62, 0.75] as const),
    `Old City/เมืองเก่า/18.788/98.987, Nimman/นิมมาน/18.799/98.968, Ping River/ริมปิง/18.786/99.006,
     Hang Dong/หางดง/18.742/98.952`,
  ],
  [
    ...(['phuket', 'Phuket', 'ภูเก็ต', 'TH', 'beach', 64, 1.2] as const),
    'Patong/ป่าตอง/7.896/98.302, Karon/กะรน/7.847/98.299, Kamala/กมลา/7.951/98.286, Old Town/เมืองเก่า/7.885/98.388',
  ],
  [
    ...(['koh-samui', 'Koh Samui', 'เกาะสมุย', 'TH', 'beach', 24, 1.25] as const),
    'Chaweng/เฉวง/9.531/100.058, Lamai/ละไม/9.468/100.045, Bophut/บ่อผุด/9.556/100.025',
  ],
  [
    ...(['krabi', 'Krabi', 'กระบี่', 'TH', 'beach', 20, 0.95] as const),
    'Ao Nang/อ่าวนาง/8.036/98.824, Railay/ไร่เลย์/8.012/98.84, Krabi Town/ตัวเมือง/8.063/98.916',
  ],
  [
    ...(['pattaya', 'Pattaya', 'พัทยา', 'TH', 'beach', 30, 0.85] as const),
    'Central Pattaya/พัทยากลาง/12.934/100.888, Jomtien/จอมเทียน/12.89/100.878, Naklua/นาเกลือ/12.964/100.896',
  ],
  [
    ...(['hua-hin', 'Hua Hin', 'หัวหิน', 'TH', 'beach', 14, 1.05] as const),
    'Town Beach/หาดหัวหิน/12.568/99.955, Khao Takiab/เขาตะเกียบ/12.518/99.973',
  ],
  [
    ...(['tokyo', 'Tokyo', 'โตเกียว', 'JP', 'city', 28, 1.9] as const),
    'Ginza/กินซ่า/35.672/139.765, Shinjuku/ชินจูกุ/35.694/139.703, Asakusa/อาซากุสะ/35.712/139.796',
  ],
  [
    ...(['singapore', 'Singapore', 'สิงคโปร์', 'SG', 'city', 20, 2.1] as const),
    'Bugis/บูกิส/1.3/103.855, Orchard/ออร์ชาร์ด/1.305/103.832, Chinatown/ไชน่าทาวน์/1.283/103.844',
  ],
];

export const destinations: readonly Destination[] = rows.map(
  ([id, en, th, countryCode, setting, hotelCount, priceLevel, places]) => {
    const districts = districtsOf(places);
    // The order of districts matters: Bangkok lies at 13.745, 100.534 because Siam comes first in
    // its text.
    const { lat = 0, long = 0 } = districts[0] ?? {};
    // A code that `countries` lacks gives blank names and does not stop the module from loading.
    const country = countries[countryCode] ?? { en: '', th: '' };
    return { id, en, th, lat, long, countryCode, country, setting, hotelCount, priceLevel, districts };
  },
);

/** The text in the language of a call: "TH", "th", or any other. */
export const inLanguage = (names: Names, language: unknown): string =>
  String(language).toLowerCase() === 'th' ? names.th : names.en;
