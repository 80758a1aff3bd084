/*
 * Gathers the translation keys that the booking steps show into one table, grouped by the part of
 * the screen that uses them. The values are keys, not finished texts, so they still have to be
 * translated where they are shown. `BookingLabels` is derived from the table's shape, which lets
 * another table with other keys stand in for it. Some keys serve two places:
 * 'tour.detail.summary.modal.title' is both `summaryTotal` and the price `total`, so a new
 * translation changes both.
 */
import {
  ActivitiesStep,
  localeBookingInfo,
  localeContact,
  localePayment,
  localeSelectPackage,
  localeTaxInvoice,
  localeVisitors,
} from '../../locale/booking';
import { localeConfirmation, localePerson } from '../../locale/stores';

/**
 * Takes its names from the placeholders. A name must also have a title and an error, or the
 * lookups below don't compile.
 */
const personField = (name: keyof typeof localeContact.placeholder) => ({
  title: localeContact.title[name],
  placeholder: localeContact.placeholder[name],
  error: localeContact.error[name],
});
/**
 * The same three parts for the tax form, with the names taken from the titles here.
 */
const taxField = (name: keyof typeof localeTaxInvoice.title) => ({
  title: localeTaxInvoice.title[name],
  placeholder: localeTaxInvoice.placholder[name],
  error: localeTaxInvoice.error[name],
});

/** The label keys of the booking steps. The cart lays its own over them. */
export const activitiesLabels = {
  steps: ActivitiesStep,
  cardFooter: localeBookingInfo.showCaseCardFooterText,
  myDetail: localeBookingInfo.myDetailTitle,
  information: {
    header: localeBookingInfo.headerTitle,
    contact: localeBookingInfo.contactTitle,
    contactPlaceholder: localeBookingInfo.contactTitle,
    visitors: localeBookingInfo.visitorTitle,
    total: localeSelectPackage.totalAmountTitle,
    button: localeSelectPackage.continueButtonText,
  },
  form: {
    title: localeContact.title.titleName,
    firstName: personField('firstName'),
    middleName: personField('middleName'),
    lastName: personField('lastName'),
    nationality: personField('nationality'),
    phone: personField('numbers'),
    phoneCodeError: localeContact.error.pCode,
    email: personField('email'),
    emailWarning: localeContact.warn.email,
    sameAsContact: localeVisitors.sameAsContact,
    answerError: 'activities.filed.info.error.text',
    save: 'flight.button.save',
  },
  confirmation: {
    header: localeConfirmation.headerTitle,
    options: localeConfirmation.additionalOptionsTitle,
    pointsPlaceholder: localeConfirmation.kudoraDiscountPlaceholder,
    contact: localeConfirmation.contactTitle,
    contactTag: localeConfirmation.contractInfoTag,
    visitors: localeConfirmation.visitorTitle,
    button: 'tour.confirmation.continue.button.text',
    summary: localeConfirmation.detailSummary,
    summaryPrices: localeConfirmation.detailSummaryPriceTitle,
    summaryTotal: 'tour.detail.summary.modal.title',
    summaryButton: 'tour.confirmation.booking.button.text',
  },
  tax: {
    heading: localeConfirmation.taxInvoiceTitle,
    optional: localeConfirmation.taxInvoiceOptionalExtra,
    needed: localeTaxInvoice.neededTitle,
    neededHint: localeTaxInvoice.neededSubTitle,
    addressHeading: localeTaxInvoice.addressTitle,
    numbers: taxField('ID'),
    name: taxField('name'),
    address: taxField('address'),
    save: localeTaxInvoice.saveButton,
    cancel: localeTaxInvoice.cancelButton,
  },
  price: {
    heading: 'tour.confirmation.booking.detail.popup.header',
    visitor: localePerson.visitor,
    fees: 'flight.modal.summary.tax.and.fee',
    fee: localeBookingInfo.processingFee,
    discounts: 'flight.modal.details.special.offer',
    ownDiscount: localeSelectPackage.discountFromWendora,
    points: 'common.use.kudora.text',
    coupon: 'coupon.code.use.text.placeholder',
    total: 'tour.detail.summary.modal.title',
  },
  payment: {
    heading: localePayment.paymentDetailTitle,
    detail: localePayment.detailTextTitle,
    items: localePayment.patmentItemsTitle,
  },
};

/**
 * Keeps the nesting and the names of a table but widens its leaves: a string stays a string, a
 * list becomes a read-only list of strings, and any other object is walked through again. So
 * `price.total` must be present in a replacement table, but may hold a different key.
 */
type Keys<Table> = Table extends string
  ? string
  : Table extends readonly unknown[]
    ? readonly string[]
    : { readonly [Name in keyof Table]: Keys<Table[Name]> };

/**
 * Since `itemCount` is optional, `activitiesLabels` fits this type as it stands, without a count.
 */
export type BookingLabels = Keys<typeof activitiesLabels> & {
  /** With it, the heading of the cards counts them. */
  readonly itemCount?: string;
};
