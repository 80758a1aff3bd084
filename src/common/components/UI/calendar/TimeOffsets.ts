import { DateManager } from '@/core/locale/DateManager';
import { APIManager } from '@/core/network/APIManager';
import { ContentAPIRequest, contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';

class Timeoffset extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/calendar-timeoffsets`;
  override makeQuery() {
    return { 'pagination[limit]': 1000 };
  }
}

export type TimeLimits = { readonly min?: Date; readonly max?: Date };

export const plusMinutes = (date: Date, minutes: number): Date => DateManager.add(date, { minutes });

/** Now, raised to a multiple of `step` minutes; a time that already is one goes to the next. */
function steppedUp(step: number): Date {
  const now = new Date();
  const minutes = (Math.floor(now.getMinutes() / step) + 1) * step;
  return DateManager.set(now, { minutes, seconds: 0, milliseconds: 0 });
}

/** How soon, how long and in which steps a car is rented: minutes that the service gives by name. */
export class TimeOffsets {
  constructor(private readonly minutes: ReadonlyMap<string, number> = new Map()) {}

  /** Nothing is read after a failure: every value has one that it takes then. */
  static async fetch(): Promise<TimeOffsets> {
    const minutes = new Map<string, number>();
    try {
      for (const record of contentRecords(await APIManager.fetch(new Timeoffset()))) {
        const fields = new Fields(record);
        const key = fields.text('key');
        if (key && !minutes.has(key)) minutes.set(key, fields.number('minutes')); // the first of a name counts
      }
    } catch (error) {
      console.log('The time offsets could not be fetched', error);
    }
    return new TimeOffsets(minutes);
  }

  /** The minutes between two times that can be chosen. */
  get step(): number {
    return this.minutes.get('time.timepicker.minute.Interval') || 15;
  }
  /** The minutes between now and a pick-up. */
  private get ahead(): number {
    return this.minutes.get('car.rental.today.forward.offset') ?? 120;
  }
  get hoursAhead(): number {
    return DateManager.minutesToHours(this.ahead);
  }
  /** The minutes between pick-up and drop-off. */
  get distance(): number {
    return this.minutes.get('car.rental.time.distance.offset') ?? 30;
  }

  /** The pick-up proposed for today. Late in the evening it lies on the next day: today is too late then. */
  firstPickUp(): Date {
    return plusMinutes(this.nowSteppedUp(5), this.ahead);
  }
  /** What the pick-up can be set to, with a drop-off already chosen. */
  startLimits(endTime?: Date): TimeLimits {
    return {
      min: plusMinutes(this.nowSteppedUp(15), 60 * this.hoursAhead),
      // A second more, so that this minute can still be chosen.
      max: endTime && DateManager.add(endTime, { minutes: -this.distance, seconds: 1 }),
    };
  }
  endLimits(startTime?: Date): TimeLimits {
    return { min: startTime && plusMinutes(startTime, this.distance) };
  }

  private nowSteppedUp(otherwise: number): Date {
    return steppedUp(this.minutes.get('time.fix.round.offset') || otherwise);
  }
}
