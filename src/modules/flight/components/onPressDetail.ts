import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { rootStore } from '@/core/rootStore';
import type { Reservation } from '../models/booking/Reservation';
import type { SearchResult } from '../models/results/SearchResult';
import type { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';

/** What a press on a flight card of a reservation does: it opens the detail, where nothing is sold. */
export const onPressDetail =
  (reservation: Reservation) => (offer: SearchResult, leg: JourneyDirectionEnum, journeyIndex: number) => {
    rootStore().FlightRootStore.FlightDetailUIStore.showOffer(offer, { reservation, journeyIndex });
    DeeplinkManager.openAbove(MainStack.FlightDetail, { leg });
  };
