import { constructFromSymbol } from 'date-fns/constants';

const FIELDS = ['FullYear', 'Month', 'Date', 'Hours', 'Minutes', 'Seconds', 'Milliseconds'] as const;
const WRITTEN_OFFSET = /[T ].*(?:Z|([+-])(\d\d):?(\d\d)?)$/;
const MINUTE = 60_000;

/** A moment on the clock of the place that wrote it: its hours and its day are those of a fixed UTC offset. */
export class OffsetDate extends Date {
  constructor(
    time: number,
    private readonly offsetMinutes: number,
  ) {
    super(time);
  }

  /** `date` with the offset that `text` ends in; a text without one leaves the date on the phone's clock. */
  static from(text: string, date: Date): Date {
    const [written, sign, hours = 0, minutes = 0] = WRITTEN_OFFSET.exec(text) ?? [];
    if (!written) return date;
    const offset = Number(hours) * 60 + Number(minutes);
    return new OffsetDate(date.getTime(), sign === '-' ? -offset : offset);
  }

  /** Lets the date library make further dates of the same offset. */
  [constructFromSymbol](value: Date | number | string): Date {
    return new OffsetDate(new Date(value).getTime(), this.offsetMinutes);
  }

  /** The clock of the place, read and set by its UTC fields. */
  get clock(): Date {
    return new Date(this.getTime() + this.offsetMinutes * MINUTE);
  }
  set clock(clock: Date) {
    this.setTime(clock.getTime() - this.offsetMinutes * MINUTE);
  }

  override getTimezoneOffset(): number {
    return -this.offsetMinutes;
  }
  override getDay(): number {
    return this.clock.getUTCDay();
  }
}

for (const field of FIELDS) {
  OffsetDate.prototype[`get${field}`] = function (this: OffsetDate) {
    return this.clock[`getUTC${field}`]();
  };
  OffsetDate.prototype[`set${field}`] = function (this: OffsetDate, ...values: number[]) {
    const { clock } = this;
    Reflect.apply(clock[`setUTC${field}`], clock, values);
    this.clock = clock;
    return this.getTime();
  };
}
