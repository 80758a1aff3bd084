import type { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '../config/ConfigurationManager';
import { APP_LANG } from '../constants';
import { StorageManager } from '../device/StorageManager';
import { APIManager } from '../network/APIManager';
import { contentRecords } from '../network/ContentAPIRequest';
import { Fields } from '../network/Fields';
import { ServiceURLs } from '../network/ServiceURLs';
import { TranslatedTableAPIRequest } from '../network/TranslatedTableAPIRequest';
import { session } from '../session';
import { Questions } from '../state/Questions';
import { Datetime } from './Datetime';
import { type Language, LanguageManager } from './LanguageManager';
import { loadLocaleCase } from './localeCase';
import { Translations } from './Translations';

class LabelsAPIRequest extends TranslatedTableAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-labels`;
}

/** The language of the app. */
class CurrentLocale {
  availableLanguage: readonly Language[] = [];
  readonly resources: Record<string, { translation: Record<string, string> }> = {};
  readonly defaultLocale = 'en';
  store?: RootStore;
  private readonly questions = new Questions();

  get locale(): string {
    return session.locale;
  }
  set locale(locale: string) {
    session.locale = locale;
  }

  /** Makes the kept language the one that calls name, if it is still offered. */
  async choose(store: RootStore): Promise<void> {
    this.store = store;
    this.availableLanguage = LanguageManager.language;
    const kept = (await StorageManager.default.getData(APP_LANG).catch(() => undefined))?.toLowerCase();
    if (this.availableLanguage.some((language) => language.id.toLowerCase() === kept)) this.locale = kept ?? '';
    await Translations.init({ lang: this.locale });
  }

  async init(store: RootStore): Promise<void> {
    await this.choose(store);
    await this.fetch(this.locale);
  }

  /**
   * Makes `lang` the language of the app, unless another one is chosen while its words load. Its texts are loaded once,
   * and again only by `force`.
   */
  async fetch(lang: string, force = false): Promise<'success'> {
    if (!lang) return Promise.reject('fail');
    const locale = lang.toLowerCase();
    const counts = this.questions.ask();
    const isHeld = !force && Translations.getDataByLanguage(locale);
    await Promise.all([isHeld || this.loadLabels(locale), loadLocaleCase(locale)]);
    if (counts()) this.setLocale(locale);
    return 'success';
  }

  /** New labels draw every screen again: what else is drawn or asked for in the language has to know it before. */
  private setLocale(locale: string): void {
    // A phone without room forgets the choice at its next start, and that is all.
    StorageManager.default.setData([[APP_LANG, locale]]).catch(() => {});
    this.locale = locale;
    Datetime.locale = locale;
    Translations.changeLanguage({ lang: locale });
    if (this.store) this.store.locale = { locale, i18n: Translations };
  }

  private async loadLabels(locale: string): Promise<void> {
    const prefix = ConfigurationManager.get('label.prefix') ?? '';
    const texts: Record<string, string> = {};
    for (const record of contentRecords(await APIManager.fetch(new LabelsAPIRequest(locale)))) {
      const label = new Fields(record);
      texts[label.text('key')] = prefix + label.text('value');
    }
    this.resources[locale] = { translation: texts };
    Translations.addResource({ lng: locale, ns: 'translation', resources: texts });
  }
}

export const LocaleManager = new CurrentLocale();
