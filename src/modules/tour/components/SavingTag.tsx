import { TagPricePromotion } from '@/common/components/UI/priceBars/TagPricePromotion';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = { amount: number; currency: string; isMember?: boolean };

/** What a tour's promotion takes off, and that it is a saving. */
export function SavingTag({ amount, currency, isMember }: Props) {
  const { t } = useTranslation();
  const text = t('common.promotion.tag.active', { context: 'tour' });
  return <TagPricePromotion type={isMember ? 'active' : 'inactive'} data={{ price: amount, currency, text }} />;
}
