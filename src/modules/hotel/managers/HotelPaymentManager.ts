export const HotelPaymentManager = {
  /** Opens the payment of the reservation that a link names. */
  async navigate(_query: Readonly<Record<string, string>>): Promise<void> {},
};
