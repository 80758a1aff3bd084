import { Fields } from '@/core/network/Fields';
import { readList } from '../content/readList';
import type { ModelNotePolicy } from '../rooms/ModelNotePolicy';
import { ModelBookingHeader } from './ModelBookingHeader';
import { ModelContactInfo } from './ModelContactInfo';
import { ModelHotelBookingDetail } from './ModelHotelBookingDetail';
import { ModelRoomBooking } from './ModelRoomBooking';

/** A stay that was just reserved, or one that was booked. */
export class ModelBooking {
  readonly hotelBookingDetail: ModelHotelBookingDetail;
  readonly contactInfo: ModelContactInfo;
  /** The first guest alone: the app names the same one for every room. */
  readonly guestInfo: readonly ModelContactInfo[];
  readonly bookingHeader: ModelBookingHeader;
  readonly rooms: readonly ModelRoomBooking[];
  readonly totalRoom: number;
  /** The last line holds several rooms. */
  readonly isGroup: boolean;

  constructor(envelope?: unknown) {
    const fields = new Fields(envelope).record('data');
    const stay = new ModelHotelBookingDetail(fields.record('hotelBookingDetail.0'));
    const guests = readList(fields, 'contactInfo.guestInfo', (guest) => new ModelContactInfo(guest));
    this.hotelBookingDetail = stay;
    this.contactInfo = new ModelContactInfo(fields.record('contactInfo'));
    this.guestInfo = guests.slice(0, 1);
    this.bookingHeader = new ModelBookingHeader(fields.record('bookingHeader'), stay);
    this.rooms = fields.list('bookingDetail').map((room, place) => new ModelRoomBooking(room, guests[place], stay));
    this.totalRoom = this.rooms.reduce((sum, { numberOfRooms }) => sum + numberOfRooms, 0);
    this.isGroup = (this.rooms.at(-1)?.numberOfRooms ?? 0) > 1;
  }

  /** The notes of all rooms. */
  get notePolicy(): readonly ModelNotePolicy[] {
    return this.rooms.flatMap(({ notePolicy }) => notePolicy);
  }
}
