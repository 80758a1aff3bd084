import { t } from '@/core/locale/Translations';
import type { DiscountValue } from '@/modules/promotion/discount/DiscountStrategy';
import { enumKeyLabelDiscount } from './bookingEnums';
import type { ModelBooking } from './ModelBooking';
import type { ModelSurcharge } from './ModelBookingHeader';
import type { ModelRoomBooking } from './ModelRoomBooking';

export interface DiscountRow {
  /** Ready to read. */
  readonly key: string;
  readonly amount: number;
  readonly order: number;
}

/** The price of a stay, line by line. Plain values: it can be handed over. */
export interface DetailsTotalAmount {
  readonly hotelName: string;
  readonly roomList: readonly ModelRoomBooking[];
  readonly price: {
    readonly currency: string;
    readonly netPrice: number;
    readonly totalPrice: number;
    readonly subtotal: number;
    readonly processingFee: number;
    /** 0 for none. */
    readonly strikethroughPrice: number;
    /** Only a booking that was looked up has it. */
    readonly receivedTotalAmount?: number;
  };
  readonly discounts: readonly DiscountRow[];
  readonly surcharge?: ModelSurcharge;
}

interface Options {
  /** Coupons and points that the booking does not hold yet, and the price with them. */
  readonly choice?: DiscountValue;
  readonly sellingPrice?: number;
  readonly receivedTotalAmount?: number;
  /** The discounts in the service's order, and no surcharge. */
  readonly isBare?: boolean;
}

const { MEMBER, KUDORA, COUPON } = enumKeyLabelDiscount;
const ORDER: readonly string[] = [MEMBER, KUDORA, COUPON];
const LAST = 9999;

const row = (label: string, value: string | number, amount: number): DiscountRow => ({
  key: t(label, { value }),
  amount,
  order: ORDER.indexOf(label) + 1 || LAST,
});

const chosenRows = ({ coupon, kudora }: DiscountValue) => [
  ...(coupon.totalDiscount > 0 ? coupon.items.map(({ code, discount }) => row(COUPON, code, discount)) : []),
  ...(kudora.discount > 0 ? [row(KUDORA, kudora.pointToUse, kudora.discount)] : []),
];

/** The one breakdown of the confirmation, the payment and the booking view. */
export function detailsTotalAmount(booking: ModelBooking, options: Options = {}): DetailsTotalAmount {
  const header = booking.bookingHeader;
  const { choice, sellingPrice = header.sellingPrice, receivedTotalAmount, isBare } = options;
  const { currency, subtotal, processingFee } = header;
  const discounts = [
    ...header.discounts.map(({ key, discountDetail, amount }) => row(key, discountDetail, amount)),
    ...(choice ? chosenRows(choice) : []),
  ];
  return {
    hotelName: booking.hotelBookingDetail.hotelName,
    roomList: booking.rooms,
    price: {
      currency,
      netPrice: sellingPrice,
      totalPrice: sellingPrice,
      subtotal,
      processingFee,
      strikethroughPrice: header.strikethroughAbove(sellingPrice),
      receivedTotalAmount,
    },
    discounts: isBare ? discounts : discounts.sort((a, b) => a.order - b.order),
    surcharge: isBare ? undefined : header.surcharge,
  };
}

export const sumOf = (rows: readonly { readonly amount: number }[]): number =>
  rows.reduce((sum, { amount }) => sum + amount, 0);

/** What stands between the rooms and the total. The price after discounts is told only where taxes follow it. */
export function priceLines({ roomList, discounts }: DetailsTotalAmount) {
  const taxes = roomList.flatMap(({ taxesAndFeesincluded }) => taxesAndFeesincluded);
  const rooms = roomList.reduce((sum, room) => sum + room.priceDisplay_detailSummary, 0);
  return {
    offers: discounts.filter(({ amount }) => amount > 0),
    afterDiscount: discounts.length > 0 && taxes.length > 0 ? rooms - sumOf(discounts) : undefined,
    taxes,
  };
}
