/*
 * Holds the wallet, its NFTs and the selected one for the two UI stores it creates, and sends the
 * list and redeem requests. `setWallet` has to come before `fetch`, and `select` before `redeem`:
 * otherwise the first does nothing and the second answers false. A new address or a change of
 * member clears the list and drops the questions still open, so a late reply can't fill it again.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { NFT } from '../NFT';
import { GetMyNFTAPIRequest, RedeemNFTAPIRequest, type Wallet } from '../nftRequests';
import { NFTDetailUIStore } from './NFTDetailUIStore';
import { NFTMainUIStore } from './NFTMainUIStore';

/** The NFTs of the wallet that a campaign's link names. */
export class NFTRootStore {
  nfts: readonly NFT[] = [];
  /** The one on the detail screen, and that screen's title. */
  nft?: NFT = undefined;
  pagename = '';
  wallet?: Wallet = undefined;
  readonly NFTMainUIStore = new NFTMainUIStore(this);
  readonly NFTDetailUIStore = new NFTDetailUIStore(this);
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(this, {
      rootStore: false,
      questions: false,
      nfts: observableRef,
      nft: observableRef,
      wallet: observableRef,
    });
    onMemberChange(rootStore, () => this.setWallet(undefined));
  }

  /** Nothing of another wallet stays. */
  setWallet(wallet: Wallet | undefined): void {
    // Only the address is compared, so a fresh hash or message for the same wallet keeps both list
    // and selection.
    if (wallet?.w_address !== this.wallet?.w_address) {
      this.questions.drop();
      this.nfts = [];
      this.nft = undefined;
    }
    this.wallet = wallet;
  }

  select(nft: NFT, pagename: string): void {
    this.nft = nft;
    this.pagename = pagename;
  }

  /** Never fails: without an answer the list stays. */
  async fetch(): Promise<void> {
    if (!this.wallet) return;
    const counts = this.questions.ask();
    const records = (await APIManager.fetch(new GetMyNFTAPIRequest(this.wallet)).catch(() => undefined))?.data;
    // An error body that is no array leaves the list alone, but an empty array does replace it.
    if (!counts() || !Array.isArray(records)) return;
    runInAction(() => {
      this.nfts = records.map((record) => new NFT(record));
    });
  }

  /** Whether the service took it. */
  async redeem(): Promise<boolean> {
    if (!this.wallet || !this.nft) return false;
    // A failed request rejects here, unlike in `fetch`, so the caller can tell a lost answer from
    // a refusal.
    const reply = await APIManager.fetch(new RedeemNFTAPIRequest(this.wallet, this.nft));
    return Boolean(reply.data);
  }
}
