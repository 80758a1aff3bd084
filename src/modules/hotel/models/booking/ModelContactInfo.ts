/*
 * Reads one person from a reply, together with the special requests saved for them.
 * `ModelRoomBooking` takes over the requests of its guest, and `draftOf` later matches their
 * `type` with the keys of the room's preferences.
 */
import type { Fields } from '@/core/network/Fields';
import { readList } from '../content/readList';

/** A special request: the key of a room's preference, and what was chosen or written for it. */
export interface ModelRequestBooking {
  readonly type: string;
  readonly value: string;
}

/** The booker, or a guest. */
export class ModelContactInfo {
  readonly contactId: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly address: string;
  readonly email: string;
  readonly countryCalling: string;
  readonly phoneNumber: string;
  readonly countryCode: string;
  readonly urlBookingDetail: string;
  readonly requestBookings: readonly ModelRequestBooking[];

  constructor(fields: Fields) {
    this.contactId = fields.text('contactId');
    this.firstName = fields.text('firstName');
    this.lastName = fields.text('lastName');
    this.address = fields.text('address');
    this.email = fields.text('email');
    this.countryCalling = fields.text('countryCalling');
    this.phoneNumber = fields.text('phoneNumber');
    this.countryCode = fields.text('countryCode');
    this.urlBookingDetail = fields.text('urlBookingDetail');
    this.requestBookings = readList(fields, 'requestNote', (note) => ({
      type: note.text('type'),
      value: note.text('value'),
    }));
  }

  /** "(+66) 081-234-5678" */
  get phoneText(): string {
    // Only a number of exactly ten digits is grouped: 0812345678 becomes 081-234-5678, while nine
    // digits or a number with spaces stay as they are.
    const number = this.phoneNumber.replace(/^(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3');
    // Without a number the result is empty even if a calling code is known; without a calling code
    // the number stands alone.
    return number && this.countryCalling ? `(+${this.countryCalling}) ${number}` : number;
  }
}
