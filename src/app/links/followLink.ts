/*
 * Decides what a link opens. `followLink` goes through an ordered table of rows, takes the first
 * whose test fits the route, checks the switch of its product if it has one, and runs its `follow`
 * with the query and the whole link. Most rows open a screen, bookings are opened above what is
 * already there, and some rows also fill a store or load a feature's code on demand. The last row
 * takes whatever is left, so the order of the table is part of its meaning.
 */
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { ProductNameEnum } from '@/core/config/ProductNameEnum';
import { DateManager } from '@/core/locale/DateManager';
import { BottomTab } from '@/core/navigation/BottomTab';
import { DeeplinkManager, type Link } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { decode } from '@/core/navigation/splitLink';
import { rootStore } from '@/core/rootStore';
import { Activities } from '@/modules/activities/routes';
import { Car } from '@/modules/carRent/routes';
import { SearchManager } from '@/modules/flight/managers/SearchManager';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { KudoraDetail, NTFS, Wallpaper } from '@/modules/loyalty/routes';
import { Auth } from '@/modules/memberAccount/routes';
import { Tour as TourRoute } from '@/modules/tour/routes';
import { TourDeeplinkManager } from './TourDeeplinkManager';

type Query = Link['queryParams'];

interface Row {
  readonly matches: (route: string) => boolean;
  /** The product whose switch must be on. */
  readonly product?: ProductNameEnum;
  /**
   * The result is awaited by `followLink`, so a row that returns nothing has its errors handled
   * elsewhere or not waited for.
   */
  readonly follow: (query: Query, link: Link) => Promise<void> | void;
}

const { Flight, Hotel, CarRental, Tour } = ProductNameEnum;
const is = (path: string) => (route: string) => route === path;
const startsWith = (path: string) => (route: string) => route.startsWith(path);
const open = (name: string, params?: object) => DeeplinkManager.navigation.navigate(name, params);
const openIn = (stack: string, screen: string, params?: object) => open(stack, { screen, params });
const openBooking = (name: string, params: object) => DeeplinkManager.openAbove(name, params);

/** The link's day if it is one, else the configured number of days from today. */
function activitiesDate({ date }: Query): string {
  // The date is passed on as the link wrote it, and only tested for being readable.
  if (date && !Number.isNaN(Date.parse(date))) return date;
  // A configured 0 is respected and means today; only a missing setting gives 1, which is
  // tomorrow.
  const days = ConfigurationManager.getDays('activities.deeplink.default.date.from.now') ?? 1;
  return DateManager.format(DateManager.addDays(new Date(), days), 'yyyy-MM-dd');
}

/** A code given in the query, or in the path behind `word`. */
function codeOf({ queryParams, route }: Link, word: string): string | undefined {
  const segments = route.split('/').map(decode);
  // The word must be a whole segment. For 'deals/coupon/abc' the index is 1 and the code 'abc';
  // for 'deals/coupons/abc' it is -1 and there is no code.
  const place = segments.indexOf(word);
  return queryParams.code || (place < 0 ? undefined : segments[place + 1]);
}

function openCoupon(code: string | undefined): void {
  if (!code) return;
  open(BottomTab.DealTab, { params: { code } });
  // The tab opens first and the details follow; nobody waits for them here.
  void rootStore().AccountProfileStore.CouponUIStore.getCouponDetailbyCode(code);
}

function openRedeemCode(code: string | undefined): void {
  if (!code) return;
  const { AuthStore, KudoraRootStore } = rootStore();
  // Kept as a function because it runs either at once or as the callback of the sign-in screen.
  // The tab index is worked out inside it, so it reflects the state at that later time.
  const show = () => {
    KudoraRootStore.setIndexTab(KudoraManager.getKudoraTabIndexCheckAuthen('redeem'));
    open(BottomTab.KudoraTab, { params: { code, index: '2' } });
    void KudoraRootStore.Redeem.getRedeemCodeDetail(code);
  };
  if (AuthStore.isAuthenticated) show();
  else openIn(MainStack.AuthStack, Auth.SigninScreen, { callback: show });
}

function openSignin({ indexTab, email }: Query): void {
  if (!indexTab) return;
  open(Auth.SigninScreen);
  const { SigninEmailUIStore, SigninUIStore } = rootStore().MemberAccountRootStore;
  if (email) SigninEmailUIStore.bringUsername(email);
  // The link's number is brought down to the two tabs: '-1' and text that is no number give 0,
  // while '1' and '7' give 1.
  SigninUIStore.currentIndexTab = Number.parseInt(indexTab, 10) > 0 ? 1 : 0;
}

/** The answer of the LINE page. Both stores take it only for an attempt of their own with the same `state`. */
function finishLine({ code, type, state }: Query): void {
  if (!code) return;
  const { AccountProfileStore, MemberAccountRootStore } = rootStore();
  // An answer for linking that arrives without a token is dropped, since its type does not fit the
  // second branch either.
  if (type === 'socialMediaLink' && AuthManager.token)
    void AccountProfileStore.SocialMediaUIStore.getLineAccessToken(code, state);
  else if (type === 'signin') void MemberAccountRootStore.ThirdPartyAppSigninStore.getLineAccessToken(code, state);
}

function openReferral(query: Query): void {
  rootStore().AccountProfileStore.ReferralStore.setReferrerCodeFromLink(query.param ?? '');
  open(MainStack.ReferralScreen, { params: query });
}

function openCampaign(query: Query, { route }: Link): void {
  // `name` stands after the spread, so a name in the link cannot replace it.
  if (route.startsWith('campaign/miravo')) openIn(MainStack.NTFStack, NTFS.NFTMain, { ...query, name: 'Miravo NFT' });
  if (route.startsWith('campaign/wallpapers')) openIn(MainStack.WallpaperStack, Wallpaper.MianWallpaper, query);
}

