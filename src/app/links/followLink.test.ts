/*
 * Checks where links lead by running them through DeeplinkManager with `followLink` as its
 * handler, and comparing the first call of a mocked `navigate` with the expected screen. The clock
 * stands at noon on 10 March 2026, so default days can be written out as fixed dates.
 * Configuration and product switches come from two variables that are emptied before each test and
 * changed within it. Where a link hands on to a feature, that feature's method is mocked and its
 * arguments are checked instead.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { rootStore } from '@/core/rootStore';
import { FlightPaymentManager } from '@/modules/flight/managers/FlightPaymentManager';
import { SearchManager } from '@/modules/flight/managers/SearchManager';
import { HotelAPIManager } from '@/modules/hotel/api/HotelAPIManager';
import { HotelPaymentManager } from '@/modules/hotel/managers/HotelPaymentManager';
import { Search } from '@/modules/hotel/models/search/Search';
import { links } from '@/platform/links/links';
import { RootStore } from '../RootStore';
import { followLink } from './followLink';

const own = 'vovazuzodizov://';
const navigate = vi.fn();
/**
 * The mocks read both variables at the time of each call, so a test can change them after the
 * set-up, even between two links.
 */
let configuration: Record<string, string>;
let switchedOff: string[];

beforeEach(() => {
  // Only Date is faked. A faked setImmediate would never fire by itself, and `follow` would wait
  // for it forever. Months count from 0, so 2 is March.
  vi.useFakeTimers({ now: new Date(2026, 2, 10, 12), toFake: ['Date'] });
  configuration = {};
  switchedOff = [];
  navigate.mockReset();
  // New stores for each test, so that a form or a tab set by one link does not show up in the next
  // test.
  RootStore.create();
  // One of the tests below leaves the app locked; without this, the tests after it would follow no
  // link.
  DeeplinkManager.unlockDeeplink();
  // With no navigation state there is no open screen to go above, so bookings arrive at `navigate`
  // too. The test that needs `push` gives its own state.
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate, getState: () => undefined }, followLink);
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => configuration[key]);
  // A menu entry is visible unless its key is listed in `switchedOff`.
  vi.spyOn(AppMenuConfigManager, 'get').mockImplementation(
    (key) => new MenuConfig({ key, visible: !switchedOff.includes(key) }),
  );
});

/**
 * Gives the arguments of the first `navigate` call, or undefined if nothing was opened. Calls add
 * up within a test, so one that follows a second link after a first has opened something must
 * clear the mock to see the new call.
 */
const follow = async (link: string, noFallback = false) => {
  await DeeplinkManager.parse(link, noFallback);
  await new Promise((next) => setImmediate(next)); // rows that start something without waiting for it
  return navigate.mock.calls[0];
};
/**
 * Left out, `params` is undefined, and toEqual treats an undefined key like a missing one.
 */
const inside = (stack: string, screen: string, params?: unknown) => [stack, { screen, params }];

