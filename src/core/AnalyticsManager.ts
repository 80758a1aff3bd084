import { type Analytics, openAnalytics } from '@/platform/reports/analytics';
import { AppReviewManager } from './AppReviewManager';
import { AuthManager } from './auth/AuthManager';
import { ConfigurationManager } from './config/ConfigurationManager';
import { rootStore } from './rootStore';
import { settings } from './settings';

/** Counts the screens that are seen, and offers what is configured to appear on them. */
class ScreenAnalytics {
  /** Shows the advertisement of a screen; the promotion feature hands it in. */
  adsPopups?: { checkPopupShow(screenName: string): unknown };
  /** Whether the traveller has declined to be counted; the consents hand it in. */
  isDeclined = () => false;
  private service?: Promise<Analytics>;

  /** Fails when the view cannot be logged; nobody needs to wait for it. */
  async screenSeen(screen_name?: string): Promise<void> {
    if (!screen_name) return;
    const userID = AuthManager.customerId;
    void AppReviewManager.openScreenSeen(screen_name);
    this.openAdsPopupScreenSeen(screen_name);
    if (this.isDeclined()) return;
    const analytics = await this.open();
    analytics?.setUser(userID);
    analytics?.log('screen_view', { screen_name, userID: userID ?? '' });
  }

  openAdsPopupScreenSeen(name?: string): void {
    if (name) void this.adsPopups?.checkPopupShow(name);
  }

  openPopupScreenSeen(name?: string): void {
    const screens = ConfigurationManager.get('popup.contact.screen.list')?.split(',') ?? [];
    if (name && screens.includes(name)) rootStore().AppStore._openPopup();
  }

  private open(): Promise<Analytics | undefined> | undefined {
    if (!settings.analyticsKey) return undefined;
    this.service ??= openAnalytics(settings.analyticsKey, settings.analyticsUrl);
    return this.service;
  }
}

export const AnalyticsManager = new ScreenAnalytics();
