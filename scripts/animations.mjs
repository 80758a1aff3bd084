/**
 * Writes the loading animations, src/common/assets/animations/: `npm run animations`. Commit what it writes.
 * Their pieces are the logo's drawings in scripts/icons/, made into bitmaps by a browser.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { findChromium } from './chromium.mjs';

const root = `${import.meta.dirname}/../`;
/**
 * The outer svg tags are cut off, because picture puts the drawings inside an svg of its own.
 */
const drawing = (name) => readFileSync(`${root}scripts/icons/${name}.svg`, 'utf8').replace(/<\/?svg[^>]*>/g, '');

/**
 * Device pixels per CSS pixel: the wave of 106 by 35 becomes a bitmap of 212 by 70, while its
 * asset still states 106 by 35.
 */
const SHARP = 2;
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ deviceScaleFactor: SHARP });
/**
 * Renders the markup on a transparent ground and returns it as a Lottie image asset, with the PNG
 * embedded as a data URL. The calls share one page, so one must be awaited before the next, or
 * they would change each other's size and content.
 */
async function picture(id, width, height, markup) {
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<body style="margin:0"><svg style="display:block" width="${width}" height="${height}" fill="none">${markup}</svg>`,
  );
  const png = await page.screenshot({ omitBackground: true });
  return { id, w: width, h: height, u: '', p: `data:image/png;base64,${png.toString('base64')}`, e: 1 };
}

const mark = `${drawing('mark')}${drawing('mark-dot')}`;
/** The mark stands on the lower edge. */
const markPicture = (height) =>
  picture('mark', 132, height, `<g transform="translate(-11 ${height - 115})scale(2.4)">${mark}</g>`);
const others = [
  await picture(
    'wave',
    106,
    35,
    '<path d="M6 17.5c8-10 15.7-10 23.5 0s15.7 10 23.5 0 15.7-10 23.5 0 15.5 10 23.5 0" stroke="#8FCBFF" stroke-width="7" stroke-linecap="round"/>',
  ),
  await picture('dot', 12, 12, '<circle cx="6" cy="6" r="5" fill="#FFB02E"/>'),
  await picture('word', 321, 47, `<g transform="translate(40.7 -8.5)scale(2)">${drawing('wordmark')}</g>`),
];
/**
 * Both are the same drawing. It is shifted by height - 115, that is -18 here and -1 for the higher
 * one, so it keeps its distance to the lower edge and the 17 extra pixels lie at the top.
 */
const markAlone = await markPicture(97);
const markHigh = await markPicture(114);
// The last picture has been taken by now; what follows only computes and writes.
await browser.close();

/**
 * The easing of the mask keyframes, with its handles in arrays. Positions use the same curve with
 * plain numbers, below.
 */
const ease = { i: { x: [0.833], y: [0.833] }, o: { x: [0.167], y: [0.167] } };
const easePoint = { i: { x: 0.833, y: 0.833 }, o: { x: 0.167, y: 0.167 } };
/**
 * A Lottie property that does not change over time; a: 1 marks those with keyframes.
 */
const still = (value) => ({ a: 0, k: value });

/**
 * Takes [frame, x, y] entries. The last one has no easing, since no movement starts from it. The
 * zero tangents make the path between two points straight.
 */
const moving = (frames) => ({
  a: 1,
  k: frames.map(([t, x, y], index) =>
    index < frames.length - 1 ? { ...easePoint, t, s: [x, y, 0], to: [0, 0, 0], ti: [0, 0, 0] } : { t, s: [x, y, 0] },
  ),
});

/**
 * Zero tangents at the four corners give the box straight sides.
 */
const corners = [0, 1, 2, 3].map(() => [0, 0]);
const box = (left, top, right, bottom) => [
  {
    i: corners,
    o: corners,
    v: [
      [left, top],
      [right, top],
      [right, bottom],
      [left, bottom],
    ],
    c: true,
  },
];
/** Takes away what lies in the box. No mask is inverted: the browser's player would not heed it. */
const wipe = (frames) => ({
  hasMask: true,
  masksProperties: [
    {
      inv: false,
      mode: 's',
      pt: {
        a: 1,
        k: frames.map(([t, ...sides], index) => ({ ...(index < frames.length - 1 && ease), t, s: box(...sides) })),
      },
      o: still(100),
      x: still(0),
      nm: 'Mask 1',
    },
  ],
});
const slider = {
  ef: [
    {
      ty: 5,
      nm: 'Slider Control',
      np: 3,
      mn: 'ADBE Slider Control',
      ix: 1,
      en: 1,
      ef: [{ ty: 0, nm: 'Slider', mn: 'ADBE Slider Control-0001', ix: 1, v: still(0) }],
    },
  ],
};

/**
 * In percent: the name, 321 wide, takes up 192.6 of the 390 units of the canvas.
 */
const SCALE = 60;
/**
 * Lays out one image. The position is either a fixed [x, y] or a list of [frame, x, y], told apart
 * by whether its first element is an array. The anchor is the middle of the picture, so the
 * position says where that middle goes. The three numbers are the first frame, the end frame and
 * the start time.
 */
const layer = (ind, { id, w, h }, [ip, op, st], position, extra) => ({
  ddd: 0,
  ind,
  ty: 2,
  nm: id,
  refId: id,
  sr: 1,
  ks: {
    o: still(100),
    r: still(0),
    p: Array.isArray(position[0]) ? moving(position) : still([...position, 0]),
    a: still([w / 2, h / 2, 0]),
    s: still([SCALE, SCALE, 100]),
  },
  ao: 0,
  ...extra,
  ip,
  op,
  st,
  bm: 0,
});

/**
 * Half the width of the canvas, which is 390.
 */
const CENTRE = 195;
/** A boat on a wave above the name: the wave runs out, comes back, and the dot of the name goes with it. */
function animation(nm, picture, bounce) {
  const [wave, dot, word] = others;
  // Half the scaled height above 184, as the layer hangs by its middle: 184 - 29.1 = 154.9 for the
  // mark of 97, and 149.8 for that of 114. The lower edge rests on 184 either way.
  const ground = 184 - (picture.h * SCALE) / 200;
  // An upper point lies 12 units higher, as y grows downwards.
  const frames = bounce.map(([t, up]) => [t, CENTRE, ground - (up ? 12 : 0)]);
  // The wave has two layers. In layer 3 the wiping box grows from the left over frames 0 to 30
  // until the wave is gone; in layer 2 it shrinks to the right over 45 to 75 and the wave returns.
  // The boxes reach past the wave's 106 by 35, so no edge is left over. The dot is hidden from
  // frame 30 to 70. At frame 90 the wave and dot look as they did at 0, which lets the loop close
  // without a jump.
  return {
    v: '5.9.6',
    fr: 29.97,
    ip: 0,
    op: 90,
    w: 390,
    h: 390,
    nm,
    ddd: 0,
    assets: [picture, ...others],
    layers: [
      layer(1, picture, [0, 90, 0], frames),
      layer(2, wave, [45, 136, 74], [CENTRE, 204], {
        ...wipe([
          [45, -5, -5, 111, 40],
          [60, 53, -5, 111, 40],
          [75, 111, -5, 111, 40],
        ]),
        ...slider,
      }),
      layer(3, wave, [-30, 61, -31], [CENTRE, 204], {
        ...wipe([
          [0, -5, -5, -5, 40],
          [15, -5, -5, 53, 40],
          [30, -5, -5, 111, 40],
        ]),
        ...slider,
      }),
      layer(
        4,
        dot,
        [0, 92, 0],
        [147.9, 240.3],
        wipe([
          [0, -2, 14, 14, 14],
          [25, -2, 14, 14, 14],
          [30, -2, -2, 14, 14],
          [35, -2, -2, 14, 14],
          [70, -2, -2, 14, 14],
          [75, -2, 14, 14, 14],
        ]),
      ),
      layer(5, word, [0, 92, 0], [CENTRE, 246]),
    ],
    markers: [{ tm: 33, cm: '', dr: 0 }],
  };
}

/**
 * A circle drawn as a stroke, 84 + 12 = 96 units across. sweep is the percentage of the circle
 * that stays visible: 28 leaves about 101 degrees, and without it the ring is whole.
 */
const arc = (color, sweep) => ({
  ty: 'gr',
  it: [
    { ty: 'el', d: 1, p: still([0, 0]), s: still([84, 84]) },
    { ty: 'st', c: still(color), o: still(100), w: still(12), lc: 2, lj: 2 },
    ...(sweep ? [{ ty: 'tm', s: still(0), e: still(sweep), o: still(0), m: 1 }] : []),
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});
/**
 * One turn in 30 frames, which is a second at 30 frames a second. The handles make the speed even,
 * and 360 degrees meets 0 again when the loop restarts.
 */
const turning = {
  a: 1,
  k: [
    { i: { x: [1], y: [1] }, o: { x: [0], y: [0] }, t: 0, s: [0] },
    { t: 30, s: [360] },
  ],
};
/**
 * Sits in the middle of the 120 by 120 canvas. r is a whole rotation property, either still or
 * with keyframes.
 */
const ring = (ind, r, shape) => ({
  ddd: 0,
  ind,
  ty: 4,
  nm: `ring ${ind}`,
  sr: 1,
  ks: { o: still(100), r, p: still([60, 60, 0]), a: still([0, 0, 0]), s: still([100, 100, 100]) },
  ao: 0,
  shapes: [shape],
  ip: 0,
  op: 30,
  st: 0,
  bm: 0,
});
/**
 * The first layer is drawn on top, so the turning blue arc runs over the grey ring that stands
 * still. Colours are given as parts of 1.
 */
const busy = {
  v: '5.9.6',
  fr: 30,
  ip: 0,
  op: 30,
  w: 120,
  h: 120,
  nm: 'Busy',
  ddd: 0,
  assets: [],
  layers: [ring(1, turning, arc([0.184, 0.592, 1, 1], 28)), ring(2, still(0), arc([0.863, 0.89, 0.91, 1]))],
};

const folder = `${root}src/common/assets/animations`;
mkdirSync(folder, { recursive: true });
/**
 * The odd entries are up: the mark is high at frames 15, 45 and 75, and low at 0 and 90, where the
 * loop joins.
 */
const bobbing = [0, 15, 30, 45, 60, 75, 90].map((t, index) => [t, index % 2 === 1]);
// Its frames lie after the end: the mark stands still at the upper point.
const standing = [100, 110, 120, 130, 140, 150].map((t, index) => [t, index % 2 === 0]);
// The keys become the file names, so renaming one also changes which file the app has to load.
for (const [name, document] of Object.entries({
  LoadingAnimation: animation('Loading', markAlone, bobbing),
  LoadingDefaultAnimation: animation('Loading default', markHigh, standing),
  LoadingFallbackAnimation: busy,
}))
  writeFileSync(`${folder}/${name}.json`, `${JSON.stringify(document)}\n`);
// Runs after the writing, since it formats the files in place. If the check fails, execFileSync
// throws and the script ends with an error, though the files are already there.
execFileSync(`${root}node_modules/.bin/biome`, ['check', '--write', folder], { stdio: 'inherit' });