// Each row holds a link and the arguments `navigate` must get. The coupon rows show that a code in
// the path arrives in lower case (TOUR100 as tour100) and is not taken for a tour, while a code in
// the query keeps its case. The date 'soon' is unreadable, so the default of one day after 10
// March gives 2026-03-11.
test.each<[link: string, opens: unknown[]]>([
  [`${own}flight`, ['FlightStack', undefined]],
  [`${own}Flight/`, ['FlightStack', undefined]],
  ['https://wendora.test/flight', ['FlightStack', undefined]],
  [`${own}flight/retrieve?id=Ab1`, ['FlightRetrieveBooking', { id: 'Ab1' }]],
  [`${own}hotel/`, inside('HotelStack', 'Accommodation')],
  [
    `${own}hotel/detail/123?searchId=s1&checkIn=2030-01-01`,
    inside('HotelStack', 'HotelContent_Tab', { hotelId: '123', searchId: 's1', criteria: { checkIn: '2030-01-01' } }),
  ],
  [
    `${own}hotel/booking/R%2F1`,
    inside('HotelStack', 'HotelConfirmBooking', { reservationId: 'R/1', prebookingAgain: undefined }),
  ],
  [
    `${own}hotel/detail?hotelId=h1`,
    inside('HotelStack', 'HotelContent_Tab', { hotelId: 'h1', criteria: { hotelId: 'h1' } }),
  ],
  [`${own}hotel/retrieve?orderIdRef=7`, ['HotelRetrieveBooking', { orderIdRef: '7' }]],
  [`${own}hotel/booking/confirmed/failed?bookingOrderId=7`, ['HotelConfirmedFailed', { bookingOrderId: '7' }]],
  [`${own}car?a=1`, inside('CarStack', 'CarMain', { a: '1' })],
  [`${own}car/comfirm`, inside('CarStack', 'CarComfirm', {})],
  [
    `${own}car/retrieve?bookingId=5&lastName=Mai`,
    inside('CarStack', 'CarViewBooking', { bookingId: '5', lastName: 'Mai' }),
  ],
  [`${own}tour/search`, inside('TourStack', 'TourMain')],
  [`${own}tour/list?where=japan`, inside('TourStack', 'TourList', { where: 'japan' })],
  [`${own}tour/detail?tourId=77`, inside('TourStack', 'TourDetail', { tour_id: '77' })],
  [
    `${own}tour/retrieve?bookingId=5&lastName=Mai`,
    ['TourRetrieveBooking', { needFetch: true, bookingId: '5', lastName: 'Mai', action: undefined }],
  ],
  ['https://wendora.test/th/tour/detail/tour12345', inside('TourStack', 'TourDetail', { tour_id: '12345' })],
  ['https://wendora.test/th/tour/chiang%20mai', inside('TourStack', 'TourList', { where: 'chiang mai' })],
  [`https://wendora.test/${encodeURIComponent('ทัวร์ญี่ปุ่น')}`, inside('TourStack', 'TourList', { where: 'ญี่ปุ่น' })],
  [
    `${own}activities/retrieve?bookingId=5&holderLastName=Mai`,
    ['ActivitiesRetrieveBooking', { bookingId: '5', lastName: 'Mai' }],
  ],
  [
    `${own}activities/search?keyword=spa&date=soon`,
    inside('ActivitiesStack', 'ActivitiesList', { keyword: 'spa', date: '2026-03-11' }),
  ],
  [
    `${own}activities/detail?activityId=9&date=2026-05-01`,
    inside('ActivitiesStack', 'ActivitiesDetail', { id: '9', date: '2026-05-01' }),
  ],
  [`${own}deals/coupon/TOUR100`, ['DealTab', { params: { code: 'tour100' } }]],
  [`${own}deals/coupon?code=ABC`, ['DealTab', { params: { code: 'ABC' } }]],
  [`${own}deals/redeem/X1`, inside('AuthStack', 'SigninScreen', { callback: expect.any(Function) })],
  [`${own}signin?indexTab=1&email=a@b.co`, ['SigninScreen', undefined]],
  [`${own}forgot/email?email=a@b.co&token=t`, ['CreateNewPasswordEmail', { email: 'a@b.co', token: 't' }]],
  [`${own}referral?param=R7`, ['ReferralScreen', { params: { param: 'R7' } }]],
  [`${own}campaign/miravo?name=x`, inside('NTFStack', 'NFTMain', { name: 'Miravo NFT' })],
  [`${own}campaign/wallpapers?tag=sea`, inside('WallpaperStack', 'MianWallpaperScreen', { tag: 'sea' })],
  [
    `${own}points/transfer?transferPoint=5&wendoraId=W1`,
    inside('KudoraDetail', 'Transfer', { transferPoint: '5', wendoraId: 'W1' }),
  ],
  [
    'https://news.test/a?title=News',
    ['WebView', { title: 'News', message: '', uri: 'https://news.test/a?title=News' }],
  ],
])('%s opens its screen', async (link, opens) => {
  expect(await follow(link)).toEqual(opens);
});

