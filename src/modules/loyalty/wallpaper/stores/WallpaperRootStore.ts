import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { behindPincode } from '@/core/auth/behindPincode';
import { ACTIVITY_REDEEM_POINTS } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import type { APIResponse } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { ask } from '../../flow/ask';
import { closeIfOnTop } from '../../flow/closeIfOnTop';
import { Wallpaper, type WallpaperParams } from '../../routes';
import { Album, type WallpaperItem } from '../Album';
import {
  CheckItemRedeemedAPIRequest,
  GetWallpaperAPIRequest,
  GetWallpaperListAPIRequest,
  RedeemItemAPIRequest,
} from '../wallpaperRequests';
import { MianWallpaperUIStore } from './MianWallpaperUIStore';
import { WallpaperViewUIStore } from './WallpaperViewUIStore';

type Screen = (typeof Wallpaper)[keyof typeof Wallpaper];

/** Loads albums and their pictures. A picture that the service withholds becomes an offer to pay for it. */
export class WallpaperRootStore {
  selectedWallpaper?: WallpaperItem = undefined;
  album?: Album = undefined;
  /** What was asked for last. */
  tag = '';
  item_ref = '';
  redeem_point = 0;
  readonly MianWallpaperUIStore = new MianWallpaperUIStore(this);
  readonly WallpaperViewUIStore = new WallpaperViewUIStore(this);
  private awaitsPincode = false;
  private readonly questions = new Questions();
  private readonly redeeming = new OneAtATime();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'awaitsPincode' | 'questions' | 'redeeming'>(this, {
      awaitsPincode: false,
      rootStore: false,
      questions: false,
      redeeming: false,
      album: observableRef,
      selectedWallpaper: observableRef,
    });
    onMemberChange(rootStore, () => this.clear());
  }

  async getWallpapers(tag: string): Promise<Album | undefined> {
    this.tag = tag;
    const album = await this.read(Wallpaper.MianWallpaper, new GetWallpaperListAPIRequest(tag));
    runInAction(() => {
      if (album) this.album = album;
    });
    return album;
  }

  async getWallpaper(tag: string, id: string, item_ref: string, redeem_point: number) {
    if (this.rootStore.AuthStore.isAuthenticated) {
      this.tag = tag;
      this.item_ref = item_ref;
      this.redeem_point = redeem_point;
    }
    return (await this.read(Wallpaper.WallpaperView, new GetWallpaperAPIRequest(tag, id)))?.wallpaper[0];
  }

  /** No answer for a screen that has closed counts any more. */
  leave(screen: Screen): void {
    this.questions.drop(screen);
    this.awaitsPincode = false;
  }

  /** Gives the parameters of its screen. */
  select(wallpaper: WallpaperItem): WallpaperParams {
    this.selectedWallpaper = wallpaper;
    const { id, item_ref, redeem_point } = wallpaper;
    return { id, item_ref, redeem_point, tag: this.album?.tag, name: this.album?.name };
  }

  /** Shows a picture anew, with nothing but its album and home below it. */
  reopen(wallpaper: WallpaperItem): void {
    const routes = [
      { name: Wallpaper.MianWallpaper, params: { tag: this.album?.tag, skip: true } },
      { name: Wallpaper.WallpaperView, params: this.select(wallpaper) },
    ];
    DeeplinkManager.navigation.reset(1, [
      { name: MainStack.Home },
      { name: MainStack.WallpaperStack, state: { index: 1, routes } },
    ]);
  }

  goSignInScreen(): void {
    const { tag } = this;
    const load = () => this.MianWallpaperUIStore.getWallpapers(tag);
    const { navigation } = DeeplinkManager;
    DeeplinkManager.navigateAfterSignIn(navigation, MainStack.WallpaperStack, Wallpaper.MianWallpaper, { tag }, load);
  }

  /** The points that the picture takes; nothing when the service does not tell. */
  async checkItemIsRedeemed(): Promise<number | undefined> {
    const request = new CheckItemRedeemedAPIRequest(this.item_ref, this.redeem_point);
    const reply = await APIManager.fetch(request).catch(() => undefined);
    return new Fields(reply?.data).optionalNumber('data');
  }

  /** Pays for the picture, after the pincode where the member asks for it. */
  redeenNow(points: number): Promise<void> {
    const { item_ref, selectedWallpaper } = this;
    this.awaitsPincode = true;
    const pay = async () => {
      this.awaitsPincode = false;
      const counts = this.questions.ask('redeem');
      const reply = await APIManager.fetch(new RedeemItemAPIRequest(item_ref, points)).catch(() => undefined);
      if (!counts()) return;
      this.rootStore.KudoraRootStore.renewHoldings(); // the answer may be all that was lost
      if (!reply) return closeIfOnTop(Wallpaper.WallpaperView);
      if (!reply.success) return;
      this.markOwned(item_ref);
      ask(
        { title: t('item.redeem.you.redeem.successfully') },
        { 'item.redeem.button.ok': () => selectedWallpaper && this.reopen(selectedWallpaper) },
      );
    };
    return behindPincode(ACTIVITY_REDEEM_POINTS, () => this.redeeming.run(pay));
  }

  /** The picture's screen is in front again. After a pincode check that was left it has nothing to wait for. */
  closeIfUnpaid(): void {
    if (this.awaitsPincode) closeIfOnTop(Wallpaper.WallpaperView);
    this.awaitsPincode = false;
  }

  private async read(screen: Screen, request: APIRequest): Promise<Album | undefined> {
    if (!this.rootStore.AuthStore.isAuthenticated) return void this.goSignInScreen();
    const counts = this.questions.ask(screen);
    const reply = await APIManager.fetch(request).catch((refusal: APIResponse) => refusal);
    if (!counts()) return undefined;
    const fields = new Fields(reply.data);
    if (reply.success && fields.has('wallpaper')) return new Album(reply.data);
    await this.handleErrors(fields.text('error.details'), screen, counts);
    return undefined;
  }

  private async handleErrors(details: string, screen: Screen, counts: () => boolean): Promise<void> {
    const close = () => closeIfOnTop(screen);
    if (details.includes('not redeemed')) {
      const points = await this.checkItemIsRedeemed();
      if (!counts()) return;
      if (points === undefined) return close();
      ask(
        { title: t('item.redeem.points.title', { points }) },
        { 'item.redeem.button.cancel': close, 'item.redeem.button.redeem': () => points > 0 && this.redeenNow(points) },
      );
    } else if (details.includes('unauthorized') && !details.includes('not found')) this.goSignInScreen();
    else close();
  }

  /** The album is not loaded again, and must not go on asking for the price. */
  private markOwned(item_ref: string): void {
    if (!this.album) return;
    const wallpaper = this.album.wallpaper.map((item) =>
      item.item_ref === item_ref ? { ...item, redeem_point: 0 } : item,
    );
    this.album = { ...this.album, wallpaper };
    this.MianWallpaperUIStore.album = this.album;
  }

  /** What loads goes on: its refusal may have told that the sign-in has ended, and leads to a new one. */
  private clear(): void {
    this.questions.drop('redeem');
    this.album = undefined;
    this.selectedWallpaper = undefined;
    this.MianWallpaperUIStore.album = undefined;
    this.WallpaperViewUIStore.wallpaper = undefined;
  }
}
