import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { Gradient } from '@/common/components/Base/GradientColor';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { CacheImageManager } from '@/core/device/CacheImageManager';
import { pictureCache } from '@/platform/storage/pictureCache';
import { HomeManager } from '../managers/HomeManager';
import type { ContentController } from '../models/ContentController';
import { readGradient } from '../models/readGradient';

/** What lies behind the top of the home screen, and which blocks it shows. */
export class WNDHomeUIStore {
  /** An address; wins over the gradient. */
  imageBG = '';
  imageBGGradient?: Gradient = undefined;
  contentController?: ContentController = undefined;
  /** Whether the phone may show messages. */
  allowNotification = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, imageBGGradient: observableRef, contentController: observableRef });
  }

  /** Never fails. The background is chosen at once; the blocks follow. */
  async init(): Promise<void> {
    void this.setupContent();
    const background = ConfigurationManager.get('home.image.bg') ?? '';
    if (background.includes('https://')) {
      void pictureCache.find(background, CacheImageManager.getfolder());
      this.setImageBG(background);
    }
    // The header is white: something has to lie behind it, whatever the configuration says.
    else this.setImageBGGradient(readGradient(background) ?? ColorManager.mainGradient);
  }

  /**
   * Never fails. Each block asks for its section when it is first drawn: taking all of them off the screen and putting
   * them back brings them in the language of the moment.
   */
  async setupContent(): Promise<void> {
    this.contentController = undefined;
    try {
      const [controller] = await HomeManager.init();
      runInAction(() => {
        this.contentController = controller;
      });
      await HomeManager.fetchContent();
    } catch {
      // The header and the product menu do without.
    }
  }

  setImageBG(address: string): void {
    this.imageBG = address;
  }
  setImageBGGradient(gradient: Gradient): void {
    this.imageBGGradient = gradient;
  }
}
