/*
 * Finds the places that match a typed text: towns, airports, sights, districts and hotels.
 * `placesFor` picks the language from the script of the text, compares names in that language, and
 * passes what fits to `record`, which gives all kinds of place one shape. `destinationPlace` makes
 * the same record for a town alone, so that other modules can offer a town as if it had been
 * searched for.
 */
import { hotels, regionOf } from './catalogue.ts';
import { type Destination, type District, destinations, inLanguage, type Names } from './destinations.ts';

/**
 * `record` spreads a kind after its own `source`, so a kind that names a source replaces
 * 'wendora'.
 */
type Kind = { type: string; featuresType: string; source?: string };

/** A place as the search service tells it. */
const record = (
  id: string,
  at: Names & Omit<District, keyof Names>,
  within: Destination,
  language: string,
  kind: Kind,
) => ({
  id,
  name: inLanguage(at, language),
  lat: at.lat,
  lon: at.long,
  source: 'wendora',
  ...kind,
  countryCode: within.countryCode,
  regionADM1Id: within.id,
  languageCode: language.toUpperCase(),
  regionADMName: inLanguage(at === within ? within.country : within, language),
});

/**
 * The town is passed both as the place and as what it lies within. `record` sees the same object
 * twice and names the country as its region: Thailand for Bangkok, but Bangkok for Silom.
 */
export const destinationPlace = (destination: Destination, language: string) =>
  record(destination.id, destination, destination, language, { type: 'Region', featuresType: 'City' });

const AIRPORT = { type: 'Location', featuresType: 'Airport' };
const SIGHT = { type: 'Location', featuresType: 'Landmark', source: 'google' };
/**
 * `within` must be the id of a destination; a spot with any other value would not be found.
 */
const spots = [
  { within: 'bangkok', kind: AIRPORT, en: 'Suvarnabhumi Airport', th: 'สนามบินสุวรรณภูมิ', lat: 13.69, long: 100.75 },
  { within: 'chiang-mai', kind: AIRPORT, en: 'Chiang Mai Airport', th: 'สนามบินเชียงใหม่', lat: 18.768, long: 98.964 },
  { within: 'phuket', kind: AIRPORT, en: 'Phuket Airport', th: 'สนามบินภูเก็ต', lat: 8.111, long: 98.306 },
  { within: 'bangkok', kind: SIGHT, en: 'Grand Palace', th: 'พระบรมมหาราชวัง', lat: 13.75, long: 100.491 },
  { within: 'chiang-mai', kind: SIGHT, en: 'Doi Suthep', th: 'ดอยสุเทพ', lat: 18.805, long: 98.922 },
];

/** Towns first, then airports, sights and districts, then hotels; in the language that was typed. */
export function placesFor(text: string) {
  const wanted = text.trim().toLowerCase();
  // Every name includes the empty text, so without this a blank search would match everything.
  if (!wanted) return [];
  // One Thai letter is enough to compare, and answer, with the Thai names.
  const language = /\p{Script=Thai}/u.test(wanted) ? 'th' : 'en';
  const fits = (names: Names) => inLanguage(names, language).toLowerCase().includes(wanted);
  // Airports, sights and districts come town by town. A town's name also brings its airports and
  // sights, but not its districts: "phuket" finds Phuket and then Phuket Airport. Hotels come
  // last, so they are the first to fall to the limit of 15.
  return [
    ...destinations.filter(fits).map((destination) => destinationPlace(destination, language)),
    ...destinations.flatMap((town) => [
      ...spots
        .filter((spot) => spot.within === town.id && (fits(spot) || fits(town)))
        .map((spot) => record(`${town.id}/${spot.en}`, spot, town, language, spot.kind)),
      ...town.districts
        .filter(fits)
        .map((area) =>
          record(`${town.id}/${area.en}`, area, town, language, { type: 'Location', featuresType: 'Area' }),
        ),
    ]),
    ...hotels
      .filter(({ name }) => fits(name))
      .map((hotel) => ({
        ...record(hotel.id, { ...hotel, ...hotel.name }, hotel.destination, language, {
          type: 'Property',
          featuresType: 'Hotel',
        }),
        regionADMName: regionOf(hotel, language),
      })),
  ].slice(0, 15);
}
