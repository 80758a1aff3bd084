import { action, makeObservable, observableRef } from 'mobx';
import { InTurn } from '@/core/state/InTurn';
import { ActivitiesFavoriteManager } from '../managers/ActivitiesFavoriteManager';
import type { ModelActivitiesList } from '../models/ModelActivitiesList';
import type { Favorites } from '../models/ModelFavorites';
import type { ActivitiesRootStore } from './ActivitiesRootStore';

/** A heart that was pressed: an empty one adds its activity, a full one takes it out. */
interface Press {
  readonly record: ModelActivitiesList;
  readonly isAdded: boolean;
}

function withPresses(favorites: Favorites, presses: readonly Press[]): Favorites {
  const changed = new Map(favorites);
  for (const { record, isAdded } of presses) {
    changed.delete(record.activityId);
    if (isAdded) changed.set(record.activityId, record);
  }
  return changed;
}

/** The activities marked with a heart. They belong to the phone, whoever is signed in. */
export class ActivitiesFavoritesStore {
  activityFavData: Favorites = new Map();

  private isLoaded = false;
  /** What the phone has not stored yet: it joins what is read. */
  private unsaved: readonly Press[] = [];
  private readonly turns = new InTurn();

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    makeObservable<this, 'hold'>(this, { activityFavData: observableRef, hold: action });
  }

  readonly checkFavorite = (activityId: string): boolean => this.activityFavData.has(activityId);

  readonly setupActivitiesFavorites = (): Promise<void> =>
    this.inTurn(async () => {
      await this.load();
      await this.save();
    });

  /** Adds an activity, or removes it when it is there. It shows at once. */
  readonly setDataActivitiesFav = (record: ModelActivitiesList): Promise<void> => {
    const press = { record, isAdded: !this.checkFavorite(record.activityId) };
    this.unsaved = [...this.unsaved, press];
    this.hold(withPresses(this.activityFavData, [press]));
    return this.inTurn(async () => {
      if (!this.isLoaded) await this.load(); // what was not read must not be written over
      await this.save();
    });
  };

  readonly removeAllActivitiesFav = (): Promise<void> =>
    this.inTurn(async () => {
      const { length } = this.unsaved;
      await ActivitiesFavoriteManager.removeHistoryActivities();
      this.unsaved = this.unsaved.slice(length);
      this.hold(withPresses(new Map(), this.unsaved));
    });

  private async load(): Promise<void> {
    const stored = await ActivitiesFavoriteManager.getActivitiesFavorite();
    this.hold(withPresses(stored, this.unsaved));
    this.isLoaded = true;
  }

  private async save(): Promise<void> {
    const { length } = this.unsaved;
    if (!length) return;
    await ActivitiesFavoriteManager.setActivitiesFavorite(this.activityFavData);
    this.unsaved = this.unsaved.slice(length);
  }

  private hold(favorites: Favorites): void {
    this.activityFavData = favorites;
  }

  /** Each change works on what the one before it left. A failure of the phone's store is not reported. */
  private inTurn(task: () => Promise<void>): Promise<void> {
    return this.turns.run(task).catch(() => {});
  }
}
