/*
 * Checks when the review prompt may appear: how many days after the last one, on which screens,
 * after what wait, and when its time is stored. The store's dialog is mocked as ready and shown,
 * and single tests override one answer at a time.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { review } from '@/platform/device/review';
import { AppReviewManager } from './AppReviewManager';
import { ConfigurationManager } from './config/ConfigurationManager';
import { DateManager } from './locale/DateManager';

const configuration: Record<string, string> = {};

beforeEach(() => {
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => configuration[key]);
  vi.spyOn(review, 'ready').mockResolvedValue(true);
  vi.spyOn(review, 'ask').mockResolvedValue(true);
});

test('more than seven days pass between two prompts', () => {
  const daysAgo = (days: number) => DateManager.subDays(new Date(AppReviewManager.currentTimestamp), days).getTime();
  const isShownAfter = (days: number) => AppReviewManager.shouldShowReview(String(daysAgo(days)));
  // The comparison is strict: after exactly 7 days the next prompt falls on the current time
  // itself, which is not yet later.
  expect([6, 7, 8].map(isShownAfter)).toEqual([false, false, true]);
  expect(AppReviewManager.shouldShowReview(undefined)).toBe(true);
});

test('only a configured screen offers the prompt, after its wait', async () => {
  vi.useFakeTimers();
  // The space after the comma has to be trimmed away for MyBookingMain to match; "Home" must not
  // match as the beginning of HomeView.
  configuration['app.review.screen.list'] = 'HomeView, MyBookingMain';
  configuration['app.review.delay.on.screen.opened'] = '1000 ms';
  await AppReviewManager.openScreenSeen('Home');
  await AppReviewManager.openScreenSeen('');
  expect(vi.getTimerCount()).toBe(0);
  const offer = AppReviewManager.openScreenSeen('MyBookingMain');
  await vi.advanceTimersByTimeAsync(999);
  expect(review.ready).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  await offer;
  expect(review.ask).toHaveBeenCalledOnce();
});

test('the time is kept only after a prompt that was shown', async () => {
  // The stored time is that of this run, so the next prompt is seven days off and the dialog is
  // not asked for.
  await AppReviewManager.addPrevTimestamp();
  await AppReviewManager.openReviewPopup();
  expect(review.ask).not.toHaveBeenCalled();

  // From here on each call finds no earlier prompt and is due, so only the dialog's own answers
  // decide.
  vi.spyOn(AppReviewManager, 'getPrevTimestamp').mockResolvedValue(undefined);
  const keep = vi.spyOn(AppReviewManager, 'addPrevTimestamp').mockRejectedValue(new Error('full'));
  vi.mocked(review.ask).mockResolvedValueOnce(false);
  await AppReviewManager.openReviewPopup();
  vi.mocked(review.ready).mockResolvedValueOnce(false);
  await AppReviewManager.openReviewPopup();
  expect(keep).not.toHaveBeenCalled();
  // Now the dialog is shown and storing its time fails; the call must still resolve.
  await AppReviewManager.openReviewPopup();
  expect(keep).toHaveBeenCalledOnce();
});
