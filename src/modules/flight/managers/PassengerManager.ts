/** What the booking forms offer: passenger types, titles and mileage programmes. */
export const PassengerManager = {
  async init(): Promise<void> {},
};
