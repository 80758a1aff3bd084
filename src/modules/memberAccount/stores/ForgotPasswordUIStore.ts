/*
 * Keeps the chosen tab of password recovery as observable state, starting with the mobile number.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class ForgotPasswordUIStore {
  /** 0: mobile number, 1: e-mail. */
  currentIndexTab = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
