/*
 * Holds the transfer form and takes a transfer from typed text to the final message. The amount is
 * judged against the balance, a preview is fetched, and the previewed body is kept in
 * `transferRequest`; that very object is sent after the pincode. Closing the preview takes the
 * request away, which is what limits a preview to one transfer. Loads and sends are tied to
 * questions, so an answer that comes after a newer preview or a change of member has no effect.
 * PointSender gets the body twice, first to prepare and then to send.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { behindPincode } from '@/core/auth/behindPincode';
import { ACTIVITY_TRANSFER_POINTS } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { isPhoneNumber } from '@/core/lookups/phoneNumbers';
import { OneAtATime } from '@/core/state/OneAtATime';
import { pause } from '@/core/state/pause';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import { closerOfTop } from '../../flow/closeIfOnTop';
import { KudoraDetail, type TransferParams } from '../../routes';
import { PointSender } from '../managers/PointSender';
import { PointServiceFactory, TransferFailure } from '../managers/PointServiceFactory';
import type { TransferBody, TransferPreview } from '../models/TransferPreview';
import type { KudoraRootStore } from './KudoraRootStore';

const NO_AMOUNT = 'กรุณากรอกจำนวนแต้มที่ต้องการโอน';
const ABOVE_BALANCE = 'จำนวนแต้มที่ต้องการโอนมากกว่าจำนวนแต้มคงเหลือ';
/** Sheet and busy overlay take turns: each is given so long (ms) to leave. */
const SHEET_LEAVES = 300;
const OVERLAY_LEAVES = 200;
const BY_MEMBER_ID = 1;

/** `Number` alone would also take "0x10" and "Infinity". */
const readAmount = (text: string) => (/^[\s\d.+-]*$/.test(text) ? Number(text) : Number.NaN);

/** The form that sends points to another member. It keeps its values between visits. */
export class KudoraTransfer {
  /** The calling codes are on their way. */
  loading = false;
  /**
   * A copy, because the setters write into this object and the shared default must stay as it is.
   */
  mobileNumber: PhoneNumberValue = { ...defaultPhoneNumber };
  wendoraId = '';
  /**
   * The text as typed; `amount` reads the number from it.
   */
  transferPoint = '';
  /** 0: to a mobile number, 1: to a member id. */
  indexTab = 0;
  /**
   * Stays when the sheet closes, so the sheet keeps its content while it leaves; only `clear`
   * empties it.
   */
  transferPreview: TransferPreview | null = null;
  previewModal = false;
  /** What was previewed, and so what is sent: once. */
  transferRequest: TransferBody | null = null;
  private readonly questions = new Questions();
  private readonly sending = new OneAtATime();
  private sender = new PointSender();

  constructor(readonly store: KudoraRootStore) {
    // By reference, `transferRequest` remains the object that was prepared; a deep observable
    // would replace it with a copy. Methods are bound so that they can be handed over as handlers.
    makeAutoObservable<this, 'questions' | 'sending' | 'sender'>(
      this,
      {
        store: false,
        questions: false,
        sending: false,
        sender: false,
        transferPreview: observableRef,
        transferRequest: observableRef,
      },
      { autoBind: true },
    );
  }

  get checkUsername(): InputTextMode {
    const isFine = !this.mobileNumber.value || isPhoneNumber(this.mobileNumber);
    return isFine ? InputTextModeEnum.HINT : InputTextModeEnum.ERROR;
  }
  get errorPointMessage(): string {
    // Written this way round to catch NaN as well, which `amount < 0` would let through. Empty
    // text counts as 0 and gets past here; `checkPointIsValid` then keeps it at NORMAL.
    if (!(this.amount >= 0)) return NO_AMOUNT;
    const { hasMemberData, rootStore, KudoraUI } = this.store;
    // Until the member's data has come the balance reads 0, and any positive amount would be
    // called too high.
    const isBalanceComing = rootStore.AuthStore.isAuthenticated && !hasMemberData;
    return this.amount > KudoraUI.kudoraBalance && !isBalanceComing ? ABOVE_BALANCE : '';
  }
  get checkPointIsValid(): InputTextMode {
    if (this.errorPointMessage) return InputTextModeEnum.ERROR;
    return this.transferPoint ? InputTextModeEnum.PASS : InputTextModeEnum.NORMAL;
  }
  get disablePreviewPointTransferButton(): boolean {
    return !(this.mobileNumber.value || this.wendoraId) || this.checkPointIsValid !== InputTextModeEnum.PASS;
  }
  /**
   * Blanks around the number are ignored. The pattern admits text such as "1-2", but `Number`
   * turns that into NaN, so it ends as an error too.
   */
  private get amount(): number {
    return readAmount(this.transferPoint);
  }

