import { Fields } from '@/core/network/Fields';
import { type Ages, readAges } from './Ages';

/** The days ("yyyy-MM-dd") and the guests of a search. */
export interface Stay {
  readonly checkIn: string;
  readonly checkOut: string;
  readonly numberOfRoom: number;
  readonly numberOfAdults: number;
  readonly numberOfChildren: number;
  readonly ages: readonly Ages[];
}

/** A copy of the stay in any record, and nothing else of it. What it lacks is blank: "" and 0. */
export function readStay(record?: unknown): Stay {
  const fields = new Fields(record);
  return {
    checkIn: fields.text('checkIn'),
    checkOut: fields.text('checkOut'),
    numberOfRoom: fields.number('numberOfRoom'),
    numberOfAdults: fields.number('numberOfAdults'),
    numberOfChildren: fields.number('numberOfChildren'),
    ages: readAges(fields.list('ages')),
  };
}

/** The stay that a price belongs to. */
export class DataSearchHotel implements Stay {
  readonly checkIn: string;
  readonly checkOut: string;
  readonly numberOfRoom: number;
  readonly numberOfAdults: number;
  readonly numberOfChildren: number;
  readonly ages: readonly Ages[];
  readonly languageCode: string;

  constructor(record?: unknown) {
    const stay = readStay(record);
    this.checkIn = stay.checkIn;
    this.checkOut = stay.checkOut;
    this.numberOfRoom = stay.numberOfRoom;
    this.numberOfAdults = stay.numberOfAdults;
    this.numberOfChildren = stay.numberOfChildren;
    this.ages = stay.ages;
    this.languageCode = new Fields(record).text('languageCode');
  }
}
