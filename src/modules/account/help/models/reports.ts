/*
 * Defines the shape of problem reports and chat messages, with the fixed data the report screens
 * show. A box entry is a report without its detail, so a list can do without the long text. The
 * store copies these values into its own state and adds to copies of the lists.
 */
import { ImageManager } from '@/common/assets/ImageManager';

/** Dates are ISO 8601 texts. */
export interface IssueBoxEntry {
  readonly id: number;
  /** The label of its kind. */
  readonly issue: string;
  readonly title: string;
  readonly date: string;
}
export interface ProblemReport extends IssueBoxEntry {
  readonly detail: string;
}
export interface Message {
  readonly id: number;
  readonly user: string;
  readonly message: string;
  readonly date: string;
  /** The address of the sender's picture; empty for the member's own messages. */
  readonly img: string;
}

/** The sender of the member's own messages. */
export const OWN_USER = '0000000001';

/**
 * Stands both for an empty draft and for no chosen report. It is shared, so it has to be replaced
 * and not changed; -1 lies outside the ids in use, which start at 1.
 */
export const blankReport: ProblemReport = { id: -1, issue: '', title: '', detail: '', date: '' };

/**
 * Ids follow the place: 'Account' gets 1 and 'Bug, System fail' 9. A label put in between shifts
 * the ids after it.
 */
export const reportKinds = [
  'Account',
  'Booking',
  'Buying',
  'Refund',
  'Kudora',
  'Payment',
  'Spam, False information',
  'Nudity, Violence, Harassment',
  'Bug, System fail',
].map((label, place) => ({ id: place + 1, label }));

// Samples: no service keeps reports.

export const issueBox: readonly IssueBoxEntry[] = [
  { id: 1, issue: 'Booking', title: 'My confirmation has not arrived', date: '2024-03-05T07:07:00.000Z' },
  { id: 2, issue: 'Kudora', title: 'Points missing after my trip', date: '2024-04-18T03:42:00.000Z' },
];

const member = { user: OWN_USER, img: '' };
const support = { user: '0000000002', img: ImageManager.google.Profile_Default };

/**
 * Ids rise to the end, since the store numbers a new message from the last one: 4 gives 5.
 */
export const dataChat: readonly Message[] = [
  { id: 1, ...member, message: 'Hello, could you look into this for me?', date: '2024-04-18T03:42:00.000Z' },
  { id: 2, ...support, message: 'Of course. Which booking is it about?', date: '2024-04-18T03:47:00.000Z' },
  { id: 3, ...member, message: 'My trip to Chiang Mai last weekend.', date: '2024-04-18T03:49:00.000Z' },
  { id: 4, ...support, message: 'Thank you, I have found it and put it right.', date: '2024-04-18T04:05:00.000Z' },
];
