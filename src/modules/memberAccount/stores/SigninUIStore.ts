import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { type OAuthChannel, OAuthChannelEnum } from '../api/OAuthChannelEnum';
import { isChannelOffered } from './isChannelOffered';

interface SocialMethod {
  /** Names its switch, and with it the picture of its button. */
  readonly key: string;
  readonly name: string;
  readonly type: OAuthChannel;
  readonly text: string;
  readonly icon: string;
  readonly iconActive: string;
}

const methods: readonly SocialMethod[] = Object.values(OAuthChannelEnum).map((type) => {
  const icon = `icon${type[0]?.toUpperCase()}${type.slice(1)}`;
  return {
    key: `social.media.${type}`,
    name: type,
    type,
    text: `member.signin.button.${type}`,
    icon,
    iconActive: `${icon}Active`,
  };
});

export class SigninUIStore {
  listSocial: readonly SocialMethod[] = [];
  /** 0: mobile number, 1: e-mail. */
  currentIndexTab = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, listSocial: observableRef });
  }

  /** Called each time the sign-in screen opens. A member who is signed in has nothing to do there. */
  init(): void {
    if (this.rootStore.AuthStore.isAuthenticated) DeeplinkManager.navigation.pop();
    this.listSocial = methods.filter(isChannelOffered);
  }
}
