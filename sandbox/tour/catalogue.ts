/*
 * Builds every tour once, when the module loads, by combining each circuit with each of the four
 * editions. `tours` decides the order and the ids, `tour` works out the title, price and flags,
 * and `programme` lays out the days on which the title, the code and the count of meals depend.
 * Ids follow from the places in `circuits` and `editions`, so a circuit put in anywhere but at the
 * end renumbers the tours of those after it.
 */
import { chance } from '../chance.ts';
import { type Airline, airlines } from '../flight/airlines.ts';
import { type Words, words } from '../language/Words.ts';
import { type Circuit, circuits } from './circuits.ts';

export interface Day {
  readonly title: Words;
  readonly text: Words;
  /** The letters of the meals that are served, out of "BLD". */
  readonly meals: string;
}

export interface Tour {
  readonly id: number;
  readonly code: string;
  readonly circuit: Circuit;
  readonly title: Words;
  readonly description: Words;
  readonly days: readonly Day[];
  /**
   * The sum over all days: "D", "BLD" and "B" make five.
   */
  readonly meals: number;
  readonly stars: number;
  /** None: it is sold without flights only. */
  readonly airline?: Airline;
  /** The price for an adult in a twin room with the flight, out of season. */
  readonly price: number;
  /** The discount for each traveller, on departures out of season. */
  readonly discount: number;
  /** Every departure is full: its price is given on request. */
  readonly isSoldOut: boolean;
  /** It has no triple rooms. */
  readonly isPremium: boolean;
  readonly festival?: Words;
  /** The `product_tag` that coupons go by. */
  readonly tag: 'ASIA' | 'WORLD';
}

/** Every circuit is sold in four ways. */
const editions = [
  { letter: 'E', name: words('Highlights of {} | ไฮไลต์ {}'), rate: 1, stars: 3.5 },
  { letter: 'C', name: words('Classic {} | เที่ยวครบ {}'), rate: 1.16, stars: 4 },
  { letter: 'L', name: words('{} at leisure | {} สบาย ๆ มีวันอิสระ'), rate: 1.27, stars: 4.5 },
  { letter: 'P', name: words('{} in five-star style | {} พรีเมียม พักห้าดาว'), rate: 1.55, stars: 5 },
];
/**
 * Keys made of a circuit's code and an edition's letter, as `tour` joins them: "SINL" is the L
 * edition of SIN.
 */
const withoutFlights = ['SINL', 'HKGL'];
const soldOut = ['DXBP'];

/**
 * Replaces only the first "{}" in each language, so a text can hold one.
 */
const fill = (text: Words, value: Words): Words => ({
  en: text.en.replace('{}', value.en),
  th: text.th.replace('{}', value.th),
});

/**
 * Splits "title: text" at a colon with a space. Only two parts are kept, so a second such colon
 * would lose what follows it; without any, the text is empty.
 */
function day(both: Words, meals: string): Day {
  const [[titleEn = '', en = ''], [titleTh = '', th = '']] = [both.en.split(': '), both.th.split(': ')];
  return { title: { en: titleEn, th: titleTh }, text: { en, th }, meals };
}

const arrival = words(
  'Arrive in {}: Your guide meets you in the arrivals hall. Settle in at the hotel, take a first walk and get to know the group over dinner. | เดินทางถึง{}: มัคคุเทศก์รอต้อนรับที่สนามบิน เข้าที่พัก เดินเล่นรอบเมือง และทำความรู้จักกันในมื้อค่ำ',
);
const freeDay = words(
  'A free day in {}: Sleep late, shop or explore on your own. Your guide is glad to help with tickets and tables. | อิสระเต็มวันใน{}: พักผ่อน ช้อปปิ้ง หรือเที่ยวตามอัธยาศัย มัคคุเทศก์ยินดีช่วยจองบัตรและร้านอาหาร',
);
const departure = words(
  'Farewell to {}: There is time for last souvenirs before the coach leaves for the airport. | อำลา{}: เลือกซื้อของฝากก่อนเดินทางสู่สนามบิน พร้อมความประทับใจ',
);

