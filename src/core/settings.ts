/*
 * Gathers what the build's environment configures into one object that is computed once, when the
 * module loads. Most values take their own variable first and then a fallback: hosts fall back to
 * one common services address, pictures to a folder below the assets address. The report,
 * analytics and hotel development entries have no fallback and stay undefined when unset, so their
 * readers must allow for that.
 */
import { Platform } from 'react-native';

/**
 * In a browser the services are looked for at the origin that served the page. The optional
 * chaining covers a web run without a `location`, such as rendering outside a browser, and gives
 * undefined there.
 */
const sandbox = Platform.OS === 'web' ? globalThis.location?.origin : 'http://localhost:4000';
/**
 * `||` rather than `??` makes a variable that is set but empty count as unset. The last choice is
 * reached when a web run has no origin, so `services` is never empty.
 */
const services = process.env.EXPO_PUBLIC_SERVICES_URL || sandbox || 'http://localhost:4000';
/**
 * Follows the assets host when one is set, else `services`. The member card, for one, then lies at
 * this folder plus '/card_member.png', unless its own variable names another picture.
 */
const pointsPictures = `${process.env.EXPO_PUBLIC_ASSETS_URL || services}/production/application/kudora`;

/** Fixed when the app is bundled; .env.example tells what each is. Only names written out like this are filled in. */
export const settings = {
  hosts: {
    gateway: process.env.EXPO_PUBLIC_GATEWAY_URL || services,
    assets: process.env.EXPO_PUBLIC_ASSETS_URL || services,
    flightStream: process.env.EXPO_PUBLIC_FLIGHT_STREAM_URL || services,
    payment: process.env.EXPO_PUBLIC_PAYMENT_URL || services,
    hotelPayment: process.env.EXPO_PUBLIC_HOTEL_PAYMENT_URL || services,
    cardGateway: process.env.EXPO_PUBLIC_CARD_GATEWAY_URL || services,
    website: process.env.EXPO_PUBLIC_WEBSITE_URL || services,
    content: process.env.EXPO_PUBLIC_CONTENT_URL || services,
    member: process.env.EXPO_PUBLIC_MEMBER_URL || services,
    hotelContent: process.env.EXPO_PUBLIC_HOTEL_CONTENT_URL || services,
    paymentChannels: process.env.EXPO_PUBLIC_PAYMENT_CHANNELS_URL || services,
    paymentEvents: process.env.EXPO_PUBLIC_PAYMENT_EVENTS_URL || services,
    tourOperator: process.env.EXPO_PUBLIC_TOUR_OPERATOR_URL || services,
    maps: process.env.EXPO_PUBLIC_MAPS_URL || services,
    utility: process.env.EXPO_PUBLIC_UTILITY_URL || services,
  },
  hotelDevelopmentHost: process.env.EXPO_PUBLIC_HOTEL_DEVELOPMENT_URL,
  hotelPaymentRedirectUrl: process.env.EXPO_PUBLIC_HOTEL_PAYMENT_REDIRECT_URL || `${services}/hotel`,
  ipfsGateway: process.env.EXPO_PUBLIC_IPFS_GATEWAY_URL || services,
  pictures: {
    tierCards: {
      member: process.env.EXPO_PUBLIC_MEMBER_CARD_PICTURE || `${pointsPictures}/card_member.png`,
      silver: process.env.EXPO_PUBLIC_SILVER_CARD_PICTURE || `${pointsPictures}/card_silver.png`,
      gold: process.env.EXPO_PUBLIC_GOLD_CARD_PICTURE || `${pointsPictures}/card_gold.png`,
      platinum: process.env.EXPO_PUBLIC_PLATINUM_CARD_PICTURE || `${pointsPictures}/card_platinum.png`,
    },
    signInBanner: process.env.EXPO_PUBLIC_SIGN_IN_BANNER_PICTURE || `${pointsPictures}/sign_in.png`,
    sampleWallpaper: process.env.EXPO_PUBLIC_SAMPLE_WALLPAPER_PICTURE || `${pointsPictures}/wallpaper.png`,
  },
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || 'sandbox-google-web',
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || 'sandbox-google-web',
  googleDevClientId: process.env.EXPO_PUBLIC_GOOGLE_DEV_CLIENT_ID || 'sandbox-google-web',
  googleAndroidClientId: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID || 'sandbox-google-android',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '000000000000000',
  carRentalKey: process.env.EXPO_PUBLIC_CAR_RENTAL_KEY || 'sandbox-car-rental',
  taxInvoiceKey: process.env.EXPO_PUBLIC_TAX_INVOICE_KEY || 'sandboxtax',
  activitiesKey: process.env.EXPO_PUBLIC_ACTIVITIES_KEY || 'Bearer sandbox-activities',
  paymentProviderColor: process.env.EXPO_PUBLIC_PAYMENT_PROVIDER_COLOR || '#12294d',
  reportsUrl: process.env.EXPO_PUBLIC_SENTRY_DSN,
  analyticsKey: process.env.EXPO_PUBLIC_ANALYTICS_KEY,
  analyticsUrl: process.env.EXPO_PUBLIC_ANALYTICS_URL,
  /** The app writes nothing to the console; this keeps it on. */
  keepConsole: process.env.EXPO_PUBLIC_KEEP_CONSOLE === '1',
};
