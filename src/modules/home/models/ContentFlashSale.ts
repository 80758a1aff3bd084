/*
 * Reads the flash-sale section: priced items that each carry a product type, and a list of banner
 * pictures that belongs to the section itself.
 */
import { Fields } from '@/core/network/Fields';
import { ImageContent, pictureFor } from './ImageContent';
import { PricedItem } from './PricedItem';
import { readEntries } from './readEntries';
import { SectionWithIcon } from './Section';

export class FlashSale extends PricedItem {
  /** One of `ContentProductEnum`; others are not shown. */
  readonly type: string;

  constructor(reply?: unknown) {
    super(reply);
    this.type = new Fields(reply).text('type');
  }
}

export class ContentFlashSale extends SectionWithIcon<FlashSale> {
  readonly imageBanner: readonly ImageContent[];

  constructor(reply?: unknown) {
    super(reply, FlashSale);
    this.imageBanner = readEntries(new Fields(reply), 'attributes.image_banner.data', ImageContent);
  }

  /**
   * Without a picture for the locale the first banner is used; without banners the result is an
   * empty text.
   */
  imageBannerLocale(locale: string): string {
    return pictureFor(locale, this.imageBanner);
  }
}
