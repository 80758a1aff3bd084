/*
 * Starts fetching the fare rules and opens their screen right after, without waiting for the fetch
 * to finish.
 */
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { rootStore } from '@/core/rootStore';

/** The rules load while their screen opens. */
export function openFareRules(): void {
  rootStore().FlightRootStore.FlightDetailUIStore.fareRulesUIStore.fetchFareRules();
  DeeplinkManager.openAbove(MainStack.FareRule);
}
