// The label keys of booking an activity. The content service holds texts under them: misspelt ones stay.

/** The steps of a booking, in their order. */
export const ActivitiesStep = [
  'activities.booking.state.booking',
  'activities.booking.state.confirmation',
  'activities.booking.state.payment',
] as const;

/**
 * The values are what the service looks up, so they must match it letter for letter: `freePackage`
 * begins with `activites`, unlike its neighbours, and stays so. The property names, such as
 * `calendarValuePlacholder`, matter only to the code that reads them. What remains, the limit, and
 * both together have a key each, so a caller picks one of three and need not join two texts.
 */
export const localeSelectPackage = {
  calendarTitle: 'activities.detail.select.package.calendar.title',
  selectOptionsTitle: 'activities.detail.select.package.options.title',
  addonTitle: 'activities.detail.select.package.add.on.title',
  visitorTitle: 'activities.detail.select.package.visitor.title',
  totalAmountText: 'activities.total.amount.per.day.text',
  totalAmountTitle: 'activities.detail.select.package.total.amount.title',
  continueButtonText: 'activities.detail.select.package.continue.button.text',
  calendarValuePlacholder: 'activities.detail.select.date.placeholder.button.text',
  calendarTagPlacholder: 'activities.detail.select.date.placeholder.tag.text',
  departTimeTitle: 'activities.detail.select.time.title',
  departTimeSubTitle: 'activities.detail.select.time.subtitle',
  departTimeWholeDay: 'activities.detail.select.time.whole.day.text',
  nationalityTitle: 'activities.detail.select.nationality.title',
  selectText: 'activities.detail.select.text',
  addNationalityText: 'activities.detail.add.nationality.title',
  removeTextButton: 'activities.detail.remove.text.button',
  changeTextButton: 'activities.detail.change.text.button',
  visitorRemain: 'activities.detail.visitor.remain',
  visitorLimit: 'activities.detail.visitor.limit',
  visitorLimitNremain: 'activities.detail.visitor.limit.and.remain',
  discountFromWendora: 'activities.discount.from.wendora',
  discountFromMember: 'activities.discount.from.member',
  freePackage: 'activites.detail.select.free',
} as const;

/**
 * Six of these keys also stand in `localeConfirmation`: those of my details, the additional
 * options, the tax invoice with its optional note, and the two discount placeholders. A text
 * changed at the service for one of them changes in both groups. The header, the contact and
 * visitor titles and the card's footer have keys of their own there.
 */
export const localeBookingInfo = {
  headerTitle: 'activities.booking.header.title',
  showCaseCardFooterText: 'activities.detail.footer.card.text',
  myDetailTitle: 'activities.booking.my.detail.title',
  contactTitle: 'activities.booking.contact.title',
  visitorTitle: 'activities.booking.visitor.title',
  additionalOptionsTitle: 'activities.booking.additional.options.title',
  taxInvoiceTitle: 'activities.booking.taxInvoice.title',
  taxInvoiceOptionalExtra: 'activities.booking.taxInvoice.optional.text',
  couponDiscountPlaceholder: 'activities.booking.coupon.discount.placeholder.text',
  kudoraDiscountPlaceholder: 'activities.booking.kudora.discount.placeholder.text',
  processingFee: 'activities.processing.fee',
} as const;

/**
 * `title`, `placholder` and `error` hold the same three names, so one field name finds all its
 * texts, and a new field needs an entry in each. `ID` leads to keys that say `numbers`: `title.ID`
 * is 'activities.tax.invoice.field.numbers.title'. The second group is spelt `placeholder` in
 * `localeContact`, so the two objects cannot be read by the same property name.
 */
export const localeTaxInvoice = {
  neededTitle: 'activities.tax.invoice.needed.title',
  neededSubTitle: 'activities.tax.invoice.needed.subtitle',
  addressTitle: 'activities.tax.invoice.address.title',
  saveButton: 'activities.tax.invoice.button.save',
  cancelButton: 'activities.tax.invoice.button.cancel',
  title: {
    ID: 'activities.tax.invoice.field.numbers.title',
    name: 'activities.tax.invoice.field.name.title',
    address: 'activities.tax.invoice.field.address.title',
  },
  placholder: {
    ID: 'activities.tax.invoice.field.numbers.placeholder',
    name: 'activities.tax.invoice.field.name.placeholder',
    address: 'activities.tax.invoice.field.address.placeholder',
  },
  error: {
    ID: 'activities.tax.invoice.field.numbers.error',
    name: 'activities.tax.invoice.field.name.error',
    address: 'activities.tax.invoice.field.address.error',
  },
} as const;

