/*
 * Reads the highlights of a hotel from one reply as three parts: properties, staycation facilities
 * and cleanliness. Small readers build the entries, group readers nest them in lists, and the
 * constructor hands each part its piece of the reply. The parts are built before the outer flags,
 * because the outer visibility falls back on lists inside two of them. The exported types are
 * derived from the readers, so a field added to a reader reaches its type as well.
 */
import { Fields } from '@/core/network/Fields';
import { readList } from './readList';

const property = (fields: Fields) => ({
  category: fields.text('category'),
  id: fields.text('id'),
  name: fields.text('name'),
  imageId: `hotel.facilities.images.id.${fields.text('id')}`,
});

const item = (fields: Fields) => ({
  id: fields.text('id'),
  bulletPointsKey: fields.text('bulletPointsKey'),
  name: fields.text('name'),
  category: fields.text('category'),
});

/**
 * Holds what both kinds of group share; `kind` only enters the image key, so id 3 with
 * `staycation` gives `hotel.staycation.facilities.images.id.3`.
 */
const group = (fields: Fields, kind: string) => ({
  header: fields.text('header'),
  description: fields.text('description'),
  id: fields.text('id'),
  imageId: `hotel.${kind}.facilities.images.id.${fields.text('id')}`,
  isSeeDetail: fields.flag('isSeeDetail'),
});

const facilityGroup = (fields: Fields) => ({
  ...group(fields, 'staycation'),
  itemsFacility: readList(fields, 'itemsFacility', item),
  itemsFacilityHighlights: readList(fields, 'itemsFacilityHighlights', item),
});

const cleanlinessGroup = (fields: Fields) => ({
  ...group(fields, 'cleanlinessInfo'),
  itemsCleanliness: readList(fields, 'itemsCleanliness', item),
  itemsCleanlinessHighHighlights: readList(fields, 'itemsCleanlinessHighHighlights', item),
});

/**
 * Takes the fields of the whole section, not a record of its own: one list lies at the top and the
 * other under `atfPropertyInfo`. Its flags are constants, whatever the reply says.
 */
const properties = (fields: Fields) => ({
  atfPropertyHighlights: readList(fields, 'atfPropertyHighlights', property),
  atfProperties: readList(fields, 'atfPropertyInfo.atfProperties', property),
  isVisible: true,
  isSeeDetail: false,
});

const staycation = (fields: Fields) => ({
  staycationFacilitiesHighlights: readList(fields, 'staycationFacilitiesHighlights', facilityGroup),
  staycationFacilities: readList(fields, 'staycationFacilities', facilityGroup),
  isVisible: true,
  isSeeDetail: fields.flag('isSeeDetail'),
});

function cleanliness(fields: Fields) {
  // Kept in a variable because its length is also the fallback for `isVisible` below.
  const cleanlinessHighlights = readList(fields, 'cleanlinessHighlights', cleanlinessGroup);
  return {
    cleanlinessHighlights,
    cleanliness: readList(fields, 'cleanliness', cleanlinessGroup),
    isVisible: fields.flag('isVisible', cleanlinessHighlights.length > 0),
    isSeeDetail: fields.flag('isSeeDetail'),
  };
}

export type PropertyEntry = Readonly<ReturnType<typeof property>>;
export type FacilityItem = Readonly<ReturnType<typeof item>>;
export type HighlightGroup = Readonly<ReturnType<typeof group>>;
export type CleanlinessInfo = Readonly<ReturnType<typeof cleanliness>>;

/** What a hotel is proud of, and how it keeps clean. */
export class ModelHighlight {
  readonly atfPropertyInfo: Readonly<ReturnType<typeof properties>>;
  readonly staycationFacilityInfo: Readonly<ReturnType<typeof staycation>>;
  readonly cleanlinessInfo: CleanlinessInfo;
  readonly isVisible: boolean;
  readonly isSeeDetail: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.atfPropertyInfo = properties(fields);
    this.staycationFacilityInfo = staycation(fields.record('staycationFacilityInfo'));
    this.cleanlinessInfo = cleanliness(fields.record('cleanlinessInfo'));
    // Neither `atfPropertyHighlights` nor cleanliness counts here: a reply with only
    // `atfPropertyHighlights: [{ id: 7 }]` leaves the section hidden unless it sets `isVisible`
    // itself.
    const lists = [this.atfPropertyInfo.atfProperties, this.staycationFacilityInfo.staycationFacilitiesHighlights];
    this.isVisible = fields.flag(
      'isVisible',
      lists.some(({ length }) => length > 0),
    );
    this.isSeeDetail = fields.flag('isSeeDetail');
  }
}
