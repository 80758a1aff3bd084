/*
 * Reads a booking reply once, in the constructor, and derives what screens show from it through
 * getters. The airline bookings are sorted first, because the leg getters rely on their positions.
 * Each leg is then found by following an airline booking's two indexes into the reservation, and
 * the route, airports and cabin text all build on that lookup. Passenger getters pass through to
 * the reservation.
 */
import { Fields } from '@/core/network/Fields';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { AirportManager } from '../../managers/AirportManager';
import type { Passenger } from '../booking/Passenger';
import { Reservation } from '../booking/Reservation';
import type { AirportInfo } from '../search/AirportInfo';
import { CabinClassUtil } from '../search/CabinClassUtil';
import type { Journey } from '../trip/Journey';
import { FlightBookingPayment } from './FlightBookingPayment';
import { PNR } from './PNR';

interface RouteLeg {
  readonly from?: string;
  readonly to?: string;
  readonly airlineId?: string;
}

/** A confirmed reservation with its payment and its tickets. */
export class FlightBooking {
  /** The booking number that travellers know. */
  readonly key: string;
  readonly uuid: string;
  readonly reservation: Reservation;
  readonly paymentExpiryDatetime: string | undefined;
  readonly isAllowCreditCardPayment: boolean;
  readonly isAllowTransferPayment: boolean;
  /** The deadline has passed without a payment. */
  readonly isExpired: boolean;
  readonly creditCardTotalSellingPrice: number;
  readonly billPaymentTotalSellingPrice: number;
  readonly thaiQRTotalSellingPrice: number;
  readonly counterServiceTotalSellingPrice: number;
  readonly counterServiceFee: number;
  readonly totalSellingPrice: number;
  readonly totalSellingPriceWithoutFee: number;
  readonly creditCardRefundPenalty: number;
  readonly creditCardRefundPenaltyString: string | undefined;
  readonly bookingStatus: string | undefined;
  readonly payment: FlightBookingPayment;
  /** The airlines' booking codes, in the order of the legs. */
  readonly pnrs: readonly PNR[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.uuid = fields.text('uuid');
    this.reservation = new Reservation(fields.value('reservation'));
    this.paymentExpiryDatetime = fields.optionalText('paymentExpiryDatetime');
    this.isAllowCreditCardPayment = fields.flag('isAllowCreditCardPayment');
    this.isAllowTransferPayment = fields.flag('isAllowTransferPayment');
    this.isExpired = fields.flag('isExpired');
    this.creditCardTotalSellingPrice = fields.number('creditCardTotalSellingPrice');
    this.billPaymentTotalSellingPrice = fields.number('billPaymentTotalSellingPrice');
    this.thaiQRTotalSellingPrice = fields.number('thaiQRTotalSellingPrice');
    this.counterServiceTotalSellingPrice = fields.number('counterServiceTotalSellingPrice');
    this.counterServiceFee = fields.number('counterServiceFee');
    this.totalSellingPrice = fields.number('totalSellingPrice');
    this.totalSellingPriceWithoutFee = fields.number('totalSellingPriceWithoutFee');
    this.creditCardRefundPenalty = fields.number('creditCardRefundPenalty');
    this.creditCardRefundPenaltyString = fields.optionalText('creditCardRefundPenaltyString');
    this.bookingStatus = fields.optionalText('bookingStatus');
    this.payment = new FlightBookingPayment(fields.value('payment'));
    // Sorting works on the new array from `map`, so the reply keeps its order. Entries with the
    // same index stay in the order of the reply, since the sort is stable; that decides the legs
    // when one offer covers both.
    this.pnrs = fields
      .list('pnrs')
      .map((entry) => new PNR(entry))
      .sort((a, b) => a.reservationJourneyIndex - b.reservationJourneyIndex);
  }

  /**
   * Null when there is no airline booking or when its indexes lead nowhere.
   */
  get legOneJourney(): Journey | null {
    return this.journeyOf(this.pnrs[0]);
  }
  get legTwoJourney(): Journey | null {
    // Needs exactly two airline bookings: with one, or with three or more, there is no second leg.
    return this.pnrs.length === 2 ? this.journeyOf(this.pnrs[1]) : null;
  }
  get route(): { legOne?: RouteLeg; legTwo?: RouteLeg } {
    // Without this check both legs would be empty objects. Past it, a one-way booking still has a
    // `legTwo`, but one without fields.
    if (this.reservation.journeys.length === 0 || this.pnrs.length === 0) return {};
    return { legOne: routeLeg(this.legOneJourney), legTwo: routeLeg(this.legTwoJourney) };
  }
  /** "BKK-NRT-BKK", or with four codes when the way back starts elsewhere. */
  get routeString(): string {
    const { legOne, legTwo } = this.route;
    // The way back's start is named only when it differs from the first arrival. BKK-NRT then
    // NRT-BKK gives "BKK-NRT-BKK"; BKK-NRT then KIX-BKK gives "BKK-NRT-KIX-BKK". One way leaves it
    // undefined, and the filter below drops it: "BKK-NRT".
    const backFrom = legTwo?.from === legOne?.to ? undefined : legTwo?.from;
    return [legOne?.from, legOne?.to, backFrom, legTwo?.to].filter(Boolean).join('-');
  }
  /**
   * The first leg only, so a return trip gives its outward direction. Undefined when that leg
   * can't be found.
   */
  get routeMapping(): { from: string; to: string } | undefined {
    const route = this.legOneJourney?.flightRoute;
    return route && { from: route.departure, to: route.arrival };
  }
  get airports(): { from: AirportInfo; to: AirportInfo } | undefined {
    const route = this.routeMapping;
    return (
      route && { from: AirportManager.getAirportByCode(route.from), to: AirportManager.getAirportByCode(route.to) }
    );
  }
  get cabinClassString(): string {
    // The first segment of the first leg speaks for the whole booking, even if later segments
    // differ. Empty when there is no first leg.
    return CabinClassUtil.getCabinClassText(this.legOneJourney?.firstSegment.cabinClass);
  }

  get passengers(): readonly Passenger[] {
    return this.reservation.passengers;
  }
  get passengersByType(): Record<PassengerTypeEnum, readonly Passenger[]> {
    return this.reservation.passengersByType;
  }
  get passengerCount(): Record<PassengerTypeEnum, number> {
    // Counts the groups that the reservation has made; a kind nobody belongs to must still be
    // there as an empty list.
    const { adult, child, infant } = this.passengersByType;
    return { adult: adult.length, child: child.length, infant: infant.length };
  }
  get processingFee(): number {
    // Rounding to two decimals removes the remainder of binary subtraction: 0.3 - 0.1 gives
    // 0.19999999999999998 and becomes 0.2. `Number` turns the text of `toFixed` back into a
    // number.
    return Number((this.totalSellingPrice - this.totalSellingPriceWithoutFee).toFixed(2));
  }

  private journeyOf(pnr: PNR | undefined): Journey | null {
    if (!pnr) return null;
    // The first index picks the reservation's journey, the second a journey inside its offer: 0
    // and 1 lead to `journeys[0].flight.journeys[1]`. An index out of range ends in null.
    return this.reservation.journeys[pnr.reservationJourneyIndex]?.flight.journeys[pnr.journeyIndex] ?? null;
  }
}

function routeLeg(journey: Journey | null): RouteLeg {
  // An empty leg in place of null lets callers destructure and compare without another check.
  if (!journey) return {};
  const { departure, arrival } = journey.flightRoute;
  // The airline is that of the first segment, also when later segments are flown by another.
  return { from: departure, to: arrival, airlineId: journey.firstSegment.flightDetail.airlineId };
}
