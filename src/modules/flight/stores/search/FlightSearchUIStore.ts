import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DateManager } from '@/core/locale/DateManager';
import { Datetime } from '@/core/locale/Datetime';
import { t } from '@/core/locale/Translations';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { AirportManager } from '../../managers/AirportManager';
import { SearchManager } from '../../managers/SearchManager';
import { AirportTypeEnum } from '../../models/search/AirportTypeEnum';
import { CabinClassEnum } from '../../models/search/CabinClassEnum';
import { CabinClassUtil } from '../../models/search/CabinClassUtil';
import type { DeeplinkSearchQuery } from '../../models/search/DeeplinkSearchQuery';
import { FlightTypeEnum } from '../../models/search/FlightTypeEnum';
import { datesOf, SearchCriteria } from '../../models/search/SearchCriteria';
import { placeOfCode, readPlace, type SearchPlace } from '../../models/search/SearchPlace';
import { travellersText } from '../../models/search/travellersText';
import type { Airline } from '../../models/trip/Airline';

const { OW, RT, MW } = FlightTypeEnum;
const { ECONOMY, PREMIUM_ECONOMY, BUSINESS, FIRST } = CabinClassEnum;
const FLIGHT_TYPES = [OW, RT, MW];
const CABIN_CLASSES = [ECONOMY, PREMIUM_ECONOMY, BUSINESS, FIRST];

const FORM = [
  'selectedFlightType',
  'from',
  'to',
  'fromPreferCity',
  'toPreferCity',
  'searchDate',
  'adultCount',
  'childCount',
  'infantCount',
  'selectedCabinClass',
  'preferredAirlines',
  'separate',
] as const;
/** All that a traveller can set. */
type Form = Pick<FlightSearchUIStore, (typeof FORM)[number]>;

/** The name of a place that flights have led to before. */
function knownName(code: string, isCity: boolean): string | undefined {
  const { airports } = AirportManager;
  if (isCity) return airports.find(({ city }) => city.code === code)?.city.name;
  return airports.find((airport) => airport.code === code)?.name;
}

/** A place that a link names. If the form holds it already, it has more of its names. */
function placeOf(held: SearchPlace | undefined, code: string, isCity: boolean, name?: string): SearchPlace {
  const isHeld = held?.code === code && (held.type === AirportTypeEnum.city) === isCity;
  return isHeld ? held : placeOfCode(code, isCity, name || knownName(code, isCity));
}

/** The flight search form. It keeps its values for the run; the phone remembers only the searches made with it. */
export class FlightSearchUIStore {
  /** The trip types and cabin classes on offer. */
  flightTypes: readonly FlightTypeEnum[] = [];
  cabinClasses: readonly CabinClassEnum[] = [];
  readonly passengerType = [PassengerTypeEnum.ADULT, PassengerTypeEnum.CHILD, PassengerTypeEnum.INFANT];
  /** Days from today to the departure, and from there to the return, until the traveller chooses. */
  DEPARTURE_DATE_OFFSET = 0;
  RETURN_DATE_OFFSET = 0;

  from?: SearchPlace = undefined;
  to?: SearchPlace = undefined;
  /** The place stands for all airports of its city. */
  fromPreferCity = false;
  toPreferCity = false;
  adultCount = 1;
  childCount = 0;
  infantCount = 0;
  selectedCabinClass?: CabinClassEnum = undefined;
  /** The airlines that a link limits the search to. */
  preferredAirlines: readonly Airline[] = [];
  /** The calendar writes its choice into this record. */
  searchDate: { start?: Date; end?: Date } = { start: undefined, end: undefined };
  /** Search both legs of a return trip as two one-way trips. */
  separate = true;
  readonly currency = 'THB';

