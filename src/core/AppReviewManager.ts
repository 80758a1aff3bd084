import { pause } from '@/core/state/pause';
import { review } from '@/platform/device/review';
import { ConfigurationManager } from './config/ConfigurationManager';
import { StorageManager } from './device/StorageManager';
import { DateManager } from './locale/DateManager';

/** Asks for a review in the app store, and not again for some days. */
class AppReview {
  readonly forwardDay = ConfigurationManager.getNumber('app.review.avoid.disturb.user') ?? 7;
  readonly prevTimestampKey = 'reviewed-timstamp';
  /** Taken once, so that a run asks at most once. */
  readonly currentTimestamp = Date.now();

  get StoreUrl(): string | undefined {
    return review.storeUrl();
  }

  /** Asks after the view of a screen that is configured for it. */
  async openScreenSeen(name?: string): Promise<void> {
    const screens = ConfigurationManager.get('app.review.screen.list')?.split(',') ?? [];
    if (!name || !screens.some((screen) => screen.trim() === name)) return;
    const delay = ConfigurationManager.getNumber('app.review.delay.on.screen.opened');
    if (delay) await pause(delay);
    void this.openReviewPopup();
  }

  /** Never fails. The time is kept only after a prompt that could be shown. */
  async openReviewPopup(): Promise<void> {
    try {
      if (!(await this.hasAction()) || !this.shouldShowReview(await this.getPrevTimestamp())) return;
      if (await review.ask()) await this.addPrevTimestamp();
    } catch {
      // Nobody waits for this prompt.
    }
  }

  shouldShowReview(previous?: string): boolean {
    if (!previous) return true;
    const next = DateManager.addDays(new Date(Number(previous)), this.forwardDay);
    return this.currentTimestamp > next.getTime();
  }

  getPrevTimestamp(): Promise<string | undefined> {
    return StorageManager.default.getData(this.prevTimestampKey);
  }
  async addPrevTimestamp(): Promise<void> {
    await StorageManager.default.setData([[this.prevTimestampKey, String(this.currentTimestamp)]]);
  }
  hasAction(): Promise<boolean> {
    return review.ready();
  }
}

export const AppReviewManager = new AppReview();
