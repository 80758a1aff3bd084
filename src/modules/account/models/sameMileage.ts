import type { PersonalMileage } from './PersonalMileage';

/** Whether two entries are the same number of the same programme. Its id is a text in one list, a number in another. */
export const sameMileage = (a: PersonalMileage, b: PersonalMileage): boolean =>
  String(a.mileage_airline_id) === String(b.mileage_airline_id) &&
  a.mileage_airline_code === b.mileage_airline_code &&
  a.mileage_airline_name === b.mileage_airline_name &&
  a.mileage_number === b.mileage_number;
