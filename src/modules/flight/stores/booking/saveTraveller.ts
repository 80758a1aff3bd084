import { runInAction } from 'mobx';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { whileBusy } from '@/core/state/whileBusy';
import { ReservationManager } from '../../managers/ReservationManager';
import type { Reservation } from '../../models/booking/Reservation';
import type { CartStore } from './CartStore';
import { reportTrouble } from './reportTrouble';

interface TravellerForm {
  readonly CartStore: CartStore;
  loading: boolean;
  stage: string;
  readonly addToFamily: boolean;
  addToFamilyMember(): Promise<void>;
}

/** Each text as it was sent, and as the reservation has it. */
type Echo = (reservation: Reservation) => readonly (readonly [sent: string, held: string | undefined])[];

/** The service may write a text in its own way: in capitals, a phone number without its first 0. */
const plain = (text = '') => text.replace(/\s/g, '').replace(/^0+/, '').toLowerCase();

/** By what was sent, what the service has made of it: the next save changes nothing there. */
const written = new Map<string, string>();
/** The addresses of saves that were accepted and not read back: the next one answers for what they have changed. */
const unread = new Set<string>();

/** Beside what is written alike, a save has what it changed. Signs count: they tell one address from another. */
function isTaken(sent: string, held: string | undefined, before: string | undefined): boolean {
  if (plain(sent) === plain(held)) return true;
  if (held && held !== before) written.set(sent, held);
  return !!held && written.get(sent) === held;
}

/**
 * Sends what a traveller form holds, and reads the reservation back. Answers whether the service has it: the reply to a
 * save says nothing, so only the reservation can tell. `passOn` tells others of it, who must have it too.
 */
export async function saveTraveller(
  form: TravellerForm,
  request: APIRequest,
  echo: Echo,
  passOn?: (reservation: Reservation) => Promise<void>,
): Promise<boolean> {
  const { CartStore: cart } = form;
  const { reservation } = cart;
  const id = reservation?.id ?? '';
  const before = reservation && !unread.has(request.url) ? echo(reservation) : [];
  form.loading = true;
  const isSaved = await whileBusy(async () => {
    try {
      await APIManager.fetch(request);
      unread.add(request.url);
      const changed = await ReservationManager.fetch(id);
      unread.delete(request.url);
      const answers = echo(changed).map(([sent, held], n) => isTaken(sent, held, before[n]?.[1]));
      if (!answers.every(Boolean)) return false;
      await passOn?.(changed);
      if (cart.reservation?.id === id && !cart.isPricing) cart.reservation = changed;
    } catch {
      return false;
    }
    if (form.addToFamily) await form.addToFamilyMember();
    return true;
  });
  runInAction(() => {
    form.loading = false;
    if (isSaved) form.stage = 'saved';
  });
  if (!isSaved) reportTrouble('alert.button.back');
  return isSaved;
}
