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
/** By their addresses, the saves that the cart does not show: a later reading tells what they have changed. */
const unclear = new Map<string, (reservation: Reservation) => boolean>();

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
  const id = cart.reservation?.id ?? '';
  form.loading = true;
  const isSaved = await whileBusy(async () => {
    try {
      const last = unclear.get(request.url);
      const reservation = last ? await ReservationManager.fetch(id) : cart.reservation;
      const before = reservation ? echo(reservation) : [];
      if (reservation) last?.(reservation);
      const hasAll = (now: Reservation) =>
        echo(now)
          .map(([sent, held], n) => isTaken(sent, held, before[n]?.[1]))
          .every(Boolean);
      unclear.set(request.url, hasAll);
      await APIManager.fetch(request);
      const changed = await ReservationManager.fetch(id);
      if (!hasAll(changed)) return false;
      unclear.delete(request.url);
      if (cart.reservation?.id === id && !cart.isPricing) cart.reservation = changed;
      await passOn?.(changed);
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
