import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { ChannelImage } from './models/ChannelImage';

/** The routes of the payment stack. */
export const PAYMENTSTACK = {
  PaymentMain: 'PaymentMain',
  PaymentUnSuccessful: 'PaymentUnSuccessful',
  PaymentSuccessful: 'PaymentSuccessful',
  BankProcessWebView: 'BankProcessWebView',
} as const;

/** The product's booking steps and the index of the current one. */
export interface PaymentSteps {
  readonly currentStep?: number;
  /** Labels or their keys. */
  readonly steps?: readonly (string | { readonly label: string })[];
}

/** A picture of the product, as markup. Whatever else a product adds is not shown. */
interface ResultPicture {
  readonly icon: string;
  readonly [more: string]: unknown;
}

/** What a product hands over to have one payment reference paid. `toPayment` takes it. */
export interface PaymentHandOver {
  readonly payment_ref: string;
  readonly steps?: PaymentSteps;
  /** Where the receipt goes. */
  readonly mail?: string;
  /** Points that the booking earns. */
  readonly point?: string;
  /** The price before discounts. */
  readonly delPrice?: string;
  /** The booking's price: what a channel asks for on top is its fee. */
  readonly totalAmount?: number;
  /** The price that the traveller confirmed. Where `totalAmount` differs, both are shown before the payment opens. */
  readonly agreedAmount?: number;
  /** A part of the price of a booking that stands already, and still does when the time to pay this part is over. */
  readonly isInstalment?: boolean;
  /** Leaves the payment for the booking; true, and its number, when it was just paid. The checkout is closed by then. */
  readonly onMyBooking?: (isWaitingConfirm: boolean, bookingID?: string) => unknown;
  /** Leaves a payment whose time is over; an instalment's leads to its booking instead. */
  readonly onBookingAgain?: () => unknown;
  readonly successScreen?: ResultPicture;
  readonly failScreen?: ResultPicture;
  /** The address of the product's service desk. */
  readonly productsContactMail?: string;
}

/** The product's own views on the payment screen. */
export interface PaymentViews {
  /** What is paid for; grey once the time to pay is over. */
  readonly BookingInformation?: (props: { isExpiration: boolean }) => ReactNode;
  /** The price breakdown. */
  readonly BookingDetail?: () => ReactNode;
}

export interface PaymentMainParams extends PaymentHandOver {
  /** Numbers the hand-overs of a run: another number is another payment. */
  readonly handOver?: number;
  /** How a later screen comes back. */
  readonly callback?: {
    /** The card form is emptied, and then opened. The card page sets both back. */
    readonly isResetFrom?: boolean;
    readonly isActiveFrom?: boolean;
    /** The bank's answer got lost: what became of the payment is asked again. */
    readonly isUnanswered?: boolean;
  };
}

export type PaymentParams = {
  PaymentMain: PaymentMainParams;
  BankProcessWebView: { steps?: PaymentSteps } | undefined;
  PaymentSuccessful: {
    /** The price as text. */
    price: string;
    currency: string;
    bookingID: string;
    transactionRef: string;
    transactionDateTime: string;
    paymentType: { type: string; iconType?: ChannelImage };
    mailReceipt?: string;
    successScreen?: ResultPicture;
    onMyBooking?: PaymentHandOver['onMyBooking'];
    steps?: PaymentSteps;
  };
  PaymentUnSuccessful: { failScreen?: ResultPicture; errorCode?: string };
};

export type PaymentScreenProps<Route extends keyof PaymentParams> = NativeStackScreenProps<PaymentParams, Route>;
