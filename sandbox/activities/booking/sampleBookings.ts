/*
 * Fills a world with ready-made bookings in different states: paid, open, expired and cancelled.
 * Each sample becomes lines through lineOf, goes through the same book call, and is then paid or
 * marked cancelled to reach its outcome.
 */
import { dayAfter } from '../../geography/clocks.ts';
import type { World } from '../../world.ts';
import { findActivity } from '../catalogue.ts';
import { showTimeOf, today } from '../showTimes.ts';
import { book } from './bookings.ts';
import { lineOf } from './lines.ts';

const family = { surname: 'JAIDEE', email: 'demo@example.com', phones: ['(+66) 081-234-5678'] };
const holder = { ...family, title: 'Mr', name: 'SOMCHAI' };
/**
 * The holder is also the first visitor. The plain "adult" id fits packages without market prices;
 * with them the ids end in a market code and lineOf would refuse.
 */
const paxes = [holder, { ...family, title: 'Mrs', name: 'SUDA' }].map((person) => ({
  ...person,
  paxAmount: { amountDetails: { paxId: 'adult' } },
}));

/** The activities of each, in how many days, and what became of it. */
const samples = [
  [['river-dinner-cruise'], 2, 'paid'],
  [['ayutthaya-day-trip', 'skyview-deck'], 30, 'paid'],
  [['old-town-walk'], 12, 'open'],
  [['floating-market'], -20, 'paid'],
  [['masked-dance'], 9, 'expired'],
  [['chinatown-food-walk'], 16, 'cancelled'],
] as const;

/** Gives the first member the bookings DEMOA1 to DEMOA6, when bookings are first asked for. */
export function addSampleActivities(world: World): void {
  // The first code stands for the whole set, so a second call adds nothing.
  if (world.activities.bookings.has('DEMOA1')) return;
  for (const [place, [ids, days, outcome]] of samples.entries()) {
    // showTimeOf does not check the day, which the sample of 20 days ago needs. Several activities
    // fall on successive days, here 30 and 31 days ahead.
    const lines = ids.flatMap((id, next) =>
      findActivity(id)
        .packages.slice(0, 1)
        .map((pack) => lineOf(showTimeOf(pack, dayAfter(today(), days + next), pack.times[0] ?? ''), paxes)),
    );
    // A negative time puts the payment deadline an hour in the past.
    const minutesToPay = outcome === 'expired' ? -60 : 12 * 60;
    const booking = book(world, lines, {
      holder,
      member: world.members.list[0],
      atMemberPrices: true,
      sample: `DEMOA${place + 1}`,
      minutesToPay,
    });
    if (outcome === 'paid' || outcome === 'cancelled') world.paymentOrders.pay(booking.payment, 'THAIQR');
    booking.isCancelled = outcome === 'cancelled';
  }
}
