/*
 * Holds the tables behind the settings: versions, languages, currencies, units, countries,
 * nationalities and time offsets. Each entry is a function that builds its rows anew when called,
 * from the world for picture addresses and the locale for names. Helper fields such as country and
 * glyph only pick the picture and are taken out before the row is returned. Countries and
 * nationalities come from one shared list, so their ids and codes agree.
 */
import { countries } from '../geography/countries.ts';
import { say } from '../language/say.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import { picture, type Table } from './table.ts';

/**
 * Returns the bare address, because the tables nest it differently: languages and currencies wrap
 * it with picture(), nationalities put it under "url", and countries use it as it is. Keep each
 * shape when changing a table.
 */
const flag = (world: World, country: string) => pictureUrl(world, 'flag', country, { width: 60, height: 40 });
/**
 * The flags of a choice that is open. Spread it before any flag that differs, since the later
 * field wins: Chinese and the currencies set disable after it, and with the order reversed they
 * would become selectable. A currency row for USD thus ends with disable true, and one for THB
 * with false.
 */
const offered = { visible: true, disable: false, coming_soon: false };

/** What the traveller can choose in the settings, and the app's own versions and times. */
export const settingTables: Record<string, Table> = {
  'app-versions': () => [{ version: '7.4.7', build_number: '620', type: 'app', note: '' }],

  'app-languages': (world) => [
    { order: 1, language_code: 'TH', display_label: 'ไทย', icon: picture(flag(world, 'TH')), ...offered },
    { order: 2, language_code: 'EN', display_label: 'English', icon: picture(flag(world, 'GB')), ...offered },
    {
      order: 3,
      language_code: 'ZH',
      display_label: '中文',
      icon: picture(flag(world, 'CN')),
      ...offered,
      disable: true,
    },
  ],

  // Only baht can be chosen: amounts are in baht whatever the currency beside them says.
  'app-currencies': (world, locale) =>
    [
      { short_name: 'THB', name: say(['Thai baht', 'บาทไทย'], locale), symbol: '฿', country: 'TH' },
      { short_name: 'USD', name: say(['US dollar', 'ดอลลาร์สหรัฐ'], locale), symbol: '$', country: 'US' },
      { short_name: 'EUR', name: say(['Euro', 'ยูโร'], locale), symbol: '€', country: 'EU' },
      { short_name: 'JPY', name: say(['Japanese yen', 'เยนญี่ปุ่น'], locale), symbol: '¥', country: 'JP' },
      { short_name: 'SGD', name: say(['Singapore dollar', 'ดอลลาร์สิงคโปร์'], locale), symbol: 'S$', country: 'SG' },
    ].map(({ country, ...currency }) => ({
      ...currency,
      ...offered,
      disable: currency.short_name !== 'THB',
      icon: picture(flag(world, country)),
    })),

  'app-distance-units': (world, locale) =>
    [
      { short_name: 'Km', name: say(['Kilometres', 'กิโลเมตร'], locale), glyph: 'map-marker-distance' },
      { short_name: 'M', name: say(['Metres', 'เมตร'], locale), glyph: 'ruler' },
      { short_name: 'Mi', name: say(['Miles', 'ไมล์'], locale), glyph: 'road-variant' },
    ].map(({ glyph, ...unit }) => ({
      ...unit,
      ...offered,
      icon: { url: pictureUrl(world, 'icon', glyph, { width: 24, height: 24 }) }, // not under "data"
    })),

  'app-countries': (world) =>
    countries.map(({ id, code, th, en }) => ({
      id,
      code,
      name_th: th,
      name_en: en,
      flag_icon_url: flag(world, code),
    })),

  // Latin names in every language: the passport forms accept no others.
  'app-nationalities': (world) =>
    countries.map(({ id, code, nationality: name }) => ({
      id,
      code,
      name_th: name,
      name_en: name,
      icon: { url: flag(world, code) },
    })),

  'calendar-timeoffsets': () =>
    [
      { key: 'time.fix.round.offset', minutes: 5 },
      { key: 'car.rental.today.forward.offset', minutes: 120 },
      { key: 'car.rental.time.distance.offset', minutes: 30 },
      { key: 'time.timepicker.minute.Interval', minutes: 15 },
    ].map((offset) => ({ ...offset, note: '' })),
};
