import type { BaseModel, ListedDate } from './MyBookingModel';

export const sortList = ['startDate', 'endDate', 'updatedAt', 'expiredDate'] as const;
export const orderList = ['ASC', 'DESC'] as const;
export type SortField = (typeof sortList)[number];
export type SortOrder = (typeof orderList)[number];
export type SortChoice = readonly [SortField, SortOrder];

const FIELDS = {
  startDate: 'dateStartDate',
  endDate: 'dateEndDate',
  updatedAt: 'updatedAt',
  expiredDate: 'expiredDate',
} as const;

/** What a list is sorted by is also the date that its cards show. */
export const getDatetoShow = (model: BaseModel, sortBy: SortField): ListedDate => model[FIELDS[sortBy]];

/** In both orders dates come first, then texts that name none, then what is missing. */
const rank = (value: ListedDate) => (value instanceof Date ? 0 : value ? 1 : 2);

export function compareDates(a: ListedDate, b: ListedDate, order: SortOrder): number {
  const sign = order === 'ASC' ? 1 : -1;
  if (a instanceof Date && b instanceof Date) return sign * (a.getTime() - b.getTime());
  return rank(a) - rank(b) || sign * String(a ?? '').localeCompare(String(b ?? ''));
}
