/*
 * Describes the calls that read, save and delete tax-invoice records. The base supplies the common
 * address, an empty query, no body and the key header, and a subclass states its method and
 * replaces just what differs.
 */
import { TAX_INVOICE_KEY_API } from '@/core/constants';
import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';

/** Base of the tax-invoice service's calls. */
export abstract class TaxInvoiceAPI implements APIRequest {
  abstract readonly method: HTTPMethod;
  readonly url: string = `${ServiceURLs.taxInvoiceAPI}/tax-invoice`;
  makeQuery() {
    return {};
  }
  makeBody(): object | undefined {
    return undefined;
  }
  makeHeader() {
    return { 'api-key': TAX_INVOICE_KEY_API };
  }
}

export class GetTaxInvoiceBuUserIdAPIRequest extends TaxInvoiceAPI {
  readonly method = HTTPMethod.GET;
}

export class PostTaxInvoiceBuUserIdAPIRequest extends TaxInvoiceAPI {
  readonly method = HTTPMethod.POST;
  constructor(private readonly record: object) {
    super();
  }
  override makeBody() {
    return { ...this.record };
  }
}

export class DeleteTaxInvoiceBuUserIdAPIRequest extends TaxInvoiceAPI {
  readonly method = HTTPMethod.DELETE;
  override readonly url: string;
  constructor(refKey: string) {
    super();
    // Replaces the address that super() has set. Encoding keeps the key one path segment: "a/b"
    // goes out as "a%2Fb".
    this.url = `${ServiceURLs.taxInvoiceAPI}/tax-invoice/${encodeURIComponent(refKey)}`;
  }
}
