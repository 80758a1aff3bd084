/*
 * Turns one row of the content service into typed, read-only fields by way of `Fields`.
 */
import { Fields } from '../network/Fields';

/** Whether something is offered (`visible`), shown but inert (`disable`), or not there yet (`comingSoon`). */
export class MenuConfig {
  readonly key: string;
  readonly name: string;
  readonly visible: boolean;
  readonly disable: boolean;
  readonly comingSoon: boolean;
  readonly icon: string;
  readonly iconInActive: string;

  /**
   * Without attributes the texts are empty and the flags false; `MenuTable.get` relies on this to
   * hide a missing entry.
   */
  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    this.name = fields.text('name');
    this.visible = fields.flag('visible');
    this.disable = fields.flag('disable');
    this.comingSoon = fields.flag('coming_soon');
    this.icon = fields.text('icon.data.attributes.url');
    this.iconInActive = fields.text('icon_in_active.data.attributes.url');
  }
}
