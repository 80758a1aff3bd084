/*
 * Turns a product, a booking number and a surname into the route of the screen that shows the
 * booking. `findBooking` picks the product's lookup, which queries a store or an API and ends in
 * one of three ways: a route, `undefined` through `none`, or an error. Flight, Hotel and
 * Car_Rental leave what they fetched in their store, while Tour and Activities put it into the
 * route's params.
 */
import { MainStack } from '@/core/navigation/MainStack';
import type { Route } from '@/core/navigation/Navigation';
import { Fields } from '@/core/network/Fields';
import { rootStore } from '@/core/rootStore';
import { whileBusy } from '@/core/state/whileBusy';
import { ActivitiesQuery } from '@/modules/activities/api/ActivitiesQuery';
import { Car } from '@/modules/carRent/routes';
import { TourAPIServices } from '@/modules/tour/api/TourAPIServices';
import type { ProductType } from '../models/productItems';

/**
 * `undefined` is an answer, "no such booking". A lookup that got no answer must throw instead,
 * because the search card words the two differently.
 */
type Lookup = (number: string, lastName: string) => Promise<Route | undefined>;

/** No route: the service knows no such booking, or has not answered. */
function none({ isUnanswered }: { readonly isUnanswered?: boolean }): undefined {
  if (isUnanswered) throw new Error('The service has not answered');
}

/** Each product's screen shows what its lookup has just fetched. */
const lookups: Record<ProductType, Lookup> = {
  async Flight(flightBookingKey, passengerLastname) {
    // The root store is read inside the lookup, when a search runs, not while the module loads.
    const store = rootStore().FlightRootStore.RetrieveBookingUIStore;
    // The store itself goes to `none`, which reads its `isUnanswered` after the fetch has ended.
    if (!(await store.fetchRetrieveBooking(flightBookingKey, passengerLastname))) return none(store);
    return { name: MainStack.FlightRetrieveBooking, params: { flightBookingKey, passengerLastname, doNotFetch: true } };
  },

  async Hotel(orderIdRef, contactLastName) {
    const store = rootStore().HotelRootStore.HotelRetrieveBookingUIStore;
    if (!(await store.fetchRetrieveBooking(orderIdRef, contactLastName, false))) return none(store);
    const params = { orderIdRef, contactLastName, doNotFetch: true, isWaitingConfirm: false };
    return { name: MainStack.HotelRetrieveBooking, params };
  },

  async Car_Rental(bookingId, lastName) {
    const store = rootStore().CarRootStore.CarViewBookingStore;
    await store.retrieve(bookingId, lastName);
    // The outcome is read from the store's flags, not from what `retrieve` returns. Either flag
    // ends the search, and `none` then tells them apart.
    if (store.isNotFound || store.isUnanswered) return none(store);
    return { name: MainStack.CarStack, params: { screen: Car.CarViewBooking, params: { bookingId } } };
  },

  async Tour(bookingId, lastName) {
    const reply = await TourAPIServices().getBooking({ bookingId, lastName });
    const existedData = reply.data?.booking;
    if (!existedData) return none(reply);
    // The id in the route is the `bookingCode` of the reply, not the number that was typed.
    const params = { needFetch: false, existedData, bookingId: existedData.bookingCode, lastName };
    return { name: MainStack.TourRetrieve, params };
  },

  async Activities(number, lastName) {
    const reply = await ActivitiesQuery().retrieve({ bookingId: number, holderLastName: lastName });
    const { data: existedData } = reply;
    // The reply's own id serves as the test too: data without one counts as no booking.
    const bookingId = new Fields(existedData).text('bookingId');
    if (!bookingId) return none(reply);
    return { name: MainStack.ActivitiesRetrieve, params: { needFetch: false, existedData, bookingId, lastName } };
  },
};

/** Looks a booking up under the busy overlay. Gives the route that shows it, if there is one; fails without an answer. */
export const findBooking = (type: ProductType, number: string, lastName: string): Promise<Route | undefined> =>
  whileBusy(() => lookups[type](number, lastName));