// One link for each screen that is opened above the others, with the name of the route it must
// push.
test.each([
  [`${own}flight/retrieve?id=Ab1`, 'FlightRetrieveBooking'],
  [`${own}hotel/retrieve?orderIdRef=7`, 'HotelRetrieveBooking'],
  [`${own}hotel/booking/R1`, 'HotelStack'],
  [`${own}hotel/booking/confirmed/failed?bookingOrderId=7`, 'HotelConfirmedFailed'],
  [`${own}car/retrieve?bookingId=5`, 'CarStack'],
  [`${own}tour/retrieve?bookingId=5`, 'TourRetrieveBooking'],
  [`${own}activities/retrieve?bookingId=5`, 'ActivitiesRetrieveBooking'],
  ['https://news.test/terms', 'WebView'],
])('%s closes no booking that lies above another such screen', async (link, name) => {
  const push = vi.fn();
  // The wanted screen is already open, but beneath another one. Going back to it would close what
  // lies above.
  const getState = () => ({ routes: [{ name: 'Home' }, { name }, { name: 'ActivitiesStack' }] });
  // This replaces the navigation of the set-up, which has no state.
  DeeplinkManager.init({ ...DeeplinkManager.navigation, push, getState }, followLink);
  // Undefined means `navigate` was not used at all; the screen must come from the single push.
  expect(await follow(link)).toBeUndefined();
  expect(push).toHaveBeenCalledExactlyOnceWith(name, expect.anything());
});

// Links that match no screen, or match a row that lacks what it needs: a code, a tab, or a
// signed-in user. 'deals/coupons/ABC' passes the prefix test, yet has no segment that is exactly
// 'coupon', so no code is found. The broken percent sequence and the empty link must end quietly,
// without an error.
test.each([
  `${own}HomeNav`,
  `${own}ConfirmPincode`,
  `${own}AccountTab/SecurityMainScreen`,
  `${own}deals/coupon`,
  `${own}deals/coupons/ABC`,
  `${own}deals/redeem`,
  `${own}signin`,
  `${own}campaign/other`,
  `${own}account/email`,
  `${own}auth/line?type=signin`,
  'javascript:alert(1)',
  'tel:020000000',
  '%E0%A4%A',
  '',
])('%s leads nowhere', async (link) => {
  expect(await follow(link)).toBeUndefined();
});

test('a browser that opens the app at an address of no screen stays at home', async () => {
  // The link equals the address the browser is already at. Showing it as a web page would put the
  // same page inside itself.
  vi.stubGlobal('location', { href: 'https://wendora.test/nowhere' });
  expect(await follow('https://wendora.test/nowhere')).toBeUndefined();
  // Another unknown address of the same host does open, so it is the equal address that counts and
  // not the host.
  expect(await follow('https://wendora.test/elsewhere')).toBeDefined();
});

test('links that hand on to a feature', async () => {
  // The features are mocked, so this test ends at the hand-over and no request is made.
  const search = vi.spyOn(SearchManager, 'deeplinkSearch').mockResolvedValue();
  const pay = vi.spyOn(FlightPaymentManager, 'getToPayment').mockResolvedValue();
  const payHotel = vi.spyOn(HotelPaymentManager, 'navigate').mockResolvedValue();
  // Capitals and the slash at the end do not keep the route from being found.
  await follow(`${own}Flight/Search/?from=BKK`);
  await follow(`${own}flight/payment?id=1`);
  await follow(`${own}hotel/booking/payment?reservationId=2`);
  // The query is written out again as text behind 'search?', since this feature takes a string and
  // the payment features take a record.
  expect(search).toHaveBeenCalledWith('search?from=BKK');
  expect(pay).toHaveBeenCalledWith({ id: '1' });
  expect(payHotel).toHaveBeenCalledWith({ reservationId: '2' });
  expect(navigate).not.toHaveBeenCalled();
});

