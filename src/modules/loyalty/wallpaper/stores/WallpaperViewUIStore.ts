/*
 * Loads the picture for its screen and saves it to the phone's photos. Loading goes through the
 * root store, which may answer with nothing after a refusal. A press on download first puts the
 * album's question, and only its OK starts the saving, which asks for permission, downloads and
 * then reports.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { t } from '@/core/locale/Translations';
import { OneAtATime } from '@/core/state/OneAtATime';
import { Questions } from '@/core/state/Questions';
import { photoAlbum } from '@/platform/photos/photoAlbum';
import { ask } from '../../flow/ask';
import type { WallpaperItem } from '../Album';
import type { WallpaperRootStore } from './WallpaperRootStore';

const PHONE_ALBUM = 'WENDORA';

/**
 * The name keeps Latin letters and digits only, and the extension keeps its dots as well. Slashes
 * go from both, so the result is a bare file name: '../a b' with '.png' gives 'ab.png'.
 */
export const wallpaperFileName = ({ name, ext }: WallpaperItem['image']): string =>
  name.replace(/[^a-z\d]+/gi, '') + ext.replace(/[^.a-z\d]+/gi, '');

export class WallpaperViewUIStore {
  /**
   * Starts as true, so the first render shows the loading sign before the effect has asked for
   * anything.
   */
  loading = true;
  /** None after a load that failed. */
  wallpaper?: WallpaperItem = undefined;
  private readonly questions = new Questions();
  /**
   * Holds back a second saving while one is under way.
   */
  private readonly saving = new OneAtATime();

  constructor(readonly wallpaperRootStore: WallpaperRootStore) {
    makeAutoObservable<this, 'questions' | 'saving'>(this, {
      wallpaperRootStore: false,
      questions: false,
      saving: false,
      wallpaper: observableRef,
    });
  }

  async getWallpaper(tag: string, id: string, item_ref: string, redeem_point: number): Promise<void> {
    const counts = this.questions.ask();
    this.loading = true;
    const wallpaper = await this.wallpaperRootStore.getWallpaper(tag, id, item_ref, redeem_point);
    // After a newer question this answer must change nothing, or an older picture would replace
    // the one asked for last.
    if (!counts()) return;
    runInAction(() => {
      this.wallpaper = wallpaper;
      this.loading = false;
    });
  }

  onPressDownload(): void {
    ask(
      { title: t(this.wallpaperRootStore.album?.app_label ?? '') },
      { 'item.redeem.button.cancel': undefined, 'item.redeem.button.ok': () => this.saveWallpaper() },
    );
  }

  /** Tells of a refused permission and of success only. */
  async saveWallpaper(): Promise<void> {
    // Taken before the first wait, so the address and the file name belong to the same picture
    // even if another one is loaded meanwhile.
    const image = this.wallpaper?.image;
    if (!image) return;
    await this.saving.run(async () => {
      // Permission comes before the download, so a refusal costs no transfer.
      if (!(await photoAlbum.mayUse())) return ask({ title: t('alert.permission.is.not.granted') }, { OK: undefined });
      if (!(await photoAlbum.download(image.url, wallpaperFileName(image), PHONE_ALBUM))) return;
      ask(
        { title: t('item.redeem.download.title.success'), header: t('item.redeem.download.header.success') },
        { OK: undefined },
      );
    });
  }
}
