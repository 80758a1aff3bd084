/*
 * Shows the booked items as cards in one section, under a heading with the product's picture.
 */
import { Text } from '@/common/components/Base/Text';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import { durationText } from '../../models/durationText';
import type { BookedItem } from '../models/BookedItem';
import { ActivitiesShowCaseCard } from './ActivitiesShowCaseCard';
import { ProductHeading } from './ProductHeading';

/**
 * The heading comes as finished text, while footerLabel is a translation key that is resolved
 * here.
 */
type Props = { heading: string; items: readonly BookedItem[]; footerLabel: string };

/** What is being booked. A single item's duration follows the heading. */
export function BookedCards({ heading, items, footerLabel }: Props) {
  const { t } = useTranslation();
  // With no items or several, the text is empty and the heading stays bare. For a single item, a
  // heading "Tour" and a duration text "2 h" give "Tour (2 h)"; a missing duration counts as 0.
  const duration = items.length === 1 ? durationText(items[0]?.duration ?? 0, LocaleManager.locale) : '';
  return (
    <Section>
      <ProductHeading>
        <Text role="heading" weight="bold">
          {duration ? `${heading} (${duration})` : heading}
        </Text>
      </ProductHeading>
      {items.map((item) => (
        <ActivitiesShowCaseCard key={item.key} item={item} footerText={t(footerLabel)} />
      ))}
    </Section>
  );
}