// Two stores can wait for the same page; `type` tells which one gets the answer, and linking an
// account also needs a token.
test('the LINE page hands its code and state to the store that asked', async () => {
  const { MemberAccountRootStore, AccountProfileStore } = rootStore();
  const signIn = vi.spyOn(MemberAccountRootStore.ThirdPartyAppSigninStore, 'getLineAccessToken').mockResolvedValue();
  const link = vi.spyOn(AccountProfileStore.SocialMediaUIStore, 'getLineAccessToken').mockResolvedValue();
  AuthManager.token = '';
  await follow(`${own}auth/line?code=c&state=s&type=socialMediaLink`);
  // Without a token the answer for linking is dropped, and it must not fall through to the sign-in
  // store either; the count at the end proves that.
  expect(link).not.toHaveBeenCalled();
  AuthManager.token = 'token';
  await follow(`${own}auth/line?code=c&state=s&type=socialMediaLink`);
  await follow(`${own}auth/line?code=d&state=s&type=signin`);
  expect(link).toHaveBeenCalledWith('c', 's');
  // Exactly one call, with 'd': neither of the linking answers reached the sign-in.
  expect(signIn).toHaveBeenCalledExactlyOnceWith('d', 's');
});

test('a referral link leaves its own code for the sign-up, whatever link came before', async () => {
  // The second code replaces the first. The third link has an empty code, which must not wipe out
  // R2.
  for (const code of ['R1', 'R2', '']) await follow(`${own}referral?param=${code}`);
  expect(await StorageManager.default.getData('referral')).toContain('"r":"R2"');
});

test('a hotel search fills the form with whole numbers', async () => {
  vi.spyOn(HotelAPIManager, 'getAutocomplete').mockResolvedValue([{ id: '1', name: 'Chiang Mai' }] as never);
  const { HotelRootStore } = rootStore();
  // Stands for a list that is already filled from an earlier search.
  HotelRootStore.HotelListStore.status = 'succeeded';
  let listWhenAsked = '';
  // Notes the list's status at the very moment the new search id is asked for, which cannot be
  // seen any more once the link has been followed.
  vi.spyOn(HotelAPIManager, 'createSearchId').mockImplementation(async () => {
    listWhenAsked = HotelRootStore.HotelListStore.status;
    return new Search({ searchId: 's1' });
  });
  // 'x' is no number, so the rooms fall back to the standard 1. agesChildren[0]=4 is parsed into a
  // list with one age, and %20 must reach the autocomplete as a space.
  const link = `${own}hotel/search/chiang%20mai?numberOfAdults=3&numberOfRoom=x&agesChildren[0]=4&checkIn=2030-01-01`;
  expect(await follow(link)).toEqual(inside('HotelStack', 'List', { title: 'Chiang Mai' }));
  expect(HotelAPIManager.getAutocomplete).toHaveBeenCalledWith('chiang mai');
  // Otherwise an open list would be emptied while it loads the new search.
  expect(listWhenAsked).toBe('idle');
  // The adults are the number 3 and not the text '3', and the check-in has become a date at local
  // midnight.
  expect(HotelRootStore.HotelMainUIStore).toMatchObject({
    numberOfAdults: 3,
    numberOfRoom: 1,
    agesChildren: [{ age: 4 }],
    CalendarInterval: { start: new Date(2030, 0, 1) },
  });
});

