import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { channelOf, type PaymentChannel } from '../models/PaymentChannel';

/** The channel for cards. Nothing of a card is ever kept here. */
export class PaymentCreditcardUIStore {
  channels?: PaymentChannel<'CREDIT_CARD'>;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, channels: observableRef });
  }

  setState(channels: readonly PaymentChannel[]): void {
    this.channels = channelOf(channels, 'CREDIT_CARD');
  }
}
