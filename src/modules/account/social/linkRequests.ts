/*
 * Describes the two requests that link a social account to the member and remove it again. Linking
 * goes to the sign-in service with a header of its own and so is written out as a class, while
 * unlinking is an ordinary member request built by `post`.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeviceManager } from '@/core/device/DeviceManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { post } from '@/core/network/memberRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { OAuthChannel } from '@/modules/memberAccount/api/OAuthChannelEnum';

/** Goes with the common headers, in which the token has no "Bearer" before it. */
export class ThirdPartyLinkAPIRequest implements APIRequest {
  readonly method = HTTPMethod.POST;
  /**
   * Put together anew for each request, from the service address known at that moment.
   */
  readonly url = `${ServiceURLs.thirdPartyOAuth}/cms/auth/oauth/link`;

  constructor(
    private readonly channel: OAuthChannel,
    private readonly accessToken: string,
  ) {}

  makeQuery() {
    return {};
  }
  makeHeader() {
    // A missing setting is sent as an empty header, not left out.
    return { 'x-bu-id': ConfigurationManager.get('bu.id') ?? '' };
  }
  makeBody() {
    return { channel: this.channel, access_token: this.accessToken, device_id: DeviceManager.getDeviceId() };
  }
}

export const ThirdPartyUnLinkAPIRequest = post('/account/thirdparty/unlink', (source: OAuthChannel) => ({ source }));
