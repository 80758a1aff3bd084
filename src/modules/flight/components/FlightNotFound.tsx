/*
 * Hands its props on to NotFoundBlock; the translated title steps in only for a null or undefined
 * text, so an empty string stays empty.
 */
import { useTranslation } from '@/core/locale/useTranslation';
import { NotFoundBlock, type NotFoundBlockProps } from '@/modules/checkout/components/NotFoundBlock';

/** Stands where there is nothing to list. */
export function FlightNotFound({ text, ...block }: NotFoundBlockProps) {
  const { t } = useTranslation();
  return <NotFoundBlock {...block} text={text ?? t('flight.common.not.found.title')} />;
}
