/*
 * Sends the hotel requests through `APIManager.fetch` and turns the replies into models. A reply
 * is an envelope with its own `status` and `data`, and success of the call alone does not make it
 * good: small helpers open the envelope with differing strictness, and many methods go through one
 * of them. Several methods then look for the one field without which the model is of no use, such
 * as the search id or the hotel name, and throw when it is missing. The thrown value may be an
 * `APIResponse`, an `Error` or a bare envelope, so callers cannot count on one type.
 */
import { Gallery } from '@/common/components/UI/landing/Gallery';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { APIResponse } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { requiredList, requiredRecord } from '@/core/network/required';
import { StatusCode } from '@/core/network/StatusCode';
import { pause } from '@/core/state/pause';
import { ContentPromotion } from '@/modules/home/models/ContentPromotion';
import { ModelBooking } from '../models/booking/ModelBooking';
import { ModelCalculatorPrice } from '../models/booking/ModelCalculatorPrice';
import type { PaymentRecord } from '../models/booking/paymentRecord';
import type { ContactRecord, DiscountRecords, MyBookingRecord } from '../models/booking/saveRecords';
import type { HotelPageCriteria } from '../models/content/HotelPageCriteria';
import { ModelHotelContent } from '../models/content/ModelHotelContent';
import { ModelHotelPrice } from '../models/content/ModelHotelPrice';
import { ModelHotelSuggests } from '../models/ModelHotelSuggests';
import { ModelHotelList } from '../models/results/ModelHotelList';
import { ModelStatus } from '../models/results/ModelStatus';
import { HotelInfo } from '../models/retrieve/HotelInfo';
import { ModelBookingStatus } from '../models/retrieve/ModelBookingStatus';
import { ModelRoomDetail } from '../models/roomDetail/ModelRoomDetail';
import type { BookingRecord } from '../models/rooms/bookingRecord';
import { ModelRoomList } from '../models/rooms/ModelRoomList';
import { type HotelPlace, readPlace } from '../models/search/HotelPlace';
import type { HotelSearchCriteria } from '../models/search/HotelSearchCriteria';
import { Search } from '../models/search/Search';
import { SuggestContent } from '../models/search/SuggestContent';
import {
  CreatePayment,
  GetBookingDetail,
  GetBookingStatus,
  GetCalculatorPrice,
  GetHotelInfo,
  GetPrebooking,
  PreBooking,
  SaveContactInfo,
} from './bookingRequests';
import {
  GetHotelList,
  GetHotelNearByBoundingBox,
  GetHotelSuggest,
  GetHotelsStatus,
  GetSorterAndFilter,
  SetSorterAndFilter,
} from './listRequests';
import {
  GetHotelContent,
  GetHotelPrice,
  HotelContentPromotionAPIRequest,
  type HotelPriceQuestion,
} from './pageRequests';
import {
  GetRoomDetailMapping,
  GetRoomList,
  GetRoomRates,
  getRoomRatesByCriteria,
  type MappingCriteria,
} from './roomRequests';
import { Autocomplete, CreateSearchId, GetSuggest, HotelAdsGalleryAPIRequest } from './searchRequests';

/** A refusal that came with status 200: its own stands in the envelope. */
function refusal(envelope: unknown): APIResponse {
  const status = new Fields(envelope).optionalNumber('status');
  // A refusal must not carry 200 as its status. An envelope with 404 gives a response with 404,
  // while one with 200 but no usable data gives a response with no status.
  return new APIResponse(envelope, false, status === 200 ? undefined : status);
}

/** The envelope of a reply that holds `data`; any other reply is thrown. */
async function envelopeOf(request: APIRequest): Promise<unknown> {
  const reply = await APIManager.fetch(request);
  // Both tests are needed: a page of text served with a good status, such as a Wi-Fi sign-in,
  // passes the first and fails the second.
  if (!reply.success || !new Fields(reply.data).has('data')) throw refusal(reply.data);
  return reply.data;
}

/** The same of an envelope whose own `status` says 200 too. */
async function goodEnvelopeOf(request: APIRequest): Promise<unknown> {
  const envelope = await envelopeOf(request);
  if (new Fields(envelope).number('status') !== 200) throw refusal(envelope);
  return envelope;
}

/**
 * These two leave the envelope's own `status` unread, so a reply with 201 and `data` passes here
 * where `goodEnvelopeOf` would throw.
 */
const dataOf = async (request: APIRequest) => new Fields(await envelopeOf(request)).value('data');
const listOf = async (request: APIRequest) => new Fields(await envelopeOf(request)).list('data');

