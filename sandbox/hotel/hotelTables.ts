/*
 * Builds two content tables from the sandbox's own data: the Thai towns suggested for a hotel
 * search, and a gallery of hotel scenes. Both make their pictures' addresses through `pictureUrl`,
 * from a name that tells the scene.
 */
import { picture, type Table } from '../content/table.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { destinations, inLanguage } from './destinations.ts';
import { destinationPlace } from './places.ts';

/**
 * By a town's `setting`: Phuket asks for "phuket-beach", Chiang Mai for
 * "chiang-mai-temple-mountains".
 */
const scenes = { city: 'city-dusk', beach: 'beach', mountain: 'temple-mountains' };

/** What the content service holds for the hotel search. */
export const hotelTables: Record<string, Table> = {
  'hotel-suggestions': (world, locale) =>
    destinations
      .filter(({ countryCode }) => countryCode === 'TH')
      .map((town) => ({
        title: inLanguage(town, locale),
        subtitle: inLanguage(town.country, locale),
        value: destinationPlace(town, locale),
        img: picture(pictureUrl(world, 'place', `${town.id}-${scenes[town.setting]}`, { width: 200, height: 200 })),
      })),

  'hotel-ads-galleries': (world) =>
    ['infinity-beach-sunset', 'resort-pool-morning', 'mountain-lodge-golden'].map((scene) => ({
      title: scene,
      description: '',
      pic: picture(pictureUrl(world, 'hotel', scene, { width: 780, height: 540 }), { hash: scene }),
    })),
};
