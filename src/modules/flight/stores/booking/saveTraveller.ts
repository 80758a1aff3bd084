import { runInAction } from 'mobx';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { whileBusy } from '@/core/state/whileBusy';
import type { CartStore } from './CartStore';
import { reportTrouble } from './reportTrouble';

interface TravellerForm {
  readonly CartStore: CartStore;
  loading: boolean;
  stage: string;
  readonly addToFamily: boolean;
  addToFamilyMember(): Promise<void>;
}

/** Sends what a traveller form holds, and reads the reservation back. Answers whether the service has it. */
export async function saveTraveller(form: TravellerForm, request: APIRequest): Promise<boolean> {
  form.loading = true;
  const isSaved = await whileBusy(async () => {
    try {
      await APIManager.fetch(request);
    } catch {
      return false;
    }
    await form.CartStore.refetchReservation();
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
