/*
 * Builds the home tab's UI store and hands the app's root store on to it.
 */
import type { RootStore } from '@/app/RootStore';
import { WNDHomeUIStore } from './WNDHomeUIStore';

export class HomeRootStore {
  readonly WNDHomeUIStore: WNDHomeUIStore;

  constructor(readonly rootStore: RootStore) {
    this.WNDHomeUIStore = new WNDHomeUIStore(rootStore);
  }
}
