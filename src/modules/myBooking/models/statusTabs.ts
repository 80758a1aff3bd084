import { BookingStatusEnum } from './BookingStatusEnum';
import type { SortChoice } from './sorting';

const { PENDING, COMPLETED, UPCOMING, PASSED, CANCELED } = BookingStatusEnum;

/** The five lists, each at its status number, with the order that it has at first. */
export const statusTabs = [
  { status: PENDING, list: 'pending', firstSort: ['updatedAt', 'DESC'] },
  { status: COMPLETED, list: 'completed', firstSort: ['updatedAt', 'DESC'] },
  { status: UPCOMING, list: 'upcoming', firstSort: ['startDate', 'DESC'] },
  { status: PASSED, list: 'passed', firstSort: ['endDate', 'DESC'] },
  { status: CANCELED, list: 'canceled', firstSort: ['expiredDate', 'DESC'] },
] as const satisfies readonly { status: BookingStatusEnum; list: string; firstSort: SortChoice }[];

export const statusNumbers = [0, 1, 2, 3, 4] as const;
export type StatusNumber = (typeof statusNumbers)[number];
export type ListName = (typeof statusTabs)[number]['list'];

/** Both the label of a status and the switch of its tab. */
export const statusKey = (status: string): string => `mybooking.status.${status.toLowerCase()}`;
