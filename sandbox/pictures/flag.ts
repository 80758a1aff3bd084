/*
 * Reads a flag's SVG file from the country-flag-icons package and fits it to the canvas, or gives
 * a plain grey rectangle when the name is not two word characters or has no file.
 */
import { existsSync, readFileSync } from 'node:fs';
import type { Canvas } from './Canvas.ts';

const folder = `${import.meta.dirname}/../../node_modules/country-flag-icons/3x2`;

/** A country's flag by its code, three to two. */
export function flag(canvas: Canvas): string {
  const { width, height } = canvas;
  const file = `${folder}/${canvas.name.toUpperCase()}.svg`;
  if (!/^\w{2}$/.test(canvas.name) || !existsSync(file))
    return `<rect width="${width}" height="${height}" fill="#dfe5ee"/>`;
  // A string pattern replaces just the first match, so the size lands on the root tag; slice fills
  // the canvas and crops what overhangs.
  return readFileSync(file, 'utf8').replace(
    '<svg ',
    `<svg width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice" `,
  );
}
