/*
 * Loads fonts by the browser's own `FontFace`, all at once; the promise fails when one of them
 * fails or 30 seconds have passed.
 */
import type { FontSource } from 'expo-font';
import { answer } from '../settle';

/** The address of a font file; a bundled one is a record around it. */
const addressOf = (source: unknown): string =>
  typeof source === 'object' && source !== null && 'uri' in source ? addressOf(source.uri) : String(source);

async function load(name: string, source: FontSource): Promise<void> {
  const weight = typeof source === 'object' && 'weight' in source ? String(source.weight) : undefined;
  // The quotes of `JSON.stringify` keep brackets or spaces in an address from ending the `url()`
  // early.
  const face = new FontFace(name, `url(${JSON.stringify(addressOf(source))})`, { weight });
  document.fonts.add(await face.load());
}

export const loadFonts = (faces: Record<string, FontSource>): Promise<void> =>
  answer(async () => {
    await Promise.all(Object.entries(faces).map(([name, source]) => load(name, source)));
  }, 30_000);
