/** The label keys of the pages' headings. */
export const cartLocale = {
  mainPage: {},
  bookingPage: {
    headerWithCount: 'cart.booking.header.text',
  },
  confirmaionPage: {
    headerWithCount: 'cart.confirmation.header.text',
    contactInfoTag: 'cart.confirmation.contract.info.title',
    taxInvoice: 'cart.confirmation.tax.invoice.title',
    taxInvoiceAddress: 'cart.confirmation.tax.invoice.address.title',
    taxInvoiceNeeded: 'cart.confirmation.tax.invoice.needed.text',
    taxInvoiceNeededInfo: 'cart.confirmation.tax.invoice.needed.info.text',
  },
} as const;
