import { Gallery } from '@/common/components/UI/landing/Gallery';
import { ActivitiesQuery, type QueryResult } from '../api/ActivitiesQuery';
import { createStrapiContent } from '../models/content';
import { entriesOf } from '../models/entriesOf';

const read = createStrapiContent();
const query = ActivitiesQuery();

/** A list that cannot be had is empty. */
const records = async (call: Promise<QueryResult>) => entriesOf((await call).data);

async function loadChoices(locale: string) {
  const [categories, destinations] = await Promise.all([
    records(query.getCategory(locale)),
    records(query.getDestination(locale)),
  ]);
  return {
    categories: read.categoryWithPagination(categories.map(read.category), 8),
    destinations: read.sortedDestination(destinations.map(read.destination)),
  };
}

export async function loadSearchContent(locale: string) {
  const { categories, destinations } = await loadChoices(locale);
  return { categories, suggestions: destinations.filter(({ isSuggestion }) => isSuggestion) };
}

export async function loadMainContent(locale: string) {
  const [choices, galleries, promotions, populars] = await Promise.all([
    loadChoices(locale),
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
}
