import { makeAutoObservable, observableRef } from 'mobx';
import type { ReactNode } from 'react';
import type { RootStore } from '@/app/RootStore';
import { Datetime } from '@/core/locale/Datetime';
import { APIResponse, isUnanswered } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { OneAtATime } from '@/core/state/OneAtATime';
import { PaymentManager, type PaymentReply } from '../managers/PaymentManager';
import { offeredChannels } from '../models/offeredChannels';
import type { PaymentChannel } from '../models/PaymentChannel';
import type { PaymentGroup } from '../models/PaymentChannelSupportResponse';
import type { PaymentOrder } from '../models/PaymentOrder';
import { secondsUntil } from '../models/secondsUntil';
import type { PaymentMainParams, PaymentViews } from '../routes';
import { PaymentCounterPayUIStore } from './PaymentCounterPayUIStore';
import { PaymentCreditcardUIStore } from './PaymentCreditcardUIStore';
import { PaymentQRCodeUIStore } from './PaymentQRCodeUIStore';

interface PaymentChannels {
  /** The channels on offer. */
  readonly channels: readonly PaymentChannel[];
  readonly order?: PaymentOrder;
  /** "expire": the payment service no longer takes the payment. */
  readonly loading: 'idle' | 'pending' | 'succeeded' | 'failed' | 'expire';
}

/** Whether a payment was made, on the payment service's word alone. */
export type PaymentStatus =
  | {
      readonly status: true;
      /** The amount as text. */
      readonly amount: string;
      readonly key: string;
      readonly payment_date: string;
      readonly currency: string;
      readonly orderRef: string;
      readonly bookingID: string;
      readonly card_type?: string;
    }
  | {
      readonly status: false;
      /** Only "unpaid" says that no money has moved; "refused" and "unanswered" say nothing. */
      readonly cause: 'unpaid' | 'expired' | 'refused' | 'unanswered';
    };

/** So long after a bank's approval (ms) the payment service may still hear of it, also beyond the time to pay. */
const HEARD = 10 * 60_000;

const NONE: PaymentChannels = { channels: [], loading: 'idle' };

/** Whether the payment service refused a reference because its time is over. */
function isTimeOver(failure: unknown): boolean {
  const reply = new Fields(failure instanceof APIResponse ? failure.data : undefined);
  if (reply.text('status') !== '400') return false;
  try {
    const errors = new Fields(JSON.parse(reply.text('message'))).list('errors');
    return errors.some((error) => new Fields(error).text('param') === 'time_expire');
  } catch {
    return false;
  }
}

/** The one payment that the payment screens show. */
export class PaymentUIStore {
  /** The traveller wants to try another card. */
  activeInput = false;
  /** The price breakdown is open. */
  modalDetail = false;
  /** The time to pay is over. */
  isExpiration = false;
  /**
   * What the payment service still has to say. "status": the bank has approved, or its page has ended and the service was
   * silent. "deadline": the countdown has ended, and the payment may have been made unheard. "news": something may have
   * happened unheard, or an event says so.
   */
  awaited?: 'status' | 'deadline' | 'news';
  /** What the shown channel puts into the bar at the foot of the screen. */
  ChildrenFixBottomView?: ReactNode;
  /** What was handed over. The result screens read it after the payment screen has closed. */
  propMain?: PaymentMainParams;
  paymentChannels = NONE;
  BookingDetail?: PaymentViews['BookingDetail'];
  BookingInformation?: PaymentViews['BookingInformation'];
  /** Numbers the hand-overs of the run. It changes when a payment begins, and when it ends. */
  handOver = 0;
  /** Runs from the press that pays with a card until the payment service has answered. */
  paying = new OneAtATime();

  readonly PaymentCounterPayUIStore: PaymentCounterPayUIStore;
  readonly PaymentCreditcardUIStore: PaymentCreditcardUIStore;
  readonly PaymentQRCodeUIStore: PaymentQRCodeUIStore;

  /** When a bank last approved a card, by the payment's reference: the payment may be left and opened again. */
  private readonly approvals = new Map<string, number>();
  /** Places change with every load, channels do not. */
  private chosen?: PaymentGroup;
  /** What the service said last. */
  private reply?: PaymentReply;
  /**
   * The newest question, and the newest whose answer is shown. `Questions` takes an answer to the newest question alone:
   * on a slow line it is asked again before any answer has come.
   */
  private asked = 0;
  private answered = 0;