// The columns are a name, the stay in the link, and the days expected. A check-in of 9 February
// lies before 10 March, so the default stay of 20 to 21 March is used. Without a check-out the
// stay ends the next day, here across the end of a month. A check-in of today is still kept.
test.each([
  ['of last month', 'checkIn=2026-02-09&checkOut=2026-02-12', '2026-03-20', '2026-03-21'],
  ['without an end', 'checkIn=2026-04-30', '2026-04-30', '2026-05-01'],
  ['from today on', 'checkIn=2026-03-10&checkOut=2026-03-12', '2026-03-10', '2026-03-12'],
])('a hotel link for a stay %s opens days that can be booked', async (_when, stay, checkIn, checkOut) => {
  vi.spyOn(HotelAPIManager, 'getAutocomplete').mockResolvedValue([{ id: '1', name: 'Krabi' }] as never);
  const ask = vi.spyOn(HotelAPIManager, 'createSearchId').mockResolvedValue(new Search({ searchId: 's1' }));
  await follow(`${own}hotel/search/krabi?${stay}`);
  // The days are checked in what is sent for the search, not just in the form.
  expect(ask.mock.lastCall?.[0]).toMatchObject({ checkIn, checkOut });

  // `follow` returns the first call, which would still be the one that opened the list.
  navigate.mockClear();
  const opened = await follow(`${own}hotel/detail?hotelId=h1&numberOfAdults=3&${stay}`);
  // Replacing the days must leave the other criteria alone. They are handed to the detail screen
  // as the link's text, so the adults stay '3'.
  expect(opened?.[1]).toMatchObject({ params: { criteria: { checkIn, numberOfAdults: '3' } } });
});

test('a hotel search without a network opens nothing', async () => {
  // The rejected lookup must neither reach the caller of `follow` nor open an empty list.
  vi.spyOn(HotelAPIManager, 'getAutocomplete').mockRejectedValue(new Error('offline'));
  expect(await follow(`${own}hotel/search/krabi`)).toBeUndefined();
});

test('a product that is switched off, and a locked app, follow no link', async () => {
  switchedOff = ['product.flight'];
  expect(await follow(`${own}flight`)).toBeUndefined();
  // With this set to '1', the product's switch is passed over and the link opens although flights
  // are still off.
  configuration['should.bypass.product.deeplink.check'] = '1';
  expect(await follow(`${own}flight`)).toBeDefined();
  // Forgets the flight call, which `follow` would otherwise return for the next links.
  navigate.mockReset();
  // For a single hotel page the same value works the other way round: '1' turns the page off.
  configuration['should.bypass.product.deeplink.check.hotel_HOTEL_CONTENT'] = '1';
  expect(await follow(`${own}hotel/detail/1`)).toBeUndefined();
  // Set before the lock, so the last line can show that a link arriving while locked does not
  // replace the one that is kept.
  DeeplinkManager.setDeeplink('kept');
  DeeplinkManager.setLockDeeplink();
  expect(await follow(`${own}car`)).toBeUndefined();
  expect(DeeplinkManager.getPendingDeeplink()).toBe('kept');
});

test('web pages: on the whitelist outside, others inside, none for a caller that shows them itself', async () => {
  const open = vi.spyOn(links, 'open').mockResolvedValue(true);
  // The entry is in mixed case and the link in lower case, and they must still match. The comma at
  // the end leaves an empty entry, which must not match every address; the second link shows that
  // it does not.
  configuration['webview.screen.open.url.whitelist'] = 'https://LINE.me/,';
  await follow('https://line.me/x');
  expect(open).toHaveBeenCalledWith('https://line.me/x');
  // The second argument is `noFallback`: the caller shows the page itself, so no web view may
  // open.
  expect(await follow('https://news.test/', true)).toBeUndefined();
  expect((await follow('https://news.test/'))?.[0]).toBe('WebView');
});

// There are two tabs, 0 and 1. A number outside that range goes to the nearer one instead of
// selecting a tab that does not exist.
test.each([
  ['-1', 0],
  ['1', 1],
  ['7', 1],
])('the sign-in tab %s is one that there is', async (indexTab, expected) => {
  await follow(`${own}signin?indexTab=${indexTab}`);
  expect(rootStore().MemberAccountRootStore.SigninUIStore.currentIndexTab).toBe(expected);
});
