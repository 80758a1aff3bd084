import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import type { Airline } from './Airline';
import { CabinClassEnum } from './CabinClassEnum';
import { readStoredPlace, type SearchPlace } from './SearchPlace';

const THAILAND = 'TH';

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

  constructor(values: Omit<SearchCriteria, 'numberOfPassengers' | 'isRT' | 'isDomestic' | 'isDomesticRT'>) {
    Object.assign(this, values);
  }

  /** Reads a remembered search. One that lacks a place can be neither shown nor repeated. */
  static fromStored(stored: unknown): SearchCriteria | undefined {
    const fields = new Fields(stored);
    const from = readStoredPlace(fields.value('from'));
    const to = readStoredPlace(fields.value('to'));
    if (!from || !to) return undefined;
    return new SearchCriteria({
      ...{ from, to, toPreferCity: fields.flag('toPreferCity'), fromPreferCity: fields.flag('fromPreferCity') },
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
