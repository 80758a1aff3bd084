import type { RootStore } from '@/app/RootStore';

export class KudoraRedeem {
  constructor(readonly rootStore: RootStore) {}

  async getRedeemCodeDetail(_code: string): Promise<void> {}
}
