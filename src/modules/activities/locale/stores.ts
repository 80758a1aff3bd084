// The label keys that stores need, and that load with them at every start. Those of the screens come with the screens.

export const localeConfirmation = {
  headerTitle: 'activities.confirmation.header.title',
  showCaseCardFooterText: 'activities.confirmation.header.title',
  myDetailTitle: 'activities.booking.my.detail.title',
  contactTitle: 'activities.confirmation.contact.title',
  contractInfoTag: 'activities.confirmation.contract.info.title',
  visitorTitle: 'activities.confirmation.visitor.title',
  additionalOptionsTitle: 'activities.booking.additional.options.title',
  taxInvoiceTitle: 'activities.booking.taxInvoice.title',
  taxInvoiceOptionalExtra: 'activities.booking.taxInvoice.optional.text',
  couponDiscountPlaceholder: 'activities.booking.coupon.discount.placeholder.text',
  kudoraDiscountPlaceholder: 'activities.booking.kudora.discount.placeholder.text',
  addOnTitle: 'activities.add.on.text',
  detailSummaryPriceTitle: 'activities.booking.detail.summary.price.title',
  detailSummaryTaxAndFeeTitle: '',
  preBookingFail: 'activities.booking.detail.prebooking.fail.text',
  detailSummary: 'activities.booking.detail.summary.title',
} as const;

/**
 * Nothing here chooses between one and many: that falls to the code that has the count. Adults and
 * children have a key for each, so 1 adult and 2 children take `adult` and `children`.
 * `seniorCitizen` and `visitor` have a single key, whatever the number. `ageRange` names an age
 * and not a kind of person, so a walk through all the entries would not give a list of the kinds.
 */
export const localePerson = {
  adult: 'activities.person.adult.text',
  adults: 'activities.person.adults.text',
  child: 'activities.person.child.text',
  children: 'activities.person.children.text',
  seniorCitizen: 'activities.person.senior.citizen.text',
  visitor: 'activities.person.visitor.text',
  ageRange: 'activities.person.age.text',
} as const;
