import type { RootStore } from '@/app/RootStore';
import { SigninEmailUIStore } from './SigninEmailUIStore';
import { SigninUIStore } from './SigninUIStore';
import { ThirdPartyAppSigninStore } from './ThirdPartyAppSigninStore';

export class MemberAccountRootStore {
  readonly SigninEmailUIStore: SigninEmailUIStore;
  readonly SigninUIStore: SigninUIStore;
  readonly ThirdPartyAppSigninStore: ThirdPartyAppSigninStore;

  constructor(readonly rootStore: RootStore) {
    this.SigninEmailUIStore = new SigninEmailUIStore(rootStore);
    this.SigninUIStore = new SigninUIStore(rootStore);
    this.ThirdPartyAppSigninStore = new ThirdPartyAppSigninStore(rootStore);
  }
}
