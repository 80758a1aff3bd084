/*
 * Reads one room line of a booking on top of what `ModelRoomBase` reads from the same reply. The
 * base class gets the total price, the currency and a table of field names; the constructor then
 * adds the state, the amounts, the tags and the guest's requests. `priceLines` later sums the
 * rooms' prices before taxes and collects their tax lines.
 */
import { Fields } from '@/core/network/Fields';
import { ModelBookingPreferences } from '../rooms/ModelBookingPreferences';
import { type ModelNotePolicy, readNotes } from '../rooms/ModelNotePolicy';
import { ModelRoomBase, type RoomFields } from '../rooms/ModelRoomBase';
import { bedTags, facilityTags } from '../rooms/ModelRoomTags';
import { ModelTaxesAndFeesincluded } from '../rooms/ModelTaxesAndFeesincluded';
import type { TagsHotel } from '../rooms/TagsHotel';
import { BooingStatusRoomDetail } from './bookingEnums';
import { roomState } from './bookingStates';
import type { ModelContactInfo, ModelRequestBooking } from './ModelContactInfo';
import type { ModelHotelBookingDetail } from './ModelHotelBookingDetail';

/**
 * Tells `ModelRoomBase` under which names a booked room carries these values. A renamed field in
 * the reply has to be changed here, not in the base class.
 */
const BOOKED_ROOM: RoomFields = {
  image: 'hotelRoomImages',
  cancellationPolicies: 'cancellationPolicy',
  itemsIncluded: 'itemIncluded',
  cancellation: { amount: 'chargeAmount', from: 'fromDate' },
};

/** One line of a booking: some rooms of one kind at one rate. */
export class ModelRoomBooking extends ModelRoomBase {
  readonly bookingId: string;
  /** What the hotel calls it. */
  readonly bookingIdRef: string;
  /**
   * Undefined for a status that `roomState` does not know.
   */
  readonly bookingStatus?: BooingStatusRoomDetail;
  /** The voucher of a confirmed room. */
  readonly urlBookingDetail: string;
  readonly isVoucher: boolean;
  readonly numberOfNights: number;
  readonly numberOfRooms: number;

  readonly currency: string;
  /** The price before every discount, with the taxes. */
  readonly sellingPrice: number;
  readonly totalPrice: number;
  readonly subtotal: number;
  readonly discount: number;
  readonly vat: number;
  readonly vatPCT: number;
  readonly operationFee: number;
  readonly operationFeePCT: number;
  readonly processingFee: number;
  readonly totalTaxesAndFeesIncluded: number;
  readonly taxesAndFeesincluded: readonly ModelTaxesAndFeesincluded[];

  readonly notePolicy: readonly ModelNotePolicy[];
  readonly facilityActivityRoom: readonly TagsHotel[];
  readonly beds: readonly TagsHotel[];
  readonly roomPreferences: readonly ModelBookingPreferences[];
  readonly requestBookings: readonly ModelRequestBooking[];

  constructor(
    reply: unknown,
    guest: ModelContactInfo | undefined,
    readonly hotelBookingDetail: ModelHotelBookingDetail,
  ) {
    const fields = new Fields(reply);
    // `hotelBookingDetail` is assigned only after this call returns, so the constructor of
    // `ModelRoomBase` cannot use it.
    super(reply, fields.number('totalPrice'), BOOKED_ROOM, [], fields.text('currency'));
    this.bookingId = fields.text('bookingId');
    this.bookingIdRef = fields.text('bookingIdRef');
    this.bookingStatus = roomState(fields.text('status'));
    const isConfirmed = this.bookingStatus === BooingStatusRoomDetail.COMPLETED;
    // A link that comes with a room in another state is dropped, so `isVoucher` is true only for a
    // confirmed room with a link. In the reply only `CONFIRMED` leads to that state.
    this.urlBookingDetail = isConfirmed ? fields.text('uRLBookingDetail') : '';
    this.isVoucher = this.urlBookingDetail !== '';
    this.numberOfNights = fields.number('numberOfNights');
    this.numberOfRooms = fields.number('numberOfRooms');

    this.currency = fields.text('currency');
    // The markup price, not the reply's own `sellingPrice`; the discounts are still to be taken
    // off it.
    this.sellingPrice = fields.number('sellingPriceMarkup');
    this.totalPrice = fields.number('totalPrice');
    this.subtotal = fields.number('subtotal');
    this.discount = fields.number('discount');
    this.vat = fields.number('vat');
    this.vatPCT = fields.number('vatPCT');
    this.operationFee = fields.number('operationFee');
    this.operationFeePCT = fields.number('operationFeePCT');
    // Added up here from the two fields above, so both have to be set first: an operation fee of
    // 100 and VAT of 7 give 107.
    this.processingFee = this.operationFee + this.vat;
    this.totalTaxesAndFeesIncluded = fields.number('totalTaxesAndFeesIncluded');
    this.taxesAndFeesincluded = fields.list('taxesAndFeesIncluded').map((tax) => new ModelTaxesAndFeesincluded(tax));

    this.notePolicy = readNotes(fields.value('note'));
    this.facilityActivityRoom = facilityTags(fields.list('roomFacility'));
    this.beds = bedTags(fields.list('beds'));
    this.roomPreferences = fields.list('preferences').map((entry) => new ModelBookingPreferences(entry));
    // Without a guest there are no requests. Otherwise the guest's list itself is shared, not
    // copied.
    this.requestBookings = guest?.requestBookings ?? [];
  }

  /** Its price before the taxes that it includes. */
  get priceDisplay_detailSummary(): number {
    // 1070 with 70 of taxes gives 1000. `priceLines` adds this up over the rooms and subtracts the
    // discounts: with 100 off, 900 is shown before the taxes. Nights and number of rooms are not
    // multiplied in.
    return this.sellingPrice - this.totalTaxesAndFeesIncluded;
  }
}
