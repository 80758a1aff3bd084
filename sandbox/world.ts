import type { Fault } from './control/faults.ts';
import type { StreamPlan } from './flight/flightStream.ts';
import type { Reservation } from './flight/reservations.ts';
import { Members } from './member/members.ts';
import { OneTimeCodes } from './member/oneTimeCodes.ts';
import { SocialAccounts } from './member/socialAccounts.ts';
import { PaymentOrders } from './payment/paymentOrders.ts';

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
export const createWorld = () => {
  const payments: OpenPayment[] = [];
  const outbox: Mail[] = [];
  return {
    /** Where the sandbox answers: pictures and pages are addressed by it. */
    origin: '',
    /** What the services "sent" by mail and text message, newest first. */
    outbox,
    codes: new OneTimeCodes(outbox),
    faults: [] as Fault[],
    /** Those that can still be paid. */
    payments,
    /** The payments of all products, whatever became of them. */
    paymentOrders: new PaymentOrders(payments),
    members: new Members(),
    socialAccounts: new SocialAccounts(),
    flights: {
      /** With and without a booking, by id. */
      reservations: new Map<string, Reservation>(),
      hasSamples: false,
      /** Offers extras with new reservations: the booking then has a step for them. */
      sellsExtras: false,
      /** How the next live searches run, and all others. */
      streams: [] as StreamPlan[],
      usualStream: { ms: 2800, messages: 4 },
    },
  };
};

export type World = ReturnType<typeof createWorld>;
