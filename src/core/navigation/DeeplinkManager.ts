import { links } from '@/platform/links/links';
import { AppMenuConfigManager } from '../config/AppMenuConfigManager';
import { ConfigurationManager } from '../config/ConfigurationManager';
import type { MenuConfig } from '../config/MenuConfig';
import type { ProductNameEnum } from '../config/ProductNameEnum';
import { MainStack } from './MainStack';
import type { Navigation, Route } from './Navigation';
import { type LinkParts, splitLink } from './splitLink';

export interface Link extends LinkParts {
  readonly url: string;
  /** The path in lower case, as the link table compares it. */
  readonly route: string;
  /** Whoever handed the link in shows what matches nothing. */
  readonly noFallback: boolean;
}

const nowhere: Navigation = {
  navigate() {},
  push() {},
  reset() {},
  pop() {},
  getState: () => undefined,
  getCurrentRoute: () => undefined,
};

function mustBeOpen({ visible, disable, comingSoon }: MenuConfig): void {
  if (!visible || disable || comingSoon) throw new Error('Cant deep link');
}

/** Whether a screen of this name is open below others. */
function isCovered(name: string, state: ReturnType<Navigation['getState']>): boolean {
  const { routes = [], index = routes.length - 1 } = state ?? {};
  const top = routes[index];
  if (!top || top.name === name) return false;
  return routes.slice(0, index).some((route) => route.name === name) || isCovered(name, top.state);
}

/** Runs every link that reaches the app, and holds the app-wide navigation. */
class Deeplinks {
  navigation = nowhere;
  pendingDeeplink?: string;
  lockDeeplink = false;
  /** Follows the first row of the link table that matches; the app's table is handed in at start-up. */
  private follow: (link: Link) => Promise<void> | void = () => {};

  init(navigation: Navigation, follow: (link: Link) => Promise<void> | void): void {
    this.navigation = navigation;
    this.follow = follow;
  }

  setDeeplink(link: string): void {
    this.pendingDeeplink = link;
  }
  getPendingDeeplink(): string | undefined {
    return this.pendingDeeplink;
  }
  expireDeeplink(): void {
    this.pendingDeeplink = undefined;
  }
  setLockDeeplink(): void {
    this.lockDeeplink = true;
  }
  /** Follows the link that has waited meanwhile. */
  unlockDeeplink(): void {
    this.lockDeeplink = false;
    if (this.pendingDeeplink) void this.parse(this.pendingDeeplink);
  }

  /** Never fails: a link that leads nowhere has no effect. */
  async parse(url: string, noFallback = false): Promise<void> {
    if (this.lockDeeplink) return;
    try {
      const parts = splitLink(url);
      await this.follow({ ...parts, url, noFallback, route: parts.path.toLowerCase() });
    } catch (error) {
      console.log('Link not followed', error);
    }
    this.expireDeeplink();
    links.forget(url);
  }

  /**
   * Shows a web page in the app, or outside when its address is on the whitelist. In a browser, an address of the app
   * that no screen answers to leaves the traveller at home.
   */
  async handleDeeplinkNotMatching(url: string, { scheme, queryParams }: LinkParts, noFallback = false): Promise<void> {
    if (noFallback || !/^https?$/.test(scheme) || links.isApp(url)) return;
    if (isOpenedOutside(url) && (await links.canOpen(url))) await links.open(url);
    else this.openAbove(MainStack.WebView, { title: queryParams.title ?? '', message: '', uri: url });
  }

  checkProductCanDeeplink(product: ProductNameEnum): void {
    if (ConfigurationManager.get('should.bypass.product.deeplink.check') !== '1')
      mustBeOpen(AppMenuConfigManager.getProductConfig(product));
  }
  checkMenuCanDeeplink(key: string): void {
    mustBeOpen(AppMenuConfigManager.get(key));
  }

  goBack(): void {
    this.navigation.pop();
  }

  /** Opens a screen over all that is open. Going to one that lies below would close a booking above it. */
  openAbove(name: string, params?: object): void {
    const { navigation } = this;
    if (isCovered(name, navigation.getState())) navigation.push(name, params);
    else navigation.navigate(name, params);
  }

  /** Asks the visitor to sign in, then opens `screen` of the stack `name`. */
  navigateAfterSignIn(
    navigation: Pick<Navigation, 'reset'>,
    name: string,
    screen: string,
    params?: object,
    first?: () => Promise<unknown>,
  ): void {
    const open = (route: Route) => navigation.reset(1, [{ name: MainStack.Home }, route]);
    const callback = async () => {
      await first?.();
      open({ name, state: { routes: [{ name: screen, params }] } });
    };
    open({ name: MainStack.AuthStack, state: { routes: [{ name: 'SigninScreen', params: { callback } }] } });
  }
}

/** Whether an address starts with an entry of the configured whitelist. */
export const isOpenedOutside = (url: string): boolean =>
  (ConfigurationManager.get('webview.screen.open.url.whitelist') ?? '')
    .toLowerCase()
    .split(',')
    .some((beginning) => beginning && url.startsWith(beginning));

export const DeeplinkManager = new Deeplinks();
