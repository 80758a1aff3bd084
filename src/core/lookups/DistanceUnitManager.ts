/*
 * Offers the distance units of the settings and holds the id of the chosen one. It follows the
 * same path as the currencies: a request for the whole table, entries mapped by id in the
 * inherited lookup, and a choice that `init` writes to the settings object.
 */
import { ContentAPIRequest, WHOLE_TABLE } from '../network/ContentAPIRequest';
import { ServiceURLs } from '../network/ServiceURLs';
import { SettingLookup } from './SettingLookup';
import { SettingOption } from './SettingOption';

class DistanceUnitAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-distance-units`;
  override makeQuery() {
    return { populate: 'icon', ...WHOLE_TABLE };
  }
}

class DistanceUnit extends SettingOption {
  constructor(attributes?: unknown) {
    super(attributes, 'icon.url');
  }
}

class DistanceUnits extends SettingLookup<DistanceUnit> {
  get distanceUnits(): readonly DistanceUnit[] {
    return this.entries;
  }
  get distanceUnitMap(): ReadonlyMap<string, DistanceUnit> {
    return this.entryMap;
  }
  get availableDistanceUnit(): readonly DistanceUnit[] {
    return this.available;
  }
  get distanceUnit(): string {
    return this.chosen;
  }

  async init(settings: { selectDistanceUnit: string }): Promise<void> {
    // Assigned after the load, so a failed call leaves the earlier unit in the settings.
    settings.selectDistanceUnit = await this.load();
  }
  setDistanceUnit(id: string): Promise<void> {
    return this.choose(id);
  }
}

/**
 * These ids mix capitals and small letters, so they are no codes and must match exactly: a kept
 * "mi" does not find "Mi" and gives "Km".
 */
export const DistanceUnitManager = new DistanceUnits({
  request: DistanceUnitAPIRequest,
  entry: DistanceUnit,
  keyOf: ({ id }) => id,
  storageKey: 'app_distance_unit',
  otherwise: 'Km',
  isCode: false,
});
