/*
 * Holds the state that the photo screens of the member's and the family's passports share: the
 * chosen picture, the stored one, the sheet and a button that hides itself. Subclasses upload
 * through underOverlay and put the result on show with showPhoto. A change of member empties the
 * pictures and closes the sheet.
 */
import { action, makeObservable, observable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { onMemberChange } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import type { ImagePassport } from '../../models/ImagePassport';
import type { Id } from '../../models/readId';
import { succeeds } from '../../stores/succeeds';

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
  /**
   * Kept so that a new call can cancel the timer; nothing is drawn from it, so it is not
   * observable.
   */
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
    onMemberChange(rootStore, () => this.forget());
  }

  private forget(): void {
    runInAction(() => {
      this.showPhoto();
      this.passportFile = { uri: '' };
      this.modalPictureVisible = false;
    });
  }

  /** Shows the button for five seconds. */
  showButton(): void {
    // Without this, a second call after three seconds would lose the button at five seconds
    // instead of eight.
    clearTimeout(this.hidesButton);
    this.buttonVisible = true;
    // The callback runs after the action has ended, so it needs an action of its own.
    this.hidesButton = setTimeout(() => runInAction(() => (this.buttonVisible = false)), 5000);
  }

  /**
   * Called with nothing, or without a url or id, it sets the missing ones to empty, which is how
   * forget clears the photo.
   */
  protected showPhoto({ url = '', id = '' }: Partial<ImagePassport> = {}): void {
    runInAction(() => {
      this.passportPhoto = url;
      this.passportPhotoID = id;
    });
  }
  /**
   * Takes a function, not a promise, so that the upload starts inside whileBusy. The result tells
   * the caller whether there is a new photo to show.
   */
  protected underOverlay(upload: () => Promise<boolean>): Promise<boolean> {
    return whileBusy(() => succeeds(upload));
  }
}
