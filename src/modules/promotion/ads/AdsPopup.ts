import { Fields } from '@/core/network/Fields';

/** An advertisement that the content service puts over one screen. */
export class AdsPopup {
  readonly id: string;
  readonly name: string;
  readonly screenName: string;
  readonly deeplink: string;
  readonly image: string;
  /** A Lottie animation, shown in place of the picture. */
  readonly animation: unknown;
  /** Once a run; otherwise once on this phone. */
  readonly isEveryTime: boolean;

  constructor(entry?: unknown) {
    const fields = new Fields(entry);
    this.id = fields.text('id');
    this.name = fields.text('attributes.name');
    this.screenName = fields.text('attributes.screen_name');
    this.deeplink = fields.text('attributes.deeplink');
    this.image = fields.text('attributes.image.data.attributes.url');
    this.animation = fields.value('attributes.animation');
    this.isEveryTime = fields.flag('attributes.is_every_time');
  }
}
