import { Fields } from '@/core/network/Fields';
import { ETicket } from './ETicket';

/** The airline's own booking of one leg. */
export class PNR {
  /** The code by which the airline finds it: "K7WQ2A". */
  readonly pnr: string | undefined;
  readonly ticketNumber: string | undefined;
  readonly expiryDatetime: string | undefined;
  /** The journey inside the offer of the reservation journey below. */
  readonly journeyIndex: number;
  readonly reservationJourneyIndex: number;
  /** One a passenger, in the passengers' order. */
  readonly eTickets: readonly ETicket[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.pnr = fields.optionalText('pnr');
    this.ticketNumber = fields.optionalText('ticketNumber');
    this.expiryDatetime = fields.optionalText('expiryDatetime');
    this.journeyIndex = fields.number('journeyIndex');
    this.reservationJourneyIndex = fields.number('reservationJourneyIndex');
    this.eTickets = fields.list('eTickets').map((entry) => new ETicket(entry));
  }
}
