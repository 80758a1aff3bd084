/*
 * Runs the payment link against simulated hotel services and watches where it navigates. The first
 * test follows one reservation from unpaid to paid, so its steps depend on their order; the second
 * covers ids that open nothing.
 */
import { expect, it, vi } from 'vitest';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { rootStore } from '@/core/rootStore';
import { hotelServices } from '../../../../test/hotelStay';
import { HotelAPIManager } from '../api/HotelAPIManager';
import { HotelPaymentManager } from './HotelPaymentManager';

const { world, reserve, confirm } = await hotelServices();
const watch = () => vi.spyOn(DeeplinkManager.navigation, 'navigate').mockImplementation(() => {});

it('opens the payment of a saved reservation once, and the booking of its contact when it is paid', async () => {
  const { store, reservation } = await confirm();
  await store.submit();
  const { reservationId, number: orderIdRef, saved } = reservation;
  const navigate = watch();
  // Both calls start before either finishes. The second finds the id already being opened and
  // returns, which leaves a single navigation.
  await Promise.all([HotelPaymentManager.navigate({ reservationId }), HotelPaymentManager.navigate({ reservationId })]);
  expect(navigate.mock.calls).toMatchObject([
    [
      'PaymentStack',
      { params: { payment_ref: saved?.payment.reference, totalAmount: 3200, mail: 'SUKSAN@example.com' } },
    ],
  ]);

  // Taken before the payment, to be played back below as the service's outdated answer.
  const unpaid = await HotelAPIManager.getPreBooking(reservationId);
  world.paymentOrders.pay(saved!.payment, 'THAIQR');
  // The service has not heard of it, and asks for the money again.
  vi.spyOn(HotelAPIManager, 'getPreBooking').mockResolvedValueOnce(unpaid);
  // `PAY-ANEW` is what a newly created payment would be called; the reference expected below is
  // still the saved one.
  vi.spyOn(HotelAPIManager, 'createPayment').mockResolvedValueOnce('PAY-ANEW');
  await HotelPaymentManager.navigate({ reservationId });
  expect(navigate.mock.lastCall).toMatchObject(['PaymentStack', { params: { payment_ref: saved?.payment.reference } }]);

  // The mocked answers served one call each, so this one reads the paid reservation, which leads
  // to its booking instead of a payment.
  await HotelPaymentManager.navigate({ reservationId });
  expect(navigate.mock.lastCall).toMatchObject(['HotelRetrieveBooking', { orderIdRef, contactLastName: 'SUKSAN' }]);
});

// The last column tells whether the alert appears. A missing id and a missing contact both end in
// it, while an array is turned away silently before any work starts.
it.each([
  ['no id', () => undefined, true],
  ['a reservation without a contact', () => reserve().reservationId, true],
  ['an id that is no text', () => ['a', 'b'], false],
])('opens nothing for %s', async (_name, id, isTold) => {
  const navigate = watch();
  await HotelPaymentManager.navigate({ reservationId: id() });
  expect(navigate).not.toHaveBeenCalled();
  expect(rootStore().AlertStore.header === 'alert.hotel.payment.navigate.header').toBe(isTold);
});
