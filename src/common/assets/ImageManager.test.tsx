/*
 * Checks the markup of every picture group, old and new, for faults that would show only on a
 * screen. The groups are collected into one record by name, and each becomes a test of its own.
 * `faultOf` parses one picture and names the first thing wrong with it, and the test lists all
 * faulty keys of a group together.
 */
import { expect, test } from 'vitest';
import { ImageManager } from './ImageManager';
import * as pictures from './icons/pictures';

/**
 * The members named here are addresses, functions or the nested `v2`; the rest are the older
 * groups of markup. A new member that is not a group of markup has to be named here too.
 */
const { v2, google, image, choosePhotoFromLibrary, resizeImage, checkType, ...older } = ImageManager;
const groups: Record<string, Record<string, string>> = { ...older, pictures };
// The prefix is needed because `v2` repeats names such as `icon16`, which would otherwise replace
// the older group.
for (const [name, group] of Object.entries(v2)) groups[`v2.${name}`] = group;

const shapes = 'path, circle, ellipse, rect, line, polyline, polygon';
/**
 * Three or six hex digits or the word white count as a colour. "none" does not, so a shape needs a
 * real fill or a real stroke.
 */
const color = /^(#[\dA-F]{3}|#[\dA-F]{6}|white)$/i;

function faultOf(markup: string): string | undefined {
  const svg = new DOMParser().parseFromString(markup, 'image/svg+xml').documentElement;
  // The parser does not throw on broken markup but answers with an error document, whose root has
  // another name.
  if (svg.localName !== 'svg') return 'not well-formed';
  const [width, height] = [svg.getAttribute('width'), svg.getAttribute('height')];
  // A missing attribute is null and becomes 0, and "32px" becomes NaN; both fail the comparison.
  if (!(Number(width) > 0 && Number(height) > 0)) return 'without a size';
  // A picture of 32 by 32 must say "0 0 32 32", so that its drawing units are those of its size.
  if (svg.getAttribute('viewBox') !== `0 0 ${width} ${height}`) return 'its view box is not its size';
  const drawn = [...svg.querySelectorAll(shapes)];
  if (drawn.length === 0) return 'empty';
  // A shape without a colour of its own would be black, and a tint would not reach it.
  const bare = drawn.find((shape) => !['fill', 'stroke'].some((name) => color.test(shape.getAttribute(name) ?? '')));
  // Only the shape's own attributes were looked at, so a colour inherited from a surrounding group
  // does not count. The markup is cut to keep the message readable.
  if (bare) return `without a colour: ${bare.outerHTML.slice(0, 80)}`;
  // These words are what a missing or miscalculated value leaves behind in a template string.
  return /NaN|undefined|Infinity/.test(markup) ? 'a wrong number' : undefined;
}

test.each(Object.entries(groups))('every picture of %s is a drawing with its own size and colours', (_, group) => {
  const faults = Object.entries(group).map(([key, markup]) => [key, faultOf(markup)]);
  // Without this an empty group would pass, as it has no faults to find.
  expect(faults.length).toBeGreaterThan(0);
  expect(faults.filter(([, fault]) => fault)).toEqual([]);
});
