import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { channelOf, type PaymentChannel } from '../models/PaymentChannel';

export class PaymentCounterPayUIStore {
  /** The chosen provider's place. It outlives the payment: beyond the end of the list the first one counts. */
  activeIndex = 0;
  counterPayModal = false;
  channels?: PaymentChannel<'COUNTER_PAYMENT'>;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, channels: observableRef });
  }

  setState(channels: readonly PaymentChannel[]): void {
    this.channels = channelOf(channels, 'COUNTER_PAYMENT');
  }
  onChangeActiveIndex(index: number): void {
    this.activeIndex = index;
  }
  onToggleCounterPayModal(): void {
    this.counterPayModal = !this.counterPayModal;
  }
  onCloseCounterPayModal(): void {
    this.counterPayModal = false;
  }
}
