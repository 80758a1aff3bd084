/*
 * Gathers the texts and pictures of a hotel's page in the asked language. contentOf joins the
 * basic information, grouped pictures, amenities, policies, languages and surroundings into one
 * record. What the catalogue does not hold, such as the house number and the spoken languages, is
 * derived here from the hotel's id, stars and country.
 */
import { chance } from '../chance.ts';
import type { World } from '../world.ts';
import { amenitiesOf, sayIn } from './amenities.ts';
import { type Hotel, picturesOf, regionOf } from './catalogue.ts';
import { inLanguage } from './destinations.ts';
import { hotelNote, policiesOf, timeOfStay } from './houseRules.ts';
import { roomsOf } from './rates.ts';
import { roomPictures } from './roomRecords.ts';
import { surroundingsOf } from './surroundings.ts';

const descriptions = {
  city: 'A calm place to stay, a short walk from food, shops and trains./ที่พักเงียบสงบ เดินไม่ไกลถึงร้านอาหาร แหล่งช้อปปิ้ง และรถไฟฟ้า',
  beach: 'Airy rooms and a shady garden, a few steps from the sea./ห้องพักโปร่งสบายและสวนร่มรื่น เดินไม่กี่ก้าวถึงทะเล',
  mountain: 'Cool mornings, green hills and a warm welcome./อากาศเย็นสบาย วิวภูเขาเขียวขจี และการต้อนรับที่อบอุ่น',
};

export function addressOf(hotel: Hotel, language: unknown): string {
  // The house and the lane have seeds of their own, and adding 1 keeps either from being 0. A draw
  // of 0.5 would give house 121 of 240 or lane 13 of 24.
  const number = (of: string, most: number) => 1 + Math.floor(chance(`${hotel.id} ${of}`) * most);
  const lane = hotel.destination.countryCode === 'TH' ? `${sayIn(language)('Soi/ซอย')} ${number('lane', 24)},` : '';
  // Outside TH the lane is an empty text, and the filter drops it so that no double space is left.
  return [number('house', 240), lane, regionOf(hotel, language)].filter(Boolean).join(' ');
}

export const hotelInformation = (hotel: Hotel, language: unknown) => ({
  hotelId: hotel.id,
  hotelName: inLanguage(hotel.name, language),
  hotelAddress: addressOf(hotel, language),
  hotelDescription: sayIn(language)(descriptions[hotel.destination.setting]),
  hotelStar: hotel.stars,
  regionName: regionOf(hotel, language),
  locationPoint: { lat: hotel.lat, long: hotel.long },
  score: hotel.score,
});

export function hotelPictures(world: World, hotel: Hotel) {
  const popularImages = picturesOf(world, hotel);
  // The names follow the order that scenesOf gives. The fourth is the garden instead of the pool
  // when the front's name has infinity, rooftop or view in it.
  const [front, room, lobby, pool, bath, restaurant] = popularImages;
  const groups = {
    hotel: [front, pool],
    rooms: [room, bath, ...roomsOf(hotel).flatMap((each) => roomPictures(world, hotel, each))],
    lounge: [lobby, restaurant],
  };
  const hotelImage = Object.entries(groups).map(([text, imageUrl]) => ({
    key: `hotel.photo.group.${text}`,
    text,
    imageUrl,
  }));
  // A hotel without scenes has no front, and its groups would hold undefined pictures, so it gets
  // no groups at all.
  return { popularImages, hotelImage: front ? hotelImage : [] };
}

const languages = { th: 'Thai/ภาษาไทย', en: 'English/ภาษาอังกฤษ', zh: 'Chinese/ภาษาจีน', ja: 'Japanese/ภาษาญี่ปุ่น' };

function languagesOf({ destination, stars }: Hotel, language: unknown) {
  // Any country but JP and SG falls back to Thai.
  const local = { JP: 'ja', SG: 'zh' }[destination.countryCode] ?? 'th';
  const spoken = Object.entries(languages)
    .filter(([id]) => stars >= 4 || id === 'en' || id === local)
    .map(([id, name]) => ({ id, languageName: sayIn(language)(name) }));
  // From 4 stars up all four languages are spoken, three of them shown as highlights, and
  // isSeeDetail is true. Below that only English and the local language remain, so the highlights
  // already show them all.
  return { isSeeDetail: spoken.length > 3, languageSpokesHighlights: spoken.slice(0, 3), languageSpokes: spoken };
}

/** All that a hotel's page tells. */
export function contentOf(world: World, hotel: Hotel, language: unknown) {
  const say = sayIn(language);
  const policies = policiesOf(hotel, language);
  const certificate = {
    headingText: '',
    name: say('Certified clean and safe/ผ่านการรับรองความสะอาดและความปลอดภัย'),
    description: say('Hygiene and safety were inspected this year./ผ่านการตรวจสุขอนามัยและความปลอดภัยในปีนี้'),
  };
  // The certificate is a list that stays empty below 3.5 stars, and the policy highlights are the
  // first two policies, so the order in policiesOf decides which are shown.
  return {
    hotelInformation: hotelInformation(hotel, language),
    ...hotelPictures(world, hotel),
    ...amenitiesOf(hotel, language),
    timeOfStay: timeOfStay(hotel),
    certificate: hotel.stars >= 3.5 ? [certificate] : [],
    policiesInformation: { policiesHighlights: policies.slice(0, 2), policies },
    languageSpokenInformation: languagesOf(hotel, language),
    localInformation: surroundingsOf(hotel, language),
    notes: [{ Text: hotelNote(language) }],
  };
}
