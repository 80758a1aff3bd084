import { behindPincode } from '@/core/auth/behindPincode';
import { ACTIVITY_REDEEM_POINTS } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { OneAtATime } from '@/core/state/OneAtATime';
import { ask } from '../../flow/ask';
import { closerOfTop } from '../../flow/closeIfOnTop';
import { NTFS } from '../../routes';
import type { NFTRootStore } from './NFTRootStore';

/** How long (ms) the screen stays under the toast of a failed call. */
const LINGERS = 1000;

export class NFTDetailUIStore {
  private readonly redeeming = new OneAtATime();

  constructor(readonly nftRootStore: NFTRootStore) {}

  get loading(): boolean {
    return this.redeeming.isRunning;
  }

  onPressRedeem(): void {
    ask(
      { title: t('nft.modal.redeem.title', { value: this.nftRootStore.nft?.bonus }) },
      { 'nft.modal.redeem.button.cancel': undefined, 'nft.modal.redeem.button.confirm': () => this.cf_redeem() },
    );
  }

  /** Redeems the NFT on show, after the pincode where the member asks for it. */
  cf_redeem(): Promise<void> {
    const leave = closerOfTop(NTFS.NFTDetail);
    return behindPincode(ACTIVITY_REDEEM_POINTS, () => this.redeeming.run(() => this.redeem(leave)));
  }

  private async redeem(leave: () => void): Promise<void> {
    const store = this.nftRootStore;
    const isRedeemed = await store.redeem().catch(() => undefined);
    void store.fetch(); // the answer may be all that was lost
    store.rootStore.KudoraRootStore.renewHoldings();
    const success = Boolean(isRedeemed);
    store.rootStore.StickyStore.show({ success, message: success ? 'Redeem success' : 'Redeem failed' });
    if (isRedeemed === undefined) return void setTimeout(leave, LINGERS);
    leave();
  }
}
