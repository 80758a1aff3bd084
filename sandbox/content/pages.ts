import { existsSync, readFileSync } from 'node:fs';

const folder = `${import.meta.dirname}/pages`;

export const hasPage = (name: string) => /^[\w-]+$/.test(name) && existsSync(`${folder}/${name}.html`);

/** A text of content/pages/<name>.html: English first, then Thai; the heading is its title. */
export function pageText(name: string, locale: string): { title: string; body: string } {
  const [en = '', th = en] = readFileSync(`${folder}/${name}.html`, 'utf8').split('<!-- th -->');
  const text = locale === 'th' ? th : en;
  const title = /<h1>(.*?)<\/h1>/.exec(text)?.[1] ?? name;
  return { title, body: text.replace(/<h1>.*?<\/h1>/, '').trim() };
}
