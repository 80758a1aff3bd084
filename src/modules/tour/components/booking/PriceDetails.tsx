/*
 * Stacks a heading, the caller's boxes and a total with even gaps. The total is not added up from
 * the children, so the caller has to pass one that agrees with the amounts shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { useTranslation } from '@/core/locale/useTranslation';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';

/** Boxes of amounts between a heading and their total. */
export function PriceDetails({ total, children }: { total: number; children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={styles.details}>
      <Text centered role="heading" aria-level={2} weight="bold">
        {t('tour.confirmation.booking.detail.popup.header')}
      </Text>
      {children}
      <TotalRow title={t('tour.detail.summary.modal.title')} total={total} />
    </View>
  );
}

/**
 * The gap also separates the children from each other, so they need no margins of their own.
 */
const styles = StyleSheet.create({ details: { gap: 12 } });