/** Compared in this order; the first that matches is followed. */
const rows: readonly Row[] = [
  { matches: is('flight'), product: Flight, follow: () => open(MainStack.FlightStack) },
  {
    matches: is('flight/search'),
    product: Flight,
    // The query is encoded again into one string, the form in which this search takes its input.
    follow: (query) => void SearchManager.deeplinkSearch(`search?${new URLSearchParams(query)}`),
  },
  {
    matches: is('flight/retrieve'),
    product: Flight,
    follow: (query) => openBooking(MainStack.FlightRetrieveBooking, { ...query }),
  },
  {
    matches: is('flight/payment'),
    product: Flight,
    async follow(query) {
      // Loaded only when such a link is followed, so the payment code is not needed at start.
      const { FlightPaymentManager } = await import('@/modules/flight/managers/FlightPaymentManager');
      void FlightPaymentManager.getToPayment(query);
    },
  },
  {
    matches: startsWith('hotel'),
    product: Hotel,
    async follow(_query, link) {
      const { HotelDeeplinkManager } = await import('./HotelDeeplinkManager');
      // Nobody waits for it: a search that cannot be made opens nothing.
      HotelDeeplinkManager.handle(link).catch((error) => console.log('Link not followed', error));
    },
  },
  { matches: is('car'), product: CarRental, follow: (query) => openIn(MainStack.CarStack, Car.CarMain, query) },
  {
    matches: is('car/comfirm'),
    product: CarRental,
    follow: (query) => openIn(MainStack.CarStack, Car.CarComfirm, query),
  },
  {
    matches: is('car/retrieve'),
    product: CarRental,
    async follow(query) {
      // The booking is set in the store before its screen opens. If this fails, the screen is not
      // opened.
      await rootStore().CarRootStore.CarViewBookingStore.setViewBooking(query.bookingId, query.lastName);
      openBooking(MainStack.CarStack, { screen: Car.CarViewBooking, params: query });
    },
  },
  // These stand before the tours: a code may hold the word "tour".
  { matches: startsWith('deals/coupon'), follow: (_query, link) => openCoupon(codeOf(link, 'coupon')) },
  { matches: startsWith('deals/redeem'), follow: (_query, link) => openRedeemCode(codeOf(link, 'redeem')) },
  { matches: is('tour/search'), product: Tour, follow: () => openIn(MainStack.TourStack, TourRoute.TourMain) },
  {
    matches: is('tour/list'),
    product: Tour,
    follow: (query) => openIn(MainStack.TourStack, TourRoute.TourList, query),
  },
  {
    matches: is('tour/detail'),
    product: Tour,
    follow: ({ tourId }) => openIn(MainStack.TourStack, TourRoute.Detail, { tour_id: tourId }),
  },
  {
    matches: is('tour/retrieve'),
    product: Tour,
    follow: ({ bookingId, lastName, action }) =>
      openBooking(MainStack.TourRetrieve, { needFetch: true, bookingId, lastName, action }),
  },
  {
    // Matches the word anywhere in the route, so it must come after the exact tour rows, which it
    // would otherwise take over. Standing below the hotels, it also leaves them a link such as
    // 'hotel/search/tour'.
    matches: (route) => route.includes('tour') || route.includes('ทัวร์'),
    product: Tour,
    follow: (_query, { route }) => TourDeeplinkManager.handler(route, DeeplinkManager.navigation),
  },
  {
    matches: is('activities/retrieve'),
    // The link calls it `holderLastName`, the screen `lastName`.
    follow: ({ bookingId, holderLastName }) =>
      openBooking(MainStack.ActivitiesRetrieve, { bookingId, lastName: holderLastName }),
  },
  {
    matches: is('activities/search'),
    follow: (query) =>
      openIn(MainStack.ActivitiesStack, Activities.List, { keyword: query.keyword, date: activitiesDate(query) }),
  },
  {
    matches: is('activities/detail'),
    // `id` comes first, and `activityId` is used only when there is no `id` at all.
    follow: (query) =>
      openIn(MainStack.ActivitiesStack, Activities.Detail, {
        id: query.id ?? query.activityId,
        date: activitiesDate(query),
      }),
  },
  {
    matches: is('account/email'),
    // For a visitor who is not signed in, the link is taken but opens nothing.
    follow() {
      const { EmailAccountScreen } = MainStack;
      if (rootStore().AuthStore.isAuthenticated) openIn(EmailAccountScreen, EmailAccountScreen, { fetch: true });
    },
  },
  { matches: is('signin'), follow: openSignin },
  { matches: is('auth/line'), follow: finishLine },
  { matches: is('forgot/email'), follow: (query) => open(MainStack.CreateNewPasswordEmail, { ...query }) },
  { matches: is('referral'), follow: openReferral },
  { matches: startsWith('campaign'), follow: openCampaign },
  {
    matches: is('points/transfer'),
    follow: ({ transferPoint, wendoraId }) =>
      openIn(MainStack.KudoraDetail, KudoraDetail.Transfer, { transferPoint, wendoraId }),
  },
  {
    // Fits every route, so a row placed after this one would never be reached.
    matches: () => true,
    follow: (_query, link) => void DeeplinkManager.handleDeeplinkNotMatching(link.url, link, link.noFallback),
  },
];

/** Follows the first row that matches. A link of a product that is switched off fails. */
export async function followLink(link: Link): Promise<void> {
  const row = rows.find(({ matches }) => matches(link.route));
  // The check comes before `follow`, and its error leaves this function, so nothing of a product
  // that is switched off is opened or loaded.
  if (row?.product) DeeplinkManager.checkProductCanDeeplink(row.product);
  await row?.follow(link.queryParams, link);
}
