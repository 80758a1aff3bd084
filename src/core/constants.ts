/*
 * Holds values shared across the app: layout sizes, the app's version, keys of phone storage and
 * the ids for outside services. The ids are taken from `settings` once, when this module loads, so
 * a later assignment to a field of `settings` does not reach them.
 */
import { settings } from './settings';

/** Layout sizes in points, before the screen scaling of `CM`. */
export const TABBAR_HEIGHT = 64;
export const NAVBAR_HEIGHT = 56;
export const MAIN_PADDINGHORIZONTAL = 16;
export const MAIN_PADDINGHORIZONTAL_LR = 32;
export const MAIN_PADDINGBOTTOM = 32;

/**
 * Version and build are texts, which `DeviceManager` hands out unchanged.
 */
export const APP_VERSION = '7.4.7';
export const APP_BUILD_NUMBER = '620';

/** Keys of phone storage. Phones in use hold data under these texts: never change one, misspelt or not. */
export const STORAGE_PINCODE = 'authPincode';
/**
 * A new key needs a text that no other constant here has: two constants with the same text would
 * overwrite each other's data.
 */
export const STORAGE_BIOMETRIC = 'authBiometric';
export const SELECTED_LANGUAGE = 'selectedLanguage';
export const APP_STARTED_WELCOME = 'appStartedWelcome';
export const ACTIVITY_OPEN_APP = 'activityOpenApp';
export const ACTIVITY_OPEN_WEB = 'activityOpenWeb';
export const ACTIVITY_SIGN_IN = 'activitySignIn';
export const ACTIVITY_REDEEM_POINTS = 'activityRedeemPoints';
export const ACTIVITY_TRANSFER_POINTS = 'activityTransferPoints';
export const ACTIVITY_BUY_PRODUCTS = 'activityBuyProducts';
export const ACTIVITY_DELETE_ACCOUNT = 'activityDeleteAccount';
export const VISIBILITY_CREDIT_CARD = 'visibilityCreditCard';
export const VISIBILITY_EMAIL = 'visibilityEmail';
export const VISIBILITY_PHONE = 'visibilityPhone';
export const SECURITY_2FA_EMAIL = 'security2FAEmail';
export const SECURITY_2FA_MOBILE = 'security2FAMobile';
export const SECURITY_2FA_AUTHENTICATOR = 'security2FAAuthenticator';
export const LOG_ERROR = 'logERROR';
/**
 * A separate entry from `SELECTED_LANGUAGE`: writing one leaves the other as it was.
 */
export const APP_LANG = 'app_lang';
export const FLIGHT_RECENT_SEARCH = 'flightRecentSearch';
export const FLIGHT_RECENT_SEARCH_AIRPORT = 'flightRecentSearchAirport';
/**
 * The constant's name can be changed freely, as the phone never sees it; the text 'searchCar' is
 * what the stored data hangs on. The same goes for the three below.
 */
export const HISTORY_SERACH_CAR = 'searchCar';
export const HISTORY_SERACH_HOTEL = 'searchHotel';
export const HISTORY_SERACH_TOUR = 'searchTour';
export const HISTORY_SERACH_ACTIVITIES = 'searchActivities';
export const NOTIFICATION_TOKEN = 'tokenType';
export const HOTEL_FAVORITE = 'hotelFavorite';
/**
 * The capital at the start is part of the key, unlike in `HOTEL_FAVORITE`, and has to stay for
 * stored data to be found.
 */
export const HOTEL_SEARCH_AGAIN = 'HotelSearchAgain';
export const TOUR_FAVORITE = 'tourFavorite';
export const ACTIVITIES_FAVORITE = 'activitiesFavorite';

/** Ids and keys that sign-in providers and partner services ask for. */
export const GOOGLE_WEB_CLIENT_ID = settings.googleWebClientId;
export const GOOGLE_IOS_CLIENT_ID = settings.googleIosClientId;
export const GOOGLE_DEV_CLIENT_ID = settings.googleDevClientId;
export const GOOGLE_ANDROID_CLIENT_ID = settings.googleAndroidClientId;
export const FACEBOOK_CLIENT_ID = settings.facebookAppId;
export const CAR_RENTELS_KEY_API = settings.carRentalKey;
export const TAX_INVOICE_KEY_API = settings.taxInvoiceKey;
export const ACTIVITY_API_HEADER_AUTHORIZATION = settings.activitiesKey;
