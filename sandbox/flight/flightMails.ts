/*
 * Puts two plain-text messages about a flight booking into the world's outbox, one that asks for
 * the payment and one that confirms it. Both take their facts from the booking's payment and end
 * with a link that names the booking by its uuid.
 */
import { baht } from '../language/baht.ts';
import type { World } from '../world.ts';
import type { Booking, Reservation } from './reservations.ts';

function mail({ outbox }: World, { contact }: Reservation, { uuid }: Booking, subject: string, words: string): void {
  const text = `${words} Your booking: vovazuzodizov:///flight/retrieve?id=${uuid}`;
  // New mail goes in front, so the outbox reads newest first. Without a contact address the
  // recipient is an empty string.
  outbox.unshift({ to: String(contact?.email ?? ''), subject, text, at: new Date() });
}

export function mailBooking(world: World, reservation: Reservation, booking: Booking): void {
  const { title, amount, expires } = booking.payment;
  const until = expires.toLocaleString('en-GB', { timeZone: 'Asia/Bangkok', dateStyle: 'medium', timeStyle: 'short' });
  const words = `${title} is held for you. Please pay ${baht(amount)} by ${until} Thai time.`;
  mail(world, reservation, booking, `Your booking ${booking.number}`, words);
}

export function mailReceipt(world: World, reservation: Reservation, booking: Booking): void {
  // An amount of 1000 with a fee of 30 is receipted as 1030; without payment details the fee
  // counts as 0.
  const { title, amount, paid } = booking.payment;
  const words = `We have received ${baht(amount + (paid?.fee ?? 0))} for ${title}. Your tickets are on their way.`;
  mail(world, reservation, booking, `Your receipt for ${booking.number}`, words);
}
