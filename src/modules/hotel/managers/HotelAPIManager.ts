export const HotelAPIManager = {
  /** The places that match a keyword. */
  async getAutocomplete(_keyword: string): Promise<readonly unknown[]> {
    return [];
  },
};
