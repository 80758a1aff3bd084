import { t } from '@/core/locale/Translations';
import { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';

/** The parameters of the result list that every search begins with. */
export const departureList = () => ({ leg: JourneyDirectionEnum.DEPARTURE, title: t('flight.nav.title.depart') });
