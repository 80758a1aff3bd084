import { ContentAPIRequest, WHOLE_TABLE } from './ContentAPIRequest';

/** Base of the content service's calls for a whole table in one language. */
export abstract class TranslatedTableAPIRequest extends ContentAPIRequest {
  constructor(private readonly language: string) {
    super();
  }
  override makeQuery() {
    return { locale: this.language, ...WHOLE_TABLE };
  }
}
