import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { Navigation } from '@/core/navigation/Navigation';
import { rootStore } from '@/core/rootStore';
import { Auth } from '@/modules/memberAccount/routes';
import { Flight } from '../routes';
import { departureList } from './departureList';

/** The flight stack's navigation, as its screens have it. */
export type FlightNavigation = Pick<Navigation, 'getState' | 'pop' | 'push'>;

/** Lets a guest sign in, and then searches again in a new result list: it has the member prices. */
export function signInForMemberPrices(navigation: FlightNavigation): void {
  const callback = () => {
    DeeplinkManager.navigation.navigate(Flight.FlightSearchResult);
    rootStore().FlightRootStore.FlightSearchUIStore.onSearch(); // first: the new list searches as it opens
    const lists = navigation.getState()?.routes.filter(({ name }) => name === Flight.FlightSearchResult) ?? [];
    if (lists.length > 0) navigation.pop(lists.length);
    navigation.push(Flight.FlightSearchResult, departureList());
  };
  DeeplinkManager.navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen, params: { callback } });
}
