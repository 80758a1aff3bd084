/*
 * Shows the terms of a booked package under one heading, the cancellation section first and the
 * package's own sections after it. The policy is looked up for the booked day, its cutoff is
 * turned into text, and cancellationSection makes the section to draw from the type and that text.
 */
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { localePackageDetail } from '../../../locale/discovery';
import type { ActivityPackage } from '../../../models/ActivityPackage';
import { cancellationDeadline } from '../../../models/CancellationPolicy';
import { cancellationSection } from '../../../models/cancellationSection';
import { DetailSections } from '../../DetailSections';
import { Block } from './Block';

type Props = {
  item?: ActivityPackage;
  day?: string;
  /** The activity's own kind of cancellation, for a package that has been sold out since. */
  usualType: string;
};

function deadlineText(cancelBefore: string): string {
  const date = cancellationDeadline(cancelBefore);
  // A date that cannot be read gives an empty text. The caller relies on this: the text is falsy
  // then, so the label is not printed without a date behind it.
  if (!DateManager.isValid(date)) return '';
  return `${DateManager.fullDateLongFormat(date, LocaleManager.locale)} ${DateManager.getTimeFormat(date)}`;
}

/** The package that was booked for a day, with the deadline for cancelling it. */
export function PackageDetail({ item, day, usualType }: Props) {
  const { t } = useTranslation();
  // The usual type steps in both when there is no item and when the item has no policy for the
  // day. No deadline is known in either case.
  const { type, cancelBefore } = item?.cancellationPolicyOn(day) ?? { type: usualType, cancelBefore: '' };
  const deadline = deadlineText(cancelBefore);
  const cancellation = cancellationSection(
    type,
    deadline && `${t('activities.detail.cancellation.before.text')} ${deadline}`,
  );
  return (
    <Block title={t(localePackageDetail.title)}>
      <DetailSections sections={[cancellation, ...(item?.packageDetails ?? [])]} />
    </Block>
  );
}
