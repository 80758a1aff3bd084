import { BookingStatusEnum } from './BookingStatusEnum';
import type { SortChoice } from './sorting';

const { PENDING, COMPLETED, UPCOMING, PASSED, CANCELED } = BookingStatusEnum;

/** The five lists, each at its status number, with the order that it has at first. `key` is its label and its switch. */
export const statusTabs = [
  { status: PENDING, list: 'pending', key: 'mybooking.status.pending', firstSort: ['updatedAt', 'DESC'] },
  { status: COMPLETED, list: 'completed', key: 'mybooking.status.completed', firstSort: ['updatedAt', 'DESC'] },
  { status: UPCOMING, list: 'upcoming', key: 'mybooking.status.upcoming', firstSort: ['startDate', 'DESC'] },
  { status: PASSED, list: 'passed', key: 'mybooking.status.passed', firstSort: ['endDate', 'DESC'] },
  { status: CANCELED, list: 'canceled', key: 'mybooking.status.canceled', firstSort: ['expiredDate', 'DESC'] },
] as const satisfies readonly { status: BookingStatusEnum; list: string; key: string; firstSort: SortChoice }[];

export const statusNumbers = [0, 1, 2, 3, 4] as const;
export type StatusNumber = (typeof statusNumbers)[number];
export type ListName = (typeof statusTabs)[number]['list'];

/** The label of a status; empty for one without a list. */
export const statusKey = (status: string): string => statusTabs.find((tab) => tab.status === status)?.key ?? '';
