import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { ImageManager } from '@/common/assets/ImageManager';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { UpdateAccountStackEnum } from '../routes';
import { linkReferral } from './linkReferral';

const judgeName = (name: string) =>
  RegularExpression.fullNameValidate(name) ? InputTextModeEnum.HINT : InputTextModeEnum.ERROR;

/** The name and the photo that complete a new account. */
export class UpdateAccountUIStore {
  firstname = '';
  lastname = '';
  /** The address of the chosen photo on the phone; empty for none. */
  imageProfile = '';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  /** Stands for the photo until one is chosen. */
  get initialImage(): string {
    return ImageManager.commons.new_logo_vertical;
  }

  clearStoreUpdateAccount(): void {
    this.firstname = '';
    this.lastname = '';
    this.imageProfile = '';
  }

  get checkFirstname() {
    return judgeName(this.firstname);
  }
  get checkLastname() {
    return judgeName(this.lastname);
  }
  get disableNextUpdate(): boolean {
    return ![this.firstname, this.lastname].every((name) => RegularExpression.fullNameValidate(name, false));
  }

  /** The photo may fail: the name alone decides whether the member goes on. */
  async updateAccount(): Promise<void> {
    const { firstname, lastname, imageProfile } = this;
    if (!(await whileBusy(() => MemberAccountManager.updateAccount(firstname, lastname, imageProfile)))) return;
    linkReferral();
    DeeplinkManager.navigation.navigate(UpdateAccountStackEnum.EnableSecurity);
  }
}
