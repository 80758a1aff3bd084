/*
 * Puts a question before the two ways of leaving the account and hands the work to MainPageStore.
 * A confirmed dialog runs its action through one shared gate, and a deletion also passes the
 * pincode before that. What the member sees afterwards is decided here, from the store's answer or
 * without it.
 */
import type { RootStore } from '@/app/RootStore';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { behindPincode } from '@/core/auth/behindPincode';
import { ACTIVITY_DELETE_ACCOUNT } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { OneAtATime } from '@/core/state/OneAtATime';
import { askFirst } from '../../stores/dialogs';

/** The dialogs of the account tab. */
export class MainPageUIStore {
  private readonly leaving = new OneAtATime();

  constructor(readonly rootStore: RootStore) {}

  private get store() {
    return this.rootStore.AccountProfileStore.MainPageStore;
  }

  signout(scrollToTop: () => void): void {
    const signOut = async () => {
      await this.store.signout();
      // The dialog was opened with staysOpen, so it has to be closed here. That happens for a
      // refused sign-out too, as the phone has forgotten the member by then.
      this.rootStore.AlertStore.close();
      scrollToTop();
    };
    askFirst(['alert.account.sign.out.header', 'alert.account.sign.out.title'], () => this.leaving.run(signOut), {
      icon: 'Logout_32px',
      iconColor: ColorManager.neutral2,
      staysOpen: true,
    });
  }

  deleteAccount(): void {
    const remove = async () => {
      // After a refusal the member stays on the screen, still signed in, and no success message is
      // shown.
      if (!(await this.store.deleteAccount())) return;
      DeeplinkManager.navigation.navigate(MainStack.Home);
      this.rootStore.StickyStore.show({ message: t('DELETE.ACCOUNT.SUCCESS'), success: true });
    };
    askFirst(
      ['alert.account.delete.account.header', 'alert.account.delete.account.title'],
      () => behindPincode(ACTIVITY_DELETE_ACCOUNT, () => this.leaving.run(remove)),
      {
        icon: 'Delete_32px',
        iconColor: ColorManager.error,
        textKeyConfirm: 'DELETE',
        perfixlabelConfirm: t('alert.account.delete.account.confirm.prefix'),
        postfixlabelConfirm: t('alert.account.delete.account.confirm.postfix'),
      },
    );
  }

  async updateImageProfile(image: string): Promise<void> {
    await this.store.updateImageProfile(image);
  }
}
