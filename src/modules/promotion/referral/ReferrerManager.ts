import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { Fields } from '@/core/network/Fields';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { Response } from '@/core/network/Response';
import { ServiceURLs } from '@/core/network/ServiceURLs';

export class ReferralLinkAPIRequest extends CMSAPIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.authen}/referral/link`;
  constructor(
    private readonly code: string,
    private readonly campaignCode = '',
  ) {
    super();
  }
  override makeBody() {
    return { code: this.code, campaign_code: this.campaignCode };
  }
}

const storage = StorageManager.default;

async function storedCode(key: 'referral' | 'campaign_code'): Promise<string> {
  return new Fields(JSON.parse((await storage.getData(key)) || '{}')).text('r');
}

/** Whether the service took the codes. */
export const sendReferralLink = (code: string, campaignCode = ''): Promise<boolean> =>
  APIManager.fetch(new ReferralLinkAPIRequest(code, campaignCode)).then(
    ({ data }) => new Response(data).success,
    () => false,
  );

/** Tells the member service who invited the member, and to which campaign. */
export const ReferrerManager = {
  /** Without a code the service is not asked. */
  async link(code = '', campaignCode = ''): Promise<boolean> {
    return Boolean(code || campaignCode) && sendReferralLink(code, campaignCode);
  },

  /** Sends the codes that waited on the phone for a sign-in. Refused ones wait for the next time. */
  async initializeLinkFromNewRegister(): Promise<void> {
    try {
      const codes = await Promise.all([storedCode('referral'), storedCode('campaign_code')]);
      if (await this.link(...codes)) await storage.removeData(['referral', 'campaign_code']);
    } catch {
      // Codes that cannot be read are none.
    }
  },
};
