/*
 * Builds the search suggestions from two lists of content records, categories and places. Each
 * place names the keys of its categories, and the constructor joins the two lists on those keys.
 * Hidden categories are dropped before the join, so `searchMap` has entries only for those in
 * `categoryList`.
 */
import { Fields } from '@/core/network/Fields';

const POPULAR = 'popular';

export interface TourCategoryEntry {
  readonly key: string;
  /** A text, or the key of a label. */
  readonly displayName: string;
  readonly image: string;
  /** 0 hides it. */
  readonly order: number;
}

/** A place of the content service. It is searched by its name, not by its key. */
export interface TourSearchListEntry extends TourCategoryEntry {
  readonly categories: readonly string[];
}

/**
 * Keys are trimmed here and in `readSearchEntry`, since they are compared exactly when places are
 * matched to categories.
 */
function readEntry(record: unknown, keyField: string): TourCategoryEntry {
  const fields = new Fields(record).record('attributes');
  return {
    key: fields.text(keyField).trim(),
    displayName: fields.text('display_name'),
    image: fields.text('image.data.attributes.url'),
    order: fields.number('order'),
  };
}

const readSearchEntry = (record: unknown): TourSearchListEntry => ({
  ...readEntry(record, 'search_key'),
  categories: new Fields(record)
    .list('attributes.category.data')
    .map((category) => new Fields(category).text('attributes.key').trim()),
});

/** The places that are offered before anything is typed. */
export class TourCatalogue {
  readonly categoryList: readonly TourCategoryEntry[];
  readonly searchMap: Readonly<Record<string, TourCategoryEntry & { readonly items: readonly TourSearchListEntry[] }>>;
  readonly popular: readonly TourSearchListEntry[];

  constructor(categories: readonly unknown[] = [], searchLists: readonly unknown[] = []) {
    const places = searchLists.map(readSearchEntry);
    const placesOf = (key: string) => places.filter((place) => place.categories.includes(key));
    this.categoryList = categories.map((record) => readEntry(record, 'key')).filter(({ order }) => order !== 0);
    // Places with order 0 stay in `items`. If two categories share a key, the later one wins here,
    // while `categoryList` keeps both.
    this.searchMap = Object.fromEntries(
      this.categoryList.map((category) => [category.key, { ...category, items: placesOf(category.key) }]),
    );
    // Taken from the places directly, so it is filled even when the "popular" category itself is
    // hidden.
    this.popular = placesOf(POPULAR).filter(({ order }) => order !== 0);
  }
}
