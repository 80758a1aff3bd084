/*
 * Lists booked items as cards under one heading, with a note in brackets after the heading when
 * there is something to say.
 */
import { Text } from '@/common/components/Base/Text';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import type { BookedItem } from '../../models/booking/BookedItem';
import { duration_format_string } from '../../models/duration_format_string';
import { ActivitiesShowCaseCard } from './ActivitiesShowCaseCard';
import { ProductHeading } from './ProductHeading';

/**
 * The two labels are translation keys, while the heading arrives already translated.
 */
type Props = { heading: string; items: readonly BookedItem[]; footerLabel: string; countLabel?: string };

/** What is being booked. The number of items follows the heading, or else a single item's duration. */
export function BookedCards({ heading, items, footerLabel, countLabel }: Props) {
  const { t } = useTranslation();
  const duration = items.length === 1 ? duration_format_string(items[0]?.duration ?? 0, LocaleManager.locale) : '';
  const count = items.length;
  // The count wins over the duration when a countLabel is given: three items give "3" and the
  // translated label. Without a countLabel, two or more items have no note, since their durations
  // may differ, and an empty list has none in either case.
  const note = countLabel && count > 0 ? `${count} ${t(countLabel, { count })}` : duration;
  return (
    <Section>
      <ProductHeading>
        <Text role="heading" aria-level={2} weight="bold">
          {note ? `${heading} (${note})` : heading}
        </Text>
      </ProductHeading>
      {items.map((item) => (
        <ActivitiesShowCaseCard key={item.key} item={item} footerText={t(footerLabel)} />
      ))}
    </Section>
  );
}
