// The label keys of finding an activity. The content service holds texts under them: misspelt ones stay.

export const localeMain = {
  interesting: 'activities.search.label.select.interesting',
  interestingPlaceholder: 'activities.search.label.select.interesting.placeholder',
  when: 'activities.search.label.select.when',
  date: 'activities.search.label.date',
  searchButton: 'flight.button.search',
  calendarTitle: 'flight.title.when',
  calendarSubtitle: 'flight.when.title',
  categoryTitle: 'activities.main.category.title',
  topDestinations: 'activities.main.top.destinations.title',
  popularDestinations: 'activities.main.popular.destinations.title',
  addToCartButton: 'activities.add.to.cart.button',
  addAnotherCartItem: 'activities.add.another.item.to.cart.button',
  updateCartItem: 'activities.update.cart.item.button',
  selectPackageButton: 'activities.select.package.button',
  freeCancellation: 'activities.free.cancellation.text',
  cancelCondition: 'activity.cancel.condition',
  redeemStart: 'activities.redeem.usage.start',
  redeemEnd: 'activities.redeem.usage.end',
  redeemStartEnd: 'activities.redeem.usage.start.to.end',
  redeemFixedDate: 'activities.redeem.usage.fixed.date',
  redeemDuration: 'activities.redeem.usage.duraion',
  updateCartSuccess: 'activities.cart.item.update.success',
  updateCartFailed: 'activities.cart.item.update.failed',
} as const;

/**
 * Each of the seven tabs has a longer-lived partner below: the `title` of the group named after
 * it, whose key says `inner.title` instead of `tab.title`. The ends do not always agree, as
 * `packagedetail` here is `package.detail` there, so a heading's key should be read from its group
 * and not built from the tab's.
 */
export const localeDetail = {
  tab: {
    packageType: 'activities.detail.tab.title.packagetype',
    description: 'activities.detail.tab.title.description',
    conditions: 'activities.detail.tab.title.conditions',
    reviews: 'activities.detail.tab.title.reviews',
    location: 'activities.detail.tab.title.location',
    suggestions: 'activities.detail.tab.title.suggestions',
    packageDetail: 'activities.detail.tab.title.packagedetail',
  },
  soldoutTitle: 'activities.detail.soldout.title',
  soldoutSubTitle: 'activities.detail.soldout.subtitle',
  invalidData: 'activities.detail.invalid.data.text',
} as const;

/**
 * `title` heads the section, while the `modal` names belong to two different dialogs:
 * `modalPackageDetail` to the details of a package, `modalSelectPackage` to choosing one.
 */
export const localePackageType = {
  title: 'activities.detail.inner.title.packagetype',
  detailText: 'activities.detail.text',
  modalPackageDetailHeader: 'activities.detail.modal.package.detail.header.title',
  modalPackageDetailInclude: 'activities.detail.modal.package.detail.include.title',
  modalPackageDetailExclude: 'activities.detail.modal.package.detail.exclude.title',
  modalPackageDetailTripPlanner: 'activities.detail.modal.package.detail.trip.planner.title',
  modalSelectPackageHeader: 'activities.detail.modal.select.package.header.title',
  changeDateButtonText: 'activities.detail.change.date.button.text',
} as const;

/**
 * An object even for a single key, so that its heading is read as `title`, like those of the other
 * sections.
 */
export const localeDescription = {
  title: 'activities.detail.inner.title.description',
} as const;

/**
 * The keys other than the title begin with `activity`, not `activities`. `cancelCondition` is a
 * name in `localeMain` too, with another key: 'activity.cancel.condition' there,
 * 'activity.cancel.conditional.desc' here.
 */
export const localeConditions = {
  title: 'activities.detail.inner.title.conditions',
  freeCancellationDes: 'activity.free.cancellation.desc',
  cancelCondition: 'activity.cancel.conditional.desc',
  nonRefunable: 'activity.non.refundable.desc',
} as const;

export const localeReviews = {
  title: 'activities.detail.inner.title.reviews',
} as const;

export const localeLocation = {
  title: 'activities.detail.inner.title.location',
} as const;

export const localeSuggestions = {
  title: 'activities.detail.inner.title.suggestions',
} as const;

/**
 * Not to be mixed up with `modalPackageDetailHeader` above, which has a key of its own.
 */
export const localePackageDetail = {
  title: 'activities.detail.inner.title.package.detail',
} as const;
