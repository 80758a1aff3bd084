import { Datetime } from '@/core/locale/Datetime';
import { SearchQuery } from '../../api/SearchQuery';
import { AirlineManager } from '../../managers/AirlineManager';
import type { Airline } from '../trip/Airline';

type Parameters = Readonly<Record<string, string | undefined>>;

const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && !!Datetime.newDate(text, 'YYYY-MM-DD');

/** A number of travellers, of two digits at most: a longer one would fill the memory with passengers. */
const count = (text = '') => (/^\d\d?$/.test(text) ? Number(text) : Number.NaN);

const airlinesOf = (codes = ''): readonly Airline[] =>
  codes
    .split(',')
    .filter(Boolean)
    .map((code) => AirlineManager.getAirlineByCode(code.toUpperCase()));

/** The search that a link asks for. A link can hold anything: read it only when it is valid. */
export class DeeplinkSearchQuery extends SearchQuery {
  readonly preferredAirlines: readonly Airline[];
  /** The names to show for places that the app does not know yet. */
  readonly fromName: string | undefined;
  readonly toName: string | undefined;

  constructor(parameters: Parameters) {
    const { departureDate = '', from = '', to = '', currency = '', adultCount } = parameters;
    const airlines = airlinesOf(parameters.airlines);
    super({
      ...parameters,
      departureDate,
      from,
      to,
      currency,
      airlines,
      adultCount: count(adultCount),
      childCount: count(parameters.childCount || '0'),
      infantCount: count(parameters.infantCount || '0'),
      fromPreferCity: parameters.fromPreferCity === 'true',
      toPreferCity: parameters.toPreferCity === 'true',
    });
    this.preferredAirlines = airlines;
    this.fromName = parameters.fromName;
    this.toName = parameters.toName;
  }

  override get isValid(): boolean {
    const { departureDate, returnDate, from, to, cabinClass, currency } = this;
    const counts = [this.adultCount, this.childCount, this.infantCount];
    return (
      [from, to, cabinClass, currency].every(Boolean) &&
      [departureDate, returnDate || departureDate].every(isDay) &&
      !counts.some(Number.isNaN)
    );
  }
}
