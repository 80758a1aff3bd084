import { makeAutoObservable } from 'mobx';
import type { KudoraStore } from './KudoraStore';

/** What the achievements screen shows. */
export class KudoraAchievementUIStore {
  alertModal = false;

  constructor(readonly store: KudoraStore) {
    makeAutoObservable(this, { store: false });
  }
}
