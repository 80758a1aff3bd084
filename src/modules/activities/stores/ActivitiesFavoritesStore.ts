import { action, makeObservable, observableRef } from 'mobx';
import { InTurn } from '@/core/state/InTurn';
import { ActivitiesFavoriteManager } from '../managers/ActivitiesFavoriteManager';
import type { ModelActivitiesList } from '../models/ModelActivitiesList';
import type { Favorites } from '../models/ModelFavorites';
import type { ActivitiesRootStore } from './ActivitiesRootStore';

/** The activities marked with a heart. They belong to the phone, whoever is signed in. */
export class ActivitiesFavoritesStore {
  activityFavData: Favorites = new Map();

  private isLoaded = false;
  private readonly turns = new InTurn();

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    makeObservable<this, 'hold'>(this, { activityFavData: observableRef, hold: action });
  }

  readonly checkFavorite = (activityId: string): boolean => this.activityFavData.has(activityId);

  readonly setupActivitiesFavorites = (): Promise<void> => this.inTurn(() => this.load());

  /** Adds an activity, or removes it when it is there. */
  readonly setDataActivitiesFav = (record: ModelActivitiesList): Promise<void> =>
    this.inTurn(async () => {
      // What cannot be read is lost anyway, and must not keep the heart from working.
      if (!this.isLoaded) await this.load().catch(() => {});
      const changed = new Map(this.activityFavData);
      if (!changed.delete(record.activityId)) changed.set(record.activityId, record);
      this.hold(changed);
      await ActivitiesFavoriteManager.setActivitiesFavorite(changed);
    });

  readonly removeAllActivitiesFav = (): Promise<void> =>
    this.inTurn(async () => {
      await ActivitiesFavoriteManager.removeHistoryActivities();
      this.hold(new Map());
    });

  private async load(): Promise<void> {
    this.hold(await ActivitiesFavoriteManager.getActivitiesFavorite());
  }

  private hold(favorites: Favorites): void {
    this.activityFavData = favorites;
    this.isLoaded = true;
  }

  /** Each change works on what the one before it left. A failure of the phone's store is not reported. */
  private inTurn(task: () => Promise<void>): Promise<void> {
    return this.turns.run(task).catch(() => {});
  }
}