  searchHistory: readonly SearchCriteria[] = [];
  searchClone?: Form = undefined;
  private flightType?: FlightTypeEnum = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, {
      rootStore: false,
      from: observableRef,
      to: observableRef,
      preferredAirlines: observableRef,
      searchHistory: observableRef,
      searchClone: observableRef,
    });
  }

  /** Once at start-up, after the configuration and the menu switches. */
  init(): void {
    this.DEPARTURE_DATE_OFFSET = ConfigurationManager.getDays('departure.date.offset') || 2;
    this.RETURN_DATE_OFFSET = ConfigurationManager.getDays('return.date.offset') || 7;
    this.searchDate.start = this.defaultDeparture;
    try {
      for (const end of ['from', 'to'] as const) {
        const place = readPlace(JSON.parse(ConfigurationManager.get(`flight.search.default.${end}`) || 'null'));
        if (place) this.choosePlace(end, place);
      }
    } catch (error) {
      console.log('The places that flight searches begin with cannot be read', error);
    }
    this.flightTypes = FLIGHT_TYPES.filter((type) => AppMenuConfigManager.get(`flight.type.${type}`).visible);
    this.selectedFlightType = this.flightTypes[0];
    this.cabinClasses = CABIN_CLASSES.filter((cabin) => {
      const { visible, disable, comingSoon } = AppMenuConfigManager.get(`flight.cabin.class.${cabin}`);
      return visible && !disable && !comingSoon;
    });
    this.selectedCabinClass = this.cabinClasses[0];
  }

  /** Places keep their name in the language that they were read in. */
  translatePlaces(): void {
    for (const end of ['from', 'to'] as const) this[end] = readPlace(this[end]?.json) ?? this[end];
  }

  get selectedFlightType(): FlightTypeEnum | undefined {
    return this.flightType;
  }
  /** Another type brings its own return date; the same one again keeps the date that was chosen. */
  set selectedFlightType(type: FlightTypeEnum | undefined) {
    if (type === this.flightType) return;
    this.flightType = type;
    const { start } = this.searchDate;
    this.searchDate.end = type === RT && start ? DateManager.addDays(start, this.RETURN_DATE_OFFSET) : undefined;
  }
  setTypeSearch(type: FlightTypeEnum): void {
    this.selectedFlightType = type;
  }

  /** A departure that has passed gives way to the usual dates. So do the searches whose day has passed. */
  renewDates(): void {
    void this.getSearchHistory();
    const { start, end } = this.searchDate;
    if (!start || start >= DateManager.startOfDay(new Date())) return;
    const departure = this.defaultDeparture;
    this.searchDate = { start: departure, end: end && DateManager.addDays(departure, this.RETURN_DATE_OFFSET) };
  }

  choosePlace(end: 'from' | 'to', place: SearchPlace): void {
    Object.assign(this, { [end]: place, [`${end}PreferCity`]: place.type === AirportTypeEnum.city });
  }
  swapAirport(): void {
    const { from, to, fromPreferCity, toPreferCity } = this;
    this.from = to;
    this.to = from;
    this.fromPreferCity = toPreferCity;
    this.toPreferCity = fromPreferCity;
  }
  clear(): void {
    this.fill({
      selectedFlightType: RT,
      from: undefined,
      to: undefined,
      adultCount: 1,
      childCount: 0,
      infantCount: 0,
      selectedCabinClass: ECONOMY,
      searchDate: { start: this.defaultDeparture, end: undefined },
      preferredAirlines: [],
      separate: true,
    });
  }

  /** Remembers the form while it is changed over a result list, and brings it back when nothing is searched. */
  setSearchClone(): void {
    const form = Object.fromEntries(FORM.map((name) => [name, this[name]])) as Form;
    this.searchClone = { ...form, searchDate: { ...form.searchDate } };
  }
  resetSearchClone(): void {
    const { searchClone } = this;
    if (searchClone) this.fill({ ...searchClone, searchDate: { ...searchClone.searchDate } });
  }

  /** A search by the traveller's own hand: it has none of the limits that a link sets. */
  startSearch(): void {
    this.preferredAirlines = [];
    this.separate = false;
    this.onSearch();
  }
  /** Hands the form to the result list, which searches when it opens. */
  onSearch(): void {
    const { from, to, fromPreferCity, toPreferCity, adultCount, childCount, infantCount, currency } = this;
    if (!from || !to) return;
    const criteria = new SearchCriteria({
      from,
      to,
      toPreferCity,
      fromPreferCity,
      adultCount,
      childCount,
      infantCount,
      currency,
      cabinClass: this.selectedCabinClass,
      airlines: this.preferredAirlines,
      separate: this.separate,
      departureDate: Datetime.formatToYYYYMMDDString(this.searchDate.start),
      returnDate: Datetime.formatToYYYYMMDDString(this.searchDate.end),
    });
    const { CartStore, FlightSearchResultUIStore } = this.rootStore.FlightRootStore;
    FlightSearchResultUIStore.searchCriteria = criteria;
    void this.saveSearchHistory(criteria);
    CartStore.init(adultCount, childCount, infantCount, currency);
  }

  /** Searches again. Tells whether the form still offers what was asked for then. */
  onSearchHistory(search: SearchCriteria): boolean {
    if (!this.checkCanBeSearch(search)) return false;
    const { from, to, fromPreferCity, toPreferCity, adultCount, childCount, infantCount, separate } = search;
    this.fill({
      from,
      to,
      fromPreferCity,
      toPreferCity,
      adultCount,
      childCount,
      infantCount,
      separate,
      selectedFlightType: search.isRT ? RT : OW,
      selectedCabinClass: search.cabinClass,
      preferredAirlines: [],
      searchDate: datesOf(search),
    });
    this.onSearch();
    return true;
  }
  /** Takes over the search of a link. Tells whether the form offers it, and stays as it is otherwise. */
  initBySearchQuery(query: DeeplinkSearchQuery): boolean {
    if (!this.checkCanBeSearch(query)) return false;
    const { fromPreferCity, toPreferCity, adultCount, childCount, infantCount, preferredAirlines, separate } = query;
    this.fill({
      fromPreferCity,
      toPreferCity,
      adultCount,
      childCount,
      infantCount,
      preferredAirlines,
      separate,
      from: placeOf(this.from, query.from, fromPreferCity, query.fromName),
      to: placeOf(this.to, query.to, toPreferCity, query.toName),
      selectedFlightType: query.flightType,
      selectedCabinClass: query.cabinClass as CabinClassEnum,
      searchDate: datesOf(query),
    });
    return true;
  }
  checkCanBeSearch({ returnDate, cabinClass }: { returnDate: string; cabinClass: string | undefined }): boolean {
    const isCabinOffered = !cabinClass || this.cabinClasses.some((offered) => offered === cabinClass);
    return isCabinOffered && (!returnDate || this.flightTypes.includes(RT));
  }

  getSearchHistory(): Promise<void> {
    return this.showHistory(SearchManager.getRecentSearch(this.searchHistory));
  }
  saveSearchHistory(criteria: SearchCriteria): Promise<void> {
    return this.showHistory(SearchManager.addRecentSearch(criteria));
  }
  removeSearchHistory(index: number): Promise<void> {
    return this.showHistory(SearchManager.removeRecentSearch(this.searchHistory, index));
  }
  removeAllSearchHistory(): Promise<void> {
    return this.showHistory(SearchManager.removeAllRecentSearch().then(() => []));
  }
  /** The list on the screen stays as it is when the phone cannot change its own. */
  private async showHistory(change: Promise<readonly SearchCriteria[]>): Promise<void> {
    const searchHistory = await change.catch(() => this.searchHistory);
    runInAction(() => {
      this.searchHistory = searchHistory;
    });
  }

  /** Sets the trip type first, since that works out a return date, and then the dates given. */
  private fill({ selectedFlightType, ...values }: Partial<Form>): void {
    this.selectedFlightType = selectedFlightType;
    Object.assign(this, values);
  }
  private get defaultDeparture(): Date {
    return DateManager.addDays(new Date(), this.DEPARTURE_DATE_OFFSET);
  }

  /** What the fields show. */
  get src() {
    return this.getViewWhere(this.from);
  }
  get dst() {
    return this.getViewWhere(this.to);
  }
  getViewWhere(place?: SearchPlace): { code: string; name: string } | undefined {
    if (place?.type === AirportTypeEnum.city)
      return { code: place.code, name: t('search.airport.all.airports.in', { name: place.city.name }) };
    return place && { code: place.code, name: place.name };
  }
  get typeDateInput(): 'double' | 'default' {
    return this.selectedFlightType === RT ? 'double' : 'default';
  }
  get flightDate() {
    return this.dates((date) => Datetime.formatToDDMMMYYYYString(date));
  }
  get flightDateShort() {
    return this.dates((date) => Datetime.formatToDDMMMYYString(date));
  }
  get dateDayLabel() {
    return this.dates((date) => DateManager.daysFormat(date).toLocaleUpperCase() || t('calendar.select.tag.default'));
  }
  private dates(write: (date?: Date) => string): { start: string; end: string } {
    const { start, end } = this.searchDate;
    return { start: write(start), end: write(end) };
  }
  get numberOfPassengers(): number {
    return this.adultCount + this.childCount + this.infantCount;
  }
  get passenger(): { value: string; subValue: string } {
    return travellersText({ adult: this.adultCount, child: this.childCount, infant: this.infantCount });
  }
  get cabinClass(): { value: string; subValue: string } {
    return {
      value: CabinClassUtil.getCabinClassText(this.selectedCabinClass),
      subValue: CabinClassUtil.getCabinClassSubText(this.selectedCabinClass),
    };
  }
  get searchHistoryList(): readonly SearchCriteria[] {
    return this.searchHistory.slice(0, 5);
  }

  get canSubmitSearch(): boolean {
    const { start, end } = this.searchDate;
    const hasDates = !!start && (this.selectedFlightType !== RT || !!end);
    return !!this.from && !!this.to && this.numberOfPassengers > 0 && hasDates;
  }
  /** Whether both places are on the configured list of Thai airports. */
  get isDomestic(): boolean {
    const codes = (ConfigurationManager.get('thailand.airport.code') ?? '').split(',');
    return [this.from, this.to].every((place) => !!place && codes.includes(place.code));
  }
}
