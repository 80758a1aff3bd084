/*
 * Holds the translation keys for the address editors, sorted by person and then by kind of
 * address. Every set has the same basic rows, and each row is a tuple that fieldTexts turns into a
 * title, a placeholder and an error message. The user's two sets extend a common base, while the
 * family's two are written out in full. Extra texts that not every set has are optional, so code
 * reading them must cope with undefined.
 */
import type { FieldLabels } from './fieldTexts';

/**
 * A name added here becomes required in every label set, and the compiler points out the sets that
 * lack it.
 */
type Row = 'country' | 'city' | 'addressNo' | 'road' | 'district' | 'subDistrict' | 'postCode';

/**
 * The required rows come from Record, and the optional ones are added by the intersection. Both
 * parts are read-only, since the sets are shared constants.
 */
export type AddressLabels = Readonly<Record<Row, FieldLabels>> & {
  /**
   * A single key and not a tuple, as it replaces only the error text of the post code row and
   * leaves its title and placeholder alone.
   */
  readonly foreignPostCodeError?: string;
  /** Only an address for tax invoices has this row. */
  readonly idNumber?: FieldLabels;
};

/**
 * The base for both of the user's addresses, so an edit here shows in the two sets below. Country
 * and subDistrict have no third key, and fieldTexts then uses the placeholder as the error: a
 * missing country reports 'account.profile.placeholder.country'.
 */
const own: AddressLabels = {
  country: ['ACCOUNT.PROFILE.TITLE.COUNTRY', 'account.profile.placeholder.country'],
  city: ['ACCOUNT.PROFILE.TITLE.CITY', 'account.profile.placeholder.city', 'account.profile.error.city'],
  addressNo: [
    'ACCOUNT.PROFILE.TITLE.ADDRESSNO',
    'account.profile.placeholder.addressno',
    'account.profile.error.addressno',
  ],
  road: ['ACCOUNT.PROFILE.TITLE.ROAD', 'account.profile.placeholder.road', 'account.profile.error.road'],
  district: [
    'ACCOUNT.PROFILE.TITLE.DISTRICT',
    'account.profile.placeholder.district',
    'account.profile.error.district',
  ],
  subDistrict: ['ACCOUNT.PROFILE.PLACEHOLDER.SUB.DISTRICT', 'account.profile.placeholder.sub.district'],
  postCode: [
    'ACCOUNT.PROFILE.TITLE.POST.CODE',
    'account.profile.placeholder.post.code',
    'account.profile.error.post.code',
  ],
};
/**
 * The spread copies only the references to the rows, which is fine as they are never changed.
 */
const ownCurrent: AddressLabels = { ...own, foreignPostCodeError: 'account.profile.error.post.code.etc' };
/**
 * Adds the ID number row but no foreignPostCodeError, so that member is undefined for this set.
 */
const ownTaxInvoice: AddressLabels = {
  ...own,
  idNumber: [
    'ACCOUNT.PROFILE.TITLE.ID.NUMBER',
    'ACCOUNT.PROFILE.PLACEHOLDER.ID.NUMBER',
    'ACCOUNT.PROFILE.ERROR.ID.NUMBER',
  ],
};

/**
 * Shares nothing with the tax invoice set below, so a change of wording keys has to be made in
 * each. Unlike the user's own set, subDistrict has an error key of its own here; country still
 * falls back to its placeholder.
 */
