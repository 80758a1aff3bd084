/*
 * Reads a hotel's facilities as a flat short list and as a full list grouped by category, and
 * falls back on their lengths for the two flags.
 */
import { Fields } from '@/core/network/Fields';
import { readList } from './readList';

const facility = (fields: Fields) => ({
  id: fields.text('id'),
  name: fields.text('name'),
  isHighlight: fields.flag('isHighlight'),
});

/**
 * A category nests its own list, read with the same `facility` reader as the highlights, so both
 * yield entries of one shape.
 */
const category = (fields: Fields) => ({
  categoryId: fields.text('categoryId'),
  name: fields.text('name'),
  imageId: `hotel.facilities.category.images.id.${fields.text('categoryId')}`,
  itemFacilities: readList(fields, 'itemFacilities', facility),
});
export type FacilityCategory = Readonly<ReturnType<typeof category>>;

export class ModelFacilitiesAndServices {
  readonly facilityHighlights: FacilityCategory['itemFacilities'];
  readonly facilities: readonly FacilityCategory[];
  readonly isVisible: boolean;
  readonly isSeeDetail: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.facilityHighlights = readList(fields, 'facilityHighlights', facility);
    this.facilities = readList(fields, 'facilities', category);
    this.isVisible = fields.flag('isVisible', this.facilityHighlights.length > 0);
    this.isSeeDetail = fields.flag('isSeeDetail', this.facilities.length > 0);
  }
}
