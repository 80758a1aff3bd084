/*
 * Holds a constant list of achievements, a count worked out from it and one alert flag. Both ways
 * to claim raise the flag, and closeAlert lowers it.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { KudoraStore } from './KudoraStore';

export interface Achievement {
  readonly id: number;
  readonly topic: string;
  readonly detail: string;
  readonly point: number;
  /** Reached, and so ready to be claimed. */
  readonly isGet: boolean;
  /** Claimed. */
  readonly isGot: boolean;
}

const tasks = [
  { topic: 'Install Wendora App ', detail: 'Install Wendora mobile app on your mobile phone', isGet: true },
  { topic: 'Add Fullname (English)', detail: 'Add Your Fullname in English to profile', isGet: true },
  { topic: 'Add Birthdate', detail: 'Add Your Birthdate in to profile', isGet: false },
  { topic: 'Add Mobile number', detail: 'Add Your mobile number to account at least 1 no.', isGet: false },
];
/**
 * The ids are places in the joined list: four tasks three times over give 0 to 11, so repeated
 * topics still have ids of their own.
 */
const achievement = [...tasks, ...tasks, ...tasks].map((task, id) => ({ ...task, id, point: 1000, isGot: false }));

/** What the achievements screen shows. No service stands behind it: a claim changes nothing in the list. */
export class KudoraAchievementUIStore {
  achievementList: readonly Achievement[] = achievement;
  alertModal = false;

  constructor(readonly store: KudoraStore) {
    // The list is watched by reference only, so a change shows when a new array is assigned, not
    // when an entry is altered.
    makeAutoObservable(this, { store: false, achievementList: observableRef });
  }

  /**
   * Two of the four tasks are reached, so the tripled list gives "6 / 12".
   */
  get countAchieve(): string {
    return `${this.achievementList.filter(({ isGet }) => isGet).length} / ${this.achievementList.length}`;
  }

  getAchieve(_id: number): void {
    this.alertModal = true;
  }
  getAllAchieve(): void {
    this.alertModal = true;
  }
  closeAlert(): void {
    this.alertModal = false;
  }
}
