import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';

export const SearchManager = {
  /** Opens the flight search for a text like "search?from=BKK". */
  async deeplinkSearch(_search: string): Promise<void> {
    DeeplinkManager.navigation.reset(1, [{ name: MainStack.Home }, { name: MainStack.FlightStack }]);
  },
};
