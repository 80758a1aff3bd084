/*
 * Paints a card's background: a slanting gradient, faint rings and a dotted route over them. The
 * canvas name picks the gradient.
 */
import { type Canvas, n } from './Canvas.ts';

const member = ['#1a4fd0', '#2483ec'];
/**
 * A name not listed here gets the member colours.
 */
const metals: Readonly<Record<string, string[] | undefined>> = {
  silver: ['#3f5568', '#7892a8'],
  gold: ['#7a5413', '#c2953c'],
  platinum: ['#061a30', '#27496d'],
};

/** The face of a member's card, by the name of its tier: dark enough for white text. */
export function tierCard(canvas: Canvas): string {
  const { width, height } = canvas;
  const fill = canvas.gradient(metals[canvas.name] ?? member, 'x1="0" y1="1" x2="1" y2="0"');
  // The rings share a centre on the bottom edge; where they overlap, their faint whites add up
  // towards it.
  const rings = [0.35, 0.6, 0.85, 1.1].map(
    (size) => `<circle cx="${n(width * 0.88)}" cy="${height}" r="${n(height * size)}" fill="#fff" opacity="0.06"/>`,
  );
  // Dashes of 1 with round caps look like dots, 15 units apart.
  const route = `M${n(width * 0.4)} ${height}Q${n(width * 0.6)} ${n(height * 0.45)} ${width} ${n(height * 0.42)}`;
  return `<rect width="${width}" height="${height}" fill="${fill}"/>${rings.join('')}<path d="${route}" fill="none" stroke="#fff" stroke-opacity="0.35" stroke-width="4" stroke-linecap="round" stroke-dasharray="1 14"/>`;
}
