import { createInstance } from 'i18next';

const NAMESPACE = 'translation';

// Keys hold dots and service texts hold colons: neither separates anything here. Views draw texts as they are.
const i18n = createInstance({
  lng: 'en',
  resources: {},
  ns: NAMESPACE,
  defaultNS: NAMESPACE,
  fallbackLng: false,
  returnEmptyString: true, // a text that was emptied on the service shows nothing, not its key
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  initAsync: false,
});
void i18n.init();

/** The texts that take no values: every row of a list asks for the same few, and finding one takes the library long. */
const plainTexts = new Map<string, string>();

let revision = 0;
i18n.on('languageChanged', () => {
  plainTexts.clear();
  revision++;
});

function plainText(key: string): string {
  const text = plainTexts.get(key) ?? i18n.t(key);
  plainTexts.set(key, text);
  return text;
}

/** A variant text is chosen by `context` or `count`; every other value is put in at its {{name}}. */
type TextValues = Record<string, unknown> & { context?: string; count?: number };

/** The texts of the app, by language and key. */
export const Translations = {
  async init({ lang }: { lang: string }): Promise<void> {
    await i18n.changeLanguage(lang);
  },
  addResource({ lng, ns, resources }: { lng: string; ns: string; resources: Record<string, string> }): void {
    i18n.addResourceBundle(lng, ns, resources, false, true, { skipCopy: true });
    plainTexts.clear();
  },
  changeLanguage({ lang }: { lang: string }): void {
    void i18n.changeLanguage(lang);
  },
  getDataByLanguage(lng: string): Record<string, string> | undefined {
    return i18n.getResourceBundle(lng, NAMESPACE);
  },
  exists: (key: string): boolean => i18n.exists(key),
  /** The text of `key`, else the default given in place of values, else the key itself. */
  t: (key: string, values?: TextValues | string): string => {
    if (values === undefined) return plainText(key);
    return typeof values === 'string' ? i18n.t(key, values) : i18n.t(key, { ...values });
  },
  /** Changes with every change of language or texts. */
  revision: () => revision,
  /** Calls back after a change of language or texts; gives the way to stop. */
  onChange(changed: () => void): () => void {
    i18n.on('languageChanged', changed);
    return () => i18n.off('languageChanged', changed);
  },
};

export const t = Translations.t;
