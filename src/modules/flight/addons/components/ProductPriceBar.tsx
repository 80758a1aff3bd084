/*
 * Shows a price beside a select button in the white price bar, and passes the press and the
 * disabled state through to the caller.
 */
import { MainContentPriceBar, type PriceContent } from '@/common/components/UI/priceBars/MainContentPriceBar';
import { PriceBarFrame } from '@/common/components/UI/priceBars/PriceBarFrame';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /**
   * Narrowed to the amounts. They are spread first below, so the button's text and handler set
   * after them win.
   */
  dataContent: Pick<PriceContent, 'value' | 'currency' | 'subValue'>;
  disabledSubmit?: boolean;
  onSubmit: () => void;
};

/** The white bar under a list of offers. */
export function ProductPriceBar({ dataContent, disabledSubmit, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <PriceBarFrame white style={{ paddingTop: 16 }}>
      <MainContentPriceBar
        {...dataContent}
        textButton={t('flight.product.bar.button.select')}
        disabled={disabledSubmit}
        onSubmit={onSubmit}
      />
    </PriceBarFrame>
  );
}
