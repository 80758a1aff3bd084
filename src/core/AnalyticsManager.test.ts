/*
 * Sends screen views through the real manager with a mocked analytics service and mocked prompts.
 * It checks that logging depends on consent and on a key, while the review and advertisement
 * prompts depend on neither.
 */
import { expect, test, vi } from 'vitest';
import { openAnalytics } from '@/platform/reports/analytics';
import { AnalyticsManager } from './AnalyticsManager';
import { AppReviewManager } from './AppReviewManager';
import { session } from './session';
import { settings } from './settings';

vi.mock('@/platform/reports/analytics', () => ({ openAnalytics: vi.fn() }));

test('a view is logged for the member who saw it unless that was declined, and offers the prompts of its screen', async () => {
  const analytics = { setUser: vi.fn(), log: vi.fn() };
  vi.mocked(openAnalytics).mockResolvedValue(analytics);
  const offerReview = vi.spyOn(AppReviewManager, 'openScreenSeen').mockResolvedValue();
  AnalyticsManager.adsPopups = { checkPopupShow: vi.fn() };
  settings.analyticsKey = 'key';

  session.customerId = 'c1';
  await AnalyticsManager.screenSeen('DealMain');
  session.customerId = undefined;
  await AnalyticsManager.screenSeen('HomeView');
  // An empty name stops everything, so it appears in neither the log nor the prompts.
  await AnalyticsManager.screenSeen('');
  // Declining holds for this one view: HotelMain is missing from the log but still among the
  // prompts.
  vi.spyOn(AnalyticsManager, 'isDeclined').mockReturnValueOnce(true);
  await AnalyticsManager.screenSeen('HotelMain');

  // Two views were logged, yet the service is opened once and kept.
  expect(openAnalytics).toHaveBeenCalledOnce();
  expect(analytics.setUser.mock.calls).toEqual([['c1'], [undefined]]);
  // A visitor is logged with an empty userID, while setUser gets undefined.
  expect(analytics.log.mock.calls).toEqual([
    ['screen_view', { screen_name: 'DealMain', userID: 'c1' }],
    ['screen_view', { screen_name: 'HomeView', userID: '' }],
  ]);
  const views = [['DealMain'], ['HomeView'], ['HotelMain']];
  expect(offerReview.mock.calls).toEqual(views);
  expect(vi.mocked(AnalyticsManager.adsPopups.checkPopupShow).mock.calls).toEqual(views);
});

test('without an analytics service the prompts are offered all the same', async () => {
  // The service opened by the test before is still held; without a key it is not used.
  settings.analyticsKey = undefined;
  const offerReview = vi.spyOn(AppReviewManager, 'openScreenSeen').mockResolvedValue();
  await AnalyticsManager.screenSeen('HomeView');
  expect(offerReview).toHaveBeenCalledWith('HomeView');
});
