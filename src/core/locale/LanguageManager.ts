/*
 * Fetches the app's languages from the content service and keeps them for the screens, as a list
 * in display order and as a map by code. `fetch` sends the request, turns each record into a
 * `Language` and fills both; until it has succeeded once, the list is empty and lookups find
 * nothing.
 */
import { APIManager } from '../network/APIManager';
import { ContentAPIRequest, contentRecords, WHOLE_TABLE } from '../network/ContentAPIRequest';
import { Fields } from '../network/Fields';
import { ServiceURLs } from '../network/ServiceURLs';

class LanguageAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-languages`;
  override makeQuery() {
    // The list keeps the order of the reply, so this sort decides the order on screen.
    return { ...WHOLE_TABLE, populate: 'icon', sort: 'order:ASC' };
  }
}

export class Language {
  /** The code as the service spells it: "TH". */
  readonly id: string;
  readonly name: string;
  readonly image: string;
  readonly visible: boolean;
  readonly disable: boolean;
  readonly comingSoon: boolean;

  /**
   * Fields that the record lacks become empty texts and false flags, so a language is visible only
   * when the service says so.
   */
  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.id = fields.text('language_code');
    this.name = fields.text('display_label');
    this.image = fields.text('icon.data.attributes.url');
    this.visible = fields.flag('visible');
    this.disable = fields.flag('disable');
    this.comingSoon = fields.flag('coming_soon');
  }
}

/** The languages that the app offers, hidden and disabled ones included: screens decide what to show. */
class Languages {
  language: readonly Language[] = [];
  readonly languageMap = new Map<string, Language>();

  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new LanguageAPIRequest());
    // Assigned only after the reply has arrived: a failed call throws above and leaves the earlier
    // list standing.
    this.language = contentRecords(reply).map((record) => new Language(record));
    for (const language of this.language) this.languageMap.set(language.id, language);
    return 'success';
  }

  getLanguageFromCode(code = ''): Language | undefined {
    return this.languageMap.get(code);
  }
}

export const LanguageManager = new Languages();
