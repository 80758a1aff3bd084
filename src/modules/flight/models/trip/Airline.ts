/*
 * Reads an airline from a reply and settles its fallbacks once, in the constructor. The name is
 * fixed then, so a later change of language does not alter an airline already built.
 */
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';

export class Airline {
  readonly code: string;
  readonly name: string;
  /** The logo that cards and banners show. */
  readonly primaryIconUrl: string | undefined;
  readonly secondaryIconUrl: string | undefined;
  /** "#6d3fb4" */
  readonly colorCode: string;
  /** Code and names in one text, for searching. */
  readonly keyword: string | undefined;
  readonly active: boolean | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const color = fields.text('colorCode');
    this.code = fields.text('code');
    // Takes the first text that is not empty: the session's language, then English, then a plain
    // `name`.
    this.name = fields.text(`name.${session.locale.toLowerCase()}`) || fields.text('name.en') || fields.text('name');
    this.primaryIconUrl = fields.optionalText('primaryIconUrl');
    this.secondaryIconUrl = fields.optionalText('secondaryIconUrl');
    this.colorCode = color ? `#${color}` : ColorManager.main1;
    this.keyword = fields.optionalText('keyword');
    // Undefined means the reply said nothing, which differs from an explicit false.
    this.active = fields.has('active') ? fields.flag('active') : undefined;
  }

  get displayValue(): string {
    return '';
  }
  get itemKey(): string {
    return this.code;
  }
}
