import { Fields, type Id } from '@/core/network/Fields';

/** Where hotels are searched: a town, a sight, one hotel, or the phone's position. */
export interface HotelPlace {
  readonly id: Id;
  readonly name: string;
  /** "Property", "Region", "Location" or another. */
  readonly type?: string;
  /** Says more of the type: "Airport". */
  readonly featuresType?: string;
  readonly countryCode?: string;
  readonly regionADM1Id?: Id;
  readonly regionADM2Id?: Id;
  /** The region that is shown after the name. */
  readonly regionADMName?: string;
  readonly regionADM1Name?: string;
  readonly regionADM2Name?: string;
  readonly lat?: number;
  readonly lon?: number;
  readonly languageCode?: string;
  /** Where the service has it from. */
  readonly source?: string;
}

export function readPlace(record?: unknown): HotelPlace {
  const fields = new Fields(record);
  return {
    id: fields.id('id') ?? '',
    name: fields.text('name'),
    type: fields.text('type'),
    featuresType: fields.text('featuresType'),
    countryCode: fields.text('countryCode'),
    regionADM1Id: fields.id('regionADM1Id') ?? '',
    regionADM2Id: fields.id('regionADM2Id') ?? '',
    regionADMName: fields.text('regionADMName'),
    regionADM1Name: fields.text('regionADM1Name'),
    regionADM2Name: fields.text('regionADM2Name'),
    lat: fields.optionalNumber('lat'),
    lon: fields.optionalNumber('lon'),
    languageCode: fields.text('languageCode'),
    source: fields.text('source'),
  };
}