  constructor(readonly rootStore: RootStore) {
    this.PaymentCounterPayUIStore = new PaymentCounterPayUIStore(rootStore);
    this.PaymentCreditcardUIStore = new PaymentCreditcardUIStore(rootStore);
    this.PaymentQRCodeUIStore = new PaymentQRCodeUIStore(rootStore);
    makeAutoObservable<this, 'reply' | 'asked' | 'answered'>(this, {
      rootStore: false,
      PaymentCounterPayUIStore: false,
      PaymentCreditcardUIStore: false,
      PaymentQRCodeUIStore: false,
      ChildrenFixBottomView: observableRef,
      propMain: observableRef,
      paymentChannels: observableRef,
      paying: observableRef,
      BookingDetail: observableRef,
      BookingInformation: observableRef,
      reply: false,
      asked: false,
      answered: false,
    });
  }

  get expiredISOString(): string | undefined {
    return this.paymentChannels.channels[0]?.time_expire;
  }
  get expiration(): Date | undefined {
    return this.expiredISOString ? Datetime.newDate(this.expiredISOString) : undefined;
  }

  /** When a bank approved a card for this payment. */
  get approvedAt(): number | undefined {
    return this.approvals.get(this.propMain?.payment_ref ?? '');
  }
  /** Whether a bank has approved a card for a payment of which the service may still hear. */
  mayHearOf(payment_ref: string): boolean {
    return Date.now() < (this.approvals.get(payment_ref) ?? 0) + HEARD;
  }
  /** The money may have moved: the traveller is asked to wait. */
  get awaitsBank(): boolean {
    const { awaited } = this;
    return awaited === 'status' || (awaited === 'deadline' && !!this.approvedAt);
  }

  /** The chosen channel's place among those on offer; -1 while there are several and none is chosen. */
  get indexMethodPayment(): number {
    const { channels } = this.paymentChannels;
    return channels.length === 1 ? 0 : channels.findIndex(({ key }) => key === this.chosen);
  }
  set indexMethodPayment(index: number) {
    const { channels } = this.paymentChannels;
    this.chosen = channels[index]?.key;
    if (!this.chosen && channels.length > 1) this.ChildrenFixBottomView = undefined;
  }
  setIndexMethodPayment(index: number): void {
    this.indexMethodPayment = index;
  }
  /** What is paid does not expire. */
  setisExpiration(isExpiration: boolean): void {
    this.isExpiration = isExpiration && !this.reply?.paid;
  }
  /** The card is spent, whatever the payment service knows of it yet. */
  noteApproval(): void {
    this.approvals.set(this.propMain?.payment_ref ?? '', Date.now());
    // The time to pay may have ended while the bank was at work.
    this.awaited = this.isExpiration || this.awaited === 'deadline' ? 'deadline' : 'status';
    this.isExpiration = false;
  }
  noteSilence(): void {
    if (this.awaited !== 'deadline') this.awaited = 'status';
  }
  /** The payment expires once the service has said that it is unpaid. */
  noteDeadline(): void {
    if (this.isExpiration || this.reply?.paid) return;
    this.awaited = 'deadline';
    this.forgetQuestions();
  }
  noteNews(): void {
    this.awaited ??= 'news';
    this.forgetQuestions();
  }
  /** Questions that were asked until now say nothing about what has happened since. */
  private forgetQuestions(): void {
    this.answered = this.asked;
  }
  setBookingDetail(view: PaymentViews['BookingDetail']): void {
    this.BookingDetail = view;
  }
  setBookingInformation(view: PaymentViews['BookingInformation']): void {
    this.BookingInformation = view;
  }

  /** Begins another payment: nothing of the last one is left, and its late answers change nothing. Gives its number. */
  begin(): number {
    this.reset();
    this.paying = new OneAtATime();
    return this.handOver;
  }
  /** The screen of a payment has closed; another payment may have begun by then. */
  end(handOver: number | undefined): void {
    if (handOver === undefined || handOver === this.handOver) this.reset();
  }

  async init(propMain: PaymentMainParams): Promise<void> {
    this.propMain = propMain;
    await this.getPaymentChannel();
  }

