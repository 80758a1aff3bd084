import { picture, type Table } from '../content/table.ts';
import { say } from '../language/say.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { placeRecord, places } from './places.ts';

const roads = [
  { scene: 'mountains-pass-golden', shape: 'suv', color: 'e2504c', title: ['Into the hills', 'ขึ้นดอย'] },
  { scene: 'beach-coast-day', shape: 'compact', color: 'f2b632', title: ['Along the coast', 'เลียบทะเล'] },
  { scene: 'fields-valley', shape: 'sedan', color: '3f7fe0', title: ['Through the fields', 'ผ่านทุ่งนา'] },
] as const;

/** Asked for without a language. */
const banners = [
  { key: 'drive200', scene: 'mountains-lake', title: '฿200 off a car', text: 'Code DRIVE200' },
  { key: 'drive10', scene: 'beach-road-golden', title: '10% off long drives', text: 'Code DRIVE10' },
];

/** What the content service holds of car rental. */
export const carTables: Record<string, Table> = {
  'car-rental-suggestions': (world, locale) =>
    places.flatMap((place) => {
      if (!place.scene) return [];
      const value = placeRecord(place, locale);
      return {
        // A tile has room for one word or two.
        title: value.title.replace(/ Airport$|^สนามบิน/, ''),
        subtitle: place.type === 'airport' ? place.key : value.address,
        type: place.type,
        value,
        image: picture(pictureUrl(world, 'place', place.scene, { width: 200, height: 200 })),
      };
    }),
  'car-ads-galleries': (world, locale) =>
    roads.map(({ scene, shape, color, title }) => ({
      title: say(title, locale),
      description: '',
      pic: picture(pictureUrl(world, 'road', scene, { width: 390, height: 270, shape, color }), { hash: scene }),
    })),
  'promotion-banners': (world) =>
    banners.map(({ key, scene, title, text }) => ({
      key,
      type: 'car',
      deeplink: `${world.origin}/pages/coupons`,
      image: picture(pictureUrl(world, 'banner', scene, { width: 716, height: 358, title, text })),
    })),
};
