/** The sheet in which a member picks a saved tax-invoice address. */
export const TaxInvoicePicker = () => null;
