import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { pause } from '@/core/state/pause';

const hasLoadingOverlay = (): boolean => ConfigurationManager.get('app.loading.overlay') === 'true';

/** Calls are not counted: one `endLoading` ends any number of these. */
export function startLoading(flag: { loading: boolean }): void {
  if (hasLoadingOverlay()) flag.loading = true;
}

/** The spinner lingers for one delay, and the caller goes on one delay after it has gone. */
export async function endLoading(flag: { loading: boolean }): Promise<void> {
  if (!hasLoadingOverlay()) return;
  const delay = Math.max(0, ConfigurationManager.getNumber('app.loading.delay') || 300);
  await pause(delay);
  flag.loading = false;
  await pause(delay);
}
