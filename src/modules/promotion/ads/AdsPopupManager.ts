import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { rootStore } from '@/core/rootStore';
import { session } from '@/core/session';
import { pause } from '@/core/state/pause';
import { forgetShown } from '../campaign/forgetShown';
import { AdsPopup } from './AdsPopup';

export class GetAdsPopupAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/ads-popups`;
  override makeQuery() {
    return { 'pagination[limit]': 10000, populate: 'image', locale: session.locale };
  }
}

/** Under this and a popup's id the phone remembers that it has shown the popup. */
const SHOWN = 'ADS_POPUP';
const DELAY = 1000;

/** The advertisements by the screen over which they appear. */
class AdsPopups {
  readonly adsPopupsMap = new Map<string, AdsPopup>();
  private readonly alreadyShow = new Set<string>();

  /** Never fails: the app goes on without advertisements. */
  async fetch(): Promise<'success' | 'fail'> {
    const { locale } = session;
    try {
      const reply = await APIManager.fetch(new GetAdsPopupAPIRequest());
      if (locale !== session.locale) return 'success'; // the new language has asked for its own
      for (const entry of new Fields(reply.data).list('data')) {
        const popup = new AdsPopup(entry);
        this.adsPopupsMap.set(popup.screenName, popup);
      }
      return 'success';
    } catch {
      return 'fail';
    }
  }

  /** Shows the screen's advertisement, if it has one that is still to be shown. */
  async checkPopupShow(screenName: string): Promise<void> {
    const popup = this.adsPopupsMap.get(screenName);
    if (!popup || this.alreadyShow.has(screenName)) return;
    this.alreadyShow.add(screenName);
    try {
      if (!popup.isEveryTime && (await this.checkAdsStorage(popup.id))) return;
      this.saveAdsPopupToStorage(popup.id).catch(() => {});
      const { AppStore } = rootStore();
      AppStore.contentAds = popup;
      await pause(DELAY);
      AppStore.adsPopup = true;
    } catch {
      // An advertisement is not worth a failure.
    }
  }

  /** Whether this phone has shown it; a mark that cannot be read is none. */
  async checkAdsStorage(id: string): Promise<boolean> {
    return (await StorageManager.default.getData(SHOWN + id).catch(() => undefined)) === 'true';
  }
  async saveAdsPopupToStorage(id: string): Promise<void> {
    await StorageManager.default.setData([[SHOWN + id, 'true']]);
  }
  clearStorage(): Promise<void> {
    return forgetShown(SHOWN, 'clear.storage.ads.popup');
  }
}

export const AdsPopupManager = new AdsPopups();
