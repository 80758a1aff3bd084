/*
 * Turns an untyped reply of the service into read-only albums and pictures. An Album reads its own
 * values through Fields and builds one WallpaperItem from each entry of its list, so stores and
 * screens work with these fields and not with the raw reply.
 */
import { Fields } from '@/core/network/Fields';

export class WallpaperItem {
  readonly id: string;
  readonly item_ref: string;
  /** The points that it costs: above 0 while it is still to be paid for. */
  readonly redeem_point: number;
  readonly name: string;
  readonly caption: string;
  readonly image: { readonly url: string; readonly name: string; readonly ext: string };

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.item_ref = fields.text('item_ref');
    this.redeem_point = fields.number('redeem_point');
    this.name = fields.text('name');
    this.caption = fields.text('caption');
    // The dotted paths reach into the nested image object of the reply.
    this.image = { url: fields.text('image.url'), name: fields.text('image.name'), ext: fields.text('image.ext') };
  }
}

export class Album {
  readonly id: string;
  readonly tag: string;
  readonly name: string;
  readonly wallpaper: readonly WallpaperItem[];
  /** The label of the question before a download. */
  readonly app_label: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.tag = fields.text('tag');
    this.name = fields.text('name');
    this.wallpaper = fields.list('wallpaper').map((entry) => new WallpaperItem(entry));
    // The reply names a translation key here, so the text has to go through t() before it is
    // shown.
    this.app_label = fields.text('app_label_key');
  }
}
