/*
 * Sends the hotel requests and turns their replies into models, so callers get typed objects or a
 * rejected promise. The helper functions hold the checks in layers: one wants a successful reply
 * with `data`, a stricter one also looks at the envelope's own status, and two shortcuts unwrap
 * `data` as a value or as a list. Methods that give a model pick a helper, build the model from
 * what it gives, and in some cases check the model too. What is thrown may be a reply, an
 * envelope, a model or an error, so a handler cannot count on an `Error`.
 */
import { Gallery } from '@/common/components/UI/landing/Gallery';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';
import { ContentPromotion } from '@/modules/home/models/ContentPromotion';
import {
  GetHotelList,
  GetHotelNearByBoundingBox,
  GetHotelSuggest,
  GetHotelsStatus,
  GetSorterAndFilter,
  SetSorterAndFilter,
} from '../api/listRequests';
import {
  GetHotelContent,
  GetHotelPrice,
  HotelContentPromotionAPIRequest,
  type HotelPriceQuestion,
} from '../api/pageRequests';
import {
  GetRoomDetailMapping,
  GetRoomList,
  GetRoomRates,
  getRoomRatesByCriteria,
  type MappingCriteria,
} from '../api/roomRequests';
import { Autocomplete, CreateSearchId, GetSuggest, HotelAdsGalleryAPIRequest } from '../api/searchRequests';
import type { HotelPageCriteria } from '../models/content/HotelPageCriteria';
import { ModelHotelContent } from '../models/content/ModelHotelContent';
import { ModelHotelPrice } from '../models/content/ModelHotelPrice';
import { ModelHotelSuggests } from '../models/ModelHotelSuggests';
import { ModelHotelList } from '../models/results/ModelHotelList';
import { ModelStatus } from '../models/results/ModelStatus';
import { ModelRoomDetail } from '../models/roomDetail/ModelRoomDetail';
import type { BookingRecord } from '../models/rooms/bookingRecord';
import { ModelRoomList } from '../models/rooms/ModelRoomList';
import { type HotelPlace, readPlace } from '../models/search/HotelPlace';
import type { HotelSearchCriteria } from '../models/search/HotelSearchCriteria';
import { Search } from '../models/search/Search';
import { SuggestContent } from '../models/search/SuggestContent';

/** The envelope of a reply that holds `data`; any other reply is thrown. */
async function envelopeOf(request: APIRequest): Promise<unknown> {
  const reply = await APIManager.fetch(request);
  // Success alone is not enough, or a model would be built from an envelope without `data`. The
  // reply itself is thrown, which keeps what the service said for whoever catches it.
  if (!reply.success || !new Fields(reply.data).has('data')) throw reply;
  return reply.data;
}

/** The same of an envelope whose own `status` says 200 too. */
async function goodEnvelopeOf(request: APIRequest): Promise<unknown> {
  const envelope = await envelopeOf(request);
  // A reply can succeed while its envelope tells of a failure, for example with a `status` of 404.
  // The envelope is thrown then, not the reply around it.
  if (new Fields(envelope).number('status') !== 200) throw envelope;
  return envelope;
}

const dataOf = async (request: APIRequest) => new Fields(await envelopeOf(request)).value('data');
const listOf = async (request: APIRequest) => new Fields(await envelopeOf(request)).list('data');

/** So long (ms) the rooms are held back after they have come. */
const ROOMS_PAUSE = 2000;

/** The one way to the hotel services. It remembers nothing, and an operation that does not say otherwise can fail. */
class HotelServices {
  async fetchContent(): Promise<readonly SuggestContent[]> {
    return (await listOf(new GetSuggest())).map((item) => new SuggestContent(new Fields(item).value('attributes')));
  }

  async getHotelAdsGalleryAPIRequest(): Promise<readonly Gallery[]> {
    return (await listOf(new HotelAdsGalleryAPIRequest())).map((item) => new Gallery(item));
  }

  /** Never fails: a call that is lost, or cancelled by the next one, finds nothing. */
  async getAutocomplete(searchText: string): Promise<readonly HotelPlace[]> {
    const request = new Autocomplete(searchText);
    // Must come before the fetch, because cancelling by tag afterwards would hit the new request
    // as well. An earlier search that is still under way ends as a failure, which its own `catch`
    // turns into an empty list.
    APIManager.cancelAllRequests(request.tag);
    return (await listOf(request).catch(() => [])).map(readPlace);
  }

