import { makeAutoObservable, observableRef } from 'mobx';
import type { ComponentRef } from 'react';
import { Platform, type View } from 'react-native';
import { ColorManager, type Theme } from '@/common/components/Base/theme/ColorManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { t } from '@/core/locale/Translations';
import type { AdsPopup } from '@/modules/promotion/ads/AdsPopup';
import type { CustomerPromotion } from '@/modules/promotion/customerPromotion/CustomerPromotion';
import { updates } from '@/platform/device/updates';
import { links } from '@/platform/links/links';
import type { RootStore } from '../RootStore';
import type { FirstRoute } from '../startup/getInitialScreen';
import { type AppVersion, fetchNewestVersion } from './AppVersion';
import { endLoading, startLoading } from './loadingRule';

const storeLinks: Partial<Record<typeof Platform.OS, string>> = {
  ios: 'deeplink.app.store.ios',
  android: 'deeplink.app.store.android',
};

/** State of the app as a whole. */
export class AppStore {
  /** The first root route, chosen at start-up; the root stack is drawn only once there is one. */
  route: '' | FirstRoute = '';
  isDarkTheme = false;
  loading = false;
  textLoading = '';
  tabbarView?: ComponentRef<typeof View> | null;
  isAppReady = false;
  /** Why the app stays on the splash view, for whoever develops it. */
  startFailure?: { readonly step: string; readonly reason: string };
  checkVersionStatus: 'IDLE' | 'CHECKING' | 'PASS' | 'MISMATCH' = 'IDLE';
  openPopup = false;
  expandPopup = false;
  initializedPopup = false;
  adsPopup = false;
  contentAds?: AdsPopup;
  /** The promotion that the member joined in this run: the home screen shows it. */
  promotion?: CustomerPromotion;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, {
      rootStore: false,
      tabbarView: observableRef,
      startFailure: observableRef,
      contentAds: observableRef,
      promotion: observableRef,
    });
  }

  get theme(): Theme {
    return this.isDarkTheme ? ColorManager.darkTheme : ColorManager.defaultTheme;
  }
  setTheme(): void {
    this.isDarkTheme = !this.isDarkTheme;
  }

  /** Raises the spinner over everything. */
  async show(text = ''): Promise<void> {
    this.textLoading = text;
    startLoading(this);
  }
  /** Wait for it before the next step that shows something: the spinner is gone then. */
  hide(): Promise<void> {
    return endLoading(this);
  }

  get isActivePopup(): boolean {
    return this.openPopup;
  }
  _openPopup(): void {
    if (this.openPopup) return;
    this.initializedPopup = true;
    this.openPopup = true;
  }
  togglePopup(): void {
    this.expandPopup = false;
    this.openPopup = !this.openPopup;
  }

  /** Fails with "Version mismatch", which stops start-up, when another version than this one is published. */
  async checkVersion(labels?: Promise<unknown>): Promise<void> {
    this.checkVersionStatus = 'CHECKING';
    if (ConfigurationManager.get('should.skip.check.version') === '1') {
      this.checkVersionStatus = 'PASS';
      return;
    }
    try {
      const newest = await fetchNewestVersion();
      if (!newest) return;
      if (newest.isThisApp) {
        this.checkVersionStatus = 'PASS';
        return;
      }
      await labels;
      this.offerUpdate(newest);
    } catch (error) {
      console.log('The version could not be checked', error);
    }
    this.checkVersionStatus = 'MISMATCH';
    throw new Error('Version mismatch');
  }

  /** Fetches the new build over the air and starts it. */
  async updateVersion(): Promise<void> {
    try {
      if (!(await updates.fetch())) return;
    } catch (error) {
      console.log('The update could not be fetched', error);
    }
    await updates.restart();
  }

  private offerUpdate({ type }: AppVersion): void {
    const { AlertStore } = this.rootStore;
    const text = t('common.update');
    if (type === 'app')
      AlertStore.show({
        header: t('new.update.dialog.header'),
        title: t('new.update.dialog.title'),
        actions: [
          {
            text,
            onPress: () => {
              AlertStore.close();
              void this.updateVersion();
            },
          },
        ],
      });
    else
      AlertStore.show({
        header: t('new.update.store.dialog.header'),
        title: t('new.update.store.dialog.title', { store: Platform.OS === 'ios' ? 'App Store' : 'Play Store' }),
        actions: [{ text, onPress: openAppStore }],
      });
  }
}

/** Without a link to the store, starting again may at least bring another answer. */
async function openAppStore(): Promise<void> {
  const link = ConfigurationManager.get(storeLinks[Platform.OS] ?? '');
  await (link ? links.open(link) : updates.restart());
}
