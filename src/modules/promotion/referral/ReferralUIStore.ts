import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { t } from '@/core/locale/Translations';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';

const isSameCode = (linked = '', typed: string) => linked !== '' && linked.toUpperCase() === typed.trim().toUpperCase();

/** The code of the friend who invited the member, as it is typed and sent. */
export class ReferralUIStore {
  code = '';
  private readonly linking = new OneAtATime();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'linking'>(this, { rootStore: false, linking: false });
    onMemberChange(rootStore, () => this.setCode(''));
  }

  setCode(code: string): void {
    this.code = code;
  }

  /** Sends the code, once the member has agreed. */
  link(): void {
    const { AlertStore } = this.rootStore;
    const agree = () => {
      AlertStore.close();
      return this.linking.run(() => this.send(this.code));
    };
    AlertStore.show({
      header: t('REFERRAL.LINK.HEADER'),
      title: t('REFERRAL.LINK.TITLE'),
      buttonRow: true,
      actions: [
        { text: t('REFERRAL.LINK.BUTTON.CANCEL'), onPress: AlertStore.close },
        { text: t('REFERRAL.LINK.BUTTON.YES'), onPress: agree },
      ],
    });
  }

  private async send(code: string): Promise<void> {
    const { AccountProfileStore, ProfileStore, StickyStore } = this.rootStore;
    const success = await whileBusy(async () => {
      const isLinked = await AccountProfileStore.ReferralStore.link(code);
      await ProfileStore.setupPersonal().catch(() => {}); // the link holds all the same
      // The answer may be all that was lost, and every further try is refused.
      return isLinked || isSameCode(ProfileStore.profileInfo?.personal.referrer_code, code);
    });
    StickyStore.show({ message: t(success ? 'REFERRAL.LINK.SUCCESS' : 'REFERRAL.LINK.FAIL'), success });
  }
}
