import { globSync, readFileSync } from 'node:fs';

/** The texts of the app: a file a feature, or a stage of a large one; a line each: key | English | Thai. */
export const readLabels = (): { key: string; en: string; th: string; file: string }[] =>
  globSync(`${import.meta.dirname}/labels/*.txt`)
    .sort()
    .flatMap((file) =>
      readFileSync(file, 'utf8')
        .split('\n')
        .filter((line) => line.trim() && !line.startsWith('#'))
        .map((line) => {
          // A key may end in a blank.
          const [key = '', en = '', th = ''] = line.split(' | ').map((part) => part.replaceAll('\\n', '\n'));
          return { key, en: en.trim(), th: th.trim(), file: file.replace(/.*\//, '') };
        }),
    );

export const labels = (_world: unknown, locale: string) =>
  readLabels().map(({ key, en, th }) => ({ key, value: locale === 'th' ? th : en }));
