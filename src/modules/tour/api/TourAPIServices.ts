/*
 * Offers the tour product's calls as plain functions that resolve to a `TourResult`. Each one
 * builds a request and gives it to `send` with a reader, which picks the needed data out of the
 * body or returns undefined if it is not there. `send` turns a refusal, an unusable body and an
 * exception into the same shape of failure, so that callers test `error` instead of catching.
 * `isUnanswered` then tells them whether the service itself said no.
 */
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { isUnanswered } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { TourBookingRecord } from '../models/booking/TourBookingRecord';
import { TourPackage } from '../models/detail/TourPackage';
import { TourListPage } from '../models/results/TourListPage';
import { readPlace } from '../models/search/TourPlace';
import {
  GetPaymentRefRequest,
  type OfflineBooking,
  ReservationAPIRequest,
  type RetrieveData,
  TourBookingAPIRequest,
  TourSetBookingOfflineAPIRequest,
} from './bookingRequests';
import { TourAdsGalleryAPIRequest, TourCategoryListAPIRequest, TourSearchListAPIRequest } from './catalogueRequests';
import {
  AutoCompletedAPIRequest,
  GeneratePdfApiRequest,
  GetCategoryAPIRequest,
  GetDetailAPIRequest,
  GetListAPIRequest,
} from './searchRequests';

interface Outcome {
  /** Counts the items of all pages of a list. */
  readonly total: number;
  /** The call failed without the service's own word, so that nothing is known. */
  readonly isUnanswered: boolean;
}
/**
 * `error` tells the two shapes apart: once it is tested, TypeScript knows whether `data` is there.
 * The optional `data` of a failure lets callers destructure it before they test.
 */
export type TourResult<Data> = Outcome &
  ({ readonly error: false; readonly data: Data } | { readonly error: true; readonly data?: undefined });

const failed = (isUnanswered: boolean) => ({ error: true, data: undefined, total: 0, isUnanswered }) as const;
/**
 * The key counts and not its value: `{ data: null }` is the service's own answer, `{ login:
 * 'Wi-Fi' }` is not. `instanceof` comes first because `in` throws on a plain string.
 */
const isAnswer = (reply: unknown) => reply instanceof Object && 'data' in reply;

/** `read` gives nothing for a body that lacks what the caller needs: that is a failure too, whatever the status. */
async function send<Data>(request: APIRequest, read: (body: Fields) => Data | undefined): Promise<TourResult<Data>> {
  // The `await` has to stand inside the `try`, or a rejected fetch would pass the `catch` by. An
  // exception thrown by `read` ends there too.
  try {
    const reply = await APIManager.fetch(request);
    const body = new Fields(reply.data);
    const data = reply.success ? read(body) : undefined;
    // Undefined alone marks a failure. An empty array is a success, so a search without matches is
    // no error.
    if (data === undefined) return failed(!isAnswer(reply.data));
    return { error: false, data, total: body.number('total'), isUnanswered: false };
  } catch (failure) {
    return failed(isUnanswered(failure));
  }
}

/**
 * Gives undefined for anything but an array, which `send` takes for a failure; an empty array
 * stays an empty list.
 */
const records = (body: Fields, path = 'data') => (Array.isArray(body.value(path)) ? body.list(path) : undefined);
/** The reply's record, if it holds this field. */
const holding = (body: Fields, field: string) => (body.text(`data.${field}`) ? body.value('data') : undefined);

/** Every call of the tour product. None of them throws. */
export const TourAPIServices = () => ({
  // A place that `readPlace` cannot use becomes `[]`, which `flatMap` drops, so one bad entry does
  // not spoil the rest.
  onAutoComplete: (keyword: string) =>
    send(new AutoCompletedAPIRequest(keyword), (body) => records(body)?.flatMap((place) => readPlace(place) ?? [])),
  // `data.tourList` is only tested here; the page is built from the whole of `data`. An empty list
  // is still truthy and gives a page.
  getList: (query: GetListAPIRequest['obj']) =>
    send(
      new GetListAPIRequest(query),
      (body) => records(body, 'data.tourList') && new TourListPage(body.value('data')),
    ),
  getDetail: (id: string | number) =>
    send(new GetDetailAPIRequest(id), (body) =>
      holding(body, 'tourID') ? new TourPackage(body.value('data')) : undefined,
    ),
  getPdfUrl: (id: string | number, locale: string) =>
    send(new GeneratePdfApiRequest(id, locale), (body) => ({ urlDownload: body.text('data.urlDownload') })),
  // `send` calls its reader with the body alone, so `records` falls back on the path `data`.
  getTourCategory: (query: Record<string, unknown>) => send(new GetCategoryAPIRequest(query), records),

  getTourGalleries: (locale: string) => send(new TourAdsGalleryAPIRequest(locale), records),
  getTourCategoryList: (locale: string) => send(new TourCategoryListAPIRequest(locale), records),
  getTourSearchList: (locale: string) => send(new TourSearchListAPIRequest(locale), records),

  reservationBooking: (reservationData: object) =>
    send(new TourBookingAPIRequest(reservationData), (body) => holding(body, 'booking_code')),
  /** An empty `data` is an answer too: no booking matches. */
  getBooking: (retrieveData: RetrieveData) =>
    send(new ReservationAPIRequest(retrieveData), (body) => {
      // There are three outcomes: a record with a `booking_code` gives a booking, `data` without
      // one gives `booking: undefined` and no error, and a body without `data` is a failure.
      const record = holding(body, 'booking_code');
      return body.has('data') ? { booking: record ? new TourBookingRecord(record) : undefined } : undefined;
    }),
  getPaymentRef: (bookingCode: string, periodNo: number | string, locale: string) =>
    send(new GetPaymentRefRequest(bookingCode, periodNo, locale), (body) =>
      holding(body, 'payment_ref') ? { payment_ref: body.text('data.payment_ref') } : undefined,
    ),
  // Nothing is read from the body: the reply's `success` is enough.
  setBookingOffline: (booking: OfflineBooking) => send(new TourSetBookingOfflineAPIRequest(booking), () => true),
});
