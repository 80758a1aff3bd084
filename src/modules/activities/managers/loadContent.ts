/*
 * Fetches the content of two screens and turns the raw records into models. `loading` wraps each
 * loader into a function of the locale alone, which is the shape `useQueries` takes, and adds the
 * failure flag. Both loaders get their categories and destinations through `loadChoices`.
 */
import { Gallery } from '@/common/components/UI/landing/Gallery';
import { ActivitiesQuery, type QueryResult } from '../api/ActivitiesQuery';
import { createStrapiContent } from '../models/content';
import { entriesOf } from '../models/entriesOf';

const read = createStrapiContent();
type Query = ReturnType<typeof ActivitiesQuery>;

/** A list that cannot be had is empty, and `hasFailed` tells of it. */
const loading =
  <Content>(load: (query: Query, locale: string) => Promise<Content>) =>
  async (locale: string) => {
    // Made anew for each call, so a retry does not inherit an earlier failure.
    let hasFailed = false;
    const noteFailure = () => {
      hasFailed = true;
    };
    const content = await load(ActivitiesQuery(noteFailure), locale);
    // Read only after the loader is done, when failures of its requests have been noted.
    return { ...content, hasFailed };
  };
const records = async (call: Promise<QueryResult>) => entriesOf((await call).data);

async function loadChoices(query: Query, locale: string) {
  const [categories, destinations] = await Promise.all([
    records(query.getCategory(locale)),
    records(query.getDestination(locale)),
  ]);
  return {
    categories: read.categoryWithPagination(categories.map(read.category), 8),
    destinations: read.sortedDestination(destinations.map(read.destination)),
  };
}

/**
 * Made once, at module level: `useQueries` loads again whenever it is given another function.
 */
export const loadSearchContent = loading(async (query, locale) => {
  const { categories, destinations } = await loadChoices(query, locale);
  return { categories, suggestions: destinations.filter(({ isSuggestion }) => isSuggestion) };
});

export const loadMainContent = loading(async (query, locale) => {
  // None of the four waits for another, so they are started together.
  const [choices, galleries, promotions, populars] = await Promise.all([
    loadChoices(query, locale),
    records(query.getGallary(locale)),
    records(query.getPromotion(locale)),
    records(query.getPopular(locale)),
  ]);
  return {
    ...choices,
    gallery: galleries.map((record) => new Gallery(record)),
    promotions: read.sortedPromotion(promotions.map(read.promotion)),
    populars: populars.map(read.popular),
  };
});
