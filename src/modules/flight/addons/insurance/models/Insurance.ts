/*
 * Reads the insurer's reply into a typed record of the insured person, the beneficiary and the
 * address. The constructor takes the three nested records and builds each part with small readers,
 * so names, papers and places are read the same way wherever they occur. The result is read-only
 * by type: a change means building a new object, as `insureAnew` does by spreading these parts
 * into its update.
 */
import { Fields, type Id } from '@/core/network/Fields';

interface Named {
  /** Its text, as in the lists of titles. */
  readonly title: string;
  readonly firstName: string;
  readonly lastName: string;
}
interface Paper {
  readonly number: string;
  readonly expiryDate: string;
}
/**
 * `insureAnew` renames both fields for each level when it writes them back, for example to
 * `amphurId` and `amphurCode` for a district.
 */
interface Place {
  readonly id: Id;
  readonly code: string;
}

/**
 * The whole record is spread into the update, so a field dropped here would also be missing from
 * what is written back.
 */
export interface Insured extends Named {
  /** "1990-05-12" */
  readonly birthDate: string;
  /** The code is missing where the flights ask for no passport. */
  readonly nationCountry: { readonly code: string | undefined };
  readonly passport: Paper;
  readonly nationalIDCard: Paper;
  /** `countryCode` is the calling code: "66". */
  readonly phoneNumber: { readonly countryCode: string | undefined; readonly number: string };
  readonly email: string;
}
export interface Beneficiary extends Named {
  /** The code of a `Relationship`. */
  readonly relationship: string;
}
export interface InsuranceAddress {
  readonly address: string;
  readonly province: Place;
  readonly district: Place;
  readonly subDistrict: Place;
  readonly postalCode: string;
}

/**
 * An empty `firstName` in the insured part is how `insureAnew` tells that there is no record.
 */
const named = (fields: Fields): Named => ({
  title: fields.text('title'),
  firstName: fields.text('firstName'),
  lastName: fields.text('lastName'),
});
const paper = (fields: Fields): Paper => ({ number: fields.text('number'), expiryDate: fields.text('expiryDate') });
/**
 * A missing id becomes an empty string, so `id` is always set, though it may be empty.
 */
const place = (fields: Fields): Place => ({ id: fields.id('id') ?? '', code: fields.text('code') });

/** What the insurer holds of one passenger. */
export class Insurance {
  readonly ssrKey: string;
  readonly insured: Insured;
  readonly beneficiary: Beneficiary;
  readonly address: InsuranceAddress;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const insured = fields.record('insured');
    const beneficiary = fields.record('beneficiary');
    const address = fields.record('address');
    this.ssrKey = fields.text('ssrKey');
    // A dotted path reaches into a nested object. The two country codes are read as optional,
    // which keeps a missing code as `undefined`, apart from the plain texts around them.
    this.insured = {
      ...named(insured),
      birthDate: insured.text('birthDate'),
      nationCountry: { code: insured.optionalText('nationCountry.code') },
      passport: paper(insured.record('passport')),
      nationalIDCard: paper(insured.record('nationalIDCard')),
      phoneNumber: {
        countryCode: insured.optionalText('phoneNumber.countryCode'),
        number: insured.text('phoneNumber.number'),
      },
      email: insured.text('email'),
    };
    this.beneficiary = { ...named(beneficiary), relationship: beneficiary.text('relationship') };
    this.address = {
      address: address.text('address'),
      province: place(address.record('province')),
      district: place(address.record('district')),
      subDistrict: place(address.record('subDistrict')),
      postalCode: address.text('postalCode'),
    };
  }
}
