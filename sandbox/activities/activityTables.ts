/*
 * Builds the content of the activities' main screen from the same catalogue that search and detail
 * read, so names, prices and pictures follow it. Each table is a function of the world, and mostly
 * of the locale, that returns plain rows. Where rows have an order, it counts from 1 in the order
 * of the source list, and categories come eight to a page, so the ninth opens page 2. Deep links
 * lead on from the rows: to a search from categories, promotions and destinations, to a detail
 * from populars.
 */
import { picture, type Table } from '../content/table.ts';
import { say, type WordPair } from '../language/say.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { pictureOf } from './activityRecords.ts';
import { categories, categoryKey } from './catalogue/categories.ts';
import { thailand, towns } from './catalogue/towns.ts';
import { findActivity } from './catalogue.ts';
import { activityFrom } from './prices.ts';

/**
 * URLSearchParams does the encoding, which Thai town names need: a space becomes a plus sign and
 * other letters become percent codes.
 */
const searchLink = (keyword: string) => `vovazuzodizov:///activities/search?${new URLSearchParams({ keyword })}`;
/**
 * The id goes in unencoded, so ids must keep to characters that a link can hold, as the lower-case
 * words and hyphens in populars do.
 */
const detailLink = (id: string) => `vovazuzodizov:///activities/detail?id=${id}`;

/**
 * A category here should be a key of categories, since it becomes the keyword of the banner's
 * link; it is typed as a plain string, so the compiler will not notice a misspelt one. Title and
 * text are handed to the picture's address in the reader's language. The 40% is only text and does
 * not follow a change of the children's prices.
 */
const promotions: readonly { scene: string; title: WordPair; text: WordPair; category: string }[] = [
  {
    scene: 'islands-noon',
    title: ['Out on the water', 'ออกทะเลกัน'],
    text: ['Islands, canals and cruises', 'เกาะ คลอง และเรือสำราญ'],
    category: 'cruises',
  },
  {
    scene: 'city-night',
    title: ['After dark', 'ค่ำนี้ไปไหนดี'],
    text: ['Shows and evenings out', 'โชว์และกิจกรรมยามค่ำ'],
    category: 'shows',
  },
  {
    scene: 'fields-morning',
    title: ['Family days', 'วันของครอบครัว'],
    text: ['Children pay 40% less', 'เด็กลด 40%'],
    category: 'family',
  },
];

/**
 * Ids from the catalogue, in the order in which they are shown. The table hands findActivity
 * straight to map, which also passes the index and the list, so that function must not gain a
 * second parameter without a change there.
 */
const populars = [
  ...['river-dinner-cruise', 'phi-phi-speedboat', 'elephant-sanctuary', 'ayutthaya-day-trip', 'four-islands'],
  ...['fuji-lakes', 'cloud-gardens', 'ubud-terraces', 'kyoto-nara', 'hanok-village'],
];

/** The content of the activities' main screen. */
export const activityTables: Record<string, Table> = {
  'activities-galleries': (world) =>
    ['islands-morning', 'temple-golden', 'mountains-sunset'].map((scene) => ({
      title: scene,
      description: '',
      pic: picture(pictureUrl(world, 'place', scene, { width: 780, height: 580 }), { hash: scene }),
    })),

  'activities-categories': (world, locale) =>
    Object.entries(categories).map(([category, { name, emoji }], place) => ({
      key: categoryKey(category),
      title: say(name, locale),
      value: say(name, locale),
      deeplink_url: searchLink(categoryKey(category)),
      visible: true,
      disable: false,
      order: place + 1,
      page: Math.floor(place / 8) + 1,
      icon: picture(pictureUrl(world, 'emoji', emoji, { width: 48, height: 48 })),
    })),

  'activities-promotions': (world, locale) =>
    promotions.map(({ scene, title, text, category }, place) => ({
      banner: picture(
        pictureUrl(world, 'banner', scene, {
          width: 640,
          height: 240,
          title: say(title, locale),
          text: say(text, locale),
        }),
      ),
      deeplink_url: searchLink(categoryKey(category)),
      order: place + 1,
      publishedAt: '2025-01-01T00:00:00.000Z',
    })),

  'activities-destinations': (world, locale) =>
    Object.entries(towns).map(([id, { name, country, scene }], place) => ({
      title: say(name, locale),
      subtitle: say(country, locale),
      value: say(name, locale),
      isSuggestion: place < 6,
      order: place + 1,
      deeplink_url: searchLink(say(name, locale)),
      pic: picture(pictureUrl(world, 'place', `${scene}-${id}`, { width: 189, height: 189 })),
    })),

  'activities-populars': (world, locale) =>
    populars.map(findActivity).map((activity) => ({
      title: say(activity.name, locale),
      location: say(activity.town.name, locale),
      type: activity.town.country === thailand ? 'Domestic' : 'International',
      selling_price: activityFrom(activity).sellingNotLoginPrice,
      net_price: activityFrom(activity).sellingDashPrice,
      deeplink_url: detailLink(activity.id),
      image: picture(pictureOf(world, activity, 0, 340, 260)),
    })),
};