  async createSearchId(criteria: HotelSearchCriteria): Promise<Search> {
    const search = new Search(await dataOf(new CreateSearchId(criteria)));
    // The list, status and filter calls name a search by its id, so a reply without one is made a
    // failure here and not passed on.
    if (!search.searchId) throw new Error('The search has no id');
    return search;
  }

  async getHotelList(searchId: string, page: number): Promise<ModelHotelList> {
    // An empty id sends nothing: the promise rejects with an empty list model, which a handler has
    // to expect besides a reply or an envelope.
    if (!searchId) throw new ModelHotelList();
    return new ModelHotelList(await goodEnvelopeOf(new GetHotelList(searchId, page)));
  }

  async getHotelsStatus(searchId: string): Promise<ModelStatus> {
    // Goes through `dataOf`, so the envelope's own status is not looked at, and the model gets the
    // bare `data`.
    return new ModelStatus(await dataOf(new GetHotelsStatus(searchId)));
  }

  /** The record with the lists `sorter` and `filter`. */
  getSorterAndFilter(searchId: string): Promise<unknown> {
    return dataOf(new GetSorterAndFilter({ searchId }));
  }

  async setSorterAndFilter(criteria: { searchId: string; filter: object[]; sorter: object[] }): Promise<void> {
    await APIManager.fetch(new SetSorterAndFilter(criteria));
  }

  async getHotelSuggest(criteria: object): Promise<ModelHotelSuggests> {
    // The model takes the whole envelope, not just its `data`, together with the criteria that
    // were asked for.
    return new ModelHotelSuggests(await envelopeOf(new GetHotelSuggest(criteria)), criteria);
  }

  async getHotelNearByBoundingBox(criteria: object): Promise<ModelHotelSuggests> {
    return new ModelHotelSuggests(await envelopeOf(new GetHotelNearByBoundingBox(criteria)), criteria);
  }

  async getHotelContent({ hotelId }: HotelPageCriteria): Promise<ModelHotelContent> {
    const content = new ModelHotelContent(await goodEnvelopeOf(new GetHotelContent(hotelId)));
    // A status of 200 does not prove that a hotel was found, so content without a hotel name is
    // turned into a failure.
    if (!content.hotelInfo.hotelName) throw new Error('The reply tells of no hotel');
    return content;
  }

  async getHotelPrice(question: HotelPriceQuestion): Promise<ModelHotelPrice> {
    return new ModelHotelPrice(await goodEnvelopeOf(new GetHotelPrice(question)));
  }

  async getContentPromotion(): Promise<ContentPromotion | undefined> {
    // Just the first promotion is used. An empty list is no failure and gives `undefined`.
    const [first] = await listOf(new HotelContentPromotionAPIRequest());
    return first ? new ContentPromotion(first) : undefined;
  }

  async getRoomList(criteria: HotelPageCriteria): Promise<ModelRoomList> {
    const envelope = await goodEnvelopeOf(new GetRoomList(criteria));
    // Waits after the checks, so a bad reply is thrown at once, while good rooms are given 2000 ms
    // or more after they arrived.
    await new Promise((resolve) => setTimeout(resolve, ROOMS_PAUSE));
    return new ModelRoomList(envelope);
  }

  async getRoomRate(criteria: HotelPageCriteria): Promise<ModelRoomDetail> {
    return new ModelRoomDetail(await goodEnvelopeOf(new GetRoomRates(criteria)));
  }

  async getRoomRatesByCriteria(criteria: HotelPageCriteria): Promise<ModelRoomDetail> {
    return new ModelRoomDetail(await goodEnvelopeOf(new getRoomRatesByCriteria(criteria)));
  }

  /** Nothing is made of its reply: it is thrown, whatever it says. */
  async getRoomDetailMapping(criteria: MappingCriteria): Promise<never> {
    // The return type `never` tells callers that no code after an `await` of this is reached; the
    // reply comes to them through `catch`.
    throw await APIManager.fetch(new GetRoomDetailMapping(criteria));
  }

  async preBooking(_bookings: readonly BookingRecord[], _searchId: string): Promise<{ reservationId: string }> {
    throw new Error('Hotel booking is not built yet');
  }
}

export const HotelAPIManager = new HotelServices();
