import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { FavoriteManager } from '../../managers/FavoriteManager';
import type { Favourites, HotelFavEntry } from '../../models/favourites/HotelData';

/** The hotels with a heart. Nothing here fails: what cannot be loaded or saved stays as it is shown. */
export class HotelFavUIStore {
  /** Nothing until those of the present member, or of the guest, have loaded. */
  hotelFavData?: Favourites = undefined;
  private loading?: Promise<void> = undefined;
  /** The last load was lost, and there is nothing from an earlier one. */
  hasFailed = false;
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'loading' | 'questions'>(this, {
      rootStore: false,
      loading: false,
      questions: false,
      hotelFavData: observableRef,
    });
    onMemberChange(rootStore, () => this.startAfresh());
    FavoriteManager.onMoved = () => void this.setupHotelFav();
  }

  /** Newest first. */
  get favourites(): readonly HotelFavEntry[] {
    return [...(this.hotelFavData?.values() ?? [])].reverse().filter(({ hotelId }) => hotelId);
  }

  get isNotFound(): boolean {
    return !!this.hotelFavData && this.favourites.length === 0;
  }

  checkFavoriteHotel(hotelId: string): boolean {
    return this.hotelFavData?.has(hotelId) ?? false;
  }

  /** Callers that ask at the same time share one load. */
  setupHotelFav(): Promise<void> {
    if (this.loading) return this.loading;
    this.hasFailed = false;
    const loading = this.show(FavoriteManager.load()).then(() => {
      if (this.loading !== loading) return;
      this.loading = undefined;
      runInAction(() => (this.hasFailed = !this.hotelFavData));
    });
    this.loading = loading;
    return loading;
  }

  /** A heart was pressed: an empty one adds its hotel, a full one takes it out. */
  async setDataHotelFav(entry: HotelFavEntry): Promise<void> {
    const isAdded = !this.checkFavoriteHotel(entry.hotelId);
    if (!this.hotelFavData) await this.setupHotelFav();
    await this.change((favourites) => {
      const changed = new Map(favourites);
      if (isAdded) changed.set(entry.hotelId, entry);
      else changed.delete(entry.hotelId);
      return changed;
    });
  }

  removeAllHotelFav(): Promise<void> {
    return this.change(() => new Map());
  }

  /** Shows the change at once, then saves it. */
  private async change(make: (favourites: Favourites) => Favourites): Promise<void> {
    if (!this.hotelFavData) return;
    this.hotelFavData = make(this.hotelFavData);
    await this.show(FavoriteManager.change(make));
  }

  private async show(coming: Promise<Favourites>): Promise<void> {
    const counts = this.questions.ask();
    const favourites = await coming.catch(() => undefined);
    if (favourites && counts()) runInAction(() => (this.hotelFavData = favourites));
  }

  /** Screens that are open keep showing hearts, which must now be the new member's. */
  private startAfresh(): void {
    const wasWanted = Boolean(this.hotelFavData || this.loading);
    this.questions.drop();
    this.hotelFavData = undefined;
    this.loading = undefined;
    this.hasFailed = false;
    // The signal comes in the middle of the sign-in's own step.
    if (wasWanted) void Promise.resolve().then(() => this.setupHotelFav());
  }
}
