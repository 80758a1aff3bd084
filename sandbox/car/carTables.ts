/*
 * Builds the car-rental rows of the content service: suggested places, pictures of roads and
 * promotion banners. Each table is a function of the world and the locale, so words and picture
 * addresses are made when a table is asked for. The places come from the same list that the search
 * uses.
 */
import { picture, type Table } from '../content/table.ts';
import { say } from '../language/say.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { placeRecord, places } from './places.ts';

const roads = [
  { scene: 'mountains-pass-golden', shape: 'suv', color: 'e2504c', title: ['Into the hills', 'ขึ้นดอย'] },
  { scene: 'beach-coast-day', shape: 'compact', color: 'f2b632', title: ['Along the coast', 'เลียบทะเล'] },
  { scene: 'fields-valley', shape: 'sedan', color: '3f7fe0', title: ['Through the fields', 'ผ่านทุ่งนา'] },
] as const;

/**
 * A coupon's code stands both in `code` and within the words of both languages, so a change has to
 * be made in each.
 */
const banners = [
  {
    code: 'DRIVE200',
    scene: 'mountains-lake',
    title: ['฿200 off a car', 'ลด 200 บาท เมื่อเช่ารถ'],
    text: ['Code DRIVE200', 'รหัส DRIVE200'],
  },
  {
    code: 'DRIVE10',
    scene: 'beach-road-golden',
    title: ['10% off', 'ลด 10%'],
    text: ['Rentals of ฿2,500 or more, code DRIVE10', 'เช่ารถขั้นต่ำ 2,500 บาท รหัส DRIVE10'],
  },
] as const;

/** What the content service holds of car rental. */
export const carTables: Record<string, Table> = {
  'car-rental-suggestions': (world, locale) =>
    places.flatMap((place) => {
      // A place without a scene has no picture to show and gets no tile; `flatMap` drops the empty
      // list.
      if (!place.scene) return [];
      // `value` keeps the full record, while the tile's title loses the word for airport: "Chiang
      // Mai Airport" would become "Chiang Mai". An airport's key serves as its subtitle, other
      // places show their address.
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
  'promotion-banners': (world, locale) =>
    banners.map(({ code, scene, title, text }) => {
      // The words go into the picture's address as well, so each language has a banner of its own.
      const texts = { title: say(title, locale), text: say(text, locale) };
      return {
        key: code.toLowerCase(),
        type: 'car',
        deeplink: `${world.origin}/pages/coupons/${locale}`,
        image: picture(pictureUrl(world, 'banner', scene, { width: 716, height: 358, ...texts })),
      };
    }),
};
