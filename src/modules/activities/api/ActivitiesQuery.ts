import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { isUnanswered } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import {
  CategoryAPIRequest,
  DestinationAPIRequest,
  GalleryAPIRequest,
  PopularAPIRequest,
  PromotionAPIRequest,
} from './contentRequests';
import {
  AutoCompletedAPIRequest,
  DetailAPIRequest,
  DetailOperationDateAPIRequest,
  FilterAPIRequest,
  GetOrderRefAPIRequest,
  type HeaderRecord,
  PreConfirmAPIRequest,
  RetrieveBookingAPIRequest,
  type RetrieveQuery,
  SearchListAPIRequest,
} from './serviceRequests';

export interface QueryResult {
  readonly error: boolean;
  /** The answer as the service sent it; null after a failure. */
  readonly data: unknown;
  /** The call failed without a word from the service itself, which may have carried it out. */
  readonly isUnanswered?: boolean;
}

export interface CountedResult extends QueryResult {
  readonly total?: number | null;
}

const FAILED: QueryResult = { error: true, data: null };
const UNANSWERED: QueryResult = { ...FAILED, isUnanswered: true };
const NONE_FOUND: CountedResult = { ...FAILED, total: 0 };

/** The reply, if it is a success. */
async function send(request: APIRequest) {
  const reply = await APIManager.fetch(request).catch(() => undefined);
  return reply?.success ? reply : undefined;
}

/**
 * The calls of the activities product. None of them fails: callers look at `error`. `onError` hears of a call that was
 * refused, lost or answered with nothing, save for the list, the filter and the order reference.
 */
export function ActivitiesQuery(onError?: (failure: unknown) => void) {
  async function plain(request: APIRequest): Promise<QueryResult> {
    try {
      const reply = await APIManager.fetch(request);
      if (!reply.success) return FAILED;
      // What has no envelope does not come from the service.
      if (!Object.hasOwn(Object(reply.data), 'data')) throw reply;
      return { error: false, data: new Fields(reply.data).value('data') };
    } catch (failure) {
      onError?.(failure);
      return isUnanswered(failure) ? UNANSWERED : FAILED;
    }
  }

  return {
    getGallary: (locale: string) => plain(new GalleryAPIRequest(locale)),
    getCategory: (locale: string) => plain(new CategoryAPIRequest(locale)),
    getPromotion: (locale: string) => plain(new PromotionAPIRequest(locale)),
    getDestination: (locale: string) => plain(new DestinationAPIRequest(locale)),
    getPopular: (locale: string) => plain(new PopularAPIRequest(locale)),
    getDetail: (body: object) => plain(new DetailAPIRequest(body)),
    getDetailOperationDate: (body: object) => plain(new DetailOperationDateAPIRequest(body)),
    getAutoComplete: (text: { keyword: string }) => plain(new AutoCompletedAPIRequest(text)),
    preBooking: (body: object) => plain(new PreConfirmAPIRequest(body)),
    retrieve: (query: RetrieveQuery) => plain(new RetrieveBookingAPIRequest(query)),

    async getList(criteria: object, headers: HeaderRecord): Promise<CountedResult> {
      const reply = await send(new SearchListAPIRequest(criteria, headers));
      if (!reply?.data) return NONE_FOUND;
      const body = new Fields(reply.data);
      return { error: false, data: body.value('data'), total: body.optionalNumber('pagination.totalItems') };
    },

    async getFilter(criteria: object, headers: HeaderRecord): Promise<CountedResult> {
      const reply = await send(new FilterAPIRequest(criteria, headers));
      return reply ? { error: false, data: new Fields(reply.data).value('data'), total: null } : NONE_FOUND;
    },

    /** This reply has no envelope: `data` is its whole body. */
    async getOrderRef(body: object): Promise<QueryResult> {
      const reply = await send(new GetOrderRefAPIRequest(body));
      return reply ? { error: false, data: reply.data } : FAILED;
    },
  };
}
