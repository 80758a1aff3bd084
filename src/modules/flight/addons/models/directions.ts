import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

/** The directions in the order of their journeys in a reservation. */
export const DIRECTIONS = [DEPARTURE, RETURN] as const;

export const directionOf = (journeyIndex: number): JourneyDirectionEnum => (journeyIndex === 0 ? DEPARTURE : RETURN);
