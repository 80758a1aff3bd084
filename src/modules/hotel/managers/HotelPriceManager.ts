import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import type { DateValue } from '@/core/locale/readDate';
import { Translations } from '@/core/locale/Translations';
import { PricingOptions } from '../models/PricingOptions';
import { nightsBetween } from '../models/stayDays';

type Amounts = Readonly<Record<string, number | undefined>>;
/** `totalTax` is that of the whole stay and all rooms. */
type StayFigures = { numberOfNights?: number; numberOfRooms?: number; totalTax?: number; currency?: string };
type StayDays = { checkIn: DateValue; checkOut: DateValue; numberOfRooms?: number; totalTax?: number };

export interface FormattedPrice<Price> {
  readonly price: Price;
  readonly currency: string;
  readonly type: PricingOptions;
  /** What the amounts cover. */
  readonly numberOfNight: number;
  readonly numberOfRooms: number;
  /** Whether they hold the taxes and fees. */
  readonly isIncludeTags: boolean;
  /** Says what they cover, in the language of the moment. */
  readonly textUnit: string | undefined;
}

const TAXED = new Set(['sellingPrice', 'memberPrice', 'strikethroughPrice']);

/** The services quote the whole stay for all rooms, with the taxes. One remote setting says which figure is shown. */
class HotelPrices {
  get pricingOptions(): PricingOptions {
    const chosen = ConfigurationManager.get('hotel.pricing.options');
    return (
      Object.values(PricingOptions).find((option) => option === chosen) ?? PricingOptions.TOTAL_PRICING_INCLUDE_TAX
    );
  }

  get isWithoutTax(): boolean {
    return this.pricingOptions.endsWith('WITHOUT_TAX');
  }

  /** "Per room and night"; nothing for an option without a label. */
  textUnit(type: PricingOptions): string | undefined {
    const key = `hotel.common.price.${type}`;
    return Translations.exists(key) ? Translations.t(key) : undefined;
  }

  formatDate<Price extends Amounts>({ checkIn, checkOut, ...figures }: StayDays, prices: Price): FormattedPrice<Price> {
    const { numberOfRooms, totalTax } = figures;
    return this.format({ numberOfNights: nightsBetween(checkIn, checkOut), numberOfRooms, totalTax }, prices);
  }

  format<Price extends Amounts>(stay: StayFigures, prices: Price): FormattedPrice<Price> {
    const type = this.pricingOptions;
    const isPerNight = type.startsWith('PER_NIGHT');
    const [nights, rooms] = [stay.numberOfNights || 1, stay.numberOfRooms || 1];
    const tax = this.isWithoutTax ? stay.totalTax || 0 : 0;
    const convert = (name: string, amount?: number) => {
      // 0 stands for "no such price", and must not become a negative one.
      if (!amount) return amount;
      const net = TAXED.has(name) ? amount - tax : amount;
      return isPerNight ? this.convertPerRoom(net, nights, rooms) : net;
    };
    return {
      price: Object.fromEntries(Object.entries(prices).map(([name, amount]) => [name, convert(name, amount)])) as Price,
      currency: stay.currency ?? '',
      type,
      numberOfNight: isPerNight ? 1 : nights,
      numberOfRooms: isPerNight ? 1 : rooms,
      isIncludeTags: tax <= 0,
      get textUnit() {
        return HotelPriceManager.textUnit(type);
      },
    };
  }

  convertPerRoom(amount: number, nights: number, rooms = 1): number {
    return Math.trunc(amount / nights / rooms);
  }
}

export const HotelPriceManager: HotelPrices = new HotelPrices();
