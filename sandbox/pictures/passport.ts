/*
 * Lays out a passport page as layers of SVG: background and rings, a pale strip for the machine
 * lines, the portrait, then the printed text. Small helpers place the text, and all of it passes
 * through write, which escapes the words. The portrait is inset under the first name, so the face
 * goes with that and not with the number.
 */
import { type Canvas, escaped } from './Canvas.ts';
import { portrait } from './portrait.ts';

/** The open page of a specimen passport. Its name is the number; `first` and `last` are the holder's names. */
export function passport(canvas: Canvas): string {
  const { width, height, name, texts } = canvas;
  const { first = '', last = '' } = texts;
  // The look is put in as raw attributes and must come from code; only the words are escaped.
  const write = (x: number, y: number, size: number, words: string, look = 'fill="#1d2c4d" font-weight="700"') =>
    `<text x="${x}" y="${y}" font-size="${size}" ${look}>${escaped(words)}</text>`;
  const entry = (y: number, caption: string, value: string) =>
    write(236, y, 15, caption, 'fill="#66779a"') + write(236, y + 28, 25, value);
  // Filled up with "<" or cut to 44 characters before write escapes them, so a number of 9
  // characters gets 35 fillers. The text length then spreads the line between margins of 36.
  const machineLine = (y: number, words: string) =>
    write(
      36,
      y,
      23,
      words.padEnd(44, '<').slice(0, 44),
      `fill="#1d2c4d" font-family="monospace" textLength="${width - 72}"`,
    );
  const rings = [60, 95, 130, 165].map(
    (r) =>
      `<circle cx="${width - 110}" cy="170" r="${r}" fill="none" stroke="#2f77ff" opacity=".1" stroke-width="14"/>`,
  );
  return (
    `<rect width="${width}" height="${height}" fill="${canvas.gradient(['#eef5ff', '#fdf3e7'])}"/>${rings.join('')}` +
    `<rect y="312" width="${width}" height="${height - 312}" fill="#fff" opacity=".85"/>` +
    canvas.inset(portrait, first, 36, 78, 170, 212) +
    `<g font-family="sans-serif">${write(36, 52, 26, 'PASSPORT', 'fill="#1a34a3" font-weight="700" letter-spacing="4"')}` +
    write(width - 36, 52, 18, 'SPECIMEN', 'fill="#c8553d" text-anchor="end" letter-spacing="3"') +
    `${entry(100, 'Surname', last)}${entry(172, 'Given names', first)}${entry(244, 'Passport no.', name)}</g>` +
    machineLine(348, `P<THA${last}<<${first}`) +
    machineLine(380, name)
  );
}
