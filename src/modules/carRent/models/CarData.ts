import type { Fields } from '@/core/network/Fields';

export interface LatLon {
  readonly porLatitude: string;
  readonly porLongitude: string;
}

export const readLatLon = (counter: Fields): LatLon => ({
  porLatitude: counter.text('porLatitude'),
  porLongitude: counter.text('porLongitude'),
});

/** What the summary card shows of a selection or of a booking: the car, the places and the times. */
export interface CarData {
  readonly model: string;
  readonly modelCategory: string;
  readonly companyLogoUrl: string;
  readonly modelPictureUrl: string;
  /** Addresses of the rental counters. */
  readonly addressPickup: string;
  readonly addressDropOff: string;
  /** The places that were searched. */
  readonly subAdressPickup: string;
  readonly subAdressDropOff: string;
  /** Ready to read. */
  readonly start: string;
  readonly end: string;
  readonly pickUpLatLon?: LatLon;
  readonly dropOffLatLon?: LatLon;
  /** The rental company's reference; only a booking has it, and a voucher. */
  readonly bookingId?: string;
  readonly voucher?: string;
}

export interface CarTerms {
  readonly termsAndConditionsUrl: string;
  readonly termsAndConditions: readonly string[];
}

export const readTerms = (company: Fields, list: string): CarTerms => ({
  termsAndConditionsUrl: company.text('termsAndConditionsUrl'),
  termsAndConditions: company.texts(list),
});
