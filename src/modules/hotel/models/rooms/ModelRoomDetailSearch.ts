import { Fields } from '@/core/network/Fields';
import { DataSearchHotel } from '../DataSearchHotel';
import { type StayInterval, stayInterval } from '../stayDays';

/** The search that a service has priced. */
export class ModelRoomDetailSearch extends DataSearchHotel {
  readonly currency: string;
  /** Both days, or neither. */
  readonly calenDarInterval: Readonly<StayInterval>;

  constructor(data?: unknown) {
    super(data);
    this.currency = new Fields(data).text('currency');
    this.calenDarInterval = stayInterval(this.checkIn, this.checkOut);
  }
}
