import type { Socket } from 'socket.io';
import { chance } from '../chance.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { dataMapping, offerRecord } from './flightRecords.ts';
import { copyOf, findDepartures, findOffers, type Offer } from './offers.ts';

/** How the next search runs, other than usual. */
export interface StreamPlan {
  /** The number of offers, whatever the question says. */
  readonly offers?: number;
  /** The time from the question to the end. */
  readonly ms?: number;
  readonly messages?: number;
  /** Drops the connection after that many messages. The app connects again by itself. */
  readonly cutAfter?: number;
  /** Says goodbye before, as a service does that restarts. */
  readonly hangsUp?: boolean;
}

/** What the app asks for unless it is told to ask for more. */
const PAGE = 400;
const MOST = 5000;

type Question = Record<string, unknown>;
type OfferRecord = ReturnType<typeof offerRecord>;

const text = (value: unknown) => (typeof value === 'string' ? value : '');

const sorters: Record<string, (offer: OfferRecord) => number | string> = {
  PRICE: ({ fareDetail }) => fareDetail.routeFare.sellingPrice,
  NUMBER_OF_STOP: ({ journeys }) => journeys[0]?.numberOfStop ?? 0,
  TRIP_DURATION: ({ journeys }) => journeys[0]?.tripDuration ?? 0,
  TRIP_DURATION_LEG_ONE: ({ journeys }) => journeys[0]?.tripDuration ?? 0,
  DEPARTURE_DATE: ({ departureDate }) => departureDate,
};

function sorted(offers: readonly OfferRecord[], question: Question): OfferRecord[] {
  const key = sorters[text(question.sortBy)] ?? sorters.PRICE;
  const sign = question.sortOrder === 'DESC' ? -1 : 1;
  const keyed = offers.map((offer) => ({ offer, key: key?.(offer) ?? 0 }));
  return keyed.sort((a, b) => sign * (a.key < b.key ? -1 : a.key > b.key ? 1 : 0)).map(({ offer }) => offer);
}

function find(question: Question, isSplit: boolean): Offer[] {
  const day = text(question.departureDate);
  if (!/^\d{4}-\d\d-\d\d$/.test(day)) return [];
  const placeOf = (code: unknown, isCity: unknown) => text(code) + (isCity ? '*' : '');
  const wish = {
    from: placeOf(question.from, question.fromPreferCity),
    to: placeOf(question.to, question.toPreferCity),
    day,
    cabin: text(question.cabinClass) || 'ECONOMY',
    seats: Number(question.adultCount ?? 1) + Number(question.childCount ?? 0), // infants sit on laps
  };
  const airlines = text(question.airlines).split(',').filter(Boolean);
  const soon = Date.now() + 3_600_000;
  return (isSplit ? findDepartures(wish, text(question.returnDate)) : findOffers(wish)).filter(
    ({ shown: [trip] }) =>
      trip &&
      trip.first.departs > soon &&
      (airlines.length === 0 || trip.flights.some(({ airline }) => airlines.includes(airline.code))),
  );
}

/** Exactly so many: repeats the offers when there are too few. */
function fill(offers: readonly Offer[], count: number): Offer[] {
  return Array.from({ length: offers.length > 0 ? count : 0 }, (_, n) => {
    const offer = offers[n % offers.length] as Offer;
    return n < offers.length ? offer : copyOf(offer, Math.floor(n / offers.length));
  });
}

/** Sends the growing list, then the end. Gives the way to stop. */
function run(world: World, socket: Socket, event: string, question: Question, isSplit: boolean): () => void {
  const { streams, usualStream } = world.flights;
  const {
    offers: count,
    cutAfter,
    hangsUp,
    ms = usualStream.ms,
    messages = usualStream.messages,
  } = streams.shift() ?? {};
  const isMember = Boolean(world.members.byToken(text(question.customerToken)));
  const asked = Math.min(MOST, Number(question.per_page) || PAGE);
  const found = find(question, isSplit);
  const offers = count || asked > PAGE ? fill(found, count ?? asked) : found.slice(0, asked);
  // Prices come in by and by: later ones stand between the earlier ones.
  const records = offers
    .map((offer) => ({ record: offerRecord(offer, isMember), turn: chance(`${offer.key} turn`) }))
    .sort((a, b) => a.turn - b.turn)
    .map(({ record }) => record);
  const mapping = dataMapping(world);

  let sent = 0;
  const timer = setInterval(() => {
    sent++;
    if (records.length > 0) {
      const data_list = sorted(records.slice(0, Math.ceil((records.length * sent) / messages)), question);
      socket.emit(event, { room: question.room, data: { data_list, dataMapping: mapping } });
    }
    if (sent === cutAfter) hangsUp ? socket.disconnect(true) : socket.conn.close();
    if (sent < messages && records.length > 0) return;
    clearInterval(timer);
    socket.emit(`${event}Done`);
  }, ms / messages);
  return () => clearInterval(timer);
}

/** Sends only ASCII letters, as many services do: a browser takes several times longer over megabytes of others. */
function asciiOnly(packet: { data?: unknown }): void {
  if (typeof packet.data !== 'string') return;
  packet.data = packet.data.replace(
    /[\u0080-\uffff]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}

/** The live search: asked once over a socket, it answers with the whole list again and again while it grows. */
export const flightStream: Service = (app, world, sockets) => {
  sockets.on('connection', (socket) => {
    socket.conn.on('packetCreate', asciiOnly);
    const running = new Set<() => void>();
    for (const event of ['searchFlight', 'searchSplitFlight'])
      socket.on(event, (message: unknown) => {
        try {
          const question: unknown = JSON.parse(text(message));
          if (question && typeof question === 'object')
            running.add(run(world, socket, event, question as Question, event === 'searchSplitFlight'));
        } catch {
          // What cannot be read is not answered. It may hold a token, so it is not written down either.
        }
      });
    socket.on('disconnect', () => {
      for (const stop of running) stop();
    });
  });

  app.post<{ Body: StreamPlan }>('/_sandbox/flight-streams', async ({ body }) => {
    world.flights.streams.push(body);
    return world.flights.streams;
  });
};
