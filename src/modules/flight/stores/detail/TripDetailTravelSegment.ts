/*
 * Represents one flight between two points of a journey and prepares its texts, times and services
 * on board for the trip tab. The route getters derive their values from the two points given at
 * construction, while the services come from a request that the constructor starts. Its outcome
 * lands in facility or hasFailed, which observers follow. A failed request can be repeated by
 * calling fetchInFlightServices again, as the trip tab's store does for the segments that have
 * hasFailed set.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { ImageManager } from '@/common/assets/ImageManager';
import { t } from '@/core/locale/Translations';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { AddonUtil } from '../../addons/AddonUtil';
import { GetInFlightServicesAPIRequest } from '../../api/tripRequests';
import { AirlineManager } from '../../managers/AirlineManager';
import { FacilityDetail } from '../../models/detail/FacilityDetail';
import { FacilityEnum } from '../../models/detail/FacilityEnum';
import { FlightDatetime } from '../../models/FlightDatetime';
import type { SearchResultDetailSegment } from '../../models/results/SearchResultDetail';
import type { AirportInfo } from '../../models/search/AirportInfo';
import type { CabinClassEnum } from '../../models/search/CabinClassEnum';
import { CabinClassUtil } from '../../models/search/CabinClassUtil';
import type { Airline } from '../../models/trip/Airline';

interface End {
  readonly airport: AirportInfo;
  readonly airline: Airline;
  readonly datetime: string;
}
export interface Facility {
  readonly type: FacilityEnum;
  readonly available: boolean;
  readonly text: string;
  readonly icon: string;
}

/**
 * Code CNX in the city Chiang Mai gives "CNX, Chiang Mai".
 */
const cityText = ({ code, city }: AirportInfo) => `${code}, ${city.name}`;

/** A flight of the trip tab. It asks for its services on board when it is made. */
export class TripDetailTravelSegment {
  /**
   * Tells flights from stops in a mixed list: the trip tab's store compares it before it reads
   * hasFailed, which a stop does not have.
   */
  readonly type = 'traveling';
  facility?: FacilityDetail = undefined;
  /** True while the services on board are asked for; stays true without an answer. */
  isLoading = false;
  hasFailed = false;
  showFacility = false;

  constructor(
    /** Where it leaves, and where it arrives. */
    readonly segmentOne: SearchResultDetailSegment,
    readonly segmentTwo: SearchResultDetailSegment,
    readonly bookingKey: string,
    readonly journeyIndex: number,
    readonly color: string,
  ) {
    // Has to come before the request, because fetchInFlightServices sets isLoading at once, before
    // its first await. The two points are left out of tracking, and a facility is tracked by
    // reference, so it has to be replaced rather than changed in place.
    makeAutoObservable(this, { segmentOne: false, segmentTwo: false, facility: observableRef });
    void this.fetchInFlightServices();
  }

  /** Never fails. */
  async fetchInFlightServices(): Promise<void> {
    this.isLoading = true;
    this.hasFailed = false;
    const request = new GetInFlightServicesAPIRequest(this.bookingKey, this.journeyIndex, this.segmentIndex);
    // A rejected request turns into undefined and then takes the same path as a reply without
    // data. The callers that drop the promise with void rely on this, as a rejection would go
    // unhandled there.
    const reply = await APIManager.fetch(request).catch(() => undefined);
    const facility = new Fields(reply?.data).value('data');
    // Code after an await no longer runs inside the action that began the method, so the changes
    // need an action of their own. It also lets observers see the facility and the end of loading
    // together.
    runInAction(() => {
      this.hasFailed = !facility;
      if (!facility) return;
      this.facility = new FacilityDetail(facility);
      this.isLoading = false;
    });
  }

  get segmentIndex(): number {
    return this.segmentOne.segmentIndex;
  }
  /** Minutes in the air. */
  get duration(): number {
    return this.segmentOne.flightDetail.duration;
  }
  get cabinClass(): CabinClassEnum | undefined {
    return this.segmentOne.cabinClass;
  }
  get flightCode(): string {
    return this.segmentOne.flightDetail.flightCode;
  }
  get aircraftName(): string {
    return this.segmentOne.aircraftModel.name;
  }

