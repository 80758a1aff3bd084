import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { t } from '@/core/locale/Translations';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import {
  addressText,
  type BillAddress,
  countryNamed,
  isForeignIncomplete,
  isThaiIncomplete,
  lacksAny,
} from './billAddress';
import { TaxInvoiceManager } from './TaxInvoiceManager';
import { TaxInvoiceModel } from './TaxInvoiceModel';

/** The tax invoice that a traveller asks for in a checkout. */
export class TaxInvoiceGlobalStore {
  /** The traveller wants one. */
  openTaxInvoice = false;
  taxNumber = '';
  name = '';
  /** The address is also kept in the member's account. */
  isSave = false;
  /** The key of the record that the booking carries. */
  refKey: string | null = null;

  isThailand = true;
  buildingInfo = '';
  unitNo = '';
  road = '';
  district = '';
  city = '';
  address = '';
  country = countryNamed(null);
  postalCode = '';

  // The same address while its screen edits it.
  isThailandTemp = true;
  buildingInfoTemp = '';
  unitNoTemp = '';
  roadTemp = '';
  districtTemp = '';
  cityTemp = '';
  addressTemp = '';
  countryTemp = countryNamed(null);
  postalCodeTemp = '';

  /** The sheet of saved addresses is open. */
  isOpenModel = false;
  /** The member's saved addresses. */
  taxInvoiceAddress: readonly TaxInvoiceModel[] = [];

  /** What the service holds under `refKey`. */
  private recorded = '';
  /** Numbers the forms of the run: each is filled in anew. */
  private form = 0;
  private readonly questions = new Questions();
  private wantsSheet = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'recorded' | 'form' | 'questions' | 'wantsSheet'>(this, {
      rootStore: false,
      taxInvoiceAddress: observableRef,
      recorded: false,
      form: false,
      questions: false,
      wantsSheet: false,
    });
    onMemberLeave(rootStore, () => this.forget());
  }
  private forget(): void {
    this.clearTaxInvocie();
    this.closeModel();
    this.questions.drop();
    this.taxInvoiceAddress = [];
  }

  get billAddressThaiEmpty(): boolean {
    return isThaiIncomplete(this);
  }
  get billAddressOtherEmpty(): boolean {
    return isForeignIncomplete(this);
  }
  get billAddressThaiEmptyTemp(): boolean {
    return isThaiIncomplete(this.edited);
  }
  get billAddressOtherEmptyTemp(): boolean {
    return isForeignIncomplete(this.edited);
  }
  get addressFormat(): string {
    return addressText(this);
  }

  /** Whether the tax invoice holds the checkout back. */
  isDisable(): boolean {
    if (!this.openTaxInvoice) return false;
    if (lacksAny(this.taxNumber, this.name)) return true;
    return this.isThailand ? this.billAddressThaiEmpty : this.billAddressOtherEmpty;
  }

  /** What the service is told. */
  get dataJSON() {
    const { taxNumber, name, isThailand, buildingInfo, unitNo, road, district, city, address } = this;
    const { isSave, refKey, country, postalCode } = this;
    return {
      taxNumber,
      name,
      isThailand,
      buildingInfo,
      unitNo,
      road,
      district,
      city,
      address,
      isSave,
      refKey,
      country: country.nameEn,
      postalCode,
    };
  }
  private get contents(): string {
    const { isSave, refKey, ...contents } = this.dataJSON;
    return JSON.stringify(contents);
  }

  /**
   * The key for a reservation to carry, empty without a tax invoice. Checkouts wait for it before they reserve: what the
   * service does not hold yet, or should save to the account, is sent first.
   */
  async keyForReservation(): Promise<string> {
    const { openTaxInvoice, refKey, isSave, recorded, contents } = this;
    if (!openTaxInvoice) return '';
    return refKey && !isSave && recorded === contents ? refKey : this.createTaxInvoice();
  }

  /** Gives the new key, or an empty text. */
  async createTaxInvoice(): Promise<string> {
    const { form, contents, dataJSON } = this;
    const refKey = (await TaxInvoiceManager.createTaxInvoice(dataJSON)).refKey ?? '';
    if (form === this.form) {
      this.refKey = refKey;
      this.recorded = contents;
    }
    if (!refKey) this.rootStore.StickyStore.show({ message: t('tax.invoice.create.failed'), success: false });
    return refKey;
  }

  useTaxInvoice(): void {
    this.openTaxInvoice = !this.openTaxInvoice;
  }

  clearTaxInvocie(): void {
    this.fill(new TaxInvoiceModel(), null);
    this.isSave = false;
    this.openTaxInvoice = false;
    this.wantsSheet = false;
  }
  /** Takes a saved address. */
  setData(record: TaxInvoiceModel): void {
    this.fill(record, record.country);
    this.recorded = this.contents;
  }
  private fill({ country: _name, ...fields }: TaxInvoiceModel, country: string | null): void {
    Object.assign(this, fields, { country: countryNamed(country) });
    this.setTemp();
    this.form++;
  }

  setTemp(): void {
    this.isThailandTemp = this.isThailand;
    this.buildingInfoTemp = this.buildingInfo;
    this.unitNoTemp = this.unitNo;
    this.roadTemp = this.road;
    this.districtTemp = this.district;
    this.cityTemp = this.city;
    this.addressTemp = this.address;
    this.countryTemp = { ...this.country };
    this.postalCodeTemp = this.postalCode;
  }
  private get edited(): BillAddress {
    return {
      isThailand: this.isThailandTemp,
      buildingInfo: this.buildingInfoTemp,
      unitNo: this.unitNoTemp,
      road: this.roadTemp,
      district: this.districtTemp,
      city: this.cityTemp,
      address: this.addressTemp,
      country: { ...this.countryTemp },
      postalCode: this.postalCodeTemp,
    };
  }
  /** Takes over the edited address, without the parts that only the other kind has. */
  saveBillAddress(): void {
    if (this.isThailandTemp) this.addressTemp = '';
    else {
      this.buildingInfoTemp = '';
      this.unitNoTemp = '';
      this.roadTemp = '';
      this.districtTemp = '';
      this.cityTemp = '';
    }
    Object.assign(this, this.edited);
  }

  /** Opens the sheet once its list is there, unless the traveller has left by then. */
  async openModel(): Promise<void> {
    this.wantsSheet = true;
    await this.setDataList();
    if (this.wantsSheet) this.isOpenModel = true;
  }
  closeModel(): void {
    this.wantsSheet = false;
    this.isOpenModel = false;
  }
  async setDataList(): Promise<void> {
    const counts = this.questions.ask();
    const list = await TaxInvoiceManager.getTaxInvoiceAll();
    if (counts()) this.taxInvoiceAddress = list;
  }
}
