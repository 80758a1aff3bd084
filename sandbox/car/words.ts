/**
 * Picks Thai for exactly 'th' and English for any other language.
 */
export type Words = readonly [en: string, th: string];

export const say = ([en, th]: Words, lang: unknown): string => (lang === 'th' ? th : en);