/**
 * Seven fields have a title, a placeholder and an error. `main` is the heading and has a title
 * only, `pCode` has an error only, and `email` alone has a warning as well. An error key cannot be
 * made from a title key by changing its end: `firstName` is `info.field.firstname` in one and
 * `detail.first.name` in the other.
 */
export const localeContact = {
  title: {
    main: 'activities.booking.contract.info.title',
    titleName: 'activities.contact.info.field.titlename.title',
    firstName: 'activities.contact.info.field.firstname.title',
    middleName: 'activities.contact.info.field.middlename.title',
    lastName: 'activities.contact.info.field.lastname.title',
    numbers: 'activities.contact.info.field.numbers.title',
    email: 'activities.contact.info.field.email.title',
    nationality: 'activities.contact.info.field.nationality.title',
  },
  placeholder: {
    titleName: 'activities.contact.info.field.titlename.placeholder',
    firstName: 'activities.contact.info.field.firstname.placeholder',
    middleName: 'activities.contact.info.field.middlename.placeholder',
    lastName: 'activities.contact.info.field.lastname.placeholder',
    numbers: 'activities.contact.info.field.numbers.placeholder',
    email: 'activities.contact.info.field.email.placeholder',
    nationality: 'activities.contact.info.field.nationality.placeholder',
  },
  error: {
    titleName: 'activities.contact.detail.title.error.message',
    firstName: 'activities.contact.detail.first.name.error.message',
    middleName: 'activities.contact.detail.middle.name.error.message',
    lastName: 'activities.contact.detail.last.name.error.message',
    numbers: 'activities.contact.detail.numbers.error.message',
    pCode: 'activities.contact.detail.phone.code.error.message',
    email: 'activities.contact.detail.email.error.message',
    nationality: 'activities.contact.detail.nationality.error.message',
  },
  warn: {
    email: 'activities.contact.detail.email.warning.message',
  },
} as const;

/**
 * The heading sits under `title.main`, as in `localeContact`, so the headings of both can be read
 * the same way.
 */
export const localeVisitors = {
  title: {
    main: 'activities.booking.visitors.info.title',
  },
  sameAsContact: 'activities.booking.visitors.same.person.as.contact',
} as const;

/**
 * The two status groups are separate sets of names: `paid` exists for payments only, `upcoming`
 * for bookings only. `canceled` and `expired` are in both and share the payment's keys, so a new
 * wording for one shows in the other too.
 */
export const localeRetrieve = {
  notFound: 'activities.retrieve.not.found.text',
  editText: 'activities.retrieve.edit.text',
  paymentDetailTitle: 'activities.retrieve.payment.detail.title',
  paymentStatus: {
    waitingForPayment: 'activities.payment.status.waiting.for.payment',
    waitingForVoucher: 'activities.payment.status.waiting.for.voucher',
    paid: 'activities.payment.status.paid',
    canceled: 'activities.payment.status.canceled',
    expired: 'activities.payment.status.expired',
  },
  bookingStatus: {
    pending: 'activities.booking.status.pending',
    completed: 'activities.booking.status.completed',
    passed: 'activities.booking.status.passed',
    upcoming: 'activities.booking.status.upcoming',
    canceled: 'activities.payment.status.canceled',
    expired: 'activities.payment.status.expired',
  },
  taxNFee: 'activities.booking.detail.summary.tax.and.fee.title',
  payButton: 'activities.pay.button.text',
  rebooking: 'activities.rebooking.button.text',
} as const;

/**
 * `taxNFee` and `paymentDetailTitle` are also names in `localeRetrieve`, but with other keys
 * behind them, so their texts can differ and one cannot stand in for the other.
 * `patmentItemsTitle` is spelt so in the property alone; its key says `payment`.
 */
export const localePayment = {
  paymentDetailTitle: 'activities.payment.detail.title',
  detailTextTitle: 'activities.payment.detail.text.title',
  patmentItemsTitle: 'activities.payment.items.title',
  taxNFee: 'activities.payment.tax.and.fee.text',
} as const;
