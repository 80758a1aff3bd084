import { Fields } from '@/core/network/Fields';

/** A facility of a booked room, in no group. */
export class ModelFacilityActivity {
  readonly type = 'noHeader';
  readonly keyIcon: string;
  readonly facilityName: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.keyIcon = `hotel.facilities.images.id.${fields.text('facilityId')}`;
    this.facilityName = fields.text('facilityName');
  }
}
