import { StorageManager } from '../device/StorageManager';
import { NumberFormat } from '../locale/NumberFormat';
import { readDate } from '../locale/readDate';
import { APIManager } from '../network/APIManager';
import { ContentAPIRequest, contentRecords } from '../network/ContentAPIRequest';
import { Fields } from '../network/Fields';
import { ServiceURLs } from '../network/ServiceURLs';

class CalendarHolidayAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/calendar-holidays`;
}

/** A day ("MM-dd-yyyy") and the holiday's name. */
export type Holiday = readonly [day: string, name: string];

/** Written here, as the start has no other need for the library that formats dates. */
function keyOf(day: Date): string {
  const [month, date] = [day.getMonth() + 1, day.getDate()].map((number) => NumberFormat.leadingZero(number, 2));
  return `${month}-${date}-${day.getFullYear()}`;
}

class HolidayResponse {
  /** "TH" for the Thai names, "EN" for the English ones. */
  readonly country: string;
  readonly holidays: readonly Holiday[];

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.country = fields.text('country');
    this.holidays = fields.list('holidays').flatMap((entry) => {
      const holiday = new Fields(entry);
      const day = readDate(holiday.text('start.date'));
      const isReadable = day && !Number.isNaN(day.getTime());
      return isReadable ? [[keyOf(day), holiday.text('summary')] as const] : [];
    });
  }
}

/** The public holidays that calendars mark, kept on the phone and asked for once a year. */
class Holidays {
  readonly key = 'Holiday';
  /** What this run has fetched; calendars read what is kept. */
  listsMap: ReadonlyMap<string, readonly Holiday[]> = new Map();

  /** A year without marked holidays is no reason to stop the start: a failure is tried again at the next one. */
  async init(): Promise<void> {
    try {
      const updateAt = new Date((await this.read()).text('updateAt'));
      if (updateAt.getFullYear() !== new Date().getFullYear()) await this.fetch();
    } catch {
      // The kept list, if there is one, goes on serving.
    }
  }

  /** Keeps a complete answer only: a broken one would hide the holidays until next year. */
  async fetch(): Promise<'success'> {
    if (this.listsMap.size) return 'success';
    const entries = contentRecords(await APIManager.fetch(new CalendarHolidayAPIRequest()));
    const lists = new Map(
      entries.map((entry) => new HolidayResponse(entry)).map((each) => [each.country, each.holidays]),
    );
    if (lists.size) {
      const kept = { data: Object.fromEntries(lists), updateAt: new Date().toISOString() };
      await StorageManager.default.setData([[this.key, JSON.stringify(kept)]]);
    }
    this.listsMap = lists;
    return 'success';
  }

  /** The holidays' names by day, for a country key. */
  async get(country: string): Promise<ReadonlyMap<string, string>> {
    const pairs = (await this.read()).record('data').list(country);
    return new Map(pairs.map((pair) => new Fields(pair)).map((pair) => [pair.text('0'), pair.text('1')]));
  }

  getDataFromStorage(): Promise<string | undefined> {
    return StorageManager.default.getData(this.key);
  }

  private async read(): Promise<Fields> {
    try {
      return new Fields(JSON.parse((await this.getDataFromStorage()) ?? ''));
    } catch {
      return new Fields(undefined);
    }
  }
}

export const HolidayManager = new Holidays();
