import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { InTurn } from '@/core/state/InTurn';
import { TourFavoriteManager, type TourFavorites } from '../../managers/TourFavoriteManager';
import type { TourFavourite } from '../../models/TourFavourite';

/** The tours with a heart. They belong to the phone, not to a member. */
export class TourFavUIStore {
  /** None until they are loaded. */
  tourFavData?: TourFavorites = undefined;

  private readonly turns = new InTurn();
  /** Tells a reading that a heart was pressed while it was out. */
  private changes = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'turns' | 'changes'>(this, {
      rootStore: false,
      tourFavData: observableRef,
      turns: false,
      changes: false,
    });
  }

  /** The newest tours first. */
  get favorites(): readonly TourFavourite[] {
    return Object.values(this.tourFavData ?? {}).sort((a, b) => Number(b.tourID) - Number(a.tourID));
  }

  checkFavoriteTour(tourID: string): boolean {
    return Object.hasOwn(this.tourFavData ?? {}, tourID);
  }

  setupTourFav(): Promise<void> {
    const { changes } = this;
    return this.inTurn(async () => {
      const stored = await TourFavoriteManager.getTourFavorite();
      if (changes === this.changes) this.show(stored);
    });
  }

  /** Adds the tour, or takes it out. It shows at once, and is taken back if it cannot be saved. */
  async setDataTourFav(tour: TourFavourite): Promise<void> {
    if (!this.tourFavData) await this.setupTourFav();
    if (!this.tourFavData) return; // what could not be read must not be written over
    const { [tour.tourID]: known, ...others } = this.tourFavData;
    const favorites = known ? others : { ...others, [tour.tourID]: tour };
    await this.change(favorites, () => TourFavoriteManager.setTourFavorite(favorites));
  }

  removeAllTourFav(): Promise<void> {
    return this.change({}, TourFavoriteManager.removeHistoryTour);
  }

  private change(favorites: TourFavorites, save: () => Promise<void>): Promise<void> {
    this.changes++;
    this.tourFavData = favorites;
    void this.inTurn(save);
    return this.setupTourFav();
  }

  private show(favorites: TourFavorites): void {
    this.tourFavData = favorites;
  }

  private inTurn(task: () => Promise<void>): Promise<void> {
    return this.turns.run(task).catch((error) => console.log('Tour favourites', error));
  }
}
