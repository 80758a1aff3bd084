/*
 * Answers what a traveller asks before booking: suggestions while typing, the filtered and paged
 * list, the details of a tour and its programme as an HTML page. Keyword matching is shared by the
 * suggestions and the list, and the records come from tourRecords. A list request runs in a fixed
 * order: keyword, month, price bounds, the remaining filters with sorting, then the page.
 */
import { type Language, languageOf, type Words } from '../language/Words.ts';
import { escaped } from '../pictures/Canvas.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { findTour, type Tour, tours } from './catalogue.ts';
import { circuits } from './circuits.ts';
import { dayParagraphs, detailRecord, listRecord } from './tourRecords.ts';

/** Where the tour operator answers. */
export const OPERATOR = '/tour-api/module';
const PAGE = 10;

type Asked = { Querystring: Record<string, string | undefined> };
type Listed = ReturnType<typeof listRecord>;

/**
 * Lower case comes first, so that 'Ü' is caught as well: 'zurich' finds 'Zürich'.
 */
const plain = (text: string) => text.toLowerCase().replaceAll('ü', 'u').trim();
/**
 * The line break between the two languages keeps a keyword from matching across the end of one and
 * the start of the other. A blank keyword matches any name.
 */
const holds = (names: readonly Words[], keyword: string) =>
  names.some(({ en, th }) => plain(`${en}\n${th}`).includes(plain(keyword)));
/**
 * The tour code is wrapped like a name, so it goes through the same comparison as titles,
 * countries and cities.
 */
const fits = ({ title, code, circuit }: Tour, keyword: string) =>
  holds([title, { en: code, th: '' }, circuit.country.name, ...circuit.cities], keyword);

function suggestions(keyword: string, language: Language) {
  // The country stays blank when the suggestion is the country itself, which would otherwise be
  // named twice.
  const suggestion = (searchType: string, title: Words, { name, code }: Tour['circuit']['country'], tourID = '') => ({
    tourID,
    title: title[language],
    searchType,
    countryCode: code,
    country: title.en === name.en ? '' : name[language],
  });
  // Circuits can share a country or a city, so a place may turn up several times here; the Map
  // below keeps one for each title.
  const places = circuits.flatMap(({ country, cities }) =>
    [country.name, ...cities]
      .filter((name) => holds([name], keyword))
      .map((name) => suggestion('Country', name, country)),
  );
  // Only the tours are cut to eight; the places are not limited.
  const found = tours.filter((tour) => fits(tour, keyword)).slice(0, 8);
  return [
    ...new Map(places.map((place) => [place.title, place])).values(),
    ...found.map(({ title, circuit, id }) => suggestion('Tour', title, circuit.country, String(id))),
  ];
}

/** An empty choice lets everything pass. */
const isAmong = (choice: string | undefined, values: readonly unknown[]) =>
  !choice || choice.split(',').some((wanted) => values.map(String).includes(wanted));

function narrowed(found: readonly Listed[], query: Asked['Querystring']): Listed[] {
  // '10000-20000' becomes low 10000 and high 20000. Without a range everything from 0 up passes,
  // including the tours with minPrice 0; a low bound above 0 drops those.
  const [low = 0, high = Number.POSITIVE_INFINITY] = query.price_range?.split('-').map(Number) ?? [];
  const sign = query.sorting === 'minPrice' ? 1 : query.sorting === 'maxPrice' ? -1 : 0;
  // filter returns a new array, so the sort below leaves the caller's list in its order. With
  // 'maxPrice', prices of 0, 300 and 500 come out as 500, 300, 0.
  const shown = found.filter(
    ({ minPrice, numDay, airline }) =>
      minPrice >= low &&
      minPrice <= high &&
      isAmong(query.duration, [numDay]) &&
      isAmong(query.airlines, [airline?.airlineCode]),
  );
  // A price on request comes last either way.
  return sign
    ? shown.sort((a, b) => Number(!a.minPrice) - Number(!b.minPrice) || sign * (a.minPrice - b.minPrice))
    : shown;
}

