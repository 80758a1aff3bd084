import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { MemberPrice } from '@/common/components/UI/SpecialUnlockBanner';
import { t } from '@/core/locale/Translations';
import { QuotationURLQuery } from '../../api/QuotationURLQuery';
import { SearchQuery } from '../../api/SearchQuery';
import { QuotationManager } from '../../managers/QuotationManager';
import { type FlightNavigation, signInForMemberPrices } from '../../managers/signInForMemberPrices';
import type { QuotationResponse } from '../../models/booking/QuotationResponse';
import { FlightDatetime } from '../../models/FlightDatetime';
import type { SearchResult } from '../../models/results/SearchResult';
import { FlightTypeEnum } from '../../models/search/FlightTypeEnum';
import type { SearchCriteria } from '../../models/search/SearchCriteria';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { memberPriceBar } from '../memberPriceBar';
import type { FlightSearchResultStore } from './FlightSearchResultStore';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

/** A leg's list as its screen shows it. */
export interface ResultList {
  /** Filtered and ordered. */
  readonly offers: readonly SearchResult[];
  /** How many were found. */
  readonly found: number;
  readonly isLoading: boolean;
  readonly isReady: boolean;
}

/** What the result lists of a flight search show, and what is chosen in them. */
export class FlightSearchResultUIStore {
  /** What the next live search asks for. The search form writes it before it opens the result list. */
  searchCriteria?: SearchCriteria = undefined;
  /** How the last search ran. */
  searchMode: 'normal' | 'separate' | 'split' = 'separate';
  leg: JourneyDirectionEnum = DEPARTURE;
  selectedDepartureFlight?: SearchResult = undefined;
  selectedReturnFlight?: SearchResult = undefined;
  /** Every leg that the trip needs has an offer. */
  isComplete = false;
  visibleSummary = false;
  isPricing = false;
  quotation?: QuotationResponse = undefined;
  errorMessage = '';

  constructor(
    readonly rootStore: RootStore,
    readonly flightStore: FlightSearchResultStore,
  ) {
    makeAutoObservable(this, {
      rootStore: false,
      flightStore: false,
      searchCriteria: observableRef,
      selectedDepartureFlight: observableRef,
      selectedReturnFlight: observableRef,
      quotation: observableRef,
    });
  }

  /** Starts the live search for the criteria. The lists fill by themselves. */
  searchFlight(): void {
    const { searchCriteria } = this;
    if (!searchCriteria) return;
    const { from, to, separate, ...criteria } = searchCriteria;
    void this.searchSocket(new SearchQuery({ ...criteria, from: from.code, to: to.code, separate: String(separate) }));
  }
  searchSocket(query: SearchQuery): Promise<true> {
    const isSplit = query.flightType === FlightTypeEnum.RT;
    this.searchMode = query.separate || this.isDomesticRT ? 'separate' : isSplit ? 'split' : 'normal';
    if (this.searchMode === 'separate') return this.flightStore.searchFlightSeparate(query);
    return isSplit ? this.flightStore.searchSplitFlightSeparate(query) : this.flightStore.searchSocket(query);
  }

  /** Searches again after the list of a leg did not load. */
  searchAgain(leg: JourneyDirectionEnum): void {
    const { selectedDepartureFlight: departure, searchMode } = this;
    if (leg === RETURN && searchMode === 'split' && departure) this.selectDeparture(departure);
    else this.searchFlight();
  }

  /** Tells whether the trip is complete now; otherwise the return list comes next. */
  onSelectFlight(offer: SearchResult, leg: JourneyDirectionEnum): boolean {
    if (leg === RETURN) this.selectedReturnFlight = offer;
    else this.selectDeparture(offer);
    const isComplete = this.checkComplete(leg);
    if (isComplete) this.isComplete = true;
    return isComplete;
  }
  /** Whether a choice on this leg completes the trip. */
  checkComplete(leg: JourneyDirectionEnum): boolean {
    return leg === RETURN || this.form.selectedFlightType === FlightTypeEnum.OW;
  }
  /** Drops what was chosen for a leg: its list closes. */
  clear(leg: JourneyDirectionEnum): void {
    const isDeparture = leg === DEPARTURE;
    this.visibleSummary = false;
    this.isComplete = false;
    this[isDeparture ? 'selectedDepartureFlight' : 'selectedReturnFlight'] = undefined;
    if (isDeparture) this.flightStore.clear();
    this.rootStore.FlightRootStore.FlightFilterRootStore.setCurrentResultType(isDeparture ? RETURN : DEPARTURE);
  }
  toggleSummary(isVisible: boolean): void {
    this.visibleSummary = isVisible;
  }

