/*
 * Shows, uploads and removes the passport photo of whichever family member is selected in the
 * ProfileStore it is given. The display and the overlay come from PassportPhotoStore.
 */
import type { AlertStore } from '@/app/stores/AlertStore';
import { t } from '@/core/locale/Translations';
import { PassportPhotoStore } from '../../profile/stores/PassportPhotoStore';
import type { ProfileStore } from '../../stores/ProfileStore';

/** The photo of the selected family member's passport. */
export class PassportFamilyUIStore extends PassportPhotoStore {
  getPassportPhoto({ getFamilyById }: ProfileStore): void {
    this.showPhoto(getFamilyById.imagePassport);
  }
  /** `image` is the local address of the picture. */
  async uploadPassportPhoto(image: string, member: ProfileStore): Promise<void> {
    await this.underOverlay(() => member.updateFamilyImagePassport(image));
  }
  removePassportPhoto(alert: AlertStore, member: ProfileStore): void {
    // Runs only on "yes". The photo's id is read at that moment, not when the alert opens, and the
    // alert closes without waiting for the deletion.
    const remove = () => {
      void member.deleteImagePassport(this.passportPhotoID);
      alert.close();
    };
    alert.show({
      header: t('alert.passport.remove.header'),
      title: t('alert.passport.remove.title'),
      actions: [
        { text: t('alert.account.button.cancel'), onPress: alert.close },
        { text: t('alert.account.button.yes'), onPress: remove },
      ],
    });
  }
}
