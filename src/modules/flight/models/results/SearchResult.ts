import { APIManager } from '@/core/network/APIManager';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { GetInFlightServicesAPIRequest } from '../../api/tripRequests';
import { FacilityDetail } from '../detail/FacilityDetail';
import { FareDetail } from '../detail/FareDetail';
import { FlightDatetime } from '../FlightDatetime';
import type { AirportInfo } from '../search/AirportInfo';
import type { CabinClassEnum } from '../search/CabinClassEnum';
import { FlightTypeEnum } from '../search/FlightTypeEnum';
import type { Airline } from '../trip/Airline';
import { Journey } from '../trip/Journey';
import { PriceDisplayModeEnum } from './PriceDisplayModeEnum';

interface ShownPrice {
  readonly sellingPrice: number;
  /** What comes on top of it. */
  readonly tax: number;
}

/**
 * An offer: one priced way to fly a trip. The live search sends whole lists of them anew several times a second, so
 * building one only reads its fields. Two records are the same offer when their `bookingKey` is the same.
 */
export class SearchResult {
  readonly bookingKey: string;
  /** Finds the returns that belong to a departure of a split search. */
  readonly groupKey: string;
  /** A `SearchResponseTypeEnum` value. */
  readonly searchType: string;
  /** Seats left; 0 when the service does not say. */
  readonly availability: number;
  readonly flightType: FlightTypeEnum | undefined;
  readonly priceDisplayMode: PriceDisplayModeEnum | undefined;
  readonly departureDate: string;
  readonly returnDate: string;
  /** One a direction. */
  readonly journeys: readonly Journey[];
  readonly fareDetail: FareDetail;
  readonly from: string;
  readonly to: string;
  readonly isRecommended: boolean;
  readonly isPopular: boolean;
  readonly isMember: boolean;
  readonly numberOfWatch: number;
  readonly identifier: string;
  /** What is on board, once `fetchFacility` has asked. */
  facility: FacilityDetail | undefined;
  private departure: number | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.bookingKey = fields.text('bookingKey');
    this.groupKey = fields.text('groupKey');
    this.searchType = fields.text('searchType');
    this.availability = fields.number('availability');
    this.flightType = enumMember(FlightTypeEnum, fields.text('flightType'));
    this.priceDisplayMode = enumMember(PriceDisplayModeEnum, fields.text('priceDisplayMode'));
    this.departureDate = fields.text('departureDate');
    this.returnDate = fields.text('returnDate');
    this.journeys = fields.list('journeys').map((entry) => new Journey(entry));
    this.fareDetail = new FareDetail(fields.value('fareDetail'));
    this.from = fields.text('from');
    this.to = fields.text('to');
    this.isRecommended = fields.flag('isRecommended');
    this.isPopular = fields.flag('isPopular');
    this.isMember = fields.flag('isMember');
    this.numberOfWatch = fields.number('numberOfWatch');
    this.identifier = fields.text('identifier');
  }

  /** Without a flight there is nothing to show or to book. */
  get isUsable(): boolean {
    return this.legOne.segments.length > 0;
  }
  /** The departure to sort by; worked out once. */
  get departureMoment(): number {
    this.departure ??= FlightDatetime.moment(this.departureDate);
    return this.departure;
  }

  get legOne(): Journey {
    return this.journeys[0] ?? new Journey();
  }
  get fromAirport(): string {
    return this.legOne.flightRoute.departure;
  }
  get destinationAirport(): string {
    return this.legOne.flightRoute.arrival;
  }
  get airlineId(): string {
    return this.legOne.firstSegment.flightDetail.airlineId;
  }
  get airline(): Airline {
    return this.legOne.hostAirline;
  }
  get cabinClass(): CabinClassEnum | undefined {
    return this.legOne.firstSegment.cabinClass;
  }
  get totalNumberOfStops(): number {
    return this.journeys.reduce((sum, journey) => sum + journey.numberOfStop, 0);
  }
  get flightTime(): { departureDatetime: string; arrivalDatetime: string } {
    const { departureDatetime } = this.legOne.firstSegment.flightDetail;
    return { departureDatetime, arrivalDatetime: this.legOne.lastSegment.flightDetail.arrivalDatetime };
  }

  get cityPair(): { from: AirportInfo; to: AirportInfo } {
    return {
      from: this.legOne.firstSegment.flightDetail.sourceAirportModel,
      to: this.legOne.lastSegment.flightDetail.destinationAirportModel,
    };
  }
  get route(): { departureFrom: AirportInfo; arriveAt: AirportInfo; returnTo: AirportInfo | undefined } {
    const [, back, ...more] = this.journeys;
    const returnTo = back && more.length === 0 ? back.lastSegment.flightDetail.destinationAirportModel : undefined;
    return { departureFrom: this.cityPair.from, arriveAt: this.cityPair.to, returnTo };
  }
  /** "BKK-NRT-BKK" */
  get routeString(): string {
    const { departureFrom, arriveAt, returnTo } = this.route;
    return [departureFrom.code, arriveAt.code, returnTo?.code].filter(Boolean).join('-');
  }

  /** The price on the card, by which lists are sorted and filtered. */
  get shownPrice(): number {
    const { routeFare } = this.fareDetail;
    return this.isFareOnly ? routeFare.sellingPriceWithoutTax : routeFare.sellingPrice;
  }
  get sellingPriceAndTaxWithGimmick(): ShownPrice {
    return { sellingPrice: this.shownPrice, tax: this.isFareOnly ? this.fareDetail.routeFare.tax : 0 };
  }
  /** The price before discounts; its member has the same name. */
  get fullPriceAndTaxWithGimmick(): ShownPrice {
    const { fullPrice, fullPriceWithoutTax, tax } = this.fareDetail.routeFare;
    return this.isFareOnly ? { sellingPrice: fullPriceWithoutTax, tax } : { sellingPrice: fullPrice, tax: 0 };
  }

  /** Never fails: without an answer nothing is on board. */
  async fetchFacility(journeyIndex = 0): Promise<true> {
    try {
      const reply = await APIManager.fetch(new GetInFlightServicesAPIRequest(this.bookingKey, journeyIndex, 0));
      this.facility = new FacilityDetail(new Fields(reply.data).value('data'));
    } catch {
      this.facility = new FacilityDetail();
    }
    return true;
  }

  private get isFareOnly(): boolean {
    return this.priceDisplayMode === PriceDisplayModeEnum.FARE_ONLY;
  }
}
