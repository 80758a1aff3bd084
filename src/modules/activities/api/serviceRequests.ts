/*
 * Describes the calls to the activities service. Most are POST requests that carry the body, and
 * any headers, they were constructed with, so a subclass adds little more than its address.
 * Retrieving a booking is the exception: it has another base and sends its values in the query.
 */
import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { Paths } from './Paths';

export type HeaderRecord = Readonly<Record<string, string>>;
export type RetrieveQuery = { readonly bookingId?: string; readonly holderLastName?: string };

/** Base of the calls that send the body they were made with. */
abstract class ActivitiesAPIRequest implements APIRequest {
  readonly method = HTTPMethod.POST;
  abstract readonly url: string;
  /**
   * The headers are optional; when they are left out, makeHeader gives undefined.
   */
  constructor(
    private readonly body: object,
    private readonly headers?: HeaderRecord,
  ) {}
  makeQuery() {
    return {};
  }
  /**
   * Returns the very object the caller passed in, without a copy, so a change made to it before
   * sending would be sent too.
   */
  makeBody() {
    return this.body;
  }
  makeHeader() {
    return this.headers;
  }
}

export class SearchListAPIRequest extends ActivitiesAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + Paths.search;
}

export class FilterAPIRequest extends ActivitiesAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + Paths.filter;
}

export class DetailAPIRequest extends ActivitiesAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + Paths.detail;
}

export class DetailOperationDateAPIRequest extends ActivitiesAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + Paths.operationDetail;
}

export class AutoCompletedAPIRequest extends ActivitiesAPIRequest {
  readonly url = `${ServiceURLs.activitiesApiModule}/content/autocomplete`;
  /**
   * Builds a new body from the keyword alone, so other fields on the caller's object are not sent.
   */
  constructor({ keyword }: { keyword: string }) {
    super({ keyword });
  }
}

export class GetOrderRefAPIRequest extends ActivitiesAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + Paths.getOrderRef;
}

export class PreConfirmAPIRequest extends ActivitiesAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + Paths.preconfirm;
}

export class RetrieveBookingAPIRequest extends PlainAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + Paths.retrieve;
  constructor(private readonly query: RetrieveQuery) {
    super();
  }
  /**
   * Both values of the query are optional by type; whichever the caller gave are passed on
   * unchanged.
   */
  override makeQuery() {
    return this.query;
  }
}