const familyCurrent: AddressLabels = {
  country: ['FAMILY.MEMBER.CURRENT.ADDRESS.TITLE.COUNTRY', 'FAMILY.MEMBER.CURRENT.ADDRESS.PLACEHOLDER.COUNTRY'],
  city: [
    'FAMILY.MEMBER.CURRENT.ADDRESS.TITLE.CITY',
    'FAMILY.MEMBER.CURRENT.ADDRESS.PLACEHOLDER.CITY',
    'FAMILY.MEMBER.CURRENT.ADDRESS.ERROR.CITY',
  ],
  addressNo: [
    'FAMILY.MEMBER.CURRENT.ADDRESS.TITLE.ADDRESSNO',
    'FAMILY.MEMBER.CURRENT.ADDRESS.PLACEHOLDER.ADDRESSNO',
    'FAMILY.MEMBER.CURRENT.ADDRESS.ERROR.ADDRESSNO',
  ],
  road: [
    'FAMILY.MEMBER.CURRENT.ADDRESS.TITLE.ROAD',
    'FAMILY.MEMBER.CURRENT.ADDRESS.PLACEHOLDER.ROAD',
    'FAMILY.MEMBER.CURRENT.ADDRESS.ERROR.ROAD',
  ],
  district: [
    'FAMILY.MEMBER.CURRENT.ADDRESS.TITLE.DISTRICT',
    'FAMILY.MEMBER.CURRENT.ADDRESS.PLACEHOLDER.DISTRICT',
    'FAMILY.MEMBER.CURRENT.ADDRESS.ERROR.DISTRICT',
  ],
  subDistrict: [
    'FAMILY.MEMBER.CURRENT.ADDRESS.TITLE.SUB.DISTRICT',
    'FAMILY.MEMBER.CURRENT.ADDRESS.PLACEHOLDER.SUB.DISTRICT',
    'FAMILY.MEMBER.CURRENT.ADDRESS.ERROR.SUB.DISTRICT',
  ],
  postCode: [
    'FAMILY.MEMBER.CURRENT.ADDRESS.TITLE.POST.CODE',
    'FAMILY.MEMBER.CURRENT.ADDRESS.PLACEHOLDER.POST.CODE',
    'FAMILY.MEMBER.CURRENT.ADDRESS.ERROR.POST.CODE',
  ],
  foreignPostCodeError: 'FAMILY.MEMBER.CURRENT.ADDRESS.ERROR.POST.CODE.ETC',
};
/**
 * The one set that has both optional members, the foreign post code error and the ID number.
 */
const familyTaxInvoice: AddressLabels = {
  country: ['FAMILY.MEMBER.TAXINVOICE.ADDRESS.TITLE.COUNTRY', 'FAMILY.MEMBER.TAXINVOICE.ADDRESS.PLACEHOLDER.COUNTRY'],
  city: [
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.TITLE.CITY',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.PLACEHOLDER.CITY',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.ERROR.CITY',
  ],
  addressNo: [
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.TITLE.ADDRESSNO',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.PLACEHOLDER.ADDRESSNO',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.ERROR.ADDRESSNO',
  ],
  road: [
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.TITLE.ROAD',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.PLACEHOLDER.ROAD',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.ERROR.ROAD',
  ],
  district: [
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.TITLE.DISTRICT',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.PLACEHOLDER.DISTRICT',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.ERROR.DISTRICT',
  ],
  subDistrict: [
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.TITLE.SUB.DISTRICT',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.PLACEHOLDER.SUB.DISTRICT',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.ERROR.SUB.DISTRICT',
  ],
  postCode: [
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.TITLE.POST.CODE',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.PLACEHOLDER.POST.CODE',
    'FAMILY.MEMBER.TAXINVOICE.ADDRESS.ERROR.POST.CODE',
  ],
  foreignPostCodeError: 'FAMILY.MEMBER.TAXINVOICE.ADDRESS.ERROR.POST.CODE.ETC',
  idNumber: ['FAMILY.MEMBER.TITLE.ID.NUMBER', 'FAMILY.MEMBER.PLACEHOLDER.ID.NUMBER', 'FAMILY.MEMBER..ERROR.ID.NUMBER'],
};

/**
 * Looked up first by whose and then by kind of address, as in
 * addressLabels.family.taxInvoiceAddress. Each set is declared as AddressLabels, so the optional
 * members can be read on any of the four without a type error.
 */
export const addressLabels = {
  profile: { currentAddress: ownCurrent, taxInvoiceAddress: ownTaxInvoice },
  family: { currentAddress: familyCurrent, taxInvoiceAddress: familyTaxInvoice },
};
