import { Fields } from '@/core/network/Fields';
import { HotelDefaultValueManager } from '../../managers/HotelDefaultValueManager';
import type { Stay as WholeStay } from '../DataSearchHotel';

type Stay = Partial<WholeStay> & { readonly languageCode?: string };

/** The search of one hotel's pages. What it lacks, the service takes from the search behind `searchId`. */
export type HotelPageCriteria = Stay & { readonly hotelId: string; readonly searchId?: string };

const BLANK: Stay = {
  checkIn: undefined,
  checkOut: undefined,
  numberOfRoom: 0,
  numberOfAdults: 0,
  numberOfChildren: 0,
  ages: [],
  languageCode: '',
};

const count = (value: unknown) => (/^\d{1,3}$/.test(String(value)) ? Number(value) : undefined);
const day = (text: string) => (/^\d{4}-\d\d-\d\d$/.test(text) ? text : undefined);

/** A link brings any query here: only the stay is taken from it. */
function readStay(given: unknown): Stay {
  const fields = new Fields(given);
  const ages = fields.list('ages').flatMap((child) => count(new Fields(child).value('age') ?? child) ?? []);
  const stay: Stay = {
    checkIn: day(fields.text('checkIn')),
    checkOut: day(fields.text('checkOut')),
    numberOfRoom: count(fields.text('numberOfRoom')),
    numberOfAdults: count(fields.text('numberOfAdults')),
    numberOfChildren: count(fields.text('numberOfChildren')),
    ages: fields.has('ages') ? ages.map((age) => ({ age })) : undefined,
  };
  return Object.fromEntries(Object.entries(stay).filter(([, value]) => value !== undefined));
}

/** Whether it says anything about a stay. */
export const checkIs = ({ ages, ...stay }: Stay): boolean => !!ages?.length || Object.values(stay).some(Boolean);

/** What a page that was opened with these parameters loads. */
export function pageCriteria(hotelId: string, searchId?: string, criteriaSearch?: unknown): HotelPageCriteria {
  const stay = criteriaSearch ? readStay(criteriaSearch) : BLANK;
  const usual = searchId || !checkIs(stay) ? HotelDefaultValueManager.defaultSearch(hotelId) : undefined;
  return { ...usual, hotelId, searchId, ...stay };
}
