import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import { Fields, type Id } from '@/core/network/Fields';
import { requiredRecord } from '@/core/network/required';
import { InTurn } from '@/core/state/InTurn';
import { FlightReservationAPIRequest, GetReservationAPIRequest } from '../api/reservationRequests';
import { FlightStepsEnum } from '../models/booking/FlightStepsEnum';
import { Reservation } from '../models/booking/Reservation';
import { FlightBooking } from '../models/retrieve/FlightBooking';
import { AirlineManager } from './AirlineManager';
import { AirportManager } from './AirportManager';

const { BOOKING, ADDON, CONFIRMATION, PAYMENT } = FlightStepsEnum;

interface BookingStep {
  readonly type: FlightStepsEnum;
  /** A label key. */
  readonly label: string;
}

/** What can be bought is most of a reservation's reply, and its copy is for the names. */
const withoutExtras = (name: string, value: unknown) =>
  name === 'availableSSRsToPurchase' || name === 'purchasedSSRs' ? undefined : value;

/** The flight service's reservations, and the copy of the last one that fills the traveller forms again. */
class Reservations {
  readonly RESERVATION_INFO = 'reservation_info';
  /** The copy, once it was read or saved in this run. */
  reservationStorage?: Reservation;
  private readonly copyTurns = new InTurn();
  readonly progressSteps: readonly BookingStep[] = [
    { type: BOOKING, label: 'flight.steps.booking' },
    { type: ADDON, label: 'flight.steps.addon' },
    { type: CONFIRMATION, label: 'flight.steps.confirmation' },
    { type: PAYMENT, label: 'flight.steps.payment' },
  ];

  /** Fails as the request does. */
  async fetch(id: string): Promise<Reservation> {
    const reply = await APIManager.fetch(new GetReservationAPIRequest(id));
    const record = requiredRecord(reply, 'data', 'id');
    const mapping = new Fields(reply.data).value('data_mapping');
    AirportManager.initFromDataMapping(mapping);
    AirlineManager.initFromDataMapping(mapping);
    return new Reservation(record);
  }

  /** Makes the booking. Fails as the request does; the body of a refusal may have a `fallbackUrl`. */
  async reserve(
    id: string,
    couponCode?: string | readonly string[],
    kudoraId?: Id | null,
    taxInvoiceKey?: string,
  ): Promise<FlightBooking> {
    const reply = await APIManager.fetch(new FlightReservationAPIRequest(id, couponCode, kudoraId, taxInvoiceKey));
    return new FlightBooking(requiredRecord(reply, 'data', 'key'));
  }

  /** Whether a reservation has become a booking; not as long as the service does not say so. */
  isReserved(id: string): Promise<boolean> {
    return this.fetch(id).then(
      ({ reserved }) => reserved,
      () => false,
    );
  }

  /** None without a reservation. */
  getProgressSteps(reservation?: Reservation): readonly BookingStep[] {
    if (!reservation) return [];
    const hasExtras = this.checkAvailableSSRsToPurchase(reservation);
    return this.progressSteps.filter(({ type }) => type !== ADDON || hasExtras);
  }
  checkAvailableSSRsToPurchase(reservation?: Reservation): boolean {
    const infos = reservation?.journeys.flatMap(({ bookingInfo }) => bookingInfo) ?? [];
    return infos.some(({ availableSSRsToPurchase }) => availableSSRsToPurchase.length > 0);
  }

  // A phone that keeps nothing makes the traveller type more; no booking fails for it.

  async saveReservationToStorage(reservation: Reservation): Promise<void> {
    try {
      const copy = JSON.stringify(reservation.json, withoutExtras);
      await this.copyTurns.run(async () => {
        await StorageManager.default.setData([[this.RESERVATION_INFO, copy]]);
        this.reservationStorage = reservation;
      });
    } catch {}
  }
  async removeReservationToStorage(): Promise<void> {
    try {
      await this.copyTurns.run(async () => {
        await StorageManager.default.removeData([this.RESERVATION_INFO]);
        this.reservationStorage = undefined;
      });
    } catch {}
  }
  /** The sign-in has ended: the next one on this phone must not be shown names, birth dates and passport numbers. */
  forgetTravellers(): Promise<void> {
    this.reservationStorage = undefined;
    return this.removeReservationToStorage();
  }
  /** Gives the copy as it is kept; `reservationStorage` holds the record read from it. */
  async getReservationStorage(): Promise<unknown> {
    try {
      return await this.copyTurns.run(async () => {
        const text = await StorageManager.default.getData(this.RESERVATION_INFO);
        const copy: unknown = text ? JSON.parse(text) : undefined;
        this.reservationStorage = copy ? new Reservation(copy) : undefined;
        return copy;
      });
    } catch {
      return undefined;
    }
  }
}

export const ReservationManager = new Reservations();
