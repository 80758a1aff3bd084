import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { type CounterProvider, channelOf, type PaymentChannel } from '../models/PaymentChannel';

export class PaymentCounterPayUIStore {
  /** The chosen provider's place. It outlives the payment. */
  activeIndex = 0;
  counterPayModal = false;
  channels?: PaymentChannel<'COUNTER_PAYMENT'>;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, channels: observableRef });
  }

  /** The one whose barcode shows: beyond the end of the list the first one counts. */
  get provider(): CounterProvider | undefined {
    const providers = this.channels?.payment_provider ?? [];
    return providers[this.activeIndex] ?? providers[0];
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
