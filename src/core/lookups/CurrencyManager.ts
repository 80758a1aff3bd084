/*
 * Offers the currencies of the settings, holds the id of the chosen one and finds the sign to
 * write amounts with. Records become `AppCurrency` entries in the inherited lookup, which maps
 * them by id. `init` loads them and hands the choice to the settings object; `setCurrency` changes
 * it afterwards.
 */
import { ContentAPIRequest, WHOLE_TABLE } from '../network/ContentAPIRequest';
import { Fields } from '../network/Fields';
import { ServiceURLs } from '../network/ServiceURLs';
import { SettingLookup } from './SettingLookup';
import { SettingOption } from './SettingOption';

class CurrencyAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-currencies`;
  override makeQuery() {
    return { populate: 'icon', ...WHOLE_TABLE };
  }
}

class AppCurrency extends SettingOption {
  readonly symbol: string;
  constructor(attributes?: unknown) {
    super(attributes);
    this.symbol = new Fields(attributes).text('symbol');
  }
}

class Currencies extends SettingLookup<AppCurrency> {
  get currencies(): readonly AppCurrency[] {
    return this.entries;
  }
  get currencyMap(): ReadonlyMap<string, AppCurrency> {
    return this.entryMap;
  }
  get availableCurrency(): readonly AppCurrency[] {
    return this.available;
  }
  get currency(): string {
    return this.chosen;
  }

  async init(settings: { selectCurrency: string }): Promise<void> {
    settings.selectCurrency = await this.load();
  }
  setCurrency(id: string): Promise<void> {
    return this.choose(id);
  }
  /** "฿", or the code of a currency without a sign of its own. */
  getSymbol(id: string): string {
    // `||` rather than `??`, because a symbol can be an empty text: "CHF" with none gives "CHF".
    // An id that is not in the map, such as "XXX", comes back as it is.
    return this.entryMap.get(id)?.symbol || id;
  }
}

/**
 * As ids are codes here, a kept "usd" finds "USD". A kept "XXX" that is not offered gives "THB",
 * as does no choice.
 */
export const CurrencyManager = new Currencies({
  request: CurrencyAPIRequest,
  entry: AppCurrency,
  keyOf: ({ id }) => id,
  storageKey: 'app_currency',
  otherwise: 'THB',
  isCode: true,
});
