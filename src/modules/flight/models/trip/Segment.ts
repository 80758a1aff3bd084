/*
 * Turns one flight entry of a reply into its flight detail, aircraft and cabin, passing the nested
 * values on to their own models.
 */
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { AircraftModel } from '../detail/AircraftModel';
import { FlightDetail } from '../detail/FlightDetail';
import { CabinClassEnum } from '../search/CabinClassEnum';

/** One flight of a journey. */
export class Segment {
  readonly flightDetail: FlightDetail;
  readonly aircraftModel: AircraftModel;
  readonly cabinClass: CabinClassEnum | undefined;
  /** The booking class of the fare. */
  readonly rbd: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.flightDetail = new FlightDetail(fields.value('flightDetail'));
    this.aircraftModel = new AircraftModel(fields.value('aircraftModel'));
    // Upper-cased before the lookup, so "economy" and "ECONOMY" are treated alike; a text that
    // matches no member leaves the cabin undefined.
    this.cabinClass = enumMember(CabinClassEnum, fields.text('cabinClass').toUpperCase());
    this.rbd = fields.text('rbd');
  }
}
