/*
 * Turns configuration texts into usable defaults for days, limits, tag rules and score labels,
 * with built-in values to fall back on. The helpers above the object read and repair single
 * settings, and its members combine them. Nothing is cached, so two reads can differ when the
 * configuration or the day changes in between.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DateManager } from '@/core/locale/DateManager';
import { Fields } from '@/core/network/Fields';
import type { Stay } from '../models/DataSearchHotel';
import { dayText } from '../models/stayDays';
import { defaultRetrieveRules, defaultTagRules, type TagRule } from './defaultTagRules';

const SCORE_BANDS = [
  { score: 4, key: 'hotel.score.fairly.good' },
  { score: 8, key: 'hotel.score.good' },
  { score: 10, key: 'hotel.score.very.good' },
];

/**
 * `??` keeps a configured 0, for example a limit of no children, whereas `dayAhead` takes 0 as not
 * set.
 */
const configured = (key: string, otherwise: number) => ConfigurationManager.getNumber(key) ?? otherwise;
/**
 * Counts from today and cuts the time off, so the result is the start of a day. `||` sends both 0
 * and a missing number of days to the usual one.
 */
const dayAhead = (key: string, otherwise: number) =>
  DateManager.startOfDay(DateManager.addDays(new Date(), ConfigurationManager.getDays(key) || otherwise));

function configuredJson(key: string): unknown {
  try {
    // An unset or empty text is parsed as `null`, and broken JSON gives `undefined`; callers can
    // treat both alike, and a bad setting does not throw.
    return JSON.parse(ConfigurationManager.get(key) || 'null');
  } catch {
    return undefined;
  }
}

/**
 * Copies the known fields of one list of rules and drops a rule whose key is empty or missing.
 */
const rulesIn = (record: unknown, list: string): TagRule[] =>
  new Fields(record)
    .records(list)
    .map((rule) => ({
      key: rule.text('key'),
      type: rule.optionalText('type'),
      icon: rule.optionalText('icon'),
      order: rule.optionalNumber('order'),
    }))
    .filter(({ key }) => key);

/** What can be tuned of the hotel product without a new build. Every read follows the configuration and the clock. */
export const HotelDefaultValueManager = {
  get dateCalendar(): { start: Date; end: Date } {
    const [start, end] = [dayAhead('hotel.date.start', 10), dayAhead('hotel.date.end', 11)];
    // A stay needs at least one night. With the start at day 20 and the end left at day 11, the
    // end would come first, so it becomes day 21.
    return { start, end: end > start ? end : DateManager.addDays(start, 1) };
  },

  defaultSearch(hotelId: string): Stay & { readonly hotelId: string } {
    // Read once for both days, so that the corrected end belongs to this very start.
    const { start, end } = this.dateCalendar;
    return {
      checkIn: dayText(start),
      checkOut: dayText(end),
      hotelId,
      numberOfAdults: Math.max(this.adults(), this.rooms()), // every room needs one
      numberOfRoom: this.rooms(),
      numberOfChildren: 0,
      ages: [],
    };
  },

  adults: () => configured('hotel.search.default.adults', 2),
  rooms: () => configured('hotel.search.default.rooms', 1),
  maxRoom: () => configured('hotel.max.room', 30),
  maxAdults: () => configured('hotel.max.adults', 30),
  maxChildren: () => configured('hotel.max.children', 30),
  maxChildAge: () => configured('hotel.max.ageSelect.children', 12),
  expiredSearchIdMinutes: () => configured('hotel.expired.searchId.minutes', 30),
  // A missing setting counts as disabled: it takes the exact text `false` to make this false.
  isDisableBarPromotion: () => ConfigurationManager.get('hotel.disable.barPromotion') !== 'false',
  /** Whether room tags without a label are shown too. */
  tagIsShowDebug: () => ConfigurationManager.get('hotel.disable.tag.debug') !== 'false',

  /** Configured rules take the place of the built-in ones. */
  get tagsConfig(): { retrieve: typeof defaultRetrieveRules } {
    const rules = configuredJson('hotel.retrieve.tags.config');
    // An object without the lists, such as `{}`, still counts as configured and gives empty lists,
    // not the built-in rules.
    if (!rules) return { retrieve: defaultRetrieveRules };
    const own = (list: string) => rulesIn(rules, list);
    return { retrieve: { startsWithOnly: own('startsWithOnly'), eqOnly: own('eqOnly'), endsWith: own('endsWith') } };
  },

  /** Configured rules follow the built-in ones. */
  get tagsConfigInit(): typeof defaultTagRules {
    const rules = configuredJson('hotel.tags.config');
    // Spreads the built-in rules into a new array, so the shared defaults stay unchanged. A
    // configured rule needs a type here, which `tagsConfig` does not ask for.
    const both = (list: keyof typeof defaultTagRules) => [
      ...defaultTagRules[list],
      ...rulesIn(rules, list).filter(({ type }) => type),
    ];
    return { startsWithOnly: both('startsWithOnly'), eqOnly: both('eqOnly'), endsWithOnly: both('endsWithOnly') };
  },

  /** The labels for review scores, each with the score that it counts from, ascending. */
  get settingScore(): readonly { score: number; key: string }[] {
    const bands = configuredJson('hotel.score.config');
    // JSON that is no array falls back to the built-in bands, but an empty array is taken as it
    // is. Configured bands keep their order, so they have to be written ascending.
    if (!Array.isArray(bands)) return SCORE_BANDS;
    return bands.map((band) => ({ score: new Fields(band).number('score'), key: new Fields(band).text('key') }));
  },
};
