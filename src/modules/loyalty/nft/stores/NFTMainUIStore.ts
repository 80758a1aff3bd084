/*
 * Loads the NFTs of the wallet that a link's params carry. The wallet goes to the root store
 * before anything is asked, so a load that fails can't leave another wallet's list on show. A
 * guest is sent through sign-in first, and the same params then serve for the load afterwards.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { AuthManager } from '@/core/auth/AuthManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Questions } from '@/core/state/Questions';
import { type NFTParams, NTFS } from '../../routes';
import type { NFTRootStore } from './NFTRootStore';

export class NFTMainUIStore {
  loading = false;
  private readonly questions = new Questions();

  constructor(readonly nftRootStore: NFTRootStore) {
    makeAutoObservable<this, 'questions'>(this, { nftRootStore: false, questions: false });
  }

  async fetchNFTs(params: NFTParams): Promise<void> {
    this.takeWallet(params);
    if (!AuthManager.isAuthen) return this.customerIsNotUnauthorized(params);
    const counts = this.questions.ask();
    this.loading = true;
    await this.nftRootStore.fetch();
    runInAction(() => {
      // An overtaken load must not clear the flag, or the spinner would stop while the later one
      // still runs.
      if (counts()) this.loading = false;
    });
  }

  customerIsNotUnauthorized(params: NFTParams): void {
    DeeplinkManager.navigateAfterSignIn(DeeplinkManager.navigation, MainStack.NTFStack, NTFS.NFTMain, params, () => {
      this.takeWallet(params); // a sign-in empties the store
      return this.nftRootStore.fetch();
    });
  }

  private takeWallet({ wallet = '', hash = '', message = '' }: NFTParams): void {
    this.nftRootStore.setWallet({ w_address: wallet, w_hash: hash, w_message: message });
  }
}
