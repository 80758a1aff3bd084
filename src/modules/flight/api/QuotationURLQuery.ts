/** What a quotation is asked for. */
export class QuotationURLQuery {
  /** One for each direction: a fare that stands for both is named twice. */
  bookingKeys: readonly string[];
  adultCount = 0;
  childCount = 0;
  infantCount = 0;
  currency = '';

  /** The keys may come as one text, joined by commas. */
  constructor(
    values: Partial<Omit<QuotationURLQuery, 'bookingKeys'>> & { bookingKeys?: string | readonly string[] } = {},
  ) {
    const { bookingKeys = '', ...rest } = values;
    Object.assign(this, rest);
    this.bookingKeys = typeof bookingKeys === 'string' ? bookingKeys.split(',') : bookingKeys;
  }

  get isValid(): boolean {
    return this.bookingKeys.length > 0 && this.adultCount > 0 && this.currency !== '';
  }
  makeQuery() {
    const { bookingKeys, adultCount, childCount, infantCount, currency } = this;
    return { bookingKeys: bookingKeys.join(','), adultCount, childCount, infantCount, currency };
  }
}
