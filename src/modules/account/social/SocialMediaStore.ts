import { runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { accepts } from '@/core/network/memberCalls';
import type { OAuthChannel } from '@/modules/memberAccount/api/OAuthChannelEnum';
import { ThirdPartyLinkAPIRequest, ThirdPartyUnLinkAPIRequest } from './linkRequests';

/** Links to social accounts that sign in. */
export class SocialMediaStore {
  constructor(readonly rootStore: RootStore) {}

  /** The ways in which the member signs in after it; none when the link was not made. */
  async linkSocialMedia(channel: OAuthChannel, token: string): Promise<readonly string[]> {
    const { ProfileStore } = this.rootStore;
    if (!(await accepts(new ThirdPartyLinkAPIRequest(channel, token)))) return [];
    const { profileInfo: held } = ProfileStore;
    await ProfileStore.setupProfile();
    const { profileInfo } = ProfileStore;
    // Without a new profile the old one learns of it.
    if (profileInfo && profileInfo === held)
      runInAction(() => {
        profileInfo.registerSource = [...profileInfo.registerSource, channel];
      });
    return profileInfo?.registerSource ?? [];
  }

  unLinkSocialMedia(channel: OAuthChannel): Promise<boolean> {
    return accepts(new ThirdPartyUnLinkAPIRequest(channel));
  }
}
