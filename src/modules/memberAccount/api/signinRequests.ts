/*
 * Holds the requests that sign a member in, by password or through a provider's account.
 * `passwordSignin` chooses between the email and the mobile request, while
 * `ThirdPartySignInAPIRequest` builds its own body from what the provider gave. All three bodies
 * carry the device's id.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeviceManager } from '@/core/device/DeviceManager';
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { post } from '@/core/network/memberRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { OAuthChannel } from './OAuthChannelEnum';

export const SigninEmailAPIRequest = post('/auth/email', (username: string, password: string) => ({
  username,
  password,
  device_id: DeviceManager.getDeviceId(),
}));

export const SigninMoblieAPIRequest = post(
  '/auth/personal/mobile',
  (country_code: string, number: string, password: string) => ({
    phone: { country_code, number },
    password,
    device_id: DeviceManager.getDeviceId(),
  }),
);

/** What a provider gave: a token or a code of its own, and now and then the member's name. */
export type OAuthOptions = {
  readonly accessToken?: string;
  readonly firstName?: string;
  readonly lastName?: string;
};

/** The address or the number by which a member signs in. */
export type Username = string | { readonly phoneCode: { readonly code: string | undefined }; readonly value: string };

/**
 * The shape of the username decides: a string goes out as `username`, while a code of '66' with
 * the value '812345678' becomes `phone: { country_code: '66', number: '812345678' }`. A missing
 * country code is sent as an empty string.
 */
export const passwordSignin = (username: Username, password: string) =>
  typeof username === 'string'
    ? new SigninEmailAPIRequest(username, password)
    : new SigninMoblieAPIRequest(username.phoneCode.code ?? '', username.value, password);

export class ThirdPartySignInAPIRequest extends CMSAPIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.thirdPartyOAuth}/cms/auth/oauth`;
  constructor(
    private readonly channel: OAuthChannel,
    private readonly options: OAuthOptions,
  ) {
    super();
  }
  override makeBody() {
    // Missing names are sent as empty strings, but a missing token stays undefined.
    const { accessToken, firstName = '', lastName = '' } = this.options;
    return {
      channel: this.channel,
      access_token: accessToken,
      firstname: firstName,
      lastname: lastName,
      device_id: DeviceManager.getDeviceId(),
      bu_id: ConfigurationManager.get('bu.id'),
    };
  }
}
