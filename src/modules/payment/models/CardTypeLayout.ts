import { Fields } from '@/core/network/Fields';
import { ChannelImage } from './ChannelImage';
import { orderOf } from './orderOf';

/** How the numbers of a card type look. Further fields stay as the service sends them. */
interface CardValidation {
  readonly type: string;
  /** A number of this type matches it. */
  readonly pattern: RegExp | string;
  /** Cuts the digits into the groups shown. */
  readonly format: RegExp | string;
  /** How many digits a number may have, and a CVV. */
  readonly length: readonly number[];
  readonly cvcLength: readonly number[];
  readonly [more: string]: unknown;
}

/** "/^4/" as an expression; a text that is not written so stays one. */
function expression(text: string): RegExp | string {
  const pieces = text.split('/');
  const [, body = '', flags] = pieces;
  return pieces.length === 3 ? new RegExp(body, flags) : text;
}

const numbers = (fields: Fields, name: string) => fields.list(name).map(Number).filter(Number.isInteger);

export class CardTypeLayout {
  readonly key: string;
  readonly order: number;
  /** Shown while a card of this type is typed, and otherwise. */
  readonly icon: ChannelImage;
  readonly icon_in_active: ChannelImage;
  readonly validate: CardValidation;

  /** Throws for a record without usable expressions. */
  constructor(attributes: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    this.order = orderOf(fields);
    this.icon = new ChannelImage(fields.value('icon'));
    this.icon_in_active = new ChannelImage(fields.value('icon_in_active'));
    const rule = fields.record('validate');
    const [format, pattern] = [rule.text('format'), rule.text('pattern')];
    if (!format || !pattern) throw new Error(`Card type ${this.key} has no format or pattern`);
    this.validate = {
      ...(fields.value('validate') as object),
      type: this.key,
      format: expression(format),
      pattern: expression(pattern),
      length: numbers(rule, 'length'),
      cvcLength: numbers(rule, 'cvcLength'),
    };
  }
}

/** The card types in their order. One that nothing can be checked with is left out: the others still take payments. */
export const readCardTypes = (records: readonly unknown[]): readonly CardTypeLayout[] =>
  records
    .flatMap((attributes) => {
      try {
        return [new CardTypeLayout(attributes)];
      } catch {
        return [];
      }
    })
    .sort((a, b) => a.order - b.order);
