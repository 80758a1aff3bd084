/*
 * Draws people as SVG: portrait makes a face from colours and a hair style picked on the canvas,
 * and nobody makes a plain silhouette without picks. A portrait is built in layers on a grid of
 * 100, with hair in two parts so that the head can sit between them.
 */
import { type Canvas, mix, n } from './Canvas.ts';

const skins = ['#f6cfae', '#eab890', '#d99d72', '#b97a50', '#8d5836', '#f9dcc4'];
const hairs = ['#2b2230', '#4a3128', '#1d1d2b', '#7a4a2b', '#3a2a3f', '#b98546'];
const grounds = ['#ffd8a8', '#bfe3f5', '#c9efd8', '#f7c9d4', '#d9d0f5', '#ffe9a8'];
/**
 * Also the colour of the cap, in the style that has one.
 */
const clothes = ['#2f77ff', '#ef6a4c', '#1f9d83', '#6b57c8', '#f2a93b', '#37506f'];

/** A friendly face. */
export function portrait(canvas: Canvas): string {
  const { width, height } = canvas;
  const skin = canvas.pick(skins);
  const hair = canvas.pick(hairs);
  const ground = canvas.pick(grounds);
  const cloth = canvas.pick(clothes);
  const style = canvas.pick(['short', 'long', 'bun', 'bob', 'cap', 'curly'] as const);
  // A darker tone of the same skin, for the neck and the line of the nose, so that both stand out
  // from the face.
  const shade = mix(skin, '#a8502f', 0.28);
  // Hair that lies behind the head and must be drawn before it. Short hair and the cap have
  // nothing there. A new style needs an entry here, one in front, and its name in the list of
  // picks.
  const behind = {
    short: '',
    cap: '',
    long: `<path d="M28 46C26 18 74 18 72 46L76 84H24z" fill="${hair}"/>`,
    bun: `<circle cx="50" cy="15" r="9" fill="${hair}"/>`,
    bob: `<path d="M27 48C24 16 76 16 73 48L72 63Q50 70 28 63z" fill="${hair}"/>`,
    curly: [26, 34, 50, 66, 74]
      .map((x, at) => `<circle cx="${x}" cy="${[42, 27, 21, 27, 42][at]}" r="13" fill="${hair}"/>`)
      .join(''),
  }[style];
  // Hair or cap over the forehead, drawn after the face so that it covers the top of it. Curls are
  // four circles here and five larger ones behind.
  const front = {
    short: `<path d="M30 44C27 20 44 17 52 19C66 18 74 28 70 44C67 38 66 35 62 33C52 36 42 34 36 31C33 35 32 39 30 44z" fill="${hair}"/>`,
    cap: `<path d="M29 38C29 14 71 14 71 38Q50 31 29 38z" fill="${cloth}"/><path d="M60 34q16-2 22 5q-12 1-22 0z" fill="${mix(cloth, '#000000', 0.18)}"/><path d="M30 38v7q-2-3-2-7zM70 38v7q2-3 2-7z" fill="${hair}"/>`,
    long: `<path d="M29 48C28 20 46 19 50 23C54 19 72 20 71 48C68 38 60 33 50 26C42 33 33 37 29 48z" fill="${hair}"/>`,
    bun: `<path d="M29 45C28 16 72 16 71 45C66 33 58 30 50 30S34 33 29 45z" fill="${hair}"/>`,
    bob: `<path d="M29 47C28 19 72 19 71 47C69 40 67 37 65 35H35C33 37 31 40 29 47z" fill="${hair}"/>`,
    curly: [33, 43, 55, 66]
      .map((x, at) => `<circle cx="${x}" cy="${[31, 26, 25, 31][at]}" r="8" fill="${hair}"/>`)
      .join(''),
  }[style];
  // Drawn when the random number is below 0.25, and placed last in the group so that the rings lie
  // over the eyes, whose centres are also at x 42 and 58.
  const glasses =
    canvas.random() < 0.25
      ? '<g fill="none" stroke="#37405a" stroke-width="1.6"><circle cx="42" cy="47" r="6"/><circle cx="58" cy="47" r="6"/><path d="M48 46q2-1.6 4 0"/></g>'
      : '';
  // The shorter edge sets the scale. The figure is centred across but stands on the bottom edge,
  // so the shoulders never float: in the passport's frame of 170 by 212 the scale is 1.7 and the
  // 42 left over are all above the head.
  const side = Math.min(width, height);
  return (
    `<rect width="${width}" height="${height}" fill="${canvas.gradient([mix(ground, '#ffffff', 0.35), ground])}"/>` +
    `<g transform="translate(${n((width - side) / 2)} ${n(height - side)}) scale(${side / 100})">${behind}` +
    `<path d="M14 100C15 82 30 77 42 75H58C70 77 85 82 86 100z" fill="${cloth}"/><path d="M42 62h16v14q-8 8-16 0z" fill="${shade}"/>` +
    `<circle cx="29.5" cy="49" r="4" fill="${skin}"/><circle cx="70.5" cy="49" r="4" fill="${skin}"/>` +
    `<path d="M30 43C30 24 70 24 70 43C70 60 62 70 50 70S30 60 30 43z" fill="${skin}"/>${front}` +
    `<circle cx="42" cy="47.5" r="2.1" fill="#2a2536"/><circle cx="58" cy="47.5" r="2.1" fill="#2a2536"/>` +
    `<path d="M38.5 42q3.5-2 6.5-.4M55 41.6q3.5-1.6 6.5.4" fill="none" stroke="${mix(hair, skin, 0.2)}" stroke-width="1.7" stroke-linecap="round"/>` +
    `<path d="M49.4 50q-1.6 3.4 1.2 3.6" fill="none" stroke="${shade}" stroke-width="1.5" stroke-linecap="round"/>` +
    `<path d="M43.5 58.5q6.5 6 13 0" fill="#fff" stroke="${mix('#b3402f', skin, 0.15)}" stroke-width="1.7" stroke-linejoin="round"/>` +
    `<circle cx="37" cy="54.5" r="3" fill="#f07f6c" opacity=".3"/><circle cx="63" cy="54.5" r="3" fill="#f07f6c" opacity=".3"/>${glasses}</g>`
  );
}

/** Head and shoulders, for whoever has no photo. */
export function nobody(canvas: Canvas): string {
  // Nothing here depends on the name, so canvases of one size get the same figure. Width and
  // height are scaled apart, which fills any frame but stretches the head on one that is not
  // square.
  const { width, height } = canvas;
  return (
    `<rect width="${width}" height="${height}" fill="${canvas.gradient(['#eaf4ff', '#d3e8ff'])}"/>` +
    `<g transform="scale(${width / 100} ${height / 100})" fill="#8fc2f7">` +
    '<circle cx="50" cy="40" r="18"/><path d="M14 100C15 76 32 65 50 65S85 76 86 100z"/></g>'
  );
}
