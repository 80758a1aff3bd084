/*
 * Draws an airline's badge, a rounded square in its first colour with a mark in its second, and on
 * request its name to the right. The airline found for the canvas's name supplies the two colours
 * and the key of a mark. The function under that key returns SVG paths on the 100 by 100 field,
 * which are shrunk into the badge, and the badge is then scaled to the picture.
 */
import { type Airline, airlines } from '../flight/airlines.ts';
import { type Canvas, escaped, mix } from './Canvas.ts';

/** Marks on a field of 100 by 100, in the second colour. */
const marks: Record<Airline['mark'], (second: string, first: string) => string> = {
  // The second argument is the badge's own ground colour, so details drawn in it look cut out of
  // the mark. The Record type demands an entry here for each mark an Airline can have.
  wing: (c, d) =>
    `<path d="M16 66C40 64 66 50 86 22C80 56 58 78 30 78Q20 76 16 66z" fill="${c}"/><path d="M24 54C42 50 56 40 68 24C62 46 48 58 30 61z" fill="${c}" opacity=".6"/><path d="M34 70Q58 66 74 46" stroke="${d}" stroke-width="3" fill="none"/>`,
  sun: (c) =>
    `<path d="M22 64a28 28 0 0 1 56 0z" fill="${c}"/><path d="M14 72H86M24 81H76" stroke="${c}" stroke-width="5" stroke-linecap="round"/><path d="M50 26v-9M27 35l-6-7M73 35l6-7M16 54l-8-3M84 54l8-3" stroke="${c}" stroke-width="5" stroke-linecap="round"/>`,
  // turn % 144 is 0 at 0, 144 and 288 but 72 at 72 and 216, so those two petals are paler and
  // overlapping petals stay apart.
  petal: (c, d) =>
    `${[0, 72, 144, 216, 288]
      .map(
        (turn) =>
          `<path transform="rotate(${turn} 50 52)" d="M50 50C36 38 38 20 50 14C62 20 64 38 50 50z" fill="${c}" opacity="${turn % 144 ? 0.82 : 1}"/>`,
      )
      .join('')}<circle cx="50" cy="52" r="7" fill="${d}"/>`,
  crane: (c) =>
    `<path d="M12 40C30 32 42 40 50 54C54 38 70 22 90 20C80 32 74 44 64 58L82 62C66 70 52 74 38 86C42 74 42 66 38 58C32 48 24 42 12 40z" fill="${c}"/>`,
  wave: (c) =>
    `<path d="M12 46C24 28 38 28 50 42S76 56 88 40C84 62 68 66 52 54S22 44 12 60z" fill="${c}"/><path d="M18 70C30 56 42 58 52 68S74 78 84 66C78 84 64 84 52 77S28 70 18 80z" fill="${c}" opacity=".65"/>`,
  peak: (c, d) =>
    `<path d="M10 76L38 30L52 52L62 38L90 76z" fill="${c}"/><path d="M38 30L28 47L36 52L42 45L50 50z" fill="${d}" opacity=".35"/><path d="M66 26L90 16L78 38z" fill="${c}"/>`,
  star: (c) =>
    `<path d="M50 10L58 42L90 50L58 58L50 90L42 58L10 50L42 42z" fill="${c}"/><path d="M74 18l3 9 9 3-9 3-3 9-3-9-9-3 9-3z" fill="${c}" opacity=".7"/>`,
  leaf: (c, d) =>
    `<path d="M20 78C14 42 42 18 82 18C86 58 58 86 26 80z" fill="${c}"/><path d="M20 84C34 60 50 44 70 32M42 58l-2-18M54 47l18 1" stroke="${d}" stroke-width="3.6" stroke-linecap="round" fill="none"/>`,
};

/** An airline's mark by its code; with `text=1` its name stands beside it. */
export function airline(canvas: Canvas): string {
  const { width, height } = canvas;
  const known = airlines.find(({ code }) => code === canvas.name.toUpperCase());
  // A code that matches no airline still gives a picture, with an airline picked from the list.
  const { en, colors, mark } = known ?? canvas.pick(airlines);
  const [first, second] = colors;
  // The mark shrinks to 72 units, which leaves a border of 14 on each side of the badge.
  const drawing = `<g transform="translate(14 14) scale(.72)">${marks[mark](second, first)}</g>`;
  const fill = canvas.gradient([mix(first, '#ffffff', 0.12), mix(first, '#000000', 0.1)]);
  const size = Math.min(width, height);
  const badge = `<rect width="100" height="100" rx="26" fill="${fill}"/>${drawing}`;
  // Without text the badge is centred: on 160 by 100 it moves 30 to the right at scale 1. Any
  // non-empty text, not just 1, puts it at the left edge with the name after it.
  if (!canvas.texts.text)
    return `<g transform="translate(${(width - size) / 2} ${(height - size) / 2}) scale(${size / 100})">${badge}</g>`;
  return (
    `<g transform="scale(${size / 100})">${badge}</g>` +
    `<text x="${size * 1.18}" y="${size * 0.64}" font-family="system-ui,Roboto,sans-serif" font-weight="700" font-size="${size * 0.4}" fill="${first}">${escaped(en)}</text>`
  );
}
