/*
 * Holds one flight as the service wrote it, with airports and airline as codes and times as text,
 * and resolves these on demand. The constructor only copies fields; the model getters ask
 * `AirportManager` and `AirlineManager` at each access, so they reflect what the managers answer
 * at that moment. Only the arrival moment is remembered, because sorting reads it many times.
 */
import { Fields } from '@/core/network/Fields';
import { AirlineManager } from '../../managers/AirlineManager';
import { AirportManager } from '../../managers/AirportManager';
import { FlightDatetime } from '../FlightDatetime';
import type { AirportInfo } from '../search/AirportInfo';
import type { Airline } from '../trip/Airline';

/** A flight: its airline, its airports and its times. Show its date-times by `FlightDatetime`. */
export class FlightDetail {
  readonly sourceAirport: string;
  readonly destinationAirport: string;
  readonly airlineId: string;
  readonly operatedBy: string;
  readonly marketingCarrier: string;
  readonly operatedFlight: boolean;
  readonly flightNumber: string;
  readonly departureDatetime: string;
  readonly arrivalDatetime: string;
  /**
   * Empty until `arrivalMoment` is first read; it is the one field that changes after
   * construction.
   */
  private arrival: number | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.sourceAirport = fields.text('sourceAirport');
    this.destinationAirport = fields.text('destinationAirport');
    this.airlineId = fields.text('airlineId');
    this.operatedBy = fields.text('operatedBy');
    this.marketingCarrier = fields.text('marketingCarrier');
    this.operatedFlight = fields.flag('operatedFlight');
    this.flightNumber = fields.text('flightNumber');
    this.departureDatetime = fields.text('departureDatetime');
    this.arrivalDatetime = fields.text('arrivalDatetime');
  }

  /** The arrival to sort by; worked out once. */
  get arrivalMoment(): number {
    // `??=` computes only while the field is undefined, so a moment of 0 is kept as well. The
    // source text is read-only, so the stored number cannot go stale.
    this.arrival ??= FlightDatetime.moment(this.arrivalDatetime);
    return this.arrival;
  }
  get sourceAirportModel(): AirportInfo {
    return AirportManager.getAirportByCode(this.sourceAirport);
  }
  get destinationAirportModel(): AirportInfo {
    return AirportManager.getAirportByCode(this.destinationAirport);
  }
  get airlineModel(): Airline {
    return AirlineManager.getAirlineByCode(this.airlineId);
  }
  get flightCode(): string {
    // Airline "XX" and number "123" give "XX 123".
    return `${this.airlineId} ${this.flightNumber}`;
  }
  get route(): string {
    // Uses the codes of the looked-up airports, not the raw texts of the reply.
    return `${this.sourceAirportModel.code} - ${this.destinationAirportModel.code}`;
  }
}
