import { sumOf } from '@/core/sumOf';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { PassengerPriceDetailModel } from '../detail/PassengerPriceDetailModel';
import { FlightTypeEnum } from '../search/FlightTypeEnum';
import type { Journey } from '../trip/Journey';
import { JourneyDirectionEnum } from '../trip/JourneyDirectionEnum';
import type { Segment } from '../trip/Segment';
import type { BookingInfo } from './BookingInfo';
import type { ReservationJourney } from './ReservationJourney';

const { ADULT, CHILD, INFANT } = PassengerTypeEnum;

/** One journey of the cart's reservation, as booking screens show it. */
export class FlightCartModel {
  /** Adults, children, infants: always all three. */
  readonly passengerPriceDetailModels: readonly PassengerPriceDetailModel[];

  constructor(
    readonly reservationJourney: ReservationJourney,
    readonly direction: JourneyDirectionEnum,
    readonly currency: string,
    readonly journeyIndex: number,
  ) {
    this.passengerPriceDetailModels = [ADULT, CHILD, INFANT].map((type) => {
      const infos = this.bookingInfos.filter(({ passenger }) => passenger.type === type);
      return new PassengerPriceDetailModel(type, infos);
    });
  }

  get from(): string {
    return this.journey.flightRoute.departure;
  }
  get to(): string {
    return this.journey.flightRoute.arrival;
  }
  get flightCode(): string {
    return this.firstSegment.flightDetail.flightCode;
  }
  /** Date-times as the service writes them: show them by `FlightDatetime`. */
  get departureDatetime(): string {
    return this.firstSegment.flightDetail.departureDatetime;
  }
  get arrivalDatetime(): string {
    return this.journey.lastSegment.flightDetail.arrivalDatetime;
  }
  get tripDuration(): { hours: number; minutes: number } {
    return this.journey.tripDurationInAppFormat;
  }
  get firstSegment(): Segment {
    return this.journey.firstSegment;
  }
  get flightType(): FlightTypeEnum | undefined {
    return this.reservationJourney.flight.flightType;
  }
  /** One a passenger. */
  get bookingInfos(): readonly BookingInfo[] {
    return this.reservationJourney.bookingInfo;
  }
  /** The price with what was bought besides. */
  get totalPrice(): number {
    return sumOf(this.bookingInfos, (info) => info.sellingPriceWithSSR);
  }

  /** An offer for both directions has the way back as its second journey. */
  private get journey(): Journey {
    const { flight } = this.reservationJourney;
    const isSecond = this.direction === JourneyDirectionEnum.RETURN && this.flightType === FlightTypeEnum.RT;
    return (isSecond && flight.journeys[1]) || flight.legOne;
  }
}
