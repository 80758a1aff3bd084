/*
 * Explains the cancellation terms of an activity and, below them, its general terms. The policy's
 * type selects the description, the icon and the colour, and the general terms get a block only if
 * there are any, so the dash that `BlockLines` draws for an empty list does not come up here.
 */
import { memo } from 'react';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeConditions } from '../../../locale/discovery';
import type { ActivityDetail } from '../../../models/ActivityDetail';
import { CancellationType } from '../../../models/CancellationPolicy';
import { IconLine } from '../../IconLine';
import { Block, BlockLines } from './Block';

/**
 * Keyed by plain strings, so any type can be looked up. One without an entry gives undefined, and
 * its icon and text are left out under the heading.
 */
const descriptions = new Map<string, string>([
  [CancellationType.Free, localeConditions.freeCancellationDes],
  [CancellationType.Conditional, localeConditions.cancelCondition],
  [CancellationType.None, localeConditions.nonRefunable],
]);

export const Conditions = memo(function Conditions({ detail }: { detail: ActivityDetail }) {
  const { textComplete, textError } = useTheme().color.typography;
  const { t } = useTranslation();
  const { type } = detail.cancellationPolicy;
  const description = descriptions.get(type);
  // Just `None` gets the cross and the error colour; a conditional policy has the same check mark
  // as a free one.
  const [icon, color] =
    type === CancellationType.None
      ? (['Close_Fill_16px', textError] as const)
      : (['Check_Fill_16px', textComplete] as const);
  // The heading's key is built from the type in lower case, so a new type needs a translation
  // under `activity.` as well as an entry in the map. The check on `description` comes first, so
  // `toLowerCase` runs just for types the map knows.
  return (
    <>
      <Block title={t(localeConditions.title)}>
        {!!description && (
          <>
            <IconLine
              icon={icon}
              iconColor={color}
              color={color}
              weight="bold"
              text={t(`activity.${type.toLowerCase()}`)}
            />
            <BlockLines lines={[t(description)]} />
          </>
        )}
      </Block>
      {detail.termsAndConditions.length > 0 && (
        <Block title={t('activity.terms.and.conditions.title')}>
          <BlockLines lines={detail.termsAndConditions} />
        </Block>
      )}
    </>
  );
});
