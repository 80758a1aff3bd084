/*
 * Turns the operator's reply about one tour into read-only fields, all filled in the constructor.
 * The parent class reads the same reply first, then the nested lists become days, remarks and
 * departures. Departures arrive grouped by month, and the flat `periods` list is built from those
 * groups, so both share the same `TourPeriod` objects.
 */
import { Fields } from '@/core/network/Fields';
import { TourSummary } from '../TourSummary';
import { readMonth, type TravelMonth } from '../TravelMonth';
import { TourDay } from './TourDay';
import { TourPeriod } from './TourPeriod';
import { TourRemarks } from './TourRemarks';

export interface MonthGroup extends TravelMonth {
  readonly periodData: readonly TourPeriod[];
}

/** All that the operator tells of one tour. */
export class TourPackage extends TourSummary {
  readonly description: string;
  readonly isGroupTour: boolean;
  /** Addresses of pictures. */
  readonly galleries: readonly string[];
  readonly information: readonly TourDay[];
  readonly remarks: TourRemarks;
  readonly months: readonly MonthGroup[];
  /** The departures of all months. */
  readonly periods: readonly TourPeriod[];

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.description = fields.text('description');
    this.isGroupTour = Boolean(fields.value('type'));
    this.galleries = fields.list('galleries').map((picture) => new Fields(picture).text('image'));
    this.information = fields.list('information').map((day, place) => new TourDay(day, place));
    this.remarks = new TourRemarks(fields.value('remarks'));
    // A group whose month cannot be read yields an empty array, which `flatMap` drops together
    // with its departures. They are then missing from `periods` too.
    this.months = fields.list('periods.periodGroup').flatMap((group) => {
      const month = readMonth(group);
      const periodData = new Fields(group).list('periodData').map((period) => new TourPeriod(period));
      return month ? { ...month, periodData } : [];
    });
    this.periods = this.months.flatMap(({ periodData }) => periodData);
  }
}
