import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeviceManager } from '@/core/device/DeviceManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { sheetPause } from '@/modules/checkout/managers/sheetPause';
import { paymentToOpen } from '@/modules/payment/managers/paymentToOpen';
import type { RetrieveData } from '../../api/bookingRequests';
import { TourAPIServices } from '../../api/TourAPIServices';
import type { TourBookingRecord } from '../../models/booking/TourBookingRecord';
import type { Installment } from '../../models/retrieve/InstallmentPlan';
import { type TourBookingStatus, tourBookingStatus } from '../../models/retrieve/tourBookingStatus';

const tell = (label: string, success: boolean) => rootStore().StickyStore.show({ message: t(label), success });

/** The payments that were opened last in this run, by booking, instalment and price: a store goes with its screen. */
const opened = new Map<string, string>();

/** One booked tour, for as long as its screen is open. */
export class TourRetrieveStore {
  status: 'loading' | 'renewing' | 'success' | 'error';
  errorMsg = '';
  /** The last load failed without the operator's word on the booking. */
  isUnanswered = false;
  /** Stays through a reload, and through one that fails. */
  data: TourBookingRecord | undefined;

  private readonly questions = new Questions();
  private readonly sending = new OneAtATime();

  constructor(
    readonly retrieveData: RetrieveData,
    existedData?: TourBookingRecord,
  ) {
    this.data = existedData;
    this.status = existedData ? 'success' : 'loading';
    makeAutoObservable<this, 'questions' | 'sending'>(
      this,
      { retrieveData: false, data: observableRef, questions: false, sending: false },
      { autoBind: true },
    );
  }

  get bookingStatus(): TourBookingStatus | undefined {
    return this.data && tourBookingStatus(this.data, ConfigurationManager.getNumber('days.to.show.up.upcoming'));
  }
  /** Nothing of this booking can be paid any more. */
  get isLocked(): boolean {
    return this.bookingStatus === 'Canceled';
  }
  /** During a reload the row may be paid already. */
  canPay({ isOpen }: Installment): boolean {
    return isOpen && !this.isLocked && this.status !== 'loading';
  }

  /** Never fails. */
  refetch(): Promise<void> {
    return this.load();
  }
  /** The same, unseen, for the booking on show, which only a booking replaces. */
  renew(): Promise<void> {
    return this.load(this.data);
  }

  private async load(kept?: TourBookingRecord): Promise<void> {
    const counts = this.questions.ask('booking');
    this.status = kept ? 'renewing' : 'loading';
    this.errorMsg = '';
    const { error, data, isUnanswered } = await TourAPIServices().getBooking(this.retrieveData);
    if (!counts()) return;
    runInAction(() => {
      this.status = error ? 'error' : 'success';
      this.isUnanswered = isUnanswered;
      if (error) this.errorMsg = 'Failed';
      else this.data = data.booking ?? kept;
    });
  }

  /** Asks for the instalment's payment reference, and hands it to `open`. */
  async pay(installment: Installment, open: (paymentRef: string) => Promise<void>): Promise<void> {
    if (!this.canPay(installment)) return;
    await this.sending.run(async () => {
      const counts = this.questions.ask('payment');
      const reference = await whileBusy(() => this.paymentRefOf(installment)).catch(() => undefined);
      if (!counts()) return;
      if (reference) await open(reference);
      else if (!this.rowOf(installment)?.paid) tell('tour.payment.error.installment', false);
    });
  }

  /** Until a reload has succeeded, a row that reads open may be paid, or cost more: the booking is asked for first. */
  private async paymentRefOf(installment: Installment): Promise<string | undefined> {
    const { periodNo, price } = installment;
    if (this.status !== 'success') await this.renew();
    const row = this.rowOf(installment);
    if (this.status !== 'success' || row?.price !== price || !this.canPay(row)) return undefined;
    const { data } = await TourAPIServices().getPaymentRef(this.retrieveData.bookingId, periodNo, LocaleManager.locale);
    if (!data) {
      await this.renew(); // it may have been paid in another app
      return undefined;
    }
    const money = JSON.stringify([this.data?.bookingCode, periodNo, price]);
    const reference = await paymentToOpen(data.payment_ref, opened.get(money));
    opened.set(money, reference);
    return reference;
  }

  /** The instalment as it was read last. */
  private rowOf({ periodNo }: Installment): Installment | undefined {
    return this.data?.installment.installmentDataTable.find((row) => row.periodNo === periodNo);
  }

  /** Asks the operator to go on with the booking in person. */
  async offlineBookAction(): Promise<void> {
    await this.sending.run(async () => {
      await sheetPause();
      const phone = { language: LocaleManager.locale, platform: DeviceManager.getPlatform() };
      const { error } = await whileBusy(() => TourAPIServices().setBookingOffline({ ...this.retrieveData, ...phone }));
      tell(error ? 'tour.error.occur.text' : 'tour.success.action.text', !error);
      if (!error) await this.refetch();
    });
  }

  /** The screen has closed: no answer opens or changes anything. */
  leave(): void {
    this.questions.drop();
  }
}