  setMobileNumber(digits: string): void {
    this.mobileNumber.value = digits;
  }
  setWendoraId(id: string): void {
    this.wendoraId = id;
  }
  setTransferPoint(text: string): void {
    this.transferPoint = text;
  }
  /**
   * Emptying both recipients keeps one typed on the other tab from enabling the preview button.
   * The calling code stays.
   */
  onChangeTransferTab(index: number): void {
    this.indexTab = index;
    this.mobileNumber.value = '';
    this.wendoraId = '';
    this.transferPoint = '';
  }

  async setCountryCodeOnInit(): Promise<void> {
    this.loading = true;
    // A failure is swallowed so that `loading` still ends; the calling code then stays as it was
    // unless one for Thailand is known.
    await CountryCodeManager.init().catch(() => {});
    runInAction(() => {
      this.mobileNumber.phoneCode = CountryCodeManager.thailand ?? this.mobileNumber.phoneCode;
      this.loading = false;
    });
  }

  /** Fills in what a link names. The balance may not be there yet: whether it suffices is left to the service. */
  async followLink({ wendoraId, transferPoint }: TransferParams): Promise<void> {
    if (!wendoraId) return;
    this.closePreview();
    // Has to come before the values are set, since changing the tab empties the fields.
    this.onChangeTransferTab(BY_MEMBER_ID);
    this.wendoraId = wendoraId;
    this.transferPoint = transferPoint ?? '';
    // The text is tested as well because an empty amount reads as 0. "0" asks for a preview;
    // "-500" and "abc" only fill the form.
    if (transferPoint && this.amount >= 0) await this.getPreviewPointTransfer();
  }

  async getPreviewPointTransfer(): Promise<void> {
    // During a send, a new preview would prepare the sender for another body.
    if (this.sending.isRunning) return;
    // Must precede `ask`: closing drops the preview question and would otherwise drop the new one.
    this.closePreview();
    const counts = this.questions.ask('preview');
    const { phoneCode, value } = this.mobileNumber;
    const referrer =
      this.indexTab === BY_MEMBER_ID
        ? { wendoraId: this.wendoraId }
        : { phone: { ccode: phoneCode.code ?? '', number: value } };
    const body = { amount: this.amount, referrer };
    // Not awaited. The sender looks at the transactions so far, so that a transfer whose answer
    // gets lost can later be told from earlier ones.
    this.sender.prepare(body);
    try {
      const preview = await whileBusy(() => PointServiceFactory().getPreviewPointTransfer(body));
      if (!preview) return;
      await pause(OVERLAY_LEAVES);
      // Asked after the pause, as the preview may have been closed or the member changed while the
      // overlay was leaving.
      if (counts()) this.showPreview(body, preview);
    } catch (failure) {
      if (counts()) this.transferErrorHandle(failure);
    }
  }

  closePreview(): void {
    // Keeps a preview still on its way from opening the sheet later.
    this.questions.drop('preview');
    this.previewModal = false;
    this.transferRequest = null;
  }

  /** Sends what was previewed, after the pincode where the member asks for it. */
  async transferPointToReferrer(): Promise<void> {
    const body = this.transferRequest;
    if (!body) return;
    // Taken at the press, because the member may be on another screen by the time pincode and
    // transfer are done.
    const leave = closerOfTop(KudoraDetail.Transfer);
    await behindPincode(ACTIVITY_TRANSFER_POINTS, async () => {
      // Compared again after the pincode: the preview may have been closed, replaced or already
      // sent in the meantime.
      if (body === this.transferRequest) await this.sending.run(() => this.send(body, leave));
    });
  }

  transferErrorHandle(failure: unknown): void {
    // The service's own words win if there are any: "Too many" is shown as it is, an empty message
    // gives the default text.
    const message = t((failure instanceof TransferFailure && failure.message) || 'kudora:transfer.error.default');
    this.store.rootStore.StickyStore.show({ success: false, message });
  }

  clear(): void {
    this.questions.drop();
    // A new sender, so nothing the old one remembers of transfers carries over to the next member.
    this.sender = new PointSender();
    this.closePreview();
    this.onChangeTransferTab(0);
    this.transferPreview = null;
  }

  private showPreview(body: TransferBody, preview: TransferPreview): void {
    this.transferRequest = body;
    this.transferPreview = preview;
    this.previewModal = true;
  }

  private async send(body: TransferBody, leave: () => void): Promise<void> {
    const counts = this.questions.ask('transfer');
    // Takes the request away before the first await, so a second press finds nothing to send.
    // After a failure a new preview is therefore needed.
    this.closePreview();
    await pause(SHEET_LEAVES);
    if (!counts()) return; // the next member's points would go
    try {
      await whileBusy(() => this.sender.send(body));
    } catch (failure) {
      // The member has changed: neither the message nor the reload concerns the next one.
      if (!counts()) return;
      this.store.reloadProfile(); // what the service holds now, whatever the failure says
      this.transferErrorHandle(failure);
      return;
    }
    if (!counts()) return;
    this.store.reloadProfile();
    await pause(OVERLAY_LEAVES);
    leave();
    this.store.rootStore.StickyStore.show({ success: true, message: t('kudora:transfer.success') });
  }
}
