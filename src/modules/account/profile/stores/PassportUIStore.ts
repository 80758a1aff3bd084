import { runInAction } from 'mobx';
import type { ProfileStore } from '../../stores/ProfileStore';
import { PassportPhotoStore } from './PassportPhotoStore';

/** The photo of the member's own passport. */
export class PassportUIStore extends PassportPhotoStore {
  async getPassportPhoto({ profileInfo }: ProfileStore): Promise<void> {
    this.showPhoto(profileInfo?.personal.imagePassport);
  }
  /** `image` is the local address of the picture. */
  async uploadPassportPhoto(image: string, member: ProfileStore): Promise<void> {
    if (await this.underOverlay(() => member.updateImagePassport(image))) await this.getPassportPhoto(member);
    runInAction(() => {
      this.modalPictureVisible = false;
    });
  }
}
