/*
 * Keeps what the album screen shows: the album and whether it is loading. The root store does the
 * fetching and handles refusals; here its result is taken over only while the question still
 * counts.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Questions } from '@/core/state/Questions';
import type { Album } from '../Album';
import type { WallpaperRootStore } from './WallpaperRootStore';

export class MianWallpaperUIStore {
  /** None after a load that failed. */
  album?: Album = undefined;
  loading = false;
  private readonly questions = new Questions();

  constructor(readonly wallpaperRootStore: WallpaperRootStore) {
    // The album is replaced as a whole, so only the reference is observed.
    makeAutoObservable<this, 'questions'>(this, { wallpaperRootStore: false, questions: false, album: observableRef });
  }

  async getWallpapers(tag: string): Promise<void> {
    const counts = this.questions.ask();
    this.loading = true;
    const album = await this.wallpaperRootStore.getWallpapers(tag);
    // An answer that no longer counts must not touch the album or end the loading of a newer
    // question.
    if (!counts()) return;
    runInAction(() => {
      this.album = album;
      this.loading = false;
    });
  }
}
