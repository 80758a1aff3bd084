import { ContactDraft } from '@/modules/checkout/stores/ContactDraft';

/** The form of a car's contact or driver. */
export class CarContactDraft extends ContactDraft {
  /** Takes the names as the profile has them, not as a passport does. */
  override onSelectFamilyMember(member: Parameters<ContactDraft['onSelectFamilyMember']>[0]): void {
    super.onSelectFamilyMember({ ...member, firstnameEn: '', lastnameEn: '' });
  }
}
