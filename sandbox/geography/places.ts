/*
 * Holds the cities and airports as text tables, parses them once at load, and builds the place
 * records that the services send. An airport points to its city by code and a city to its country,
 * so a record is put together by following those codes through lookup maps. A code may name a
 * city, an airport or both, and place() decides which record it gets. The order of the rows
 * matters, because a city with several airports takes its coordinates from the first one listed.
 */
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import { countryByCode } from './countries.ts';

interface Names {
  readonly en: string;
  readonly th: string;
}
export interface Airport extends Names {
  readonly code: string;
  readonly city: string;
  readonly latitude: number;
  readonly longitude: number;
}
export interface City extends Names {
  readonly code: string;
  readonly country: string;
  /** The scene that its pictures show. */
  readonly scene: string;
}

/**
 * Cuts a table into rows and trimmed fields. The outer trim drops the line breaks just inside the
 * backticks, which would otherwise give an empty first and last row.
 */
const lines = (text: string) =>
  text
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((field) => field.trim()));

export const cities: readonly City[] = lines(`
BKK | TH | Bangkok | กรุงเทพฯ | temple-river
CNX | TH | Chiang Mai | เชียงใหม่ | temple-mountains
CEI | TH | Chiang Rai | เชียงราย | mountains-mist
HKT | TH | Phuket | ภูเก็ต | beach-islands
KBV | TH | Krabi | กระบี่ | islands
USM | TH | Koh Samui | เกาะสมุย | beach
URT | TH | Surat Thani | สุราษฎร์ธานี | islands-mist
HDY | TH | Hat Yai | หาดใหญ่ | city-hills
UTP | TH | Pattaya | พัทยา | beach-city
KKC | TH | Khon Kaen | ขอนแก่น | fields
UTH | TH | Udon Thani | อุดรธานี | fields-lake
UBP | TH | Ubon Ratchathani | อุบลราชธานี | fields-river
TYO | JP | Tokyo | โตเกียว | volcano-city
OSA | JP | Osaka | โอซาก้า | pagoda
SPK | JP | Sapporo | ซัปโปโร | snow
FUK | JP | Fukuoka | ฟุกุโอกะ | city-harbour
SEL | KR | Seoul | โซล | city-hills
PUS | KR | Busan | ปูซาน | city-harbour
HKG | HK | Hong Kong | ฮ่องกง | city-harbour
TPE | TW | Taipei | ไทเป | city-hills
SIN | SG | Singapore | สิงคโปร์ | city-river
KUL | MY | Kuala Lumpur | กัวลาลัมเปอร์ | city
DPS | ID | Bali | บาหลี | fields-volcano
HAN | VN | Hanoi | ฮานอย | oldtown-lake
DAD | VN | Da Nang | ดานัง | beach-city
SGN | VN | Ho Chi Minh City | โฮจิมินห์ซิตี | city-river
SHA | CN | Shanghai | เซี่ยงไฮ้ | city-river
DXB | AE | Dubai | ดูไบ | city-desert
LON | GB | London | ลอนดอน | oldtown-river
PAR | FR | Paris | ปารีส | oldtown
ZRH | CH | Zurich | ซูริก | snow-lake
SYD | AU | Sydney | ซิดนีย์ | city-harbour
`).map(([code = '', country = '', en = '', th = '', scene = '']) => ({ code, country, en, th, scene }));

/**
 * The second field must be a code from the cities above, or building a place for the airport
 * throws. Coordinates go through Number(), so a missing one becomes NaN without any error at load.
 */
