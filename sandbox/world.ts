import { Members } from './data/members.ts';
import type { Fault } from './services/faults.ts';

export interface Mail {
  readonly to: string;
  readonly subject: string;
  readonly text: string;
  /** The one-time code in the text, when there is one. */
  readonly code?: string;
  readonly at: Date;
}

/** A payment that waits for the traveller, as the control page shows it. */
export interface OpenPayment {
  readonly reference: string;
  /** What is paid for. */
  readonly title: string;
  readonly amount: number;
  readonly currency: string;
  readonly expires: Date;
  /** What the page can do with it: { 'Paid by QR': () => ..., 'Expire now': () => ... } */
  readonly ways: Readonly<Record<string, () => void>>;
}

/** Everything that the services remember while they run. */
export const createWorld = () => ({
  /** Where the sandbox answers: pictures and pages are addressed by it. */
  origin: '',
  /** What the services "sent" by mail and text message, newest first. */
  outbox: [] as Mail[],
  faults: [] as Fault[],
  /** Those that can still be paid. */
  payments: [] as OpenPayment[],
  members: new Members(),
});

export type World = ReturnType<typeof createWorld>;
