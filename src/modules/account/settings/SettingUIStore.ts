import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

/** The choices that the settings screens show. */
export class SettingUIStore {
  selectCountry = { id: '', name: '' };
  selectCurrency = '';
  selectDistanceUnit = '';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
