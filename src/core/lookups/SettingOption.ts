/*
 * Copies untyped attributes into read-only fields once, through `Fields`, so later changes to the
 * source do not show.
 */
import { Fields } from '../network/Fields';

/** A value that the app settings offer. */
export class SettingOption {
  readonly id: string;
  readonly name: string;
  readonly image: string;
  readonly visible: boolean;
  readonly disable: boolean;
  readonly comingSoon: boolean;

  /**
   * `id` comes from `short_name`. Another `imagePath` serves records that hold their picture
   * elsewhere.
   */
  constructor(attributes?: unknown, imagePath = 'icon.data.attributes.url') {
    const fields = new Fields(attributes);
    this.id = fields.text('short_name');
    this.name = fields.text('name');
    this.image = fields.text(imagePath);
    this.visible = fields.flag('visible');
    this.disable = fields.flag('disable');
    this.comingSoon = fields.flag('coming_soon');
  }
}
