/*
 * Reads the languages spoken at a hotel into a short and a full list of one entry shape.
 */
import { Fields } from '@/core/network/Fields';
import { readList } from './readList';

/**
 * The names change on the way: the reply's `id` becomes `countryCode` and its `languageName`
 * becomes `countryName`.
 */
const language = (fields: Fields) => ({ countryCode: fields.text('id'), countryName: fields.text('languageName') });
export type LanguageEntry = Readonly<ReturnType<typeof language>>;

export class ModelLanguageSpoken {
  readonly languageSpokesHighlights: readonly LanguageEntry[];
  readonly languageSpokes: readonly LanguageEntry[];
  readonly isVisible: boolean;
  readonly isSeeDetail: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.languageSpokesHighlights = readList(fields, 'languageSpokesHighlights', language);
    this.languageSpokes = readList(fields, 'languageSpokes', language);
    this.isVisible = fields.flag('isVisible', this.languageSpokesHighlights.length > 0);
    // No list length stands in here, unlike for `isVisible`.
    this.isSeeDetail = fields.flag('isSeeDetail');
  }
}
