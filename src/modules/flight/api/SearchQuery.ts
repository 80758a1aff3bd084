/*
 * Settles the loose values of a flight search into a full set of fields and builds the search
 * message from them. The constructor fills the gaps once: a missing value becomes an empty text,
 * zero or false, while sorting and page size fall back on the configuration. The values as given
 * are kept beside the fields, because `clone` starts again from them. `makeQuery` does not consult
 * `isValid`, so that question is the caller's to ask before sending.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { session } from '@/core/session';
import { SortByEnum } from '../models/results/SortByEnum';
import { SortOrderEnum } from '../models/results/SortOrderEnum';
import type { CabinClassEnum } from '../models/search/CabinClassEnum';
import { FlightTypeEnum } from '../models/search/FlightTypeEnum';
import type { Airline } from '../models/trip/Airline';
import type { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';

export interface SearchQueryValues {
  /** "2026-03-05" */
  readonly departureDate: string;
  readonly returnDate?: string;
  readonly cabinClass?: CabinClassEnum | string;
  readonly adultCount: number;
  readonly childCount?: number;
  readonly infantCount?: number;
  /** An airport's code, or a city's where the flag says so. */
  readonly from: string;
  readonly to: string;
  readonly fromPreferCity?: boolean;
  readonly toPreferCity?: boolean;
  readonly airlines?: readonly Pick<Airline, 'code'>[];
  readonly currency: string;
  /** Search both legs as two one-way trips: the text "true". */
  readonly separate?: string;
  readonly sortBy?: string;
  readonly sortOrder?: string;
  readonly perPage?: string | number;
}

/** What the live search is asked. The message holds the member's token: never log it. */
export class SearchQuery {
  readonly departureDate: string;
  readonly returnDate: string;
  readonly cabinClass: string;
  readonly adultCount: number;
  readonly childCount: number;
  readonly infantCount: number;
  readonly from: string;
  readonly to: string;
  readonly fromPreferCity: boolean;
  readonly toPreferCity: boolean;
  /** Codes joined by ",". */
  readonly airlines: string;
  readonly currency: string;
  readonly separate: boolean;
  readonly sortBy: string;
  readonly sortOrder: string;
  readonly perPage: string | number | undefined;

  constructor(private readonly values: SearchQueryValues) {
    this.departureDate = values.departureDate;
    this.returnDate = values.returnDate ?? '';
    // "economy" becomes "ECONOMY"; a missing class becomes an empty text, which `isValid` turns
    // down.
    this.cabinClass = values.cabinClass?.toUpperCase() ?? '';
    this.adultCount = values.adultCount;
    this.childCount = values.childCount ?? 0;
    this.infantCount = values.infantCount ?? 0;
    this.from = values.from;
    this.to = values.to;
    this.fromPreferCity = values.fromPreferCity ?? false;
    this.toPreferCity = values.toPreferCity ?? false;
    // Two airlines with the codes "XX" and "YY" give "XX,YY"; no airlines give an empty text.
    this.airlines = (values.airlines ?? []).map(({ code }) => code).join(',');
    this.currency = values.currency;
    // Exactly "true" counts; "TRUE" and "1" mean false. The flag is not part of the message, so
    // whoever runs the search has to read it here.
    this.separate = values.separate === 'true';
    // `||` and not `??`: an empty text, too, moves on to the configuration and then to the fixed
    // default.
    this.sortBy = values.sortBy || ConfigurationManager.get('flight.search.sort.by') || SortByEnum.PRICE;
    this.sortOrder = values.sortOrder || ConfigurationManager.get('flight.search.sort.order') || SortOrderEnum.ASC;
    // May stay undefined when neither source has a value; `makeQuery` then puts in its own number.
    this.perPage = values.perPage || ConfigurationManager.get('desktop.search.items.pagination');
  }

  /** A copy with some values changed. */
  clone(changes: Partial<SearchQueryValues> = {}): SearchQuery {
    // Defaults are settled anew from the raw values. A change that is given as undefined still
    // replaces the old value: `clone({ returnDate: undefined })` turns a round trip into a one-way
    // search.
    return new SearchQuery({ ...this.values, ...changes });
  }
  get flightType(): FlightTypeEnum {
    return this.departureDate && this.returnDate ? FlightTypeEnum.RT : FlightTypeEnum.OW;
  }
  get isValid(): boolean {
    const { departureDate, from, to, cabinClass, adultCount, currency } = this;
    // Zero adults and empty texts fail alike. The return date is left out of the test because a
    // one-way search has none.
    return [departureDate, from, to, cabinClass, adultCount, currency].every(Boolean);
  }
  /** The message itself. The room tells two searches on one connection apart. */
  makeQuery(room?: JourneyDirectionEnum) {
    // The token is read at each call, so a query built before a sign-in carries the token of the
    // moment it is sent. Without a room the key is absent, not undefined.
    return {
      departureDate: this.departureDate,
      returnDate: this.returnDate,
      cabinClass: this.cabinClass,
      adultCount: this.adultCount,
      childCount: this.childCount,
      infantCount: this.infantCount,
      from: this.from,
      to: this.to,
      fromPreferCity: this.fromPreferCity,
      toPreferCity: this.toPreferCity,
      airlines: this.airlines,
      currency: this.currency,
      sortBy: this.sortBy,
      sortOrder: this.sortOrder,
      per_page: this.perPage || 400,
      cur_page: 1,
      customerToken: session.token ?? '',
      ...(room && { room }),
    };
  }
}
