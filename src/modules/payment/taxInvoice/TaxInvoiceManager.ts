import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { TaxInvoiceModel } from './TaxInvoiceModel';
import {
  DeleteTaxInvoiceBuUserIdAPIRequest,
  GetTaxInvoiceBuUserIdAPIRequest,
  PostTaxInvoiceBuUserIdAPIRequest,
} from './taxInvoiceRequests';

/** The tax-invoice service. No call fails: no checkout may stop because of an invoice. */
class TaxInvoices {
  /** The member's saved addresses. */
  async getTaxInvoiceAll(): Promise<readonly TaxInvoiceModel[]> {
    try {
      const { data } = await APIManager.fetch(new GetTaxInvoiceBuUserIdAPIRequest());
      return new Fields(data).list('data').map((record) => new TaxInvoiceModel(record));
    } catch {
      return [];
    }
  }

  /** Gives the record with its key, or an empty one. */
  async createTaxInvoice(record: object): Promise<TaxInvoiceModel> {
    try {
      const { data } = await APIManager.fetch(new PostTaxInvoiceBuUserIdAPIRequest(record));
      return new TaxInvoiceModel(new Fields(data).value('data'));
    } catch {
      return new TaxInvoiceModel();
    }
  }

  async deleteTaxInvoice(refKey: string): Promise<boolean> {
    try {
      await APIManager.fetch(new DeleteTaxInvoiceBuUserIdAPIRequest(refKey));
      return true;
    } catch {
      return false;
    }
  }
}

export const TaxInvoiceManager = new TaxInvoices();
