import { LocaleManager } from '@/core/locale/LocaleManager';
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
  /** The field that names that place. */
  protected abstract readonly field: string;
  constructor(private readonly place: string) {
    super(LocaleManager.locale);
  }
  override makeQuery() {
    return { [`filters[$and][0][${this.field}][$eq]`]: this.place, ...super.makeQuery() };
  }
}

/** Of a province, by its id. */
export class GetDistrictsAPIRequest extends WithinPlaceAPIRequest {
  readonly url = `${ServiceURLs.utility}/thailand-amphurs`;
  protected readonly field = 'province_id';
}

/** Of a district, by its id. */
export class GetSubDistrictsAPIRequest extends WithinPlaceAPIRequest {
  readonly url = `${ServiceURLs.utility}/thailand-districts`;
  protected readonly field = 'amphur_id';
}

/** Of a sub-district, by its code. */
export class GetZipCodeAPIRequest extends WithinPlaceAPIRequest {
  readonly url = `${ServiceURLs.utility}/thailand-zip-codes`;
  protected readonly field = 'district_code';
}
