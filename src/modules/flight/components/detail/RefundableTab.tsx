/*
 * Feeds the refund condition from the fare rules store into the shared condition page, which shows
 * a skeleton until it is there.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/locale/useTranslation';
import { ConditionPage } from './ConditionPage';
import type { DetailTabProps } from './DetailPage';

/** Whether the ticket can be given back. */
export const RefundableTab = observer(function RefundableTab({ stores }: DetailTabProps) {
  // Read here, since ConditionPage doesn't observe stores.
  const { fareRulesUIStore } = stores.FlightRootStore.FlightDetailUIStore;
  const { t } = useTranslation();
  return <ConditionPage title={t('flight.detail.refundable.title')} card={fareRulesUIStore.refundConditionsMetadata} />;
});
