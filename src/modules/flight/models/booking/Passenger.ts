/*
 * Turns an untyped reply into a read-only traveller and derives the names shown for that person.
 * The constructor reads everything once through `Fields`, and the getters build their text anew
 * from the stored fields on each call. The kind and the title may arrive as plain text or nested
 * in an object, and both forms end in the same field.
 */
import { capitalized } from '@/core/locale/capitalized';
import { Nationality } from '@/core/lookups/NationalityManager';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { fullName } from '@/modules/checkout/models/fullName';
import { MileageProgram } from '@/modules/checkout/models/MileageProgram';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { PassengerPassport } from './PassengerPassport';

/** A traveller of a reservation. */
export class Passenger {
  /** How `birthDate` is written. */
  static readonly DATE_FORMAT = 'YYYY-MM-DD';

  /** The traveller's key in the reservation. */
  readonly uuid: string;
  readonly type: PassengerTypeEnum | undefined;
  readonly passport: PassengerPassport;
  /** Its text, as in the list of titles. */
  readonly title: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly middlename: string;
  readonly birthDate: string;
  readonly identificationNumber: string;
  readonly nationality: Nationality;
  /** The membership number in the programme. */
  readonly mileage: string;
  readonly mileageProgram: MileageProgram | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // The nested form is tried first: `{ type: { type: 'child' } }` gives "child", while `{ type:
    // 'ADULT' }` has no inner text and falls through to the plain read.
    const type = fields.text('type.type') || fields.text('type');
    this.uuid = fields.text('uuid');
    // Upper case makes "child" and "CHILD" match the same member; an unknown kind such as "pet"
    // becomes undefined.
    this.type = enumMember(PassengerTypeEnum, type.toUpperCase());
    this.passport = new PassengerPassport(fields.value('passport'));
    this.title = fields.text('title.title') || fields.text('title');
    this.firstname = fields.text('firstname');
    this.lastname = fields.text('lastname');
    this.middlename = fields.text('middlename');
    this.birthDate = fields.text('birthDate');
    this.identificationNumber = fields.text('identificationNumber');
    this.nationality = new Nationality(fields.value('nationality'));
    this.mileage = fields.text('mileage');
    // Stays undefined when the reply names no programme, so that no membership differs from a
    // programme with empty fields.
    this.mileageProgram = fields.has('mileageProgram') ? new MileageProgram(fields.value('mileageProgram')) : undefined;
  }

  /** "MR SOMCHAI JAIDEE" */
  get fullname(): string {
    return fullName(this.title, this.firstname, this.middlename, this.lastname).toUpperCase();
  }
  /** "Somchai J." */
  get displayName(): string {
    const { firstname, lastname } = this;
    // A last name alone gives an empty text, not a bare initial.
    if (!firstname) return '';
    const first = capitalized(firstname);
    return lastname ? `${first} ${lastname.charAt(0).toUpperCase()}.` : first;
  }
  get displayValue(): string {
    return this.fullname;
  }
  get itemKey(): string {
    return this.uuid;
  }
}
