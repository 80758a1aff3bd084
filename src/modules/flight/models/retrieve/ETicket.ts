/*
 * Turns one ticket entry of a reply into read-only objects. The ticket reads its own fields, then
 * hands the nested profile to the passenger class, which reads the rest. Nothing changes after
 * construction.
 */
import { Datetime } from '@/core/locale/Datetime';
import { Fields } from '@/core/network/Fields';
import { fullName } from '@/modules/checkout/models/fullName';

/** The ticketed passenger. */
export class PassengerProfile {
  readonly uuid: string;
  readonly type: string;
  readonly title: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly middlename: string;
  readonly identificationNumber: string;
  /** An invalid date when there is none. */
  readonly birthDate: Date;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.uuid = fields.text('uuid');
    this.type = fields.text('type');
    this.title = fields.text('title');
    this.firstname = fields.text('firstname');
    this.lastname = fields.text('lastname');
    this.middlename = fields.text('middlename');
    this.identificationNumber = fields.text('identificationNumber');
    // The service's text becomes a Date here, once, so readers compare and format a date and not a
    // string.
    this.birthDate = Datetime.createDatetimeFromCustomFormat(fields.text('birthDate'), 'YYYY-MM-DD');
  }

  get fullname(): string {
    // Takes title, first, middle and last name in that order; the stored fields stay separate.
    return fullName(this.title, this.firstname, this.middlename, this.lastname);
  }
}

export class ETicket {
  readonly eTicketNumber: string | undefined;
  readonly passengerUUID: string | undefined;
  readonly passenger: PassengerProfile;
  /** The address of the ticket itself. */
  readonly eTicketDocument: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.eTicketNumber = fields.optionalText('eTicketNumber');
    // The reply's `passenger` holds only the identifier; the person's details come under
    // `passenger_profile`, read next.
    this.passengerUUID = fields.optionalText('passenger');
    // Built whatever the reply holds, so `passenger` itself is never undefined.
    this.passenger = new PassengerProfile(fields.value('passenger_profile'));
    this.eTicketDocument = fields.optionalText('eTicketDocument');
  }
}
