/*
 * Gives the developers' screen its own FamilyStore, whose memberInformation doubles as the typed
 * form. A change of the signed-in member puts a blank traveller there.
 */
import { runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { onMemberChange } from '@/core/state/onMemberChange';
import { copyRecord } from '../../models/copyRecord';
import { Family } from '../../models/Family';
import { PersonalMileage } from '../../models/PersonalMileage';
import { FamilyStore } from './FamilyStore';

/** Serves the screen that tries out how travellers are saved. */
export class MemberStore extends FamilyStore {
  constructor(rootStore: RootStore) {
    super(rootStore);
    onMemberChange(rootStore, () => runInAction(() => (this.memberInformation = new Family())));
  }

  testSave(): void {
    // The answer is dropped; the screen sees the outcome through the store. The mileage is
    // replaced by one blank entry.
    void this.addToFamilyMember(
      Object.assign(copyRecord(this.memberInformation), { mileage: [new PersonalMileage()] }),
    );
  }
}
