import { Datetime } from '@/core/locale/Datetime';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeConditions, localePackageDetail } from '../../../locale/discovery';
import type { ActivityPackage } from '../../../models/ActivityPackage';
import { cancellationSection } from '../../../models/cancellationSection';
import { DetailSections } from '../../DetailSections';
import { Block } from './Block';

/** The package that was booked for a day, with the deadline for cancelling it. */
export function PackageDetail({ item, day }: { item?: ActivityPackage; day?: string }) {
  const { t } = useTranslation();
  const policy = item?.cancellationPolicyOn(day);
  // The service writes the local hour, although it marks it as UTC.
  const deadline = Datetime.format(policy?.cancelBefore.replace(/z/gi, '') ?? '', 'D MMMM YYYY HH:mm');
  const undated = cancellationSection(policy?.type);
  const dated = {
    ...undated,
    cancelBefore: `${t('activities.detail.cancellation.before.text')} ${deadline}`,
    content: [t(localeConditions.freeCancellationDes)],
  };
  const cancellation = deadline && policy?.canCancel ? dated : undated;
  return (
    <Block title={t(localePackageDetail.title)}>
      <DetailSections sections={[cancellation, ...(item?.packageDetails ?? [])]} />
    </Block>
  );
}
