import { moneyText } from '@/core/locale/moneyText';
import { t } from '@/core/locale/Translations';
import type { Reservation } from '../booking/Reservation';

/** A line of a price list: "2 x", "Flight (BKK-CNX)", "4,200 THB". */
export interface TicketRow {
  readonly title: string;
  readonly subTitle: string | undefined;
  readonly pricePerTraveler: number | string;
  readonly quantity: number;
  readonly total: string;
}

/** What the tickets cost before discounts: a line for each journey, or one for a fare that covers both. */
export function ticketsByJourney(reservation: Reservation | undefined, currency: string): readonly TicketRow[] {
  const { journeys = [], isSplitFlight = false } = reservation ?? {};
  return journeys.slice(0, isSplitFlight ? 1 : undefined).map(({ splittedFlight, bookingInfo, fullFarePrice }) => {
    const route = [splittedFlight.from, splittedFlight.to, isSplitFlight && journeys[1]?.splittedFlight.to];
    return {
      title: `${bookingInfo.length} x `,
      subTitle: `${t('flight.ticket.price.per.journey.title')} (${route.filter(Boolean).join('-')})`,
      pricePerTraveler: 0,
      quantity: bookingInfo.length,
      total: `${moneyText(fullFarePrice)} ${currency}`,
    };
  });
}
