/*
 * Joins the configured hosts with fixed paths into one table of base addresses, to which request
 * classes append their own paths. `serviceAddresses` depends on its argument alone and runs here
 * once, as the module loads; its result is a shared object whose entries are finished strings.
 * Replacing one entry therefore leaves its neighbours as they were: a new `hotel` does not move
 * `hotelSearch`.
 */
import { settings } from '../settings';

/**
 * Folder names below the assets address, which may differ from their keys, as `landingPage` and
 * 'landing_page' do. `as const` keeps the keys and values literal and read-only for the type
 * checker, so a misspelt module name does not compile.
 */
const assetsModules = {
  flight: 'flight',
  hotel: 'hotel',
  landingPage: 'landing_page',
  payment: 'payment',
  common: 'common',
  account: 'account',
  collectiveTour: 'collective_tour',
  getStarted: 'get_started',
  memberAccount: 'member_account',
  v4: 'v4',
} as const;

/** The base address of every service, built from the hosts of this build. */
export const serviceAddresses = (hosts: typeof settings.hosts) => ({
  app: `${hosts.gateway}/app/api`,
  assets: `${hosts.assets}/production/application`,
  flight: {
    apiStandard: `${hosts.gateway}/flight/api`,
    apiStandardSocket: hosts.flightStream,
    payment: hosts.payment,
  },
  carRentals: `${hosts.gateway}/carrentals/api`,
  account: `${hosts.gateway}/cms-customer/api`,
  accountMaster: `${hosts.gateway}/cms-customer/api`,
  tourPackage: `${hosts.gateway}/package/collective/api`,
  hotelAutoComplete: `${hosts.gateway}/hotel/auto-complete`,
  hotel: `${hosts.gateway}/hotel/green/search/v2/api`,
  hotelSearch: `${hosts.gateway}/hotel/green/search/v2/api/searching`,
  hotelBooking: `${hosts.gateway}/hotel/green/search/v2/api/booking`,
  hotelContent: `${hosts.hotelContent}/wendora-manager`,
  hotel_Payment: `${hosts.hotelPayment}/Api`,
  hotel_CreditCardPaymentGateway: `${hosts.cardGateway}/payment/gateway/bbl/pay`,
  sightSeeingWebUrl: `${hosts.website}/package`,
  appNotification: `${hosts.gateway}/app/notification/v2`,
  appPushNotification: `${hosts.gateway}/app/push-notification/api`,
  getCreditCardProvider: `${hosts.gateway}/payment-template`,
  assetsModules,
  authen: `${hosts.member}/CMS`,
  thirdPartyOAuth: `${hosts.gateway}/cms-customer/api/oauth`,
  cmsContent: `${hosts.content}/api`,
  cmsContentWeb: `${hosts.content}/web/api`,
  sabuypayRetrieve: `${hosts.paymentChannels}/payment/channel/retrieve`,
  sseSendEvent: `${hosts.paymentEvents}/payment/events`,
  cmsMyBooking: `${hosts.gateway}/my-bookings`,
  tourApiModule: `${hosts.tourOperator}/tour-api/module`,
  activitiesApiModule: `${hosts.gateway}/activity/v2/core/api`,
  taxInvoiceAPI: `${hosts.utility}/utility/tax-invoice/api`,
  insurance: `${hosts.gateway}/insurance/ruz/api`,
  utility: `${hosts.gateway}/utility/static-data`,
  miravoApiService: `${hosts.gateway}/miravo/nft/api`,
});

/** Read it when a request is built: `hotelSearch` and `hotelBooking` can change while the app runs. */
export const ServiceURLs = serviceAddresses(settings.hosts);

/**
 * The address is put together at each call and has no slash at its end: 'landingPage' gives the
 * assets address followed by '/landing_page'.
 */
export const getModuleAssetsUrl = (name: keyof typeof assetsModules): string =>
  `${ServiceURLs.assets}/${assetsModules[name]}`;
