import { t } from '@/core/locale/Translations';
import { Fields } from '@/core/network/Fields';

export type LabelReference = { readonly key: string; readonly values: Readonly<Record<string, string>> };

/** Where the items of a group get their labels and icons from. */
export type ItemNaming = {
  readonly prefixKey: string;
  /** The field that ends an item's label key, and those that fill the label. */
  readonly keyField: string;
  readonly valueFields: readonly string[];
  readonly collectType: string;
};

export const labelValues = (fields: Fields, names: readonly string[]): LabelReference['values'] =>
  Object.fromEntries(names.map((name) => [name, fields.text(name)]));

/** A bed layout or an extra. One that is a list is a combined choice. */
export class ItemExtraItems {
  readonly currency = 'THB';
  readonly unitPrice: number;
  readonly totalUnit: number;
  readonly totalPrice: number;
  readonly translateKey: readonly LabelReference[];
  /** Icons to try in their order: of the whole choice, of its first part, of its group. */
  readonly iconKey: string;
  readonly iconKeyDisabled: string;
  readonly iconKey2: string;
  readonly iconKeyDisabled2: string;
  readonly iconKey3: string;
  readonly iconKeyDisabled3: string;

  constructor(
    readonly data: unknown,
    { prefixKey, keyField, valueFields, collectType }: ItemNaming,
  ) {
    const fields = new Fields(data);
    this.unitPrice = fields.number('unitPrice');
    this.totalUnit = fields.number('totalUnit');
    this.totalPrice = fields.number('totalPrice');
    this.translateKey = (Array.isArray(data) ? data : [data]).map((element) => {
      const part = new Fields(element);
      return { key: `${prefixKey}.${part.text(keyField)}`.toLowerCase(), values: labelValues(part, valueFields) };
    });
    const keys = this.translateKey.map(({ key }) => key);
    this.iconKey = keys.map((key) => `${key}.icon`).join('.');
    this.iconKeyDisabled = keys.map((key) => `${key}.icon.disable`).join('.');
    this.iconKey2 = `${keys[0] ?? prefixKey}.icon`;
    this.iconKeyDisabled2 = `${this.iconKey2}.disable`;
    this.iconKey3 = `${prefixKey}.icon.${collectType}`.toLowerCase();
    this.iconKeyDisabled3 = `${this.iconKey3}.disable`;
  }

  text(): string {
    return this.translateKey.map(({ key, values }) => t(key, values)).join(t('hotel.room.room.preferen.item.and'));
  }
}
