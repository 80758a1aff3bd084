/*
 * Gives the search form its press handlers, each of which opens a screen. The airport and
 * traveller screens are reached through the navigation that is passed in, the calendar through the
 * one of DeeplinkManager.
 */
import type { NavigationProp } from '@react-navigation/native';
import type { CalendarParams } from '@/common/components/UI/Calendar';
import { useStores } from '@/common/functions/hook/useStores';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { FlightTypeEnum } from '../../models/search/FlightTypeEnum';
import { Flight, type FlightParams } from '../../routes';

/** What the fields of the search form open. The screens write what is chosen there into the form. */
export function useSearchPickers(navigation: Pick<NavigationProp<FlightParams>, 'navigate'>) {
  const { FlightSearchUIStore } = useStores().FlightRootStore;
  return {
    onPressOrigin: () => navigation.navigate(Flight.FlightSearchAirport, { mode: 'source' }),
    onPressDestination: () => navigation.navigate(Flight.FlightSearchAirport, { mode: 'destination' }),
    onPressSelectTraveler: (indexTab: number) => navigation.navigate(Flight.FlightSelectTraveler, { indexTab }),
    onPressCalendar() {
      // Built at the press and not at render, so the subtitle, dates and flight type are those of
      // that moment. That is also why the plain t is enough here instead of the hook.
      const params: CalendarParams = {
        dataStore: FlightSearchUIStore.searchDate,
        subtitle: t('flight.when.title'),
        isOneWay: FlightSearchUIStore.selectedFlightType === FlightTypeEnum.OW,
        type: 'flight',
        // Switching the type in the calendar changes the form as well: isOneWay true sets OW,
        // false sets RT.
        onChangeType: ({ isOneWay }) =>
          FlightSearchUIStore.setTypeSearch(isOneWay ? FlightTypeEnum.OW : FlightTypeEnum.RT),
      };
      // The calendar belongs to MainStack, and the navigation passed in is typed for the flight
      // routes alone.
      DeeplinkManager.navigation.navigate(MainStack.Calendar, params);
    },
  };
}
