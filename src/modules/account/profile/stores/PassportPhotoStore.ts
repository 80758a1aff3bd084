import { action, makeObservable, observable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { ImagePassport } from '../../models/ImagePassport';
import type { Id } from '../../models/readId';

/** What the screens of a passport's photo hold. */
export abstract class PassportPhotoStore {
  /** The picture that was chosen, on this phone. */
  passportFile = { uri: '' };
  /** The stored picture. */
  passportPhoto = '';
  passportPhotoID: Id = '';
  /** The sheet for a new picture is open. */
  modalPictureVisible = false;
  buttonVisible = false;
  private hidesButton?: ReturnType<typeof setTimeout>;

  constructor(readonly rootStore: RootStore) {
    makeObservable(this, {
      passportFile: observable,
      passportPhoto: observable,
      passportPhotoID: observable,
      modalPictureVisible: observable,
      buttonVisible: observable,
      showButton: action,
    });
  }

  /** For five seconds. */
  showButton(): void {
    clearTimeout(this.hidesButton);
    this.buttonVisible = true;
    this.hidesButton = setTimeout(() => runInAction(() => (this.buttonVisible = false)), 5000);
  }

  /** Without a stored picture the shown one stays. */
  protected showPhoto({ url, id = '' }: ImagePassport): void {
    if (!url) return;
    runInAction(() => {
      this.passportPhoto = url;
      this.passportPhotoID = id;
    });
  }
  protected async underOverlay(upload: () => Promise<boolean>): Promise<boolean> {
    const { AppStore } = this.rootStore;
    await AppStore.show();
    try {
      return await upload();
    } catch {
      return false;
    } finally {
      await AppStore.hide();
    }
  }
}
