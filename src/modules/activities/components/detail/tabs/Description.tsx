/*
 * Turns the text sections of an activity into titled blocks, one for each entry that has lines.
 * Entries without lines are filtered out first, so that no heading stands alone. An entry's key
 * serves both as React key and as the label key of its title.
 */
import { memo } from 'react';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { LateHtmlText } from '@/common/components/UI/html/LateHtmlText';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ActivityDetail } from '../../../models/ActivityDetail';
import { Block } from './Block';

const LINE = { fontSize: FontManager.extraBage, lineHeight: 20 };

export const Description = memo(function Description({ detail }: { detail: ActivityDetail }) {
  const { t } = useTranslation();
  return detail.activityDetails
    .filter(({ content }) => content.length > 0)
    .map(({ key, content }) => (
      <Block key={key} title={t(key)}>
        {content.map((line) => (
          <LateHtmlText key={line} html={line.replaceAll('<br />', '').replaceAll('• ', '')} baseStyle={LINE} />
        ))}
      </Block>
    ));
});
