import { LocaleManager } from '@/core/locale/LocaleManager';
import type { Id } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { TranslatedTableAPIRequest } from '@/core/network/TranslatedTableAPIRequest';

export class GetProvincesAPIRequest extends TranslatedTableAPIRequest {
  readonly url = `${ServiceURLs.utility}/thailand-provinces`;
  constructor() {
    super(LocaleManager.locale);
  }
}

/** Base of the calls for what lies within one place. */
abstract class WithinPlaceAPIRequest extends TranslatedTableAPIRequest {
  /** The query parameter that names that place. */
  protected abstract readonly filter: string;
  constructor(private readonly place: Id) {
    super(LocaleManager.locale);
  }
  override makeQuery() {
    return { [this.filter]: this.place, ...super.makeQuery() };
  }
}

/** The districts of a province, by its id. */
export class GetDistrictsAPIRequest extends WithinPlaceAPIRequest {
  readonly url = `${ServiceURLs.utility}/thailand-amphurs`;
  protected readonly filter = 'filters[$and][0][province_id][$eq]';
}

/** The sub-districts of a district, by its id. */
export class GetSubDistrictsAPIRequest extends WithinPlaceAPIRequest {
  readonly url = `${ServiceURLs.utility}/thailand-districts`;
  protected readonly filter = 'filters[$and][0][amphur_id][$eq]';
}

/** The postal codes of a sub-district, by its code. */
export class GetZipCodeAPIRequest extends WithinPlaceAPIRequest {
  readonly url = `${ServiceURLs.utility}/thailand-zip-codes`;
  protected readonly filter = 'filters[$and][0][district_code][$eq]';
}
