/** The countries' calling codes, as the flight service lists them. */
export const CountryCodeManager = {
  async init(): Promise<void> {},
};
