import { action, makeObservable, observable } from 'mobx';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { Address } from '../../models/Address';
import { copyRecord } from '../../models/copyRecord';
import type { Family } from '../../models/Family';
import { isSameAddress, judgeAddress, judgeNumber } from './formRules';

export type AddressName = 'currentAddress' | 'taxInvoiceAddress';

/** The two address forms of a person. */
export abstract class AddressForms {
  currentAddress = new Address();
  taxInvoiceAddress = new Address();
  /** The tax-invoice form started as a copy of the current address. */
  sameAsCurrent = false;

  constructor() {
    makeObservable(this, {
      currentAddress: observable,
      taxInvoiceAddress: observable,
      sameAsCurrent: observable,
      fillAddresses: action,
      onClickButtonTab: action,
    });
  }

  get isSameAddress(): boolean {
    return isSameAddress(this.currentAddress, this.taxInvoiceAddress);
  }
  /** Fills both forms with copies of the stored addresses. */
  fillAddresses({ address, taxInvoiceAddress }: Family): void {
    this.currentAddress = copyRecord(address);
    this.taxInvoiceAddress = copyRecord(taxInvoiceAddress);
    this.sameAsCurrent = this.isSameAddress;
  }
  /** The tab that is selected already does nothing: it would overwrite what was typed. */
  onClickButtonTab(same: boolean): void {
    if (same === this.sameAsCurrent) return;
    this.sameAsCurrent = same;
    this.taxInvoiceAddress = same ? copyRecord(this.currentAddress) : new Address();
  }

  private get current() {
    return judgeAddress(this.currentAddress);
  }
  get checkCurrentCountry(): InputTextMode {
    return this.current.country;
  }
  get checkCurrentState(): InputTextMode {
    return this.current.state;
  }
  get checkCurrentCity(): InputTextMode {
    return this.current.city;
  }
  get checkCurrentAddressNo(): InputTextMode {
    return this.current.addressNo;
  }
  get checkCurrentRoad(): InputTextMode {
    return this.current.road;
  }
  /** The row where a district is chosen. */
  get checkCurrentDistrict(): InputTextMode {
    return this.current.district;
  }
  /** The row that has the last line of a foreign address in its place. */
  get checkCurDistrict(): InputTextMode {
    return this.current.lastLine;
  }
  get checkCurrentSubDistrict(): InputTextMode {
    return this.current.subDistrict;
  }
  get checkCurPostCode(): InputTextMode {
    return this.current.postCode;
  }
  get disableCurSave(): boolean {
    return !this.current.isComplete;
  }

  private get taxInvoice() {
    return judgeAddress(this.taxInvoiceAddress);
  }
  get checkTaxCountry(): InputTextMode {
    return this.taxInvoice.country;
  }
  get checkTaxState(): InputTextMode {
    return this.taxInvoice.state;
  }
  get checkTaxCity(): InputTextMode {
    return this.taxInvoice.city;
  }
  get checkTaxAddressNo(): InputTextMode {
    return this.taxInvoice.addressNo;
  }
  get checkTaxRoad(): InputTextMode {
    return this.taxInvoice.road;
  }
  get checkTaxDistrict(): InputTextMode {
    return this.taxInvoice.district;
  }
  get checkTaxsDistrict(): InputTextMode {
    return this.taxInvoice.lastLine;
  }
  get checkTaxSubDistrict(): InputTextMode {
    return this.taxInvoice.subDistrict;
  }
  get checkTaxPostCode(): InputTextMode {
    return this.taxInvoice.postCode;
  }
  get checkTaxIDNumber(): InputTextMode {
    return judgeNumber(this.taxInvoiceAddress.IDnumber);
  }
  /** The number is asked for in Thailand only. */
  get disableTaxSave(): boolean {
    const { isThai, isComplete } = this.taxInvoice;
    return !isComplete || (isThai && this.checkTaxIDNumber !== InputTextModeEnum.PASS);
  }
}
