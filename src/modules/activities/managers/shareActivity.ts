/*
 * Shares a translated message with the activity's name and a link to its detail page, whose id is
 * encoded so that a character such as `&` cannot cut it short.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { t } from '@/core/locale/Translations';
import { share } from '@/platform/links/share';
import type { ActivityDetail } from '../models/ActivityDetail';

export function shareActivity({ activityId, activityName }: ActivityDetail): void {
  const link = `${ConfigurationManager.get('wendora.universal.links') ?? ''}/activities/detail?id=${encodeURIComponent(activityId)}`;
  void share.text(t('activities.share.message', { name: activityName, link }));
}