/** The reads of a booking do not take the text "200" for a status. */
async function bookingEnvelopeOf(request: APIRequest): Promise<unknown> {
  const envelope = await envelopeOf(request);
  if (new Fields(envelope).value('status') !== 200) throw refusal(envelope);
  return envelope;
}

async function bookingOf(request: APIRequest): Promise<ModelBooking> {
  const booking = new ModelBooking(await bookingEnvelopeOf(request));
  // An empty `data` with status 200 gets past the envelope checks, so the order reference decides
  // whether there is a booking. Prebookings and booking details both pass through here.
  if (!booking.bookingHeader.orderIdRef) throw new Error('The reply tells of no booking');
  return booking;
}

/**
 * An absent or empty reference becomes `undefined`, so callers have one case to test for.
 */
const paymentRefOf = (envelope: unknown) => new Fields(envelope).text('data.paymentRef') || undefined;

/** Why the service refused a save. None when it gave no reason: it was not heard, or has broken down. */
export const refusalCode = (failure: unknown): string => new Fields(failure).text('data.error.message');

/** The time (ms) that the rooms are held back after they have come. */
const ROOMS_PAUSE = 2000;

/** The one way to the hotel services. It remembers nothing, and an operation that does not say otherwise can fail. */
class HotelServices {
  async fetchContent(): Promise<readonly SuggestContent[]> {
    return (await listOf(new GetSuggest())).map((item) => new SuggestContent(new Fields(item).value('attributes')));
  }

  async getHotelAdsGalleryAPIRequest(): Promise<readonly Gallery[]> {
    return (await listOf(new HotelAdsGalleryAPIRequest())).map((item) => new Gallery(item));
  }

  /** A call is cancelled by the next one. */
  async getAutocomplete(searchText: string): Promise<readonly HotelPlace[]> {
    const request = new Autocomplete(searchText);
    // The cancel goes before the fetch: the new request bears the same tag, and would be cancelled
    // itself if the order were turned round.
    APIManager.cancelAllRequests(request.tag);
    return requiredList(await APIManager.fetch(request), 'data').map(readPlace);
  }

  async createSearchId(criteria: HotelSearchCriteria): Promise<Search> {
    // The envelope's status is not held to 200 here, as the service may answer 201; the `searchId`
    // in `data` is what must be there.
    return new Search(requiredRecord(await APIManager.fetch(new CreateSearchId(criteria)), 'data', 'searchId'));
  }

  async getHotelList(searchId: string, page: number): Promise<ModelHotelList> {
    if (!searchId) throw new ModelHotelList();
    const list = new ModelHotelList(await goodEnvelopeOf(new GetHotelList(searchId, page)));
    // A list is taken for an answer as long as it names its search, so the number of hotels in it
    // plays no part in this check.
    if (!list.data.search.searchId) throw new Error('The reply tells of no search');
    return list;
  }

  async getHotelsStatus(searchId: string): Promise<ModelStatus> {
    return new ModelStatus(await dataOf(new GetHotelsStatus(searchId)));
  }

  /** The record with the lists `sorter` and `filter`. */
  async getSorterAndFilter(searchId: string): Promise<unknown> {
    return requiredRecord(await APIManager.fetch(new GetSorterAndFilter({ searchId })), 'data', 'filter');
  }

  async setSorterAndFilter(criteria: { searchId: string; filter: object[]; sorter: object[] }): Promise<void> {
    await APIManager.fetch(new SetSorterAndFilter(criteria));
  }

  async getHotelSuggest(criteria: object): Promise<ModelHotelSuggests> {
    return new ModelHotelSuggests(await envelopeOf(new GetHotelSuggest(criteria)), criteria);
  }

  async getHotelNearByBoundingBox(criteria: object): Promise<ModelHotelSuggests> {
    return new ModelHotelSuggests(await envelopeOf(new GetHotelNearByBoundingBox(criteria)), criteria);
  }

  async getHotelContent({ hotelId }: HotelPageCriteria): Promise<ModelHotelContent> {
    const content = new ModelHotelContent(await goodEnvelopeOf(new GetHotelContent(hotelId)));
    if (!content.hotelInfo.hotelName) throw new Error('The reply tells of no hotel');
    return content;
  }

  async getHotelPrice(question: HotelPriceQuestion): Promise<ModelHotelPrice> {
    return new ModelHotelPrice(await goodEnvelopeOf(new GetHotelPrice(question)));
  }

  async getContentPromotion(): Promise<ContentPromotion | undefined> {
    // An empty list is no failure: there is then no first entry, and the caller gets `undefined`.
    // The request asks for one entry at most.
    const [first] = await listOf(new HotelContentPromotionAPIRequest());
    return first ? new ContentPromotion(first) : undefined;
  }

