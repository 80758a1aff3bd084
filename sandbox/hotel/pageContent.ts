/*
 * Supplies the icons and the promotion that the hotel pages take from the content service. The
 * icons are plain rows of key, kind, glyph, width and height, most of them made by `icons` from a
 * shared prefix. The promotion is built on demand, because its banners need the world to make
 * their addresses.
 */
import { pictures, type Row } from '../content/table.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';

// What the content service holds for the hotels' pages.

const icons = (prefix: string, glyphs: Record<string, string>) =>
  Object.entries(glyphs).map(([id, glyph]) => [`${prefix}${id}`, 'icon', glyph, 24, 24] as const);

/**
 * `icons` joins prefix and id as they stand, so a prefix has to end with its dot:
 * "hotel.facilities.images.id." and "wifi" make one key.
 */
export const hotelPageImages = [
  ['hotel.PROPERTY.FACILITY.GENERAL.SHA_PLUS', 'icon', 'shield-check', 32, 32] as const,
  // Without this picture a rate's terms would have a check mark.
  ['hotel.tag.cancellation.non.refundable.card', 'icon', 'close-circle', 24, 24] as const,
  ...icons('hotel.facilities.images.id.', {
    wifi: 'wifi',
    pool: 'pool',
    restaurant: 'silverware-fork-knife',
    parking: 'parking',
    fitness: 'dumbbell',
    spa: 'spa-outline',
    shuttle: 'van-passenger',
    pets: 'paw-outline',
  }),
  ...icons('hotel.facilities.category.images.id.', {
    general: 'room-service-outline',
    food: 'silverware-fork-knife',
    leisure: 'pool',
    transport: 'car-outline',
  }),
  ...icons('hotel.staycation.facilities.images.id.', {
    food: 'food-variant',
    pool: 'umbrella-beach-outline',
    spa: 'spa-outline',
  }),
  ...icons('hotel.cleanlinessInfo.facilities.images.id.', { rooms: 'spray-bottle', safety: 'shield-plus-outline' }),
  ...icons('hotel.nearbyTransportation.images.type.', { rail: 'train', pier: 'ferry', air: 'airplane' }),
];

/**
 * `en` and `th` are read by position: the title first, then the text. The ids are written by hand
 * and not checked against the catalogue here.
 */
const offers = [
  {
    hotelId: 'h100001',
    scene: 'islands-golden',
    en: ['Slow days on Samui', 'A pool by the beach'],
    th: ['พักใจที่เกาะสมุย', 'สระว่ายน้ำริมหาด'],
  },
  {
    hotelId: 'h100003',
    scene: 'mountains-mist',
    en: ['Wake above the mist', 'A lodge in Chiang Mai'],
    th: ['ตื่นมาเจอทะเลหมอก', 'ที่พักกลางเขาเชียงใหม่'],
  },
];

export const hotelPagePromotion = (world: World): Row => ({
  key: { data: { attributes: { key: 'hotel.content.detail' } } },
  Content: offers.map(({ hotelId, scene, en, th }) => {
    // Title and text are part of the picture's address, so a banner is made per language and the
    // two are sent together.
    const banner = ([title, text]: string[]) =>
      pictureUrl(world, 'banner', scene, { width: 640, height: 240, title, text });
    return {
      deeplink: `vovazuzodizov:///hotel/detail/${hotelId}`,
      image: pictures({ th: banner(th), en: banner(en) }),
    };
  }),
});
