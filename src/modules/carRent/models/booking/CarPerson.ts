export type CarPersonType = 'contactor' | 'diver';

/** The contact person or the driver: of a form or of a booking. */
export interface CarPerson {
  readonly title?: string;
  readonly firstName: string;
  readonly familyName: string;
  readonly email: string;
  /** The calling code has no "+". */
  readonly mobileNumber: { readonly value: string; readonly phoneCode: { readonly code?: string } };
}
