/*
 * Turns a fixed list of city codes into suggestion rows, in the order of that list. Names follow
 * the locale, and the picture is named after the English city name and its scene, joined by
 * hyphens.
 */
import { cities, place } from '../geography/places.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { picture, type Table } from './table.ts';

const suggested = 'CNX HKT KBV BKK USM CEI TYO SEL SIN OSA HKG TPE DPS LON'.split(' ');

/** Places to fly to, with a picture each. */
export const suggestionTables: Record<string, Table> = {
  'flight-suggestions': (world, locale) =>
    suggested.flatMap((code) => {
      const city = cities.find((each) => each.code === code);
      // A code without a city yields no row, because flatMap drops the empty array.
      if (!city) return [];
      const data = place(world, code);
      const country = data.country.name_locale;
      return {
        title: locale === 'th' ? city.th : city.en,
        sub_title: locale === 'th' ? country.th : country.en,
        value: code,
        type: city.country === 'TH' ? 'domestic' : 'inter',
        locale,
        image: picture(
          pictureUrl(world, 'place', `${city.en.toLowerCase()} ${city.scene}`.replaceAll(' ', '-'), {
            width: 200,
            height: 200,
          }),
        ),
        data,
      };
    }),
};