/**
 * Arrival, one day for each sight, and departure. Edition E drops the last sight and L adds a free
 * day, so four sights make 5 days in E, 6 in C and P, and 7 in L. Dinner is served on every sight
 * day in P, and otherwise on the first, third and so on.
 */
function programme({ cities, sights }: Circuit, letter: string): Day[] {
  const [city = words('')] = cities;
  return [
    day(fill(arrival, city), 'D'),
    ...(letter === 'E' ? sights.slice(0, -1) : sights).map((sight, n) =>
      day(sight, letter === 'P' || n % 2 === 0 ? 'BLD' : 'BL'),
    ),
    ...(letter === 'L' ? [day(fill(freeDay, city), 'B')] : []),
    day(fill(departure, city), 'B'),
  ];
}

function tour(circuit: Circuit, edition: (typeof editions)[number], turn: number, id: number): Tour {
  const { letter, stars } = edition;
  const key = circuit.code + letter;
  const days = programme(circuit, letter);
  // Edition E names only the first two cities; an undefined end keeps them all.
  const cities = circuit.cities.slice(0, letter === 'E' ? 2 : undefined);
  const places = {
    en: new Intl.ListFormat('en-GB').format(cities.map(({ en }) => en)),
    th: cities.map(({ th }) => th).join(' '),
  };
  const name = fill(edition.name, places);
  // Leaves out arrival and departure. The free day of edition L stays in.
  const sights = days.slice(1, -1).map(({ title }) => title);
  // Wraps around the circuit's airlines: turn 3 with two of them takes the second.
  const airlineCode = circuit.airlines[turn % circuit.airlines.length];
  // Makes every price end in 900. A circuit at 30,000 with rate 1.16 gives 34,800; with 100 added
  // it rounds to 35,000, and taking 100 off leaves 34,900.
  const price = Math.round((circuit.price * edition.rate + 100) / 1000) * 1000 - 100;
  // Tours without flights and TYOE are discounted in any case, other E editions never, and the
  // rest if their chance is below 0.4. The discount is 3,000 for prices above 40,000 and 1,000
  // otherwise.
  const isDiscounted = withoutFlights.includes(key) || key === 'TYOE' || (letter !== 'E' && chance(key) < 0.4);
  return {
    id,
    code: `${key}${days.length}`,
    circuit,
    title: {
      en: `${name.en}, ${days.length} days`,
      th: `${name.th} ${days.length} วัน ${days.length - 1} คืน`,
    },
    description: { en: sights.map(({ en }) => en).join(' · '), th: sights.map(({ th }) => th).join(' · ') },
    days,
    meals: days.reduce((sum, { meals }) => sum + meals.length, 0),
    stars,
    airline: withoutFlights.includes(key) ? undefined : airlines.find(({ code }) => code === airlineCode),
    price,
    discount: isDiscounted ? (price > 40000 ? 3000 : 1000) : 0,
    isSoldOut: soldOut.includes(key),
    isPremium: letter === 'P',
    festival: chance(`${key} festival`) < 0.3 ? words('Long weekends | วันหยุดยาว') : undefined,
    tag: circuit.country.region.endsWith('asia') ? 'ASIA' : 'WORLD',
  };
}

/** The tours in the order of the list: every page mixes countries, editions and airlines. */
export const tours: readonly Tour[] = editions.flatMap((_, round) =>
  circuits.flatMap((circuit, n) => {
    // Shifts the edition by one for each circuit and round: round 0 goes E, C, L, P and round 1
    // starts at C. Over the four rounds each circuit meets each edition once.
    const turn = (round + n) % editions.length;
    const edition = editions[turn];
    // The id depends on circuit and edition, not on the round: the third circuit (n = 2) in
    // edition C (turn 1) gets 1001 + 8 + 1 = 1010. The empty list vanishes in `flatMap`.
    return edition ? tour(circuit, edition, turn, 1001 + n * editions.length + turn) : [];
  }),
);

/**
 * Compares as text, so 1010 and "1010" find the same tour; an unknown id gives undefined.
 */
export const findTour = (id: unknown): Tour | undefined => tours.find((each) => String(each.id) === String(id));