export const airports: readonly Airport[] = lines(`
BKK | BKK | Suvarnabhumi Airport | สนามบินสุวรรณภูมิ | 13.6900 | 100.7501
DMK | BKK | Don Mueang Airport | สนามบินดอนเมือง | 13.9126 | 100.6068
CNX | CNX | Chiang Mai Airport | สนามบินเชียงใหม่ | 18.7669 | 98.9625
CEI | CEI | Chiang Rai Airport | สนามบินเชียงราย | 19.9523 | 99.8829
HKT | HKT | Phuket Airport | สนามบินภูเก็ต | 8.1132 | 98.3169
KBV | KBV | Krabi Airport | สนามบินกระบี่ | 8.0991 | 98.9862
USM | USM | Samui Airport | สนามบินสมุย | 9.5478 | 100.0623
URT | URT | Surat Thani Airport | สนามบินสุราษฎร์ธานี | 9.1326 | 99.1356
HDY | HDY | Hat Yai Airport | สนามบินหาดใหญ่ | 6.9332 | 100.3930
UTP | UTP | U-Tapao Airport | สนามบินอู่ตะเภา | 12.6799 | 101.0050
KKC | KKC | Khon Kaen Airport | สนามบินขอนแก่น | 16.4666 | 102.7837
UTH | UTH | Udon Thani Airport | สนามบินอุดรธานี | 17.3864 | 102.7883
UBP | UBP | Ubon Ratchathani Airport | สนามบินอุบลราชธานี | 15.2513 | 104.8702
NRT | TYO | Narita Airport | สนามบินนาริตะ | 35.7647 | 140.3864
HND | TYO | Haneda Airport | สนามบินฮาเนดะ | 35.5523 | 139.7797
KIX | OSA | Kansai Airport | สนามบินคันไซ | 34.4347 | 135.2440
CTS | SPK | New Chitose Airport | สนามบินนิวชิโตเสะ | 42.7752 | 141.6923
FUK | FUK | Fukuoka Airport | สนามบินฟุกุโอกะ | 33.5859 | 130.4511
ICN | SEL | Incheon Airport | สนามบินอินชอน | 37.4602 | 126.4407
GMP | SEL | Gimpo Airport | สนามบินกิมโป | 37.5583 | 126.7906
PUS | PUS | Gimhae Airport | สนามบินกิมแฮ | 35.1795 | 128.9382
HKG | HKG | Hong Kong Airport | สนามบินฮ่องกง | 22.3080 | 113.9185
TPE | TPE | Taoyuan Airport | สนามบินเถาหยวน | 25.0777 | 121.2328
SIN | SIN | Changi Airport | สนามบินชางงี | 1.3644 | 103.9915
KUL | KUL | Kuala Lumpur Airport | สนามบินกัวลาลัมเปอร์ | 2.7456 | 101.7099
DPS | DPS | Ngurah Rai Airport | สนามบินงูระห์ไร | -8.7482 | 115.1672
HAN | HAN | Noi Bai Airport | สนามบินโหน่ยบ่าย | 21.2212 | 105.8072
DAD | DAD | Da Nang Airport | สนามบินดานัง | 16.0439 | 108.1990
SGN | SGN | Tan Son Nhat Airport | สนามบินเติ่นเซินเญิ้ต | 10.8188 | 106.6519
PVG | SHA | Pudong Airport | สนามบินผู่ตง | 31.1434 | 121.8052
DXB | DXB | Dubai Airport | สนามบินดูไบ | 25.2532 | 55.3657
LHR | LON | Heathrow Airport | สนามบินฮีทโธรว์ | 51.4700 | -0.4543
LGW | LON | Gatwick Airport | สนามบินแกตวิก | 51.1537 | -0.1821
CDG | PAR | Charles de Gaulle Airport | สนามบินชาร์ล เดอ โกล | 49.0097 | 2.5479
ZRH | ZRH | Zurich Airport | สนามบินซูริก | 47.4582 | 8.5555
SYD | SYD | Sydney Airport | สนามบินซิดนีย์ | -33.9399 | 151.1753
`).map(([code = '', city = '', en = '', th = '', latitude, longitude]) => ({
  code,
  city,
  en,
  th,
  latitude: Number(latitude),
  longitude: Number(longitude),
}));

const cityByCode = new Map(cities.map((city) => [city.code, city]));
const airportByCode = new Map(airports.map((airport) => [airport.code, airport]));
/**
 * Keeps the order of the table: TYO gives NRT and then HND. An unknown city gives an empty list.
 */
export const airportsOf = (city: string) => airports.filter((airport) => airport.city === city);

/**
 * Serves cities, airports and countries alike, since all three carry code, en and th. English
 * stands in both name and name_locale.
 */
const named = ({ code, en, th }: Names & { code: string }) => ({ code, name: { en }, name_locale: { th, en } });

/**
 * Builds the city and country parts that city and airport records share. It throws when the city
 * is unknown, and also when its country is not in countryByCode, so a new city needs a country
 * that countries.ts keeps.
 */
function around(world: World, cityCode: string) {
  const city = cityByCode.get(cityCode);
  const country = city && countryByCode.get(city.country);
  if (!city || !country) throw new Error(`No city ${cityCode}`);
  const flag_icon_url = pictureUrl(world, 'flag', country.code, { width: 60, height: 40 });
  return { city: named(city), country: { ...named(country), flag_icon_url } };
}

function airportPlace(world: World, airport: Airport) {
  const { latitude, longitude } = airport;
  return { type: 'airport', ...named(airport), latitude, longitude, ...around(world, airport.city) };
}

/** A search place as the flight and content services send it: a city with all its airports, or one airport. */
export function place(world: World, code: string) {
  // City and airport codes overlap: BKK is both, TYO is only a city and DMK only an airport. Both
  // readings are therefore looked up before one is chosen.
  const city = cityByCode.get(code);
  const own = airportsOf(code);
  // Only a city with two or more airports is sent as a city. BKK has BKK and DMK, so it becomes a
  // city at 13.69, 100.7501 with both in data_list; CNX has one airport and falls through to the
  // airport record.
  if (city && own[0] && own.length > 1) {
    const { latitude, longitude } = own[0];
    const data_list = own.map((airport) => airportPlace(world, airport));
    return { type: 'city', ...named(city), latitude, longitude, ...around(world, code), data_list };
  }
  // The fallback serves a city whose single airport has another code: SHA is no airport code, so
  // own[0] gives PVG. DMK is found directly, and a code that is neither throws.
  const airport = airportByCode.get(code) ?? own[0];
  if (!airport) throw new Error(`No place ${code}`);
  return airportPlace(world, airport);
}

/**
 * City codes and airport codes together, as either may name a place. The Set removes the repeats:
 * Bangkok yields BKK, BKK, DMK and keeps BKK, DMK.
 */
export const thaiAirportCodes = [
  ...new Set(
    cities
      .filter(({ country }) => country === 'TH')
      .flatMap(({ code }) => [code, ...airportsOf(code).map((airport) => airport.code)]),
  ),
];
