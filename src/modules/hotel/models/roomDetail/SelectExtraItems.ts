import { Fields } from '@/core/network/Fields';
import { ItemExtraItems, type ItemNaming, type LabelReference } from './ItemExtraItems';

export type GroupSettings = ItemNaming & {
  /** Only an "addon" shows the prices of its items. */
  readonly headerType: 'roomPreferences' | 'addon';
  readonly typeSelected: 'single' | 'multiple';
  /** The entry's list of items. */
  readonly itemsField: string;
  readonly translateKey: LabelReference;
};

type Selection = { typeSelected: 'single'; index: number } | { typeSelected: 'multiple'; index: Map<number, boolean> };

/** Items to choose from for one room, and what is chosen. */
export class SelectExtraItems {
  readonly headerType: GroupSettings['headerType'];
  readonly type: Selection;
  readonly collectType: string;
  readonly translateKey: LabelReference;
  readonly listItem: readonly ItemExtraItems[];

  /** `start` is the chosen place of a single choice; -1 for none. */
  constructor(
    private readonly entry: unknown,
    private readonly settings: GroupSettings,
    private readonly start = 0,
  ) {
    const { typeSelected } = settings;
    this.headerType = settings.headerType;
    this.type = typeSelected === 'single' ? { typeSelected, index: start } : { typeSelected, index: new Map() };
    this.collectType = settings.collectType;
    this.translateKey = settings.translateKey;
    this.listItem = new Fields(entry).list(settings.itemsField).map((item) => new ItemExtraItems(item, settings));
  }

  setInDex(position: number): Selection['index'] {
    if (this.type.typeSelected === 'single') this.type.index = position;
    else this.type.index.set(position, !this.getActiveIndex(position));
    return this.type.index;
  }

  getActiveIndex(position: number): boolean {
    const { type } = this;
    return type.typeSelected === 'single' ? type.index === position : (type.index.get(position) ?? false);
  }

  /** The same group as it was at the start. */
  clone(): SelectExtraItems {
    return new SelectExtraItems(this.entry, this.settings, this.start);
  }
}
