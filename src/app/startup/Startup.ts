/*
 * Carries the app from its first data to its first usable screen and then feeds it links, pushes
 * and changes of sign-in. `initialApp` loads the data while the navigator reports through
 * `onNavigatorReady`; either may finish first, so both end in `onReadiness`, which acts once
 * `isReady` holds. A link that comes earlier is parked in `DeeplinkManager` and taken up by
 * `runPendingDeeplink`. The flags and route names kept here are refreshed by the navigator's
 * callbacks, and `shareReadiness` copies the outcome to `NotificationManager`.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import { reaction } from 'mobx';
import { Platform } from 'react-native';
import { AnalyticsManager } from '@/core/AnalyticsManager';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { FACEBOOK_CLIENT_ID } from '@/core/constants';
import { DebugManager } from '@/core/device/DebugManager';
import { DeviceManager } from '@/core/device/DeviceManager';
import { PermissionsManager } from '@/core/device/PermissionsManager';
import { StorageManager } from '@/core/device/StorageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { RootStack } from '@/core/navigation/RootStack';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { onMemberChange, onMemberLeave } from '@/core/state/onMemberChange';
import { NotificationHistoryManager } from '@/modules/notification/managers/NotificationHistoryManager';
import { NOTIFICATION_PUSH, NotificationManager } from '@/modules/notification/managers/NotificationManager';
import { AdsPopupManager } from '@/modules/promotion/ads/AdsPopupManager';
import { ReferrerManager } from '@/modules/promotion/referral/ReferrerManager';
import { onComeback } from '@/platform/device/comeback';
import { motion } from '@/platform/device/motion';
import { push } from '@/platform/device/push';
import { type AttributionEvent, attribution } from '@/platform/links/attribution';
import { links } from '@/platform/links/links';
import { photos } from '@/platform/photos/photos';
import { appEvents } from '@/platform/reports/appEvents';
import { splash } from '@/platform/screen/splash';
import { ConsentManager } from '../consent/managers/ConsentManager';
import { ConsentTypeEnum } from '../consent/stores/ConsentTypeEnum';
import { followLink } from '../links/followLink';
import { navigationHandle } from '../navigation/navigationHandle';
import type { RootStore } from '../RootStore';
import { getInitialScreen } from './getInitialScreen';
import { loadResourcesAsync } from './loadResources';
import { named, StartFailure } from './StartFailure';
import { tellEndedSignIn } from './tellEndedSignIn';

const SHAKE = 2; // how hard a shake is, in units of g

/** Brings the app from its first drawing to its first screen, and keeps the listeners that live as long as it does. */
export class Startup {
  readonly container = createNavigationContainerRef<Record<string, object | undefined>>();
  /**
   * Goes back to false in `onThrow`, so that links are parked again until the redrawn navigator
   * reports.
   */
  private isNavigatorReady = false;
  /**
   * Compared by name in `onNavigation`: a move between two routes of the same name is not
   * reported.
   */
  private lastScreen?: string;
  /**
   * The root route as of the last navigator callback. `onNavigation` needs the old value to see
   * that the consent gate was left.
   */
  private rootRoute?: string;

  constructor(private readonly store: RootStore) {}

  async initialApp(): Promise<void> {
    // Not awaited: the tracking question must not hold up the start, and a failure here leaves the
    // rest untouched.
    this.setFacebookEvent().catch(() => {});
    void NotificationManager.registerForPushNotificationsAsync();
    // Comes before the first link is read, so that the manager already has its navigation and its
    // way to follow links.
    DeeplinkManager.init(navigationHandle(this.container), followLink);
    AnalyticsManager.adsPopups = AdsPopupManager;
    // A function, so that the consent is looked up when asked for. Just the text 'false' counts as
    // declined; an answer not yet given does not.
    AnalyticsManager.isDeclined = () => ConsentManager.consentAccept.get(ConsentTypeEnum.Analytic) === 'false';
    // Without the link that opened it, the app opens all the same.
    const url = await links.first().catch(() => null);
    if (url) this.handleDeepLink(url);
    // Handles its own failures, so the steps below also run when the start has stopped on the
    // splash view.
    await this.prepareAppData();
    this.setupBranchIO();
    await PermissionsManager.requestPermissionsAll();
    await this.accelerometer();
  }

