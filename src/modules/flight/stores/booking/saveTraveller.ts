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

/**
 * Sends what a traveller form holds, and reads the reservation back. Answers whether the service has it: the reply to a
 * save says nothing, so only the reservation can tell.
 */
export async function saveTraveller(form: TravellerForm, request: APIRequest, echo: Echo): Promise<boolean> {
  const { CartStore: cart } = form;
  const id = cart.reservation?.id ?? '';
  form.loading = true;
  const isSaved = await whileBusy(async () => {
    const changed = await APIManager.fetch(request)
      .then(() => ReservationManager.fetch(id))
      .catch(() => undefined);
    if (!changed || echo(changed).some(([sent, held]) => plain(sent) !== plain(held))) return false;
    if (cart.reservation?.id === id && !cart.isPricing) cart.reservation = changed;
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
