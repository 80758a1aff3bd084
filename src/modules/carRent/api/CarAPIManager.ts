import { Gallery } from '@/common/components/UI/landing/Gallery';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { isUnanswered } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';
import { type CarReservation, CarReservationResult } from '../models/booking/CarReservation';
import { CarSelectResult } from '../models/booking/CarSelectResult';
import { CarCompanyListAPIModel } from '../models/results/CarCompanyListAPIModel';
import { CarSearchResult } from '../models/results/CarSearchResult';
import { CarBookingRecord } from '../models/retrieve/CarBookingRecord';
import { CarAutoCompleteModels } from '../models/search/CarAutoCompleteModels';
import { CarCategoryResponse } from '../models/search/CarCategoryResponse';
import { CarContentSuggest } from '../models/search/CarContentSuggest';
import type { CarListQuery } from '../models/search/CarSearchCriteria';
import { PromotionResponse } from '../models/search/PromotionResponse';
import { CarCancelAPI, CarConfirmAPIRequest, CarRetrieveAPIRequest, CarSelectAPIRequest } from './bookingRequests';
import { CarAdsGalleryAPIRequest, GetCarContentSuggest, GetPromotion } from './contentRequests';
import { CarAutoComplete, CarCategoryAPIRequest, CarCompanyList, CarSearchAPI } from './searchRequests';

/** The result of a reply with status 200; any other reply fails. */
async function resultOf(request: APIRequest): Promise<unknown> {
  const reply = await APIManager.fetch(request);
  const result = new Fields(reply.data).value('data');
  if (!reply.success || result === undefined) throw reply;
  return result;
}

/** The result of any accepted call. */
const acceptedResultOf = async (request: APIRequest) =>
  new Fields((await APIManager.fetch(request)).data).value('data');

/** The result as a list, or the list that it holds under `name`. */
async function listOf(request: APIRequest, name?: string): Promise<readonly unknown[]> {
  const result = await resultOf(request);
  if (name) return new Fields(result).list(name);
  return Array.isArray(result) ? result : [];
}

const recordsOf = async (request: APIRequest) =>
  (await listOf(request)).map((entry) => new Fields(entry).value('attributes'));

/** Every call of car rental. It remembers nothing and shows nothing. */
export const CarAPIManager = {
  getCarCategory: async () => new CarCategoryResponse(await resultOf(new CarCategoryAPIRequest())),

  getPromotion: async () => (await recordsOf(new GetPromotion())).map((record) => new PromotionResponse(record)),

  getCarContentSuggest: async () =>
    (await recordsOf(new GetCarContentSuggest())).map((record) => new CarContentSuggest(record)),

  getAutocomplete: async (text: string) =>
    (await listOf(new CarAutoComplete(text), 'places')).map((place) => new CarAutoCompleteModels(place)),

  getSerach: async (query: CarListQuery, pageNumber: number) =>
    new CarSearchResult(await resultOf(new CarSearchAPI(query, pageNumber))),

  getCarCompanyListAPI: async () =>
    (await listOf(new CarCompanyList(), 'companyList')).map((company) => new CarCompanyListAPIModel(company)),

  /** Fails also when the reply names no booking. */
  async carConfirmBooking(reservation: CarReservation): Promise<CarReservationResult> {
    const result = new CarReservationResult(await acceptedResultOf(new CarConfirmAPIRequest(reservation)));
    if (!result.bookingId) throw new Error('No car was reserved');
    return result;
  },

  /** None when the service knows no such booking; fails when it has not said so. */
  async CarRetrieve(bookingId: string, lastName?: string): Promise<CarBookingRecord | undefined> {
    // These survive encoding, and would lead to another path.
    if (/^\.{0,2}$/.test(bookingId)) return undefined;
    const result = await acceptedResultOf(new CarRetrieveAPIRequest(bookingId, lastName)).catch((failure) => {
      if (isUnanswered(failure)) throw failure;
    });
    const booking = new CarBookingRecord(result, session.locale);
    return booking.bookingNo ? booking : undefined;
  },

  /** The service's answer says nothing, so any will do. */
  async CarRetrieveCancel(requestKey: string): Promise<void> {
    await APIManager.fetch(new CarCancelAPI(requestKey));
  },

  getCarAdsGalleryAPIRequest: async () =>
    (await listOf(new CarAdsGalleryAPIRequest())).map((entry) => new Gallery(entry)),

  /** Fails also when the reply holds no order. */
  async selectedCarAPIRequest(pickupKey: string, dropoffKey: string): Promise<CarSelectResult> {
    const result = new CarSelectResult(await resultOf(new CarSelectAPIRequest(pickupKey, dropoffKey)));
    if (!result.requestKey) throw new Error('No car was selected');
    return result;
  },
};
