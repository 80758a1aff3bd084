/*
 * Gathers the services into one list and sets the form they share. `startSandbox` goes through the
 * list once, in order, and calls each entry with the same app, world and socket server; routes are
 * added as a side effect of that call, and the world is the state handed to all of them. Importing
 * a service is not enough: one that is missing from the list is never called, so its routes do not
 * exist. Services such as `referrals` import the `Service` type back from here, but a type-only
 * import is gone at run time and makes no loading cycle.
 */
import type { FastifyInstance } from 'fastify';
import type { Server } from 'socket.io';
import { activitySearch } from './activities/activitySearch.ts';
import { activityBookings } from './activities/booking/activityBookings.ts';
import { carBookings } from './car/carBookings.ts';
import { carDocuments } from './car/carDocuments.ts';
import { carSearch } from './car/carSearch.ts';
import { cart } from './cart/cart.ts';
import { content } from './content/content.ts';
import { pages } from './content/pageService.ts';
import { control } from './control/control.ts';
import { flightDocuments } from './flight/flightDocuments.ts';
import { flightLookups } from './flight/flightLookups.ts';
import { flightPassengers } from './flight/flightPassengers.ts';
import { flightReservations } from './flight/flightReservations.ts';
import { flightSearch } from './flight/flightSearch.ts';
import { flightStream } from './flight/flightStream.ts';
import { webMap } from './geography/webMap.ts';
import { hotelBookings } from './hotel/booking/hotelBookings.ts';
import { stayPapers } from './hotel/booking/stayPapers.ts';
import { hotelPages } from './hotel/hotelPages.ts';
import { hotelSearch } from './hotel/hotelSearch.ts';
import { insurer } from './insurance/insurer.ts';
import { thaiAddresses } from './insurance/thaiAddresses.ts';
import { loyaltyPictures } from './loyalty/loyaltyPictures.ts';
import { nfts } from './loyalty/nfts.ts';
import { points } from './loyalty/points.ts';
import { redeemCodes } from './loyalty/redeemCodes.ts';
import { wallpapers } from './loyalty/wallpapers.ts';
import { account } from './member/account.ts';
import { contactLists } from './member/contactLists.ts';
import { family } from './member/family.ts';
import { favourites } from './member/favourites.ts';
import { member } from './member/member.ts';
import { memberLookups } from './member/memberLookups.ts';
import { photos } from './member/photos.ts';
import { pincodes } from './member/pincodes.ts';
import { profile } from './member/profile.ts';
import { recovery } from './member/recovery.ts';
import { signin } from './member/signin.ts';
import { signinPages } from './member/signinPages.ts';
import { signup } from './member/signup.ts';
import { myBookings } from './myBooking/myBookings.ts';
import { notificationService } from './notification/notifications.ts';
import { bankPages } from './payment/bankPages.ts';
import { paymentChannels } from './payment/paymentChannels.ts';
import { taxInvoices } from './payment/taxInvoices.ts';
import { pictures } from './pictures/pictures.ts';
import { couponLists } from './promotion/couponLists.ts';
import { customerPromotions } from './promotion/customerPromotions.ts';
import { discounts } from './promotion/discounts.ts';
import { referrals } from './promotion/referrals.ts';
import { operatorDesk } from './tour/operatorDesk.ts';
import { tourBookings } from './tour/tourBookings.ts';
import { tourSearch } from './tour/tourSearch.ts';
import type { World } from './world.ts';

/**
 * Adds its routes before it returns: `startSandbox` does not wait for a result, so a promise from
 * an async service would be dropped. The handlers run later and keep hold of `app` and `world`.
 * The address in `world.origin` is set only after all services were called, so read it inside a
 * handler and not while adding routes. A service without use for the sockets may leave that
 * parameter out, as `referrals` does. Two services must not claim the same method and path, since
 * Fastify throws at the second.
 */
export type Service = (app: FastifyInstance, world: World, sockets: Server) => void;

/** One file a service; a new one is named here. */
export const services: readonly Service[] = [
  control,
  content,
  pictures,
  pages,
  member,
  signin,
  signinPages,
  signup,
  recovery,
  pincodes,
  account,
  contactLists,
  memberLookups,
  profile,
  family,
  favourites,
  photos,
  flightLookups,
  flightSearch,
  flightStream,
  flightPassengers,
  flightReservations,
  flightDocuments,
  insurer,
  thaiAddresses,
  hotelSearch,
  tourSearch,
  tourBookings,
  operatorDesk,
  activitySearch,
  activityBookings,
  cart,
  hotelPages,
  hotelBookings,
  stayPapers,
  webMap,
  carSearch,
  carBookings,
  carDocuments,
  myBookings,
  notificationService,
  paymentChannels,
  bankPages,
  taxInvoices,
  discounts,
  couponLists,
  customerPromotions,
  referrals,
  points,
  redeemCodes,
  wallpapers,
  nfts,
  loyaltyPictures,
];
