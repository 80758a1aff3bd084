import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import { ContentAPIRequest, contentRecords, WHOLE_TABLE } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';
import { forgetShown } from './forgetShown';

export class GetAppCampaignAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-campaigns`;
  override makeQuery() {
    return { ...WHOLE_TABLE, populate: 'image,banner,url,join_now_url', locale: session.locale };
  }
}

export class Campaign {
  readonly campaignCode: string;
  readonly image: string;
  readonly banner: string;
  readonly url: string;
  readonly joinNowUrl: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.campaignCode = fields.text('campaign_code');
    this.image = fields.text('image.data.attributes.url');
    this.banner = fields.text('banner.data.attributes.url');
    this.url = fields.text('url');
    this.joinNowUrl = fields.text('join_now_url');
  }
}

/** Under this and a campaign's code the phone remembers that it has shown the campaign. */
const SHOWN = 'CAMPAIGN_CODE_-_';

/** The campaigns that members can join, in the app's language. */
class Campaigns {
  campaigns: readonly Campaign[] = [];

  /** Never fails: the app goes on without campaigns. */
  async fetch(): Promise<'success' | 'fail'> {
    this.campaigns = [];
    const { locale } = session;
    try {
      const reply = await APIManager.fetch(new GetAppCampaignAPIRequest());
      if (locale === session.locale) this.campaigns = contentRecords(reply).map((record) => new Campaign(record));
      return 'success';
    } catch {
      return 'fail';
    }
  }

  get(code?: string): Campaign | undefined {
    return code ? this.campaigns.find(({ campaignCode }) => campaignCode === code) : undefined;
  }

  /** The campaign of this code, unless this phone has shown it before. */
  async checkCampaignCode(code?: string): Promise<Campaign | undefined> {
    const campaign = this.get(code);
    const isShown = campaign && (await StorageManager.default.getData(SHOWN + code)) !== undefined;
    return isShown ? undefined : campaign;
  }

  async saveCampaignToStorage(code: string): Promise<void> {
    await StorageManager.default.setData([[SHOWN + code, 'true']]);
  }

  /** Forgets at a sign-out which campaigns were shown. */
  clearStorage(): Promise<void> {
    return forgetShown(SHOWN, 'clear.storage.campaign');
  }
}

export const CampaignManager = new Campaigns();