/**
 * The texts and titles are escaped before they enter the markup. Days are numbered from 1, with
 * the word for a day in the page's language.
 */
function programmePage(tour: Tour, language: Language): string {
  const days = tour.days.map((day, n) => {
    const paragraphs = dayParagraphs(tour, day, language).map((text) => `<p>${escaped(text)}</p>`);
    return `<h2>${language === 'th' ? 'วันที่' : 'Day'} ${n + 1}: ${escaped(day.title[language])}</h2>${paragraphs.join('')}`;
  });
  const title = escaped(tour.title[language]);
  return `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>body { margin: 0 auto; max-width: 40rem; padding: 24px 20px; color: #26334d; font: 16px/1.6 system-ui, sans-serif }
h1 { font-size: 1.4rem } h2 { margin-top: 28px; font-size: 1.05rem; color: #2f77ff } p { margin: 6px 0 }</style>
<img src="/pictures/brand/180x40/wendora.svg" alt="Wendora" height="32"><h1>${title}</h1><p>${tour.code}</p>${days.join('')}</html>`;
}

/**
 * Shared by the detail, export and programme routes, so an unknown id ends in the same 404 refusal
 * for them.
 */
function askedTour(id: unknown): Tour {
  const tour = findTour(id);
  if (!tour) throw new Refusal('TOUR', 'There is no such tour', 404);
  return tour;
}

/** What the tour operator tells before anything is booked. */
export const tourSearch: Service = (app, world) => {
  app.get<Asked>(`${OPERATOR}/search_api.php`, async ({ query, headers }) => ({
    data: suggestions(query.keyword ?? '', languageOf(headers.lang)),
  }));

  app.get<Asked>(`${OPERATOR}/list_api.php`, async ({ query, headers }) => {
    // Months are padded before the comparison: year 2027 and month 3 must read '2027-03' to match
    // an entry of month_period. A tour passes when one of its months is among those asked for.
    const found = tours
      .filter((tour) => fits(tour, query.keyword ?? ''))
      .map((tour) => listRecord(world, tour, languageOf(headers.lang)))
      .filter(({ periods }) =>
        isAmong(
          query.month_period,
          periods.map(({ year, month }) => `${year}-${String(month).padStart(2, '0')}`),
        ),
      );
    // Prices on request are 0 and are left out, or they would pull the lower bound down to 0.
    const prices = found.map(({ minPrice }) => minPrice).filter(Boolean);
    // Math.min of nothing is Infinity, which JSON would turn into null; hence the zeros for an
    // empty list.
    const bounds = prices.length ? { min: Math.min(...prices), max: Math.max(...prices) } : { min: 0, max: 0 };
    // Narrowing follows the bounds, so they do not shrink when the traveller sets a price range,
    // duration or airline.
    const shown = narrowed(found, query);
    // Page 3 starts at 20. A missing, unreadable, zero or negative page counts as the first.
    const start = (Math.max(Number(query.page) || 1, 1) - 1) * PAGE;
    return { total: shown.length, data: { ...bounds, tourList: shown.slice(start, start + PAGE) } };
  });

  app.get<Asked>(`${OPERATOR}/detail_api.php`, async ({ query, headers }) => ({
    data: detailRecord(world, askedTour(query.id), languageOf(headers.lang)),
  }));

  // The path must match the programme route below. It is built from the tour that was found, so an
  // unknown id is refused before a link is given.
  app.get<Asked>(`${OPERATOR}/export_api.php`, async ({ query }) => ({
    data: { urlDownload: `${world.origin}/tour-api/programmes/${askedTour(query.id).id}/${languageOf(query.locale)}` },
  }));

  app.get<{ Params: { id: string; language: string } }>(
    '/tour-api/programmes/:id/:language',
    async ({ params }, reply) =>
      reply.type('text/html; charset=utf-8').send(programmePage(askedTour(params.id), languageOf(params.language))),
  );
};
