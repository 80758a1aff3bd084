/*
 * Keeps the card's values as observable fields, which init overwrites in one action and clear sets
 * back to blank.
 */
import { makeAutoObservable } from 'mobx';

/**
 * Gives both the type and the cleared values: a field added only to the class would keep its old
 * value after clear.
 */
const nobody = { name: '', wendoraId: '', kudoraBalance: 0, maximumTransfer: 0, iconProfile: '', expired: '' };
export type AssetValues = typeof nobody;

/** What stands on the member's card. */
export class KudoraAsset {
  name = '';
  wendoraId = '';
  kudoraBalance = 0;
  maximumTransfer = 0;
  iconProfile = '';
  expired = '';

  constructor() {
    makeAutoObservable(this);
  }

  init(values: AssetValues): void {
    Object.assign(this, values);
  }
  clear(): void {
    this.init(nobody);
  }
}
