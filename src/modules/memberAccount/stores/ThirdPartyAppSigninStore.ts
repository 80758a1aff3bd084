import type { RootStore } from '@/app/RootStore';

export class ThirdPartyAppSigninStore {
  constructor(readonly rootStore: RootStore) {}

  async getLineAccessToken(_code: string, _state?: string): Promise<void> {}
}