  /** Prices the chosen offers and holds them; the cart then shows its summary. */
  addToCart(): Promise<void> {
    return this.rootStore.FlightRootStore.CartStore.addItemsToCart(this.selected);
  }
  /** Prices the chosen offers without the cart. */
  async fetchQuotation(): Promise<void> {
    const { adultCount, childCount, infantCount, currency } = this.form;
    const bookingKeys = this.selected.map(({ bookingKey }) => bookingKey);
    this.isPricing = true;
    this.errorMessage = '';
    const query = new QuotationURLQuery({ bookingKeys, adultCount, childCount, infantCount, currency });
    const quotation = await QuotationManager.fetchQuotation(query).catch(() => undefined);
    runInAction(() => {
      this.isPricing = false;
      if (quotation) this.quotation = quotation;
      else this.errorMessage = t('flight.list.error.dialog.message');
    });
  }

  /** The member price of the offer chosen on a leg, for the price bar. */
  promotionMetadata(leg: JourneyDirectionEnum, navigation: FlightNavigation): MemberPrice | undefined {
    const offer = this.selectedOn(leg);
    if (!offer?.fareDetail.routeFare.hasKudoraDiscount) return undefined;
    const { sellingPriceWithoutCustomer, kudoraPrice, discountIfLogin: discount } = offer.fareDetail.routeFare;
    const { tax: onTop } = offer.sellingPriceAndTaxWithGimmick;
    return memberPriceBar(
      {
        discount,
        price: sellingPriceWithoutCustomer - onTop,
        memberPrice: kudoraPrice - onTop,
        currency: this.currency,
      },
      () => signInForMemberPrices(navigation),
    );
  }

  /** All that the list of a leg needs, in one value: take it whole, or a flag comes before its offers. */
  resultList(leg: JourneyDirectionEnum, offers = this[`${leg}FlightSearchResults`]): ResultList {
    return {
      offers,
      found: this.getOriginalResult(leg).length,
      isLoading: this.flightStore[`${leg}IsLoading`],
      isReady: this.flightStore[`${leg}IsReady`],
    };
  }
  /** The list under the applied choices, or under those still being made; none when the key names neither. */
  filteredList(leg: JourneyDirectionEnum, filterKey: string): ResultList | undefined {
    const { FlightFilterStore: filter } = this.rootStore.FlightRootStore;
    const named = filter.named(filterKey, leg);
    if (named === 'applied') return this.resultList(leg);
    return named && this.resultList(leg, filter.preview(this.getOriginalResult(leg), leg));
  }
  selectedOn(leg: JourneyDirectionEnum): SearchResult | undefined {
    return leg === DEPARTURE ? this.selectedDepartureFlight : this.selectedReturnFlight;
  }
  get departureFlightSearchResults(): readonly SearchResult[] {
    return this.shown(DEPARTURE);
  }
  get returnFlightSearchResults(): readonly SearchResult[] {
    return this.shown(RETURN);
  }
  /** The offers as they were delivered, but for returns that nobody can take. */
  getOriginalResult(leg: JourneyDirectionEnum): readonly SearchResult[] {
    return leg === RETURN ? this.possibleReturns : this.flightStore.departureFlightSearchResults;
  }

  /** Both legs have an offer. */
  get isValid(): boolean {
    return this.selected.length === 2;
  }
  get isRT(): boolean {
    return this.form.selectedFlightType === FlightTypeEnum.RT;
  }
  get isDomesticRT(): boolean {
    return this.isRT && this.form.isDomestic;
  }
  /** The currency of the search. */
  get currency(): string {
    return this.searchCriteria?.currency ?? 'THB';
  }

  /** Two trips that are searched apart can meet on one day: then no return may leave before the departure has landed. */
  private get possibleReturns(): readonly SearchResult[] {
    const { returnFlightSearchResults: offers } = this.flightStore;
    const landing = this.selectedDepartureFlight?.flightTime.arrivalDatetime;
    const isApart =
      this.searchMode !== 'separate' || FlightDatetime.day(landing) < (this.searchCriteria?.returnDate ?? '');
    if (!landing || isApart) return offers;
    const landed = FlightDatetime.moment(landing);
    return offers.filter(({ flightTime }) => FlightDatetime.moment(flightTime.departureDatetime) > landed);
  }
  private get form() {
    return this.rootStore.FlightRootStore.FlightSearchUIStore;
  }
  private get selected(): readonly SearchResult[] {
    return [this.selectedDepartureFlight, this.selectedReturnFlight].filter((offer) => offer !== undefined);
  }
  private shown(leg: JourneyDirectionEnum): readonly SearchResult[] {
    return this.rootStore.FlightRootStore.FlightFilterUIStore.filterFlight(this.getOriginalResult(leg), leg);
  }
  /** In split mode each departure has its own returns. */
  private selectDeparture(offer: SearchResult): void {
    const isAnother = offer.bookingKey !== this.selectedDepartureFlight?.bookingKey;
    this.selectedDepartureFlight = offer;
    this.leg = RETURN;
    if (this.searchMode === 'split' && (isAnother || this.flightStore.returnHasFailed))
      void this.flightStore.retrieveReturnsFlightFromSplitGroupKey(offer.groupKey);
  }
}
