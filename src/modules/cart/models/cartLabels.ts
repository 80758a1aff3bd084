/*
 * Lays the cart's own label keys over those of the activities, so that the shared booking views
 * can serve the cart's checkout too. A nested object replaces its counterpart whole, so the groups
 * `form`, `confirmation`, `price` and `payment` spread the activities' group again and then
 * override single keys, while `information` and `tax` are written out in full. The values are
 * mostly keys, which are translated where they are shown, not here.
 */
import { activitiesLabels, type BookingLabels } from '@/modules/activities/models/booking/BookingLabels';
import { cartLocale } from '../locale/cartLocale';
import { cartLocaleSimple } from '../locale/cartLocaleSimple';
import { cartLocalForm } from '../locale/cartLocalForm';
import { cartStep } from './cartStep';

const { text } = cartLocaleSimple;
const { title, placeholder, error, warning } = cartLocalForm;
const { confirmaionPage: page } = cartLocale;

/**
 * Gathers the three texts of one input under one name: `field('email')` gives `title.email`,
 * `placeholder.email` and `error.email`. The intersection of the key types admits only names that
 * all three tables have, so a name that one of them lacks fails to compile instead of leaving an
 * undefined label.
 */
const field = (name: keyof typeof title & keyof typeof placeholder & keyof typeof error) => ({
  title: title[name],
  placeholder: placeholder[name],
  error: error[name],
});

/** The label keys with which the cart shows the activities' booking steps. */
export const cartLabels: BookingLabels = {
  ...activitiesLabels,
  steps: cartStep,
  itemCount: text.item,
  myDetail: text.myDetails,
  information: {
    header: cartLocale.bookingPage.headerWithCount,
    contact: title.contact,
    contactPlaceholder: placeholder.contact,
    visitors: title.visitor,
    total: text.totalAmount,
    button: text.contineue,
  },
  form: {
    ...activitiesLabels.form,
    title: title.titleName,
    firstName: field('firstName'),
    middleName: field('middleName'),
    lastName: field('lastName'),
    nationality: field('nationality'),
    phone: field('phoneNumbers'),
    phoneCodeError: error.phoneCode,
    email: field('email'),
    emailWarning: warning.email,
    sameAsContact: title.sameAsContact,
    answerError: error.extrasForm,
  },
  confirmation: {
    ...activitiesLabels.confirmation,
    header: page.headerWithCount,
    options: title.additionalOptions,
    pointsPlaceholder: placeholder.kudora,
    contact: title.contact,
    contactTag: page.contactInfoTag,
    visitors: title.visitor,
    button: text.contineue,
    summary: text.detailSummary,
    summaryPrices: 'Price',
  },
  tax: {
    heading: page.taxInvoice,
    optional: text.optional,
    needed: page.taxInvoiceNeeded,
    neededHint: page.taxInvoiceNeededInfo,
    addressHeading: page.taxInvoiceAddress,
    numbers: field('legalNumbersInvoice'),
    name: field('legalNameInvoice'),
    address: field('legalAddressInvoice'),
    save: text.save,
    cancel: text.cancel,
  },
  price: {
    ...activitiesLabels.price,
    heading: text.detail,
    visitor: text.visitor,
    fees: text.taxAndFee,
    discounts: text.specialOfferTitle,
    ownDiscount: text.discountFromWND,
    points: text.useKudora,
    coupon: text.useCoupon,
    total: text.totalAmount,
  },
  payment: { ...activitiesLabels.payment, heading: text.paymentDetailTitle },
};
