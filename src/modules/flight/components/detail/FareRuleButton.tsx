import { Button } from '@/common/components/Base/Button';
import { useTranslation } from '@/core/locale/useTranslation';

/** Leads to what a change or a refund costs. */
export function FareRuleButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Button
      type="clear"
      size="small"
      text={t('flight.detail.fare.detail.fare.rule.button')}
      onPress={onPress}
      containerStyle={{ alignItems: 'flex-start' }}
    />
  );
}