  get routeAndTime(): { from: End; to: End } {
    const airline = this.segmentOne.flightDetail.airlineModel;
    // Airport and time come from the point itself, but both ends carry the airline of the point of
    // departure, since one flight has one airline.
    const end = ({ flightDetail, date }: SearchResultDetailSegment) => ({
      airport: flightDetail.airportModel,
      airline,
      datetime: date,
    });
    return { from: end(this.segmentOne), to: end(this.segmentTwo) };
  }
  get routeMetadata() {
    const { from, to } = this.routeAndTime;
    const { operatedFlight, operatedBy } = this.segmentOne.flightDetail;
    const operator = AirlineManager.getAirlineByCode(operatedBy);
    // Parts without text are filtered out below, so the list can hold fewer than three entries.
    const details = [this.flightCode, this.aircraftName, CabinClassUtil.getCabinClassText(this.cabinClass)];
    return {
      type: this.type,
      fromDateText: FlightDatetime.date(from.datetime),
      fromTimeText: FlightDatetime.time(from.datetime),
      fromText: cityText(from.airport),
      fromAirportText: t('flight.detail.depart.at', { fromAirport: from.airport.name }),
      fromFlagIconSrc: from.airline.primaryIconUrl,
      toDateText: FlightDatetime.date(to.datetime),
      toTimeText: FlightDatetime.time(to.datetime),
      toText: cityText(to.airport),
      toAirportText: t('flight.detail.arrive.to', { toAirport: to.airport.name }),
      toFlagIconSrc: to.airline.primaryIconUrl,
      aircraftDetail: details.filter(Boolean),
      /** Only when that is another airline. */
      operatedBy: operatedFlight
        ? { text: `${t('flight.search.operated.by')} ${operator.name}`, airline: operator }
        : undefined,
    };
  }

  /** What there is on board comes first. */
  get availableFacilityMetadata(): readonly Facility[] {
    // Before the first answer there is nothing to list, so the result is empty rather than a row
    // of unavailable services.
    if (!this.facility) return [];
    const { baggage, entertainment, meal, wifi, power } = this.facility;
    const { Media_16px, Restaurant_16px, Wifi_16px, Bolt_16px } = ImageManager.v2.icon16;
    const { BAGGAGE, ENTERAINMENT, MEAL, WIFI, POWER } = FacilityEnum;
    // Each adult baggage item gets its own row, and all of them share the availability of the
    // baggage as a whole. In the four other rows text and icon follow the spread, so they win over
    // fields of the same name in the facility.
    const facilities = [
      ...baggage.adultBaggage.map((item) => ({
        type: BAGGAGE,
        available: baggage.available,
        ...AddonUtil.renderFreeBaggage(item),
      })),
      { type: ENTERAINMENT, ...entertainment, text: t('flight.detail.facility.entertainment'), icon: Media_16px },
      { type: MEAL, ...meal, text: t('flight.detail.facility.meal'), icon: Restaurant_16px },
      { type: WIFI, ...wifi, text: t('flight.detail.facility.wifi'), icon: Wifi_16px },
      { type: POWER, ...power, text: t('flight.detail.facility.power'), icon: Bolt_16px },
    ];
    // True counts as 1 and false as 0, so available rows move to the front. The sort is stable:
    // with only meal and power available, the order is meal, power, then baggage, entertainment
    // and wifi.
    return facilities.sort((a, b) => Number(b.available) - Number(a.available));
  }

  get seatDetailMetadata(): readonly { text: string; imageSrc: string }[] {
    const keys = [
      'flight.detail.facility.seat.long.cm',
      'flight.detail.facility.seat.angle',
      'flight.detail.facility.seat.width.cm',
    ];
    return keys.map((key) => ({ text: t(key, { number: 0 }), imageSrc: '' }));
  }
  get showFacilityButtonMetadata(): { text: string; onClick: () => void; icon: string } {
    const text = this.showFacility
      ? t('flight.detail.trip.detail.hide.facility.button')
      : t('flight.detail.trip.detail.show.facility.button');
    // Reads showFacility when pressed, not when the text was made, so an older handler still flips
    // the current value.
    const onClick = () => {
      runInAction(() => {
        this.showFacility = !this.showFacility;
      });
    };
    return { text, onClick, icon: '' };
  }
}
