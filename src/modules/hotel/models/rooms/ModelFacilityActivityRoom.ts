/*
 * Turns a raw facility group into a heading with its items, each with an icon key made from its
 * own key, and drops repeated keys.
 */
import { Fields } from '@/core/network/Fields';

export class ModelItems {
  readonly key: string;
  readonly keyIcon: string;

  constructor(reply?: unknown) {
    this.key = new Fields(reply).text('key');
    this.keyIcon = `hotel.${this.key}`;
  }
}

/** A group of facilities, each named once. */
export class ModelFacilityActivityRoom {
  readonly type = 'header';
  readonly headerKey: string;
  readonly items: readonly ModelItems[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const items = fields.list('items').map((item) => new ModelItems(item));
    this.headerKey = fields.text('headerKey');
    // An item stays only at the place where its key first occurs: SHA, LIFT, SHA becomes SHA,
    // LIFT.
    this.items = items.filter(({ key }, place) => items.findIndex((item) => item.key === key) === place);
  }
}
