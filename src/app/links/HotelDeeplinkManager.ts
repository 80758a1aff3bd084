/*
 * Turns a hotel link into an opened screen. Payment routes go to the payment manager and a failed
 * confirmation opens its own screen; any other link is parsed as a web address into a route key,
 * params and query, and the `actions` table picks the function for that key. A stay that began
 * before today is swapped for the default days before the action runs. A search also fills the
 * hotel stores and waits for its submission before the list opens.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { DeeplinkManager, type Link } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Fields } from '@/core/network/Fields';
import { rootStore } from '@/core/rootStore';
import { HotelAPIManager } from '@/modules/hotel/api/HotelAPIManager';
import { HotelDefaultValueManager } from '@/modules/hotel/managers/HotelDefaultValueManager';
import { HotelPaymentManager } from '@/modules/hotel/managers/HotelPaymentManager';
import { readAges } from '@/modules/hotel/models/Ages';
import { readPlace } from '@/modules/hotel/models/search/HotelPlace';
import { dayText } from '@/modules/hotel/models/stayDays';
import { Hotel } from '@/modules/hotel/routes';
import { type HotelQuery, HotelWebNavigationManager, type RouteKey } from './HotelWebNavigationManager';

type Params = Readonly<Record<string, string>>;

const open = (name: string, params?: object) => DeeplinkManager.navigation.navigate(name, params);
const openHotel = (screen: string, params?: object) => open(MainStack.HotelStack, { screen, params });

/** Whole numbers only: the form counts on with them. */
function wholeNumber(value: unknown, otherwise: number): number {
  // Number('') is 0, so blank text is left as it is and fails the integer test. '3' gives 3, while
  // 'x' (NaN) and '2.5' give `otherwise`.
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return Number.isInteger(number) ? (number as number) : otherwise;
}

const today = () => DateManager.startOfDay(new Date());

/** Links are shared, and may be opened long after their stay: then they lead to the usual days. */
function withDaysAhead(query: HotelQuery): HotelQuery {
  // A check-in that is missing or unreadable leaves the query untouched, and so does one of today,
  // since the comparison is with the start of the day.
  const start = readDate(new Fields(query).text('checkIn'));
  const isOver = start && start < today();
  if (!isOver) return query;
  // The search id goes with the old days, because it belongs to them; other criteria, such as the
  // number of adults, are kept.
  const { searchId: _over, ...rest } = query;
  const { checkIn, checkOut } = HotelDefaultValueManager.defaultSearch('');
  return { ...rest, checkIn, checkOut };
}

/** The day if there is one from `earliest` on. */
function day(value: string, otherwise: string, earliest: Date): string {
  // The text itself is returned, not the parsed date. With `earliest` at 2026-05-01, '2026-05-01'
  // passes and '2026-04-30' gives `otherwise`.
  const date = readDate(value);
  return date && date >= earliest ? value : otherwise;
}

async function search(params: Params, query: HotelQuery): Promise<void> {
  const fields = new Fields(query);
  // A keyword in the query wins over the one in the path.
  const keyword = fields.text('keyword') || params.keyword || '';
  // A location in the query saves the request; otherwise the first suggestion is taken. If the
  // request fails, the error leaves here before a store has been changed.
  const place = fields.value('location')
    ? readPlace(fields.value('location'))
    : (await HotelAPIManager.getAutocomplete(keyword))[0];
  if (!place) return;

  const { HotelMainUIStore: form, SearchUIStore, HotelListUIStore } = rootStore().HotelRootStore;
  const standard = HotelDefaultValueManager.defaultSearch('');
  const ages = readAges(fields.list('agesChildren'));
  const checkIn = day(fields.text('checkIn'), standard.checkIn, today());
  // The stay lasts at least one night. For a check-in of 2026-04-30 without a check-out, a
  // standard check-out of 2026-03-21 lies before 2026-05-01, so 2026-05-01 is used.
  const nextDay = DateManager.addDays(readDate(checkIn) ?? today(), 1);
  void SearchUIStore.setupSearchData(place);
  // First: a list that is open begins to load as soon as the new search has its id.
  HotelListUIStore.hotelListStore.clean();
  form.setStay({
    checkIn,
    checkOut: day(fields.text('checkOut', standard.checkOut), dayText(nextDay), nextDay),
    numberOfAdults: wholeNumber(fields.value('numberOfAdults'), standard.numberOfAdults),
    numberOfRoom: wholeNumber(fields.value('numberOfRoom'), standard.numberOfRoom),
    numberOfChildren: wholeNumber(fields.value('numberOfChildren'), ages.length),
    ages,
  });

  await form.sumbitSearch(place);
  form.setStoreNumber();
  // A failed submission does not keep the list from opening; the form only forgets that search
  // first.
  if (form.status === 'failed') form.forgetSearch();
  openHotel(Hotel.List, { title: place.name });
}

/**
 * `searchId` is handed over beside the criteria and not within them. A `hotelId` from the query
 * stays in the criteria as well.
 */
function openContent(params: Params, { searchId, ...criteria }: HotelQuery): void {
  openHotel(Hotel.Detail, { hotelId: params.hotelId, searchId, criteria });
}

/** The view's other parameters are not a link's to set. */
function openBooking(_params: Params, query: HotelQuery): void {
  const fields = new Fields(query);
  DeeplinkManager.openAbove(MainStack.HotelRetrieveBooking, {
    orderIdRef: fields.optionalText('orderIdRef'),
    contactLastName: fields.optionalText('contactLastName'),
  });
}

/**
 * The two payment result keys have no entry, so their addresses count as not taken and go on to
 * the general handling.
 */
const actions: Partial<Record<RouteKey, (params: Params, query: HotelQuery) => Promise<void> | void>> = {
  HOME: () => openHotel(Hotel.Accommodation),
  SEARCH: search,
  HOTEL_CONTENT: openContent,
  BOOKING_CONFIRM: ({ reservationId }) =>
    DeeplinkManager.openAbove(MainStack.HotelStack, {
      screen: Hotel.HotelConfirmBooking,
      params: { reservationId, prebookingAgain: undefined },
    }),
  RETRIEVE: openBooking,
};

/** Follows every link whose path begins with "hotel": the app's own, and those of the hotel web site. */
export const HotelDeeplinkManager = {
  async handle(link: Link): Promise<void> {
    const { route, queryParams, url, noFallback } = link;
    // The fixed routes must be compared before the web addresses: 'hotel/booking/payment' would
    // otherwise be read as a booking whose reservation id is 'payment', and
    // 'hotel/booking/confirmed/failed' as one with the id 'confirmed'.
    if (route === 'hotel/payment' || route === 'hotel/booking/payment') await HotelPaymentManager.navigate(queryParams);
    else if (route === 'hotel/booking/confirmed/failed')
      DeeplinkManager.openAbove(MainStack.HotelConfirmedFailed, { ...queryParams });
    else if (!(await this.handleURLFromWeb(url)))
      await DeeplinkManager.handleDeeplinkNotMatching(url, link, noFallback);
  },

  /** Whether a page of the web site took the link; one that is switched off takes it and does nothing. */
  async handleURLFromWeb(url: string): Promise<boolean> {
    const address = HotelWebNavigationManager.parse(url);
    const action = address && actions[address.routeKey];
    if (!action) return false;
    // Each page has a switch of its own, named by its route key, such as hotel_SEARCH; the value
    // '1' turns the page off.
    const isOff = ConfigurationManager.get(`should.bypass.product.deeplink.check.hotel_${address.routeKey}`) === '1';
    if (!isOff) await action(address.params, withDaysAhead(address.query));
    return true;
  },
};
