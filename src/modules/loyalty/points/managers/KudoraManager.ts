import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MenuTable } from '@/core/config/MenuTable';
import { APIManager } from '@/core/network/APIManager';
import { isUnanswered } from '@/core/network/APIResponse';
import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { post } from '@/core/network/memberRequest';
import { Response } from '@/core/network/Response';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { rootStore } from '@/core/rootStore';
import { KudoraList } from '../models/KudoraList';
import type { ProductTypeEnum } from '../models/ProductTypeEnum';

export class AppKudoraAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-kudoras`;
}

export const GetKudoraDiscountListAPIRequest = post(
  '/point/discount/list',
  (productId: ProductTypeEnum, orderRef?: string | number) => ({ product_id: productId, order_ref: orderRef }),
);

/** The tabs of the points screen. One marked `authen` is for members only. */
const kudoraTabList = [
  { key: 'kudora.menu.main.tab', type: 'main', authen: true },
  { key: 'kudora.menu.earn.tab', type: 'earn', authen: false },
  { key: 'kudora.menu.redeem.tab', type: 'redeem', authen: false },
  { key: 'kudora.menu.tier.tab', type: 'tier', authen: false },
] as const;
type KudoraTab = (typeof kudoraTabList)[number];

/** The switches of the points programme. */
class Kudora extends MenuTable {
  /** Whether points are offered and told of anywhere in the app. */
  isEnableKudora(): boolean {
    return this.get('kudora.app').visible;
  }

  /** How points can be spent on an order; nothing when the service does not answer. */
  async getKudoraPointList(productId: ProductTypeEnum, orderRef?: string | number): Promise<KudoraList | undefined> {
    try {
      const reply = await APIManager.fetch(new GetKudoraDiscountListAPIRequest(productId, orderRef));
      return new KudoraList(new Response(reply.data).data);
    } catch (failure) {
      return isUnanswered(failure) ? undefined : new KudoraList();
    }
  }

  /** The tabs that are switched on. */
  getKudoraTabList(): readonly KudoraTab[] {
    return kudoraTabList.filter(({ key }) => AppMenuConfigManager.get(key).visible);
  }
  getKudoraTabIndex(type: KudoraTab['type']): number {
    return this.getKudoraTabList().findIndex((tab) => tab.type === type);
  }

  /** The tabs that this visitor or member sees. */
  getKudoraTabListCheckAuthen(): readonly KudoraTab[] {
    const isMember = rootStore().AuthStore.isAuthenticated;
    return this.getKudoraTabList().filter(({ authen }) => isMember || !authen);
  }
  getKudoraTabIndexCheckAuthen(type: KudoraTab['type']): number {
    return this.getKudoraTabListCheckAuthen().findIndex((tab) => tab.type === type);
  }
}

export const KudoraManager = new Kudora(AppKudoraAPIRequest);
