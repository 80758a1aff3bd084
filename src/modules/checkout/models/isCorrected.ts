interface Phone {
  readonly value: string;
  readonly phoneCode: { readonly code: string | undefined } | undefined;
}
interface Contact {
  readonly firstName: string;
  readonly email: string;
  /** Some forms name it so, */
  readonly mobileNumber?: Phone;
  /** and others so. */
  readonly phoneNumber?: Phone;
}

const numberOf = ({ mobileNumber, phoneNumber = mobileNumber }: Contact): string =>
  `${phoneNumber?.phoneCode?.code} ${phoneNumber?.value}`;

/**
 * Whether a contact who is saved anew is still the same person: then whoever was "the same as the contact" follows.
 * Somebody else has another first name, and not both the address and the number.
 */
export const isCorrected = (before: Contact, now: Contact): boolean =>
  before.firstName === now.firstName || (before.email === now.email && numberOf(before) === numberOf(now));