  async getRoomList(criteria: HotelPageCriteria): Promise<ModelRoomList> {
    const rooms = new ModelRoomList(await goodEnvelopeOf(new GetRoomList(criteria)));
    // The header and the prebooking live on the stay that it tells back.
    if (!rooms.searchCriteria.calenDarInterval.start) throw new Error('The reply tells of no stay');
    // Comes after the checks, so a failure is thrown at once and good rooms alone wait. A reply
    // that takes 800 ms reaches the caller after about 2800 ms.
    await pause(ROOMS_PAUSE);
    return rooms;
  }

  async getRoomRate(criteria: HotelPageCriteria): Promise<ModelRoomDetail> {
    return new ModelRoomDetail(await goodEnvelopeOf(new GetRoomRates(criteria)));
  }

  /**
   * Differs from `getRoomRate` in what is sent: all of the criteria here, the search and hotel ids
   * there.
   */
  async getRoomRatesByCriteria(criteria: HotelPageCriteria): Promise<ModelRoomDetail> {
    return new ModelRoomDetail(await goodEnvelopeOf(new getRoomRatesByCriteria(criteria)));
  }

  /** Nothing is made of its reply: it is thrown, whatever it says. */
  async getRoomDetailMapping(criteria: MappingCriteria): Promise<never> {
    throw await APIManager.fetch(new GetRoomDetailMapping(criteria));
  }

  async preBooking(bookings: readonly BookingRecord[], searchId: string): Promise<{ reservationId: string }> {
    const { success, data: envelope } = await APIManager.fetch(new PreBooking(bookings, searchId));
    // The status is read apart from the test below because the failure carries it. `refusal` would
    // not do here: it drops a 200, and `isUnanswered` would then take an answer without a
    // reservation for no answer at all.
    const status = new Fields(envelope).optionalNumber('status');
    const reservationId = new Fields(envelope).text('data.reservationId');
    // An envelope without a reservation is an answer too: its status tells the caller so.
    if (!success || status !== StatusCode.SUCCESS || !reservationId) throw new APIResponse(envelope, false, status);
    return { reservationId };
  }

  getPreBooking(reservationId: string | undefined): Promise<ModelBooking> {
    return bookingOf(new GetPrebooking(reservationId));
  }

  async getCalculatorPrice(bookingMasterId: string, discount: number): Promise<ModelCalculatorPrice> {
    return new ModelCalculatorPrice(await dataOf(new GetCalculatorPrice(bookingMasterId, discount)));
  }

  /** Gives the reference of the payment, if the reply has one. `refusalCode` reads a failure. */
  async saveContactInfo(contact: ContactRecord, myBooking: MyBookingRecord, discounts: DiscountRecords) {
    const { success, data: envelope } = await APIManager.fetch(new SaveContactInfo(contact, myBooking, discounts));
    // Throws the bare envelope, as `refusalCode` looks for `data.error.message` right on what was
    // thrown. Wrapped in an `APIResponse`, the envelope would sit one level deeper and the reason
    // would not be found.
    if (!success || new Fields(envelope).number('status') !== 200) throw envelope;
    return paymentRefOf(envelope);
  }

  async createPayment(payment: PaymentRecord): Promise<string | undefined> {
    return paymentRefOf((await APIManager.fetch(new CreatePayment(payment))).data);
  }

  getBookingDetail(orderIdRef: string, contactLastName: string): Promise<ModelBooking> {
    return bookingOf(new GetBookingDetail(orderIdRef, contactLastName));
  }

  async getBookingStatus(orderIdRef: string, contactLastName: string): Promise<ModelBookingStatus> {
    // Stops at the envelope: unlike `bookingOf`, it does not ask for an order reference in the
    // reply.
    return new ModelBookingStatus(await bookingEnvelopeOf(new GetBookingStatus(orderIdRef, contactLastName)));
  }

  async getHotelInfo(orderIdRef: string | undefined): Promise<HotelInfo> {
    const stay = new HotelInfo(await dataOf(new GetHotelInfo(orderIdRef)));
    // The status of the envelope has not been looked at, so the hotel id is what tells a real stay
    // from an empty `data`.
    if (!stay.hotelID) throw new Error('The reply names no hotel');
    return stay;
  }
}

/**
 * One shared instance, as the class itself is not exported. It has no fields, so calls can run
 * side by side, apart from `getAutocomplete`, where a new call ends the one before.
 */
export const HotelAPIManager = new HotelServices();
