/*
 * Holds the THAIQR channel picked from the latest list, which `PaymentUIStore` passes on after
 * each successful load and empties on reset.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { channelOf, type PaymentChannel } from '../models/PaymentChannel';

export class PaymentQRCodeUIStore {
  channels?: PaymentChannel<'THAIQR'>;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, channels: observableRef });
  }

  setState(channels: readonly PaymentChannel[]): void {
    this.channels = channelOf(channels, 'THAIQR');
  }
}
