/** One text in English and in Thai. */
export type Words = readonly [en: string, th: string];

/** `lang` is a call's header, or a table's locale. */
export const say = ([en, th]: Words, lang: unknown): string => (lang === 'th' ? th : en);
