import type { FilterItem } from './FilterOptions';

export const ALL_CATEGORIES = 'activities.category.all';
export const ITEMS_PER_PAGE = 10;

/** What is searched for, for which day ("yyyy-MM-dd") and around which point. */
export interface Subject {
  readonly keyword: string;
  readonly when: string;
  readonly latitude: number | null;
  readonly longitude: number | null;
}

export type Choices = Readonly<
  Record<'all' | 'category' | 'price' | 'place' | 'sort' | 'duration', readonly FilterItem[]>
>;

type Groups = readonly (readonly FilterItem[])[];

/** Whether a text narrows a search: the words for "everything" do not. */
export const detectKeyword = (text: string): boolean => !['all', ALL_CATEGORIES, 'ทั้งหมด'].includes(text.toLowerCase());

function chosenGroups({ all, category, price, place, duration }: Choices): Groups {
  if (duration.length) return duration.map((item) => [...all, item]);
  return [...[...category, ...place].map((item) => [item]), ...(all.length ? [price] : [])];
}

/** The list and the filter options treat empty groups and the keyword "all" differently. */
function withKeyword(groups: Groups, keyword: string, purpose: 'list' | 'options'): Groups | undefined {
  if (!keyword) return groups.length ? groups : undefined;
  const named = detectKeyword(keyword) ? [{ type: 'keyword', value: keyword }] : [];
  if (!groups.length) return named.length ? [named] : undefined;
  const kept = groups.filter((group) => (purpose === 'list' ? group.length : named.length));
  return kept.map((group) => [...group, ...named]);
}

/** The body, but for its page, and the headers of a search. */
export function searchCriteria(subject: Subject, choices: Choices, purpose: 'list' | 'options', lang: string) {
  const { keyword, when, latitude, longitude } = subject;
  const [sort] = choices.sort;
  const groups = withKeyword(chosenGroups(choices), keyword, purpose);
  return {
    body: {
      from: when,
      to: when,
      ...(sort && { sort }),
      ...(latitude && longitude ? { location: { latitude, longitude } } : {}),
      ...(groups && { filters: groups.map((searchFilterItems) => ({ searchFilterItems })) }),
    },
    headers: {
      lang,
      ...(latitude ? { latitude: String(latitude) } : {}),
      ...(longitude ? { longitude: String(longitude) } : {}),
    },
  };
}

export type SearchCriteria = ReturnType<typeof searchCriteria>;

export const onPage = ({ body }: SearchCriteria, page: number) => ({
  ...body,
  pagination: { itemsPerPage: ITEMS_PER_PAGE, page },
});
