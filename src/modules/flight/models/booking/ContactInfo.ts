/*
 * Reads a reservation's contact from a reply and gives the name in capitals and the phone number
 * in several notations. Some of these use the number as typed, while the full ones go through the
 * phone number library and so depend on whether it can read the number.
 */
import { CountryPhoneCode } from '@/core/lookups/CountryPhoneCodeManager';
import { Fields } from '@/core/network/Fields';
import { fullName } from '@/modules/checkout/models/fullName';
import { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import { parsePhoneNumberFromString } from '@/platform/kits';

/** The person whom the airline and the service call or write to about a reservation. */
export class ContactInfo {
  readonly title: PassengerTitle;
  readonly firstname: string;
  readonly lastname: string;
  readonly middlename: string;
  readonly phoneCountryCode: CountryPhoneCode;
  /** The number as it was typed, often with a leading 0. */
  readonly phoneNumber: string;
  readonly email: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.title = new PassengerTitle(fields.value('title'));
    this.firstname = fields.text('firstname');
    this.lastname = fields.text('lastname');
    this.middlename = fields.text('middlename');
    this.phoneCountryCode = new CountryPhoneCode(fields.value('phoneCountryCode'));
    this.phoneNumber = fields.text('phoneNumber');
    this.email = fields.text('email');
  }

  get fullname(): string {
    return fullName(this.title.title, this.firstname, this.middlename, this.lastname).toUpperCase();
  }
  get fullnameWithoutTitle(): string {
    return fullName(this.firstname, this.middlename, this.lastname).toUpperCase();
  }

  /** "(+66) 0812345678" */
  get phoneNumberWithCode(): string {
    return `(+${this.callingCode}) ${this.phoneNumber}`;
  }
  /**
   * Drops one leading 0 at most: "0812345678" becomes "812345678", and a number without it stays
   * as it is.
   */
  get standardPhoneNumber(): string {
    return this.phoneNumber.replace(/^0/, '');
  }
  /** "(+66) 081-234-5678"; no number after the code when it cannot be read. */
  get fullPhoneNumberWithoutSymbol(): string {
    return `(+${this.callingCode}) ${this.parsed?.formatNational().replaceAll(' ', '-') ?? ''}`;
  }
  /** "(+66) 812345678" */
  get fullPhoneNumberInternational(): string | null {
    // The library writes "+66 81 234 5678"; the first part is the code and the others are joined
    // to "812345678". An unreadable number leaves no parts, hence null.
    const [code, ...parts] = this.parsed?.formatInternational().split(' ') ?? [];
    return code ? `(${code}) ${parts.join('')}` : null;
  }

  private get callingCode(): string {
    return this.phoneCountryCode.code ?? '';
  }
  /**
   * Parsed again on each read, from the code and the typed number, leading 0 included.
   */
  private get parsed() {
    return parsePhoneNumberFromString(`+${this.callingCode}${this.phoneNumber}`);
  }
}
