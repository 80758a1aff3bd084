import type { PaymentHandOver, PaymentViews } from '@/modules/payment/routes';
import type { CarData } from '../CarData';
import type { PricedCar } from '../PricedCar';
import type { CarPerson } from './CarPerson';

/** A booking that is to be paid in the app. Plain values: the stack is reset before the payment opens. */
export interface CarPayment {
  readonly bookingId: string;
  readonly paymentRef: string;
  readonly contact: CarPerson;
  readonly carData: CarData;
  readonly pricedCar: PricedCar;
  /** The price before all savings. */
  readonly fullPrice: number;
}

/** Adds the views and pictures, which a store does not know. */
export type DescribePayment = (payment: CarPayment) => PaymentHandOver & PaymentViews;
