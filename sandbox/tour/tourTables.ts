/*
 * Builds the content tables for the tour home and the place search: banners, categories and
 * places, each made for a world and a locale. The places are drawn from the circuits once, when
 * the module loads. Where circuits share a name, the first of them supplies its scenes and region.
 * The texts and picture addresses are filled in when a table is asked for.
 */
import { picture, type Table } from '../content/table.ts';
import { languageOf, words } from '../language/Words.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { circuits } from './circuits.ts';

const banners = [
  { scene: 'snow-tours-sunset', title: words('The Alps by rail | นั่งรถไฟชมเทือกเขาแอลป์') },
  { scene: 'volcano-tours-morning', title: words('Japan in every season | ญี่ปุ่นเที่ยวได้ทุกฤดู') },
  { scene: 'fields-tours-golden', title: words('Green days in Bali | วันสบาย ๆ ที่บาหลี') },
];

/**
 * 'popular' stands last but gets order 0, ahead of the others, which count from 1. Its key is also
 * the one that popular places carry as a category.
 */
const categories = [
  { key: 'all-tour', name: words('tour-all-tour | tour-all-tour'), emoji: 'world-map' },
  { key: 'east-asia', name: words('East Asia | เอเชียตะวันออก'), emoji: 'japanese-castle' },
  { key: 'southeast-asia', name: words('Southeast Asia | อาเซียน'), emoji: 'desert-island' },
  { key: 'europe', name: words('Europe | ยุโรป'), emoji: 'castle' },
  { key: 'middle-east', name: words('Middle East | ตะวันออกกลาง'), emoji: 'mosque' },
  { key: 'popular', name: words('Popular | ยอดนิยม'), emoji: 'star' },
];

/**
 * The position sets the order in the search. An entry must equal the English name of a place, or
 * it has no effect.
 */
const popular = ['Japan', 'Seoul', 'Bali', 'Vietnam', 'Taiwan', 'Italy', 'Dubai'];

/** Every country, and the city that each circuit begins in. */
const places = [
  ...new Map(
    circuits
      .toReversed()
      .flatMap((circuit) => [circuit.country.name, ...circuit.cities.slice(0, 1)].map((name) => ({ name, circuit })))
      .map((place) => [place.name.en, place]),
  ).values(),
].toReversed();

/** What the content service holds for the tour home and the place search. */
export const tourTables: Record<string, Table> = {
  'product-banners': (world, locale) =>
    banners.map(({ scene, title }) => ({
      title: title[languageOf(locale)],
      description: '',
      pic: picture(pictureUrl(world, 'place', scene, { width: 780, height: 580 }), { hash: scene }),
    })),

  'tour-categories': (world, locale) =>
    categories.map(({ key, name, emoji }, n) => ({
      key,
      display_name: name[languageOf(locale)],
      order: key === 'popular' ? 0 : n + 1,
      image: picture(pictureUrl(world, 'emoji', emoji, { width: 64, height: 64 })),
    })),

  'tour-search-lists': (world, locale) =>
    places.map(({ name, circuit }, n) => {
      // A run of spaces or signs becomes one hyphen: 'Hong Kong' gives 'hong-kong'.
      const key = name.en.toLowerCase().replace(/\W+/g, '-');
      // Seoul gets 2, and a name outside the list gets 0. Those use popular.length + 1 + n
      // instead: with seven popular names they start from 8 and so follow them.
      const rank = popular.indexOf(name.en) + 1;
      // A country or a popular place shows the circuit's first scene and another city the second,
      // so that it does not repeat its country's.
      const scene = circuit.scenes[name === circuit.country.name || rank ? 0 : 1];
      const groups = [circuit.country.region, ...(rank ? ['popular'] : [])];
      return {
        search_key: key,
        display_name: name[languageOf(locale)],
        order: rank || popular.length + 1 + n,
        image: picture(pictureUrl(world, 'place', `${scene}-${key}`, { width: 200, height: 200 })),
        category: { data: groups.map((group) => ({ attributes: { key: group } })) },
      };
    }),
};
