import { type JsxAST, parse, type XmlAST } from 'react-native-svg';

const PICTURES = 1000;
const DOWNLOADS = 200;

const pictures = new Map<string, JsxAST | null>();
const downloads = new Map<string, string>();
const underWay = new Map<string, Promise<string | undefined>>();

function remember<T>(map: Map<string, T>, limit: number, key: string, value: T): T {
  if (map.size >= limit) map.delete(map.keys().next().value ?? '');
  map.set(key, value);
  return value;
}

// Markup may come from outside. As attributes of a view these would be handlers, or stop the drawing.
const notForViews = /^(on|dangerously|ref$|key$|children$)/i;

function clean(element: XmlAST): XmlAST {
  for (const name of Object.keys(element.props)) if (notForViews.test(name)) delete element.props[name];
  for (const child of element.children) if (typeof child === 'object') clean(child);
  return element;
}

export function readMarkup(markup: string): JsxAST | null {
  try {
    const picture = parse(markup, clean);
    return picture?.tag === 'svg' ? picture : null;
  } catch {
    return null;
  }
}

export type Paint = 'color' | 'fill' | 'stroke';

const withColour = (markup: string, attribute: 'fill' | 'stroke', colour: string) =>
  markup.replace(new RegExp(`${attribute}="[^"]+"`, 'g'), () => `${attribute}="${colour}"`);

/** Writes the colour over every fill, every stroke, or both, "none" included. */
export function recolour(markup: string, paint: Paint, colour: string): string {
  const filled = paint === 'stroke' ? markup : withColour(markup, 'fill', colour);
  return paint === 'fill' ? filled : withColour(filled, 'stroke', colour);
}

/** The picture of a markup in a colour, read once however often it is drawn. */
export function pictureOf(markup: string, paint?: Paint, colour = ''): JsxAST | null {
  const key = paint ? `${paint} ${colour} ${markup}` : markup;
  const known = pictures.get(key);
  if (known !== undefined) return known;
  return remember(pictures, PICTURES, key, readMarkup(paint ? recolour(markup, paint, colour) : markup));
}

/** Ids count for the whole page in a browser: a picture drawn twice would take the gradients of its (hidden) twin. */
export const hasIds = (markup: string) => markup.includes('url(#') || markup.includes('href="#');

export const withOwnIds = (markup: string, own: string) =>
  markup.replace(/(\bid="|url\(#|href="#)([^")]+)/g, (_all, before, id) => `${before}${id}-${own}`);

export const downloadedMarkup = (uri: string) => downloads.get(uri);

async function fetchMarkup(uri: string): Promise<string | undefined> {
  try {
    const reply = await fetch(uri);
    const text = reply.ok ? await reply.text() : '';
    return /<svg[\s>]/.test(text) ? remember(downloads, DOWNLOADS, uri, text) : undefined;
  } catch {
    return undefined;
  } finally {
    underWay.delete(uri);
  }
}

/** No value when the address gives no vector picture. */
export function downloadMarkup(uri: string): Promise<string | undefined> {
  const known = downloads.get(uri);
  if (known) return Promise.resolve(known);
  const running = underWay.get(uri) ?? fetchMarkup(uri);
  underWay.set(uri, running);
  return running;
}
