import { findOffers } from '../flight/offers.ts';
import { cities } from '../geography/places.ts';

const day = (ahead: number) => new Date(Date.now() + ahead * 86_400_000).toISOString().slice(0, 10);
const leaves = () => day(21);

/** A link that fills the flight form with a trip from Bangkok and searches. */
export function flightLink(to: string, thai: boolean, way: 'return' | 'one way' = 'return'): string {
  const city = cities.find(({ code }) => code === to);
  const query = new URLSearchParams({
    from: 'BKK',
    fromName: thai ? 'กรุงเทพฯ' : 'Bangkok',
    fromPreferCity: 'true',
    to,
    toName: (thai ? city?.th : city?.en) ?? to,
    toPreferCity: 'true',
    departureDate: leaves(),
    returnDate: way === 'return' ? day(25) : '',
    cabinClass: 'ECONOMY',
    adultCount: '1',
    childCount: '0',
    infantCount: '0',
    currency: 'THB',
  });
  // Three slashes: after two, "flight" would be the host and the app would not find the path.
  return `vovazuzodizov:///flight/search?${query}`;
}

const found = new Map<string, number>();

/** The lowest price that the link's search finds: what is advertised can be had. */
export function lowestPrice(to: string): number {
  const wish = { from: 'BKK*', to: `${to}*`, day: leaves(), cabin: 'ECONOMY' };
  const key = to + wish.day;
  const price =
    found.get(key) ??
    Math.min(...findOffers(wish).map(({ price: { fare, tax, serviceFee } }) => fare + tax + serviceFee));
  found.set(key, price);
  return price;
}
