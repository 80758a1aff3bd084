import { t } from '@/core/locale/Translations';

/** Whether a ticket can be given back or changed, in words. */
export const conditionText = {
  refund: (isAllowed: boolean): string =>
    isAllowed
      ? t('flight.detail.fare.rules.conditions.refundable')
      : t('flight.detail.fare.rules.conditions.non.refundable'),
  change: (isAllowed: boolean): string =>
    isAllowed
      ? t('flight.detail.fare.rules.conditions.changeable')
      : t('flight.detail.fare.rules.conditions.non.changeable'),
};