  /** Links, pushes and the sign-in, for as long as the app is drawn; gives the way to stop. */
  listen(): () => void {
    const stops = [
      links.hear((url) => this.handleDeepLink(url)),
      push.onTapped(async (response) => {
        await NotificationHistoryManager.fetch().catch(() => {}); // the push carries enough to be shown
        NotificationManager.handlerNotification(response);
      }),
      push.onReceived(async (notification) => {
        const isMuted = await StorageManager.default.getData(NOTIFICATION_PUSH);
        // The stored text must be 'false', in any case of letters, for the push to join the queue.
        // With nothing stored it is left out, but the inbox is still loaded below.
        if (isMuted?.toLowerCase() === 'false') this.store.NotificationMainStore.addQueue(notification.request.content);
        await NotificationHistoryManager.init().catch(() => {});
      }),
      onComeback(() => void NotificationHistoryManager.renew()),
      onMemberChange(this.store, () => NotificationHistoryManager.restart()),
      // The service knows an inbox by the member's number, which a sign-in does not bring: their profile does.
      reaction(
        () => this.store.ProfileStore.profileInfo?.memberId,
        (number) => {
          // The number turning undefined also triggers this effect, hence the first test. While
          // `memberChanges` is 0 nothing is done here, as `loadResourcesAsync` loads the inbox
          // during the start.
          if (number && this.store.AuthStore.memberChanges > 0) NotificationHistoryManager.init().catch(() => {});
        },
      ),
      onMemberLeave(this.store, () => photos.forgetCopies()),
      tellEndedSignIn(this.store, this.onPincodePassed),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }

  /** Each step waits for the one before; the first that fails leaves the app on its splash view. */
  private async prepareAppData(): Promise<void> {
    const { store } = this;
    try {
      await splash.hide();
      await Promise.all([DeviceManager.loadPreDefinedData(), AuthManager.init(store)]);
      await this.loadResources();
      await named('profile', store.ProfileStore.setupProfile());
      await AuthManager.initSecurity();
      // Has to follow the two steps above: the choice reads the policy and consent managers, which
      // `loadResources` initialises, and the token and pincode of `AuthManager`.
      await named('first screen', getInitialScreen(store));
      await named('cart', store.CartGlobalStore.getCart());
      // Set after the last step, so links stay parked while the cart is still loading, although
      // the first route is already chosen.
      store.AppStore.isAppReady = true;
      this.onReadiness();
    } catch (error) {
      // Failures that carry no step name, such as one from `splash.hide`, are filed under 'start'.
      const { step, reason } = error instanceof StartFailure ? error : new StartFailure('start', error);
      store.AppStore.startFailure = { step, reason };
      console.log('Start stopped at', step, reason);
    }
  }

  /** A service may refuse the token of a sign-in that has ended. A visitor has none. */
  private async loadResources(): Promise<void> {
    try {
      await loadResourcesAsync(this.store);
    } catch (failure) {
      await APIManager.onUnauthorized?.(); // not every refusal has the status for it
      // `hasEnded` tells a dead sign-in from any other trouble, which is passed on as it was. The
      // flag stays set here: `tellEndedSignIn` clears it once the app is ready and the member can
      // be told.
      if (!this.store.AuthStore.hasEnded) throw failure;
      // Tried once more, without the ended sign-in. A second failure stops the start.
      await loadResourcesAsync(this.store);
    }
  }

  onNavigatorReady(): void {
    this.isNavigatorReady = true;
    this.rootRoute = this.currentRootRoute();
    this.lastScreen = this.container.getCurrentRoute()?.name;
    setTimeout(() => this.reportScreen(), 1000);
    this.onReadiness();
  }

  onNavigation(): void {
    const screen = this.container.getCurrentRoute()?.name;
    const isNew = screen !== this.lastScreen;
    this.lastScreen = screen;
    if (isNew) this.reportScreen();
    const rootRoute = this.currentRootRoute();
    // Just this step needs `onReadiness` again. Calling it on each navigation would keep sending a
    // member without a first name to the account form; the pincode gate goes on through
    // `onPincodePassed`.
    const hasLeftConsent = this.rootRoute === RootStack.ConsentMain && rootRoute === RootStack.HomeNav;
    this.rootRoute = rootRoute;
    this.shareReadiness();
    if (hasLeftConsent) this.onReadiness();
  }

  /** The screens are drawn afresh after a throw: from home, unless a gate is still to be passed. */
  onThrow(): void {
    const { AppStore, AlertStore } = this.store;
    this.isNavigatorReady = false;
    this.shareReadiness();
    // `AppStore.route` still holds the choice made at start-up. If that was `ConfirmPincode` and
    // the member has since reached home, drawing afresh would ask for the pincode again.
    if (this.rootRoute === RootStack.HomeNav) AppStore.route = RootStack.HomeNav;
    AlertStore.close();
    void AppStore.hide();
  }

  /** Goes on after the pincode gate. */
  onPincodePassed = (): void => {
    // The reset leaves home as the single root route, so going back does not lead to the gate.
    DeeplinkManager.navigation.reset(0, [{ name: RootStack.HomeNav }]);
    setTimeout(() => this.runPendingDeeplink(), 500);
  };

  /** Links and pushes wait until the main screens are there: behind a gate nobody could follow them. */
  private get isReady(): boolean {
    return this.store.AppStore.isAppReady && this.isNavigatorReady && this.currentRootRoute() === RootStack.HomeNav;
  }

  private reportScreen(): void {
    if (this.lastScreen) AnalyticsManager.screenSeen(this.lastScreen).catch(() => {});
  }

  private currentRootRoute(): string | undefined {
    const state = this.container.isReady() ? this.container.getRootState() : undefined;
    return state?.routes[state.index]?.name;
  }

  private shareReadiness(): void {
    // These are copies, not live values: whatever changes a part of `isReady` has to call this
    // method afterwards.
    NotificationManager.appIsReady = this.store.AppStore.isAppReady;
    NotificationManager.navigationIsReady = this.isReady;
  }

  private onReadiness(): void {
    this.shareReadiness();
    if (!this.isReady) return;
    const hasName = Boolean(this.store.ProfileStore.profileInfo?.personal?.firstname);
    // A visitor has no token and goes straight to the pending link. A member without a first name
    // is sent to complete the account instead, and the link is not followed at this point.
    if (hasName || !AuthManager.token) this.runPendingDeeplink();
    else DeeplinkManager.navigation.navigate(MainStack.UpdateAccountStack);
  }

  private runPendingDeeplink(): void {
    const url = DeeplinkManager.getPendingDeeplink();
    if (url) void DeeplinkManager.parse(url);
  }

  private handleDeepLink(url: string): void {
    if (!url) return;
    if (this.isReady) void DeeplinkManager.parse(url);
    else DeeplinkManager.setDeeplink(url);
  }

  /** Hears which link led to the installation. */
  private setupBranchIO(): void {
    attribution.subscribe((event) => void this.onAttribution(event).catch(() => {}));
  }
  private async onAttribution({ params, error, uri }: AttributionEvent): Promise<void> {
    const { store } = this;
    if (!params || error) {
      DebugManager.alert(uri);
      DebugManager.alert(error);
      return;
    }
    DebugManager.alert(JSON.stringify(params, null, 1));
    // The codes sit in a JSON text inside the parameters. Without that text '{}' is parsed;
    // malformed text throws, and `setupBranchIO` drops the failure.
    const codes = new Fields(JSON.parse(new Fields(params).text('params', '{}')));
    const [referrer, campaign] = [codes.text('referrer'), codes.text('campaign_code')];
    DebugManager.alert(referrer);
    DebugManager.alert(campaign);
    const { ReferralStore } = store.AccountProfileStore;
    ReferralStore.setReferrerCodeFromLink(referrer);
    ReferralStore.setCampaignCodeFromLink(campaign);
    // The codes are already in `ReferralStore` by now, so those of a visitor are kept there
    // although nothing is linked yet.
    if (!store.AuthStore.isAuthenticated || !campaign) return;
    await ReferrerManager.link('', campaign);
    // Follows the linking, so that a failed call leaves the stored code in place.
    await StorageManager.default.removeData(['campaign_code']);
    const timestamp = new Date().getMilliseconds();
    DeeplinkManager.navigation.navigate(MainStack.ReferralScreen, { params: { timestamp } });
    void store.ProfileStore.setupPersonal().catch(() => {});
  }

  private async setFacebookEvent(): Promise<void> {
    const { kit } = appEvents;
    // On iOS the kit starts only after the traveller has agreed to tracking; other platforms are
    // not asked here.
    if (!kit || (Platform.OS === 'ios' && !(await kit.askForTracking()))) return;
    await kit.start(FACEBOOK_CLIENT_ID);
    kit.log('Start_App');
  }

  /** A shake loads the texts again, where the configuration says so. */
  private async accelerometer(): Promise<void> {
    if (ConfigurationManager.get('debug.on.shake.enable') !== '1') return;
    DebugManager.alert(`Accelerometer Available ${await motion.isAvailable()}`);
    const permission = await motion.permission();
    DebugManager.alert(`Accelerometer Status ${JSON.stringify(permission, null, 2)}`);
    if (permission.status !== 'granted')
      DebugManager.alert(`Accelerometer Status 2 ${JSON.stringify(await motion.ask(), null, 2)}`);
    motion.listen((strength) => {
      // With the limit at 2, a strength of 1.9 does nothing and 2.0 fetches the texts of the
      // current locale.
      if (strength >= SHAKE) LocaleManager.fetch(LocaleManager.locale, true).catch(() => {});
    });
  }
}
