import type { RootStore } from '@/app/RootStore';

export class SocialMediaUIStore {
  constructor(readonly rootStore: RootStore) {}

  async getLineAccessToken(_code: string, _state?: string): Promise<void> {}
}
