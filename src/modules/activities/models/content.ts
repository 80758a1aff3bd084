/*
 * Turns the content service's records into flat objects and arranges them for display. Each reader
 * looks into a record's `attributes` through `Fields`, names a fallback where a field needs one,
 * and its return type doubles as the exported model type. `createStrapiContent` hands out the
 * readers together with sorting and paging; nothing is kept between calls, and sorting leaves the
 * given list as it was.
 */
import { Fields } from '@/core/network/Fields';

export const DestinationType = { domestic: 'domestic', international: 'international' } as const;

class MediaImage {
  readonly url: string;
  readonly hash: string;
  constructor(reference?: unknown) {
    const fields = new Fields(reference);
    this.url = fields.text('data.attributes.url');
    this.hash = fields.text('data.attributes.hash');
  }
}

const attributesOf = (record: unknown) => new Fields(record).record('attributes');

/** An attribute that is there but emptied means something else than one that is missing. */
const isEmptied = (record: unknown, name: string) =>
  (new Fields(record).value('attributes') as Record<string, unknown> | undefined)?.[name] === null;

/**
 * A missing `visible` means shown and a null one hidden; a missing `page` means page 1 and a null
 * one no page, which keeps the category out of the pager. The fallbacks depend on that difference,
 * so `isEmptied` has to look at the raw record.
 */
function category(record: unknown) {
  const fields = attributesOf(record);
  return {
    key: fields.text('key'),
    /** `title` stands on its tile, `value` on its chip and as the chosen interest. */
    title: fields.text('title'),
    value: fields.text('value'),
    deeplinkUrl: fields.text('deeplink_url'),
    visible: fields.flag('visible', !isEmptied(record, 'visible')),
    disable: fields.flag('disable'),
    icon: new MediaImage(fields.value('icon')),
    order: fields.number('order', 10),
    page: isEmptied(record, 'page') ? undefined : fields.number('page', 1),
  };
}

function promotion(record: unknown) {
  const fields = attributesOf(record);
  return {
    url: new MediaImage(fields.value('banner')).url,
    deeplinkUrl: fields.text('deeplink_url'),
    order: fields.number('order', 1),
    publishedAt: fields.text('publishedAt'),
  };
}

function destination(record: unknown) {
  const fields = attributesOf(record);
  return {
    picUrl: new MediaImage(fields.value('pic')).url,
    order: fields.number('order', 1),
    title: fields.text('title'),
    subTitle: fields.text('subtitle'),
    deeplinkUrl: fields.text('deeplink_url'),
    isSuggestion: fields.flag('isSuggestion'),
    /** The keyword that finds its activities. */
    value: fields.text('value'),
  };
}

function popular(record: unknown) {
  const fields = attributesOf(record);
  return {
    image: new MediaImage(fields.value('image')).url,
    title: fields.text('title'),
    location: fields.text('location'),
    deeplinkUrl: fields.text('deeplink_url'),
    type: fields.text('type', 'Domestic'),
    sellingPrice: fields.number('selling_price'),
    netPrice: fields.number('net_price'),
  };
}

export type Category = ReturnType<typeof category>;
export type CategoryPage = { readonly page: number; readonly data: readonly Category[] };
export type Promotion = ReturnType<typeof promotion>;
export type Destination = ReturnType<typeof destination>;
export type Popular = ReturnType<typeof popular>;

/**
 * Copies first, because `sort` works in place. Equal orders keep the sequence in which they came.
 */
const inOrder = <Item extends { order: number }>(list: readonly Item[]): readonly Item[] =>
  [...list].sort((a, b) => a.order - b.order);

/** Every page from the first to the last one named, also an empty one. A page holds one more than `size`. */
function categoryWithPagination(categories: readonly Category[], size: number): readonly CategoryPage[] {
  // Hidden categories go before the page numbers are gathered, so that a page named by them alone
  // does not widen the range.
  const shown = categories.filter(({ visible }) => visible);
  const numbers = shown.flatMap(({ page }) => page ?? []);
  // Without any number this is Infinity and the maximum -Infinity; the length then counts as 0 and
  // the result is an empty list.
  const first = Math.min(...numbers);
  // Pages 1 and 3 give a length of 3 - 1 + 1 = 3, so page 2 is there with no data.
  return Array.from({ length: Math.max(...numbers) - first + 1 }, (_, later) => ({
    page: first + later,
    data: inOrder(shown.filter(({ page }) => page === first + later)).slice(0, size + 1),
  }));
}

/** The readers of the content service's records for activities. */
export const createStrapiContent = () => ({
  category,
  promotion,
  destination,
  popular,
  categoryWithPagination,
  sortedPromotion: inOrder<Promotion>,
  sortedDestination: inOrder<Destination>,
});
