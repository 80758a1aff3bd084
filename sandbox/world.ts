import { activitiesWorld } from './activities/activitiesWorld.ts';
import { carWorld } from './car/carOrders.ts';
import type { Fault } from './control/faults.ts';
import type { StreamPlan } from './flight/flightStream.ts';
import type { Reservation } from './flight/reservations.ts';
import type { Reservation as HotelReservation } from './hotel/booking/stays.ts';
import type { Choices } from './hotel/choices.ts';
import { PriceTokens } from './hotel/PriceTokens.ts';
import { loyaltyWorld } from './loyalty/loyaltyWorld.ts';
import { Members } from './member/members.ts';
import { OneTimeCodes } from './member/oneTimeCodes.ts';
import { SocialAccounts } from './member/socialAccounts.ts';
import { PaymentOrders } from './payment/paymentOrders.ts';
import { DiscountLedger } from './promotion/DiscountLedger.ts';
import { toursWorld } from './tour/bookings.ts';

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
  const paymentOrders = new PaymentOrders(payments);
  const members = new Members();
  const loyalty = loyaltyWorld(members);
  return {
    /** Where the sandbox answers: pictures and pages are addressed by it. */
    origin: '',
    /** What the services "sent" by mail and text message, newest first. */
    outbox,
    codes: new OneTimeCodes(outbox),
    faults: [] as Fault[],
    /** The payments that can still be made. */
    payments,
    /** The payments of all products, whatever became of them. */
    paymentOrders,
    members,
    /** The coupons that members hold, and what they and points take off. */
    discounts: new DiscountLedger(members, paymentOrders, loyalty.ledger),
    loyalty,
    /** What the app has stored, by member and product. */
    favourites: new Map<string, unknown>(),
    socialAccounts: new SocialAccounts(),
    activities: activitiesWorld(),
    /** How the hotels of a search are sorted and filtered, by its id. */
    hotelChoices: new Map<string, Choices>(),
    /** The hotel rates that were offered. */
    hotelPrices: new PriceTokens(),
    /** Prebookings, saved or not. */
    hotelStays: { reservations: [] as HotelReservation[], hasSamples: false },
    tours: toursWorld(),
    cars: carWorld(),
    flights: {
      /** The reservations by id, with and without a booking. */
      reservations: new Map<string, Reservation>(),
      hasSamples: false,
      /** Offers extras with new reservations: the booking then has a step for them. */
      sellsExtras: true,
      /** How the next live searches run, and all others. */
      streams: [] as StreamPlan[],
      usualStream: { ms: 2800, messages: 4 },
    },
  };
};

export type World = ReturnType<typeof createWorld>;
