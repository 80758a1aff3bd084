/*
 * Turns the shown offer and its reservation into cards that say whether a refund or a change is
 * allowed, and keeps one store for each journey to load the rule texts. The cards are computed
 * from the reservation at the journey index of `PriceDetailUIStore`, so they change with the offer
 * and send no call. The rule texts need an order: `init` runs once the offer is set, and
 * `fetchFareRules` then sends the calls.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/locale/Translations';
import { CabinClassUtil } from '../../models/search/CabinClassUtil';
import { conditionText } from './conditionText';
import { FareRulesJourneyStore } from './FareRulesJourneyStore';
import type { PriceDetailUIStore } from './PriceDetailUIStore';

export interface ConditionCard {
  readonly isLoading: boolean;
  /** None while loading. */
  readonly conditions?: {
    readonly allow: boolean;
    /** One logo for each airline. */
    readonly airlineImage: readonly string[];
    readonly airline: string;
    readonly cabinClass: string;
    readonly route: string;
    readonly value: string;
  };
}

/** The fare rules of the flight detail, and its refund and reschedule tabs. */
export class FareRulesUIStore {
  /** One a journey. */
  journeyStores: readonly FareRulesJourneyStore[] = [];

  constructor(private readonly prices: PriceDetailUIStore) {
    makeAutoObservable<this, 'prices'>(this, { prices: false, journeyStores: observableRef });
  }

  /** Another offer is shown: its rules are fetched when they are asked for. */
  init(): void {
    const { searchResult } = this.detailStore;
    // Fresh stores drop the texts of the offer before. Without an offer the list is empty.
    this.journeyStores = searchResult?.journeys.map((_, n) => new FareRulesJourneyStore(searchResult, n)) ?? [];
  }
  /** Does not wait for the answers. */
  fetchFareRules(): void {
    for (const journey of this.journeyStores) void journey.fetchFareRules();
  }

  get refundConditionsMetadata(): ConditionCard {
    return this.card(({ refundable }) => ({ allow: refundable, value: conditionText.refund(refundable) }));
  }
  get changableConditionsMetadata(): ConditionCard {
    return this.card(({ changable }) => ({ allow: changable, value: conditionText.change(changable) }));
  }

  private get detailStore() {
    return this.prices.store.detailStore;
  }
  private card(
    read: (conditions: { refundable: boolean; changable: boolean }) => { allow: boolean; value: string },
  ): ConditionCard {
    const { reservation, searchResult } = this.detailStore;
    // A price that failed leaves no reservation either, so the card stays loading until there is
    // one.
    if (this.prices.isLoading || !reservation || !searchResult) return { isLoading: true };
    const { legOne, cabinClass, airline, cityPair } = searchResult;
    // A missing logo becomes an empty array, which `flatMap` removes: `['a.png', undefined]` gives
    // `['a.png']`, and with one logo left the airline is named without the "others" text.
    const airlineImage = legOne.airlineSegment.flatMap(
      ({ flightDetail }) => flightDetail.airlineModel.primaryIconUrl || [],
    );
    return {
      isLoading: false,
      conditions: {
        ...read(reservation.conditions(this.prices.journeyIndex)),
        airlineImage,
        airline: airlineImage.length > 1 ? `${airline.name} ${t('flight.search.airline.others')}` : airline.name,
        cabinClass: ` ${CabinClassUtil.getCabinClassText(cabinClass)}`,
        route: `${cityPair.from.code} - ${cityPair.to.code}`,
      },
    };
  }
}
