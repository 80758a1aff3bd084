/** A text in both languages. */
export interface Words {
  readonly en: string;
  readonly th: string;
}
export type Language = keyof Words;

export const languageOf = (code: unknown): Language => (String(code).toLowerCase() === 'th' ? 'th' : 'en');

/** "Japan | ญี่ปุ่น" */
export function words(both: string): Words {
  const [en = '', th = ''] = both.split(' | ').map((text) => text.trim());
  return { en, th };
}

/** One such text a line. */
export const lines = (text: string): Words[] => text.trim().split('\n').map(words);
