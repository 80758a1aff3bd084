import { makeAutoObservable } from 'mobx';
import type { TaxInvoice } from '../../models/booking/bodies';

/** A Thai tax id has 13 digits. */
export const taxPatterns = { numbers: /^\d{13}$/, name: /\S/, address: /\S/ };
export type TaxField = keyof typeof taxPatterns;

/** The name and address on the tax invoice of a booking. */
export class ActivitiesTaxAddressStore {
  needed = false;
  numbers = '';
  name = '';
  address = '';
  /** The fields are locked. */
  taxSaved = false;

  /** With `emptiesOnCancel`, opening the saved fields again empties them. */
  constructor(readonly emptiesOnCancel = false) {
    makeAutoObservable(this, { emptiesOnCancel: false }, { autoBind: true });
  }

  get allowSave(): boolean {
    return (['numbers', 'name', 'address'] as const).every((field) => taxPatterns[field].test(this[field]));
  }
  /** It is wanted, but cannot be made out yet. */
  get isIncomplete(): boolean {
    return this.needed && !this.allowSave;
  }
  /** What is half typed, or no longer wanted, is not sent. */
  get taxInvoice(): TaxInvoice {
    if (!this.needed || !this.allowSave) return { companyName: '', taxId: '', address: '' };
    return { companyName: this.name.trim(), taxId: this.numbers, address: this.address.trim() };
  }

  toggleNeeded(): void {
    this.needed = !this.needed;
  }
  onChange(field: TaxField, text: string): void {
    if (!this.taxSaved) this[field] = text;
  }
  /** Locks the fields, or opens them again. */
  taxSubmit(): void {
    if (this.taxSaved && this.emptiesOnCancel) this.numbers = this.name = this.address = '';
    this.taxSaved = !this.taxSaved && this.allowSave;
  }
  clearAll(): void {
    this.needed = this.taxSaved = false;
    this.numbers = this.name = this.address = '';
  }
}
