import { Fields } from '@/core/network/Fields';
import { type Ages, readAges } from '../Ages';
import { type StayInterval, stayInterval } from '../stayDays';

/** The search that a service has priced. */
export class ModelRoomDetailSearch {
  readonly numberOfAdults: number;
  readonly numberOfChildren: number;
  readonly numberOfRoom: number;
  readonly checkIn: string;
  readonly checkOut: string;
  readonly currency: string;
  readonly ages: readonly Ages[];
  /** Both days, or neither. */
  readonly calenDarInterval: Readonly<StayInterval>;

  constructor(data?: unknown) {
    const fields = new Fields(data);
    this.numberOfAdults = fields.number('numberOfAdults');
    this.numberOfChildren = fields.number('numberOfChildren');
    this.numberOfRoom = fields.number('numberOfRoom');
    this.checkIn = fields.text('checkIn');
    this.checkOut = fields.text('checkOut');
    this.currency = fields.text('currency');
    this.ages = readAges(fields.list('ages'));
    this.calenDarInterval = stayInterval(this.checkIn, this.checkOut);
  }
}