  /** Never fails: `paymentChannels.loading` tells how it ended. Without `showLoading` the screen stays as it is meanwhile. */
  async getPaymentChannel(showLoading = true): Promise<void> {
    if (showLoading) this.setLoading('pending');
    const { handOver } = this;
    const question = ++this.asked;
    try {
      const reply = await this.getRetrieve();
      if (handOver === this.handOver && (reply.paid || question > this.answered)) this.show(reply, question);
    } catch (failure) {
      if (question > this.answered) this.showFailure(failure, question);
    }
  }

  private getRetrieve(): Promise<PaymentReply> {
    return PaymentManager.default.fetchPaymentChannel({ payment_ref: this.propMain?.payment_ref ?? '' });
  }

  private show(reply: PaymentReply, question: number): void {
    this.answered = Math.max(question, this.answered);
    this.reply = reply;
    this.updateState(reply.channels);
    this.paymentChannels = { channels: this.paymentChannels.channels, order: reply.order, loading: 'succeeded' };
    this.setChannels(offeredChannels(reply.channels));
    const [first] = reply.channels;
    if (!reply.paid) this.noteUnpaid(this.awaited === 'deadline' || (!!first && secondsUntil(first.time_expire) === 0));
    else {
      this.isExpiration = false;
      this.awaited = undefined;
    }
  }

  /** The service has answered all but one question: what became of a card that its bank has approved. */
  private noteUnpaid(isTimeOver: boolean): void {
    const isOver = isTimeOver && !this.mayHearOf(this.propMain?.payment_ref ?? '');
    this.isExpiration ||= isOver;
    const isApproved = this.approvedAt !== undefined && !this.isExpiration;
    this.awaited = isApproved ? (isTimeOver ? 'deadline' : 'status') : undefined;
  }

  private showFailure(failure: unknown, question: number): void {
    if (isTimeOver(failure)) {
      this.answered = question;
      this.noteUnpaid(true);
      this.setLoading('expire');
    } else if (this.paymentChannels.loading === 'pending') this.setLoading('failed');
  }

  private setLoading(loading: PaymentChannels['loading']): void {
    this.paymentChannels = { ...this.paymentChannels, loading };
  }

  updateState(channels: readonly PaymentChannel[]): void {
    this.PaymentCounterPayUIStore.setState(channels);
    this.PaymentCreditcardUIStore.setState(channels);
    this.PaymentQRCodeUIStore.setState(channels);
  }

  /** The chosen channel stays chosen, unless it is gone. */
  setChannels(channels: readonly PaymentChannel[]): void {
    this.paymentChannels = { ...this.paymentChannels, channels };
    if (this.indexMethodPayment < 0) this.indexMethodPayment = -1;
  }

  /** With `refetch` the service is asked now; what the screen shows stays as it is. Never fails. */
  async getStatus(refetch = true): Promise<PaymentStatus> {
    const { handOver } = this;
    try {
      const reply = refetch ? await this.getRetrieve() : this.reply;
      if (!reply || handOver !== this.handOver) return { status: false, cause: 'unanswered' };
      const { paid, order } = reply;
      if (!paid) return { status: false, cause: 'unpaid' };
      return {
        status: true,
        amount: String(paid.amount),
        key: paid.group_code === 'COUNTER_SERVICE' ? 'COUNTER_PAYMENT' : paid.group_code,
        payment_date: paid.payment_date,
        currency: paid.currency,
        orderRef: order.order_ref,
        bookingID: order.ref2,
        card_type: paid.card_type,
      };
    } catch (failure) {
      if (isTimeOver(failure)) return { status: false, cause: 'expired' };
      return { status: false, cause: isUnanswered(failure) ? 'unanswered' : 'refused' };
    }
  }

  resetPaymentChannels(): void {
    this.paymentChannels = NONE;
    this.chosen = undefined;
    this.reply = undefined;
    this.forgetQuestions();
    this.handOver++;
    this.updateState([]);
  }
  reset(): void {
    this.BookingDetail = undefined;
    this.BookingInformation = undefined;
    this.ChildrenFixBottomView = undefined;
    this.isExpiration = false;
    this.awaited = undefined;
    this.modalDetail = false;
    this.activeInput = false;
    this.PaymentCounterPayUIStore.onCloseCounterPayModal();
    this.resetPaymentChannels();
  }
}
