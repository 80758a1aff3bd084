/*
 * Finds the activities that fit a search and works out the filter options to offer with them.
 * findActivities gathers the conditions by type, tests them through meets, narrows by location and
 * sorts last. filterOptions runs the same search without the chosen categories and derives its
 * counts, places and price bounds from the result. Options and conditions share the same label
 * keys, so a value offered here can be sent back as it is.
 */
import { say } from '../language/say.ts';
import { categories, categoryKey } from './catalogue/categories.ts';
import { type Activity, activities } from './catalogue.ts';
import { activityFrom, sellingPrice } from './prices.ts';

type Item = { readonly type?: string; readonly value?: string | number };

export interface Criteria {
  /**
   * Not applied here: findActivities returns the whole list.
   */
  readonly pagination?: { readonly itemsPerPage?: number; readonly page?: number };
  readonly sort?: Item;
  readonly location?: { readonly latitude: number; readonly longitude: number };
  readonly filters?: readonly { readonly searchFilterItems?: readonly Item[] }[];
}

/** A ticket without hours is good all day. */
const hoursOf = ({ kind }: Activity) => kind.offers[0]?.hours || 24;
/**
 * The price on the activity's card, for a member or a guest, so filters and sorting agree with
 * what is shown.
 */
const priceOf = (activity: Activity, isMember: boolean) => sellingPrice(activityFrom(activity), isMember);

/** The durations to filter by, by label key: each lasts more hours than the first number, and at most the second. */
const durations: Record<string, readonly [number, number]> = {
  'activities.filter.duration.short': [0, 2],
  'activities.filter.duration.half.day': [2, 5],
  'activities.filter.duration.full.day': [5, 24],
};

/** The orders to sort by, by label key: each gives the value that the list rises by. */
const sorts: Record<string, (activity: Activity, isMember: boolean) => number> = {
  'activities.filter.sort.popular': (activity) => activities.indexOf(activity),
  'activities.filter.sort.price.low': priceOf,
  'activities.filter.sort.price.high': (activity, isMember) => -priceOf(activity, isMember),
};

const isIn = (activity: Activity, key: string) =>
  ['all', ...activity.categories].some((each) => categoryKey(each) === key);

/**
 * Case and outer spaces are ignored, and a blank text matches.
 */
export const holdsText = (texts: readonly string[], text: string): boolean =>
  texts.some((each) => each.toLowerCase().includes(text.trim().toLowerCase()));

function meets(activity: Activity, { type, value }: Item, isMember: boolean): boolean {
  const { name, town } = activity;
  const text = String(value);
  // A three-hour walk is over 2 and at most 5, so it is a half day. An unknown label leaves 0 and
  // 0, which no length can satisfy.
  const [above = 0, upTo = 0] = (Object.hasOwn(durations, text) && durations[text]) || [];
  if (type === 'keyword') return isIn(activity, text) || holdsText([...name, ...town.name, ...town.country], text);
  if (type === 'category') return isIn(activity, text);
  // The whole name must match, in either language, unlike the keyword's partial match.
  if (type === 'place') return town.name.includes(text);
  if (type === 'priceFrom') return priceOf(activity, isMember) >= Number(value);
  if (type === 'priceTo') return priceOf(activity, isMember) <= Number(value);
  return type === 'duration' && hoursOf(activity) > above && hoursOf(activity) <= upTo;
}

const NEAR_DEGREES = 1.5;

/** The activities around the one nearest to the point, so that there are some wherever it lies. */
function around(list: readonly Activity[], point: NonNullable<Criteria['location']>): Activity[] {
  // Measured in plain degrees, which is enough for ranking but is not a distance in kilometres.
  const distance = ({ latitude, longitude }: Activity) =>
    Math.hypot(latitude - point.latitude, longitude - point.longitude);
  // Taken over the whole catalogue, so filters do not move the area. If the nearest lies 0.2
  // degrees away, matches up to 1.7 are kept, and there may be none.
  const nearest = Math.min(...activities.map(distance));
  return list.filter((each) => distance(each) <= nearest + NEAR_DEGREES).sort((a, b) => distance(a) - distance(b));
}

/** However they are grouped, conditions of one type are alternatives, and every type must hold. */
export function findActivities(
  { filters = [], location, sort }: Criteria,
  isMember: boolean,
  ignored: readonly string[] = [],
): Activity[] {
  const items = filters
    .flatMap((group) => group.searchFilterItems ?? [])
    .filter(({ type = '' }) => !ignored.includes(type));
  // Two categories and one place make two groups: either category will do, but the place must hold
  // as well.
  const byType = [...Map.groupBy(items, ({ type }) => type).values()];
  const matching = activities.filter((each) => byType.every((any) => any.some((item) => meets(each, item, isMember))));
  const found = location ? around(matching, location) : matching;
  // Without a known sort the list stays in order of popularity, or of distance when a location is
  // given. A known sort replaces that order, and ties keep it.
  const [, rank] = Object.entries(sorts).find(([key]) => key === sort?.value) ?? [];
  // Sorting in place is harmless to the catalogue, since filter has already made a new array.
  return rank ? found.sort((a, b) => rank(a, isMember) - rank(b, isMember)) : found;
}

/** The counts leave the chosen categories out, or the other chips would vanish. */
export function filterOptions(criteria: Criteria, isMember: boolean, lang: unknown) {
  const found = findActivities(criteria, isMember, ['category']);
  const prices = found.map((activity) => priceOf(activity, isMember));
  // The label key or place name serves as both title and value, which is the form that meets
  // compares.
  const option = (type: string) => (title: string) => ({ title, value: { type, value: title } });
  const bound = (end: string, value: number) => ({
    title: `activities.filter.price_range.title_${end}`,
    value: { value },
  });
  const counted = Object.keys(categories)
    .filter((category) => category !== 'all')
    .map(categoryKey)
    .map((key) => ({ ...option('category')(key), total: found.filter((activity) => isIn(activity, key)).length }));
  // The set removes repeated towns, as activities in one town hold the same object.
  const countries = Map.groupBy(new Set(found.map(({ town }) => town)), ({ country }) => say(country, lang));
  return {
    categories: [{ title: 'activities.filter.category.title', data: counted.filter(({ total }) => total > 0) }],
    places: [...countries].map(([title, places]) => ({
      title,
      data: places.map(({ name }) => option('place')(say(name, lang))),
    })),
    prices: prices.length
      ? [{ title: 'price', data: [bound('from', Math.min(...prices)), bound('to', Math.max(...prices))] }]
      : [],
    sorts: [{ title: 'sort', data: Object.keys(sorts).map(option('sort')) }],
    durations: [{ title: 'duration', data: Object.keys(durations).map(option('duration')) }],
  };
}
