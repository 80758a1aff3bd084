export const FlightPaymentManager = {
  /** Opens the payment of the booking that a link names. */
  async getToPayment(_query: Readonly<Record<string, string>>): Promise<void> {},
};
