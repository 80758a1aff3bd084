import { Datetime } from '@/core/locale/Datetime';
import type { CartItems, Counted } from './cartLines';

/** What a tour's card tells of a booking. */
export interface Showcase {
  readonly title: string;
  readonly thumbnail: string;
  readonly tourCode: string;
  readonly periodStart: Date;
  readonly periodEnd: Date;
  readonly cartItems: CartItems<Counted>;
}

/** A day that is missing or unreadable stands for today. */
export const showcaseDay = (day?: string): Date => Datetime.newDate(day) ?? new Date();
