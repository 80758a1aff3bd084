/*
 * Feeds the change condition from the fare rules store into the shared condition page, which also
 * draws the loading state.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/locale/useTranslation';
import { ConditionPage } from './ConditionPage';
import type { DetailTabProps } from './DetailPage';

/** Whether the ticket can be changed. */
export const ChangeableTab = observer(function ChangeableTab({ stores }: DetailTabProps) {
  // The store is read inside this observer because ConditionPage is not one itself.
  const { fareRulesUIStore } = stores.FlightRootStore.FlightDetailUIStore;
  const { t } = useTranslation();
  return (
    <ConditionPage title={t('flight.detail.changeable.title')} card={fareRulesUIStore.changableConditionsMetadata} />
  );
});
