import { copyRecord } from '../../models/copyRecord';
import { PersonalMileage } from '../../models/PersonalMileage';
import { FamilyStore } from './FamilyStore';

/** For trying out how travellers are saved. */
export class MemberStore extends FamilyStore {
  testSave(): void {
    void this.addToFamilyMember(
      Object.assign(copyRecord(this.memberInformation), { mileage: [new PersonalMileage()] }),
    );
  }
}
