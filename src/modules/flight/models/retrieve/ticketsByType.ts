import { moneyText } from '@/core/locale/moneyText';
import { sumOf } from '@/core/sumOf';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import type { BookingInfo } from '../booking/BookingInfo';
import { PassengerUtil } from '../booking/PassengerUtil';
import type { Reservation } from '../booking/Reservation';
import type { TicketRow } from './ticketsByJourney';

const isOf =
  (type: PassengerTypeEnum) =>
  ({ passenger }: BookingInfo): boolean =>
    passenger.type === type;

/** The tickets of all travellers of a kind, on every journey. */
const getTicketByPassengerType = (
  reservation: Reservation | undefined,
  type: PassengerTypeEnum,
): readonly BookingInfo[] => reservation?.journeys.flatMap(({ bookingInfo }) => bookingInfo.filter(isOf(type))) ?? [];

/** How many of a kind travel, and what one of them pays before discounts. */
function getTicketPriceByPassengerType(reservation: Reservation | undefined, type: PassengerTypeEnum) {
  const perJourney = reservation?.journeys.map(({ bookingInfo }) => bookingInfo.filter(isOf(type))) ?? [];
  return { piece: perJourney[0]?.length ?? 0, total: sumOf(perJourney, ([first]) => first?.fullFarePrice ?? 0) };
}

/** A line for each kind of traveller on board. */
export function ticketsByType(reservation: Reservation | undefined): readonly TicketRow[] {
  return Object.values(PassengerTypeEnum).flatMap((type) => {
    const tickets = getTicketByPassengerType(reservation, type);
    if (tickets.length === 0) return [];
    const { piece: quantity, total } = getTicketPriceByPassengerType(reservation, type);
    return {
      title: PassengerUtil.getPassengerTypeText(type).title,
      subTitle: undefined,
      pricePerTraveler: moneyText(total),
      quantity,
      total: moneyText(sumOf(tickets, (info) => info.fullFarePrice)),
    };
  });
}
