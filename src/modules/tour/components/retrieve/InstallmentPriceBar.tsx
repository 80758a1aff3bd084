/*
 * Shows the price of one instalment in a bar with a pay button, and opens the details of the same
 * amount in a popup. Paying itself is left to the caller through `onPay`.
 */
import { useState } from 'react';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import type { Installment } from '../../models/retrieve/InstallmentPlan';
import { BookingDetailModal } from './BookingDetailModal';

type Props = { installment: Installment; disabled: boolean; onPay: () => void };

/** The instalment that is to be paid next. */
export function InstallmentPriceBar({ installment: { name, price }, disabled, onPay }: Props) {
  const { t } = useTranslation();
  // Shared by bar and popup: the bar is told through `visibled` that the details are open, and the
  // popup is shown by the same value.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <MainPriceBar
        dataContent={{
          value: moneyText(price),
          currency: CurrencyManager.currency,
          subValue: t(name),
          visibled: isOpen,
          onPress: () => setIsOpen(true),
        }}
        textButton={t('flight.retrieve.pay.now')}
        disabledSubmit={disabled}
        onSubmit={onPay}
      />
      <BookingDetailModal visible={isOpen} onClose={() => setIsOpen(false)} title={t(name)} total={price} />
    </>
  );
}
