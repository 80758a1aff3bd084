/** One text in English and in Thai. */
export type WordPair = readonly [en: string, th: string];

/** `lang` is a call's header, or a table's locale. */
export const say = ([en, th]: WordPair, lang: unknown): string => (lang === 'th' ? th : en);
