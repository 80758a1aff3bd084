import { t } from '@/core/locale/Translations';
import { FlightTypeEnum } from './search/FlightTypeEnum';

/** The name of a trip type. */
export const FlightUtil = {
  getFlightTypeText: (type: string): string =>
    t(`flight.type.${(type in FlightTypeEnum ? type : FlightTypeEnum.RT).toLowerCase()}`),
};
