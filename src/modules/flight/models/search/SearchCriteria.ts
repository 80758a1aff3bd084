import { Datetime } from '@/core/locale/Datetime';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import type { Airline } from '../trip/Airline';
import { CabinClassEnum } from './CabinClassEnum';
import { readStoredPlace, type SearchPlace } from './SearchPlace';

const THAILAND = 'TH';

/** Its own fields. */
export type SearchValues = Omit<SearchCriteria, 'key' | 'numberOfPassengers' | 'isRT' | 'isDomestic' | 'isDomesticRT'>;

const readDay = (text: string) => (text ? Datetime.newDate(text, 'YYYY-MM-DD') : undefined);

/** The days of a search as the calendar takes them: from their start on the phone's clock. */
export const datesOf = ({ departureDate, returnDate }: Pick<SearchValues, 'departureDate' | 'returnDate'>) => ({
  start: readDay(departureDate),
  end: readDay(returnDate),
});

/** What a flight search asks for, and what the phone remembers of it. */
export class SearchCriteria {
  readonly from!: SearchPlace;
  readonly to!: SearchPlace;
  /** The place stands for all airports of its city. */
  readonly toPreferCity!: boolean;
  readonly fromPreferCity!: boolean;
  readonly adultCount!: number;
  readonly childCount!: number;
  readonly infantCount!: number;
  readonly cabinClass: CabinClassEnum | undefined;
  /** The airlines that the search is limited to; none for all. */
  readonly airlines!: readonly Airline[];
  /** Search both legs as two one-way trips. */
  readonly separate!: boolean;
  readonly currency!: string;
  /** "2026-03-05", like the return date, which is empty for one way. */
  readonly departureDate!: string;
  readonly returnDate!: string;

  constructor(values: SearchValues) {
    Object.assign(this, values);
  }

  /** Reads a remembered search. One that lacks a place can be neither shown nor repeated. */
  static fromStored(stored: unknown): SearchCriteria | undefined {
    const fields = new Fields(stored);
    const from = readStoredPlace(fields.value('from'));
    const to = readStoredPlace(fields.value('to'));
    if (!from || !to) return undefined;
    return new SearchCriteria({
      from,
      to,
      toPreferCity: fields.flag('toPreferCity'),
      fromPreferCity: fields.flag('fromPreferCity'),
      adultCount: fields.number('adultCount'),
      childCount: fields.number('childCount'),
      infantCount: fields.number('infantCount'),
      cabinClass: enumMember(CabinClassEnum, fields.text('cabinClass')),
      airlines: fields.list('airlines') as readonly Airline[],
      separate: fields.flag('separate'),
      currency: fields.text('currency'),
      departureDate: fields.text('departureDate'),
      returnDate: fields.text('returnDate'),
    });
  }

  /** The same for searches that count as one. An airport and a city of one code do. */
  get key(): string {
    const { from, to, adultCount, childCount, infantCount, departureDate, returnDate, cabinClass } = this;
    return [from.code, to.code, adultCount, childCount, infantCount, departureDate, returnDate, cabinClass].join();
  }
  get numberOfPassengers(): number {
    return this.adultCount + this.childCount + this.infantCount;
  }
  get isRT(): boolean {
    return this.returnDate !== '';
  }
  get isDomestic(): boolean {
    return this.from.country.code.toUpperCase() === THAILAND && this.to.country.code === THAILAND;
  }
  get isDomesticRT(): boolean {
    return this.isRT && this.isDomestic;
  }
}
