import { countries } from '../geography/countries.ts';
import { say, type WordPair } from '../language/say.ts';
import type { Activity, Package } from './catalogue.ts';

/** The five prices that go with a list price, in whole baht. */
function amounts(list: number) {
  const [guest, member] = [Math.round(list * 0.9), Math.round(list * 0.8)];
  return {
    sellingDashPrice: list,
    sellingNotLoginPrice: guest,
    sellingLoginPrice: member,
    // A guest's tag shows what members pay, a member's what is saved.
    sellingGetNowPrice: member,
    sellingSavePrice: list - member,
  };
}

export type Amounts = ReturnType<typeof amounts>;

export const sellingPrice = (prices: Amounts, isMember: boolean): number =>
  isMember ? prices.sellingLoginPrice : prices.sellingNotLoginPrice;

const adult = { paxType: 'ADULT', ageFrom: 12, ageTo: 99, share: 1 };
const child = { paxType: 'CHILD', ageFrom: 3, ageTo: 11, share: 0.6 };
const senior = { paxType: 'SENIOR_CITIZEN', ageFrom: 60, ageTo: 99, share: 0.7 };
const infant = { paxType: 'INFANT', ageFrom: 0, ageTo: 2, share: 0 };

function visitorsOf(activity: Activity) {
  if (activity.has('adultsOnly')) return [{ ...adult, ageFrom: 18 }];
  return activity.has('allAges') ? [{ ...adult, ageTo: 59 }, child, senior, infant] : [adult, child];
}

type Market = { code: string; name: WordPair; share: number; nationalities: readonly string[] };

const markets: readonly Market[] = [
  { code: 'TH', name: ['Thai nationals', 'คนไทย'], share: 0.5, nationalities: ['TH'] },
  {
    code: 'FOREIGN',
    name: ['Visitors from abroad', 'ชาวต่างชาติ'],
    share: 1,
    nationalities: countries.map(({ code }) => code).filter((code) => code !== 'TH'),
  },
];

const marketsOf = ({ activity }: Package) => (activity.has('byMarket') ? markets : []);
const targetOf = ({ code, name }: Market, lang: unknown) => ({ code, name: say(name, lang) });

export const requiredTargets = (pack: Package, lang?: unknown) =>
  marketsOf(pack).map((market) => targetOf(market, lang));

/** The nationalities that may buy at each market's prices. */
export const targetMarkets = (pack: Package) =>
  marketsOf(pack).map(({ code, nationalities }) => ({
    code,
    nationalities: countries
      .filter((each) => nationalities.includes(each.code))
      .map((each) => ({ code: each.code, name: each.en })),
  }));

const isWeekend = (day: string) => new Date(`${day}T00:00:00Z`).getUTCDay() % 6 === 0;

/**
 * What each kind of visitor pays for a package on a day: every price of the service is made here. Without a day, the
 * prices of a weekday, which are the lowest.
 */
export function priceRows(pack: Package, day?: string, lang?: unknown) {
  const { activity } = pack;
  const full = activity.listPrice * pack.factor * (day && isWeekend(day) && !activity.has('flat') ? 1.1 : 1);
  const groups = activity.has('byMarket') ? markets : [undefined];
  return groups.flatMap((market) =>
    visitorsOf(activity).map(({ paxType, ageFrom, ageTo, share }) => {
      const paxId = [paxType, market?.code].filter(Boolean).join('-').toLowerCase();
      return {
        paxType,
        ...amounts(Math.round((full * share * (market?.share ?? 1)) / 10) * 10),
        minPurchaseQty: activity.has('forTwo') && pack === activity.packages[1] ? 2 : 0,
        ...(market && { requiredTarget: targetOf(market, lang) }),
        amountDetails: { paxId, priceId: `${pack.id}-${paxId}`, paxType, ageFrom, ageTo },
      };
    }),
  );
}

export type PriceRow = ReturnType<typeof priceRows>[number];

/** The five prices of a row, without the rest of it. */
export const amountsOf = (row: Amounts): Amounts => amounts(row.sellingDashPrice);

/** The lowest price of an adult: of a package on a day, or on any day. Its row is the first. */
export const packageFrom = (pack: Package, day?: string): Amounts => amountsOf(priceRows(pack, day)[0] ?? amounts(0));

/** What the activity's card says. One that is sold out still says what it cost. */
export function activityFrom(activity: Activity): Amounts {
  const [cheapest] = activity.packages;
  return cheapest ? packageFrom(cheapest) : amounts(activity.listPrice);
}
