import { APIManager } from '@/core/network/APIManager';
import { contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';
import { PaymentResponseCodeAPIRequest } from '../api/paymentRequests';

/** Why the payment provider refused, in words for the traveller. */
export class PaymentResponseCode {
  /** The code as the provider reports it. */
  readonly SRC: string;
  readonly description: string;
  /** The description for staff. */
  readonly internal_description: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.SRC = fields.text('SRC');
    this.description = fields.text('description');
    this.internal_description = fields.text('internal_description');
  }
}

class PaymentResponseCodes {
  private readonly data = new Map<string, PaymentResponseCode>();

  /** Never fails; called again after a change of language. */
  async init(): Promise<'success' | 'error'> {
    const { locale } = session;
    try {
      const records = contentRecords(await APIManager.fetch(new PaymentResponseCodeAPIRequest()));
      if (locale === session.locale)
        for (const code of records.map((record) => new PaymentResponseCode(record))) this.data.set(code.SRC, code);
      return 'success';
    } catch {
      return 'error';
    }
  }

  has(code: string): boolean {
    return this.data.has(code);
  }
  get(code: string): PaymentResponseCode | undefined {
    return this.data.get(code);
  }
}

export const PaymentResponseCodeManager = new PaymentResponseCodes();
