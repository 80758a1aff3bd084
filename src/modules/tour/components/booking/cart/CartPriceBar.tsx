/*
 * Shows the cart's selling total on a price bar and holds the open state of its breakdown. A press
 * on the bar's content opens the modal, the modal's onClose shuts it, and the submit goes straight
 * to the caller.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useStores } from '@/common/functions/hook/useStores';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { PriceDetailModal } from './PriceDetailModal';

type Props = { description: string; onSubmit: () => void };

/** The way on, with the cart's total. It shows once somebody is counted. */
export const CartPriceBar = observer(function CartPriceBar({ description, onSubmit }: Props) {
  const { TourCart: cart } = useStores().TourRootStore;
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // The hooks stand above this return because React needs the same hooks in the same order on each
  // render, and the quantity can go from 0 to 1 and back while this stays mounted.
  if (cart.totalQuantity === 0) return null;
  return (
    <>
      <MainPriceBar
        dataContent={{
          value: moneyText(cart.totalSellingAmount),
          currency: CurrencyManager.currency,
          subValue: t('tour.total.amount.text'),
          visibled: isOpen,
          onPress: () => setIsOpen(true),
        }}
        onSubmit={onSubmit}
      />
      <PriceDetailModal visible={isOpen} onClose={() => setIsOpen(false)} description={description} />
    </>
  );
});
