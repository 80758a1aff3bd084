/*
 * Builds the parts of a landscape as strings of SVG: sky, clouds, water, plants, birds and a boat.
 * Callers join the strings, and what comes later in the joined text is painted over what came
 * before, so the far parts go first. The canvas supplies the random numbers and keeps shared
 * definitions such as gradients and clip paths, which the shapes name by id or fill. The light
 * supplies the colours, so that parts drawn with the same light match. Sizes are mostly shares of
 * one length, so a shape keeps its proportions when that length changes.
 */
import { type Canvas, curve, line, mix, n, type Point } from './Canvas.ts';
import type { Light } from './light.ts';

/** Where the sun stands: the water shows its path below it. */
export const sunSide = (canvas: Canvas) => canvas.width * canvas.pick([0.26, 0.34, 0.64, 0.72]);

/** Soft heights between -1 and 1 along a row. */
export function waves(canvas: Canvas): (x: number) => number {
  // The count must stay a power of two, and the mask 63 below must stay one less than it.
  const heights = Array.from({ length: 64 }, () => canvas.random(-1, 1));
  return (x) => {
    // Rounding down, not towards zero, keeps the part between 0 and 1 left of zero too: -0.25
    // gives -1 and 0.75.
    const at = Math.floor(x);
    const part = x - at;
    // The mask wraps the index, so 63.5 blends the last height with the first and the row repeats
    // every 64 steps without a jump. It also turns -1 into 63.
    const [a = 0, b = 0] = [heights[at & 63], heights[(at + 1) & 63]];
    // The weight is flat at both ends, so neighbouring pieces meet without a kink. From 0 to 1, a
    // quarter of the way gives 0.0625 * 2.5, about 0.16.
    return a + (b - a) * part * part * (3 - 2 * part);
  };
}

/** Sky with sun or moon, stars and clouds, down to the horizon. */
export function sky(
  canvas: Canvas,
  light: Light,
  horizon: number,
  options: { sunX?: number; clouds?: number } = {},
): string {
  const { width } = canvas;
  // Pass the same sunX here and to water, or the path of light will not lie below the sun.
  const sunX = options.sunX ?? width * canvas.pick([0.24, 0.32, 0.68, 0.76]);
  // With the horizon at 200, a light height of 0 puts the centre at 194 and a height of 1 puts it
  // at 30.
  const sunY = horizon * (1 - light.height * 0.82) - 6;
  const radius = light.stars ? 17 : 24;
  // There are places for four colours only; a fifth would get no valid percentage.
  const stops = light.sky.map((color, at) => `${color} ${[0, 42, 78, 100][at]}%`);
  // The two extra units run under whatever starts at the horizon, so no gap shows at the seam.
  let drawing = `<rect width="${width}" height="${n(horizon + 2)}" fill="${canvas.gradient(stops)}"/>`;
  if (light.stars)
    for (let star = 0; star < width / 12; star++) {
      // The power crowds the stars towards the top: a draw of 0.5 lands at about 0.23 of the
      // horizon, and a draw below 1 stays above 0.7 of it.
      const y = horizon * canvas.random() ** 1.6 * 0.7;
      drawing += `<circle cx="${n(canvas.random(0, width))}" cy="${n(y)}" r="${n(canvas.random(0.5, 1.5))}" fill="#fff" opacity="${n(canvas.random(0.3, 0.9))}"/>`;
    }
  // The glow is seven times as wide as the disc and has to come before it, or it would veil the
  // disc.
  drawing += `<circle cx="${n(sunX)}" cy="${n(sunY)}" r="${radius * 7}" fill="${canvas.glow([`${light.glow} 0% 0.85`, `${light.glow} 30% 0.35`, `${light.glow} 100% 0`])}"/>`;
  drawing += `<circle cx="${n(sunX)}" cy="${n(sunY)}" r="${radius}" fill="${light.sun}"/>`;
  const clouds = options.clouds ?? Math.round(width / 190);
  for (let at = 0; at < clouds; at++) {
    // Each cloud keeps to its own slot, so they cannot all gather in one place. With 4 clouds on a
    // width of 800, the second lies between 220 and 380.
    const x = ((at + canvas.random(0.1, 0.9)) / clouds) * width;
    drawing += cloud(canvas, light.cloud, x, horizon * canvas.random(0.12, 0.62), canvas.random(0.6, 1.25));
  }
  return drawing;
}

/** A flat-bottomed cloud of round heaps. */
export function cloud(canvas: Canvas, color: string, x: number, y: number, size: number, opacity = 0.7): string {
  const long = canvas.random(46, 62) * size;
  // Each pair is a sideways shift and a radius, both as shares of the cloud's length.
  const heaps = [
    [-0.42, 0.2],
    [canvas.random(-0.16, -0.04), canvas.random(0.34, 0.42)],
    [canvas.random(0.24, 0.34), canvas.random(0.24, 0.32)],
    [0.56, 0.14],
  ] as const;
  const rounds = heaps.map(
    ([dx, r]) => `<circle cx="${n(x + dx * long)}" cy="${n(y - r * long * 0.45)}" r="${n(r * long)}"/>`,
  );
  const thick = long * 0.3;
  const foot = `<rect x="${n(x - long * 0.8)}" y="${n(y - thick * 0.4)}" width="${n(long * 1.75)}" height="${n(thick)}" rx="${n(thick / 2)}"/>`;
  // The larger heaps reach below the foot. The clip ends at y + thick * 0.6, exactly the foot's
  // lower edge, and so cuts them flat.
  const low = canvas.define(
    (id) =>
      `<clipPath id="${id}"><rect x="${n(x - long * 2)}" y="${n(y - long)}" width="${n(long * 4)}" height="${n(long + thick * 0.6)}"/></clipPath>`,
  );
  // The opacity belongs to the group: set on each round, it would show every overlap as a denser
  // patch.
  return `<g clip-path="url(#${low})" fill="${color}" opacity="${opacity}">${rounds.join('')}${foot}</g>`;
}

/** A sea of clouds, seen from above. */
export function cloudSea(canvas: Canvas, light: Light, from: number): string {
  const { width, height } = canvas;
  let drawing = '';
  for (let layer = 0; layer < 4; layer++) {
    // Runs from 0 for the farthest layer to 1 for the nearest. From 200 down to 300, the layers
    // start at 200, about 227, about 253 and 280, each one covering the foot of the layer before.
    const near = layer / 3;
    const y = from + (height - from) * near * 0.8;
    const fill = canvas.gradient([
      mix(light.haze, light.cloud, 0.35 + near * 0.6),
      mix(light.haze, light.cloud, 0.05 + near * 0.4),
    ]);
    let path = `M-60 ${height}V${n(y)}`;
    // The step is the random width of the heap just drawn, so x moves on in the body. The row
    // starts and ends at least 60 units outside the picture, which hides its ends.
    for (let x = -60; x < width + 60; ) {
      const wide = canvas.random(30, 74) * (0.6 + near);
      // The horizontal radius is half the distance covered, so each arc is a full half-ellipse
      // bulging upwards.
      path += `a${n(wide / 2)} ${n(wide * canvas.random(0.3, 0.46))} 0 0 1 ${n(wide)} 0`;
      x += wide;
    }
    drawing += `<path d="${path}V${height}z" fill="${fill}"/>`;
  }
  return drawing;
}

/** Water from the horizon down, with the sun's path and bands of light on it. */
export function water(
  canvas: Canvas,
  light: Light,
  horizon: number,
  bottom: number,
  sunX = canvas.width * 0.5,
): string {
  const { width } = canvas;
  const deep = bottom - horizon;
  const fill = canvas.gradient([light.sea[0], `${mix(light.sea[0], light.sea[1], 0.55)} 35%`, light.sea[1]]);
  let drawing = `<rect y="${n(horizon)}" width="${width}" height="${n(deep)}" fill="${fill}"/>`;
  let path = '';
  // The gap grows after each step, so the bands lie at 3, 7, 11.88 and so on below the horizon,
  // which makes the water seem to recede. With less than 3 units of water there are no bands.
  for (let y = horizon + 3, gap = 4; y < bottom; y += gap, gap *= 1.22) {
    const near = (y - horizon) / deep;
    const long = (12 + 46 * near) * canvas.random(0.6, 1.4);
    const drift = canvas.random(-1, 1) * (6 + 26 * near);
    path += `M${n(sunX + drift - long / 2)} ${n(y)}h${n(long)}`;
    // Nearer bands get a short companion on the other side of the sun's line, as the drift is
    // turned round.
    if (near > 0.2) path += `M${n(sunX - drift * 2.2)} ${n(y + gap * 0.4)}h${n(long * 0.35)}`;
  }
  drawing += `<path d="${path}" stroke="${light.sun}" stroke-width="2.2" stroke-linecap="round" opacity="0.62"/>`;
  path = '';
  for (let at = 0; at < width / 26; at++) {
    const near = canvas.random() ** 0.8;
    // Glints grow from 10 to 44 units towards the viewer and keep 6 units from the horizon and 2
    // from the bottom.
    path += `M${n(canvas.random(0, width))} ${n(horizon + 6 + near * (deep - 8))}h${n(10 + 34 * near)}`;
  }
  return `${drawing}<path d="${path}" stroke="#fff" stroke-width="1.6" stroke-linecap="round" opacity="0.2"/>`;
}

/** What stands at the waterline, mirrored in it. */
export function mirrored(canvas: Canvas, drawing: string, horizon: number, opacity = 0.28): string {
  // The drawing is stored once and used twice, so ids inside it are not written out a second time.
  const id = canvas.define((name) => `<g id="${name}">${drawing}</g>`);
  const flat = 0.6;
  // A height y goes to 1.6 * horizon - 0.6 * y. The horizon itself stays put, and a point 50 above
  // it lands 30 below.
  const mirror = `<g transform="translate(0 ${n(horizon * (1 + flat))}) scale(1 -${flat})" opacity="${opacity}"><use href="#${id}"/></g>`;
  // Anything in the drawing that dips below the horizon would be mirrored above it. The clip sits
  // on the outer group, so it is measured in picture units and not in flipped ones.
  const below = canvas.define(
    (name) =>
      `<clipPath id="${name}"><rect y="${n(horizon)}" width="${canvas.width}" height="${canvas.height}"/></clipPath>`,
  );
  return `<g clip-path="url(#${below})">${mirror}</g><use href="#${id}"/>`;
}

/** A palm: a bent trunk and a crown of feathered leaves. */
export function palm(canvas: Canvas, x: number, base: number, tall: number, lean: number, light: Light): string {
  const topX = x + lean * tall;
  const topY = base - tall;
  const thick = tall * 0.032;
  // The trunk's middle has only 15% of the lean, so it leaves the ground almost upright and bends
  // over near the top.
  const bend = x + lean * tall * 0.15;
  const trunk =
    `<path d="M${n(x - thick)} ${n(base)}Q${n(bend)} ${n(base - tall * 0.55)} ${n(topX - thick * 0.4)} ${n(topY)}` +
    `h${n(thick * 0.9)}Q${n(bend + thick * 2.4)} ${n(base - tall * 0.5)} ${n(x + thick * 1.3)} ${n(base)}z" fill="${mix(light.land, light.sand, 0.22)}"/>`;
  // Degrees, with 0 to the right and negative angles upwards, because y grows downwards.
  const angles = [-172, -148, -122, -92, -62, -34, -8, 16, 168];
  const leaves = angles.map((angle, at) => {
    const turn = ((angle + canvas.random(-8, 8)) * Math.PI) / 180;
    const long = tall * canvas.random(0.4, 0.52);
    const color = mix(light.land, light.leaf, at % 3 === 1 ? 0.75 : at % 3 === 2 ? 0.4 : 0.12);
    return `<path d="${frond(topX, topY, turn, long)}" fill="${color}"/>`;
  });
  // The round knot comes last to cover the place where the leaves meet.
  return `${trunk + leaves.join('')}<circle cx="${n(topX)}" cy="${n(topY + 2)}" r="${n(thick * 1.1)}" fill="${light.land}"/>`;
}

/** One palm leaf: it rises, then hangs; its lower edge is cut into leaflets. */
function frond(x: number, y: number, turn: number, long: number): string {
  // The squared term is the leaf's weight: a level leaf 100 long has sunk 15.5 halfway along and
  // 62 at its tip.
  const along = (part: number): Point => [
    x + Math.cos(turn) * long * part,
    y + Math.sin(turn) * long * part * 0.9 + long * 0.62 * part * part,
  ];
  const upper = [0, 0.25, 0.5, 0.75, 1].map((part): Point => {
    const [px, py] = along(part);
    // The sine is zero at both ends, so the upper edge starts at the crown and ends at the tip.
    return [px, py - long * 0.07 * Math.sin(part * Math.PI)];
  });
  const lower: Point[] = [];
  // Counts down because the outline has already reached the tip and must return to the base;
  // counting up would make it cross itself.
  for (let cut = 7; cut > 0; cut--) {
    const part = cut / 7.6;
    const [px, py] = along(part);
    const hang = long * 0.19 * Math.sin(Math.min(1, part * 1.15) * Math.PI * 0.86 + 0.2);
    // Each cut adds a hanging tip and then a notch back on the leaf's middle line, a little nearer
    // the base.
    lower.push([px + Math.cos(turn) * long * 0.04, py + hang], along(part - 0.07));
  }
  return `M${curve(upper)}L${line(lower)}z`;
}

/** A leafy tree or bush: overlapping rounds, lighter towards the top. */
export function tree(canvas: Canvas, x: number, base: number, size: number, light: Light, trunk = true): string {
  const dark = mix(light.land, light.leaf, canvas.random(0.15, 0.4));
  const bright = mix(dark, light.leaf, 0.6);
  // Without a trunk the crown sits low enough for its side rounds to reach just below the base, so
  // a bush does not float.
  const crown = base - (trunk ? size * 0.75 : size * 0.32);
  const stem = trunk
    ? `<path d="M${n(x - size * 0.05)} ${n(base)}L${n(x)} ${n(crown)}L${n(x + size * 0.05)} ${n(base)}z" fill="${mix(light.land, light.roof, 0.2)}"/>`
    : '';
  const round = (dx: number, dy: number, r: number, color: string) =>
    `<circle cx="${n(x + dx * size)}" cy="${n(crown + dy * size)}" r="${n(r * size)}" fill="${color}"/>`;
  return (
    stem +
    round(-0.3, 0.08, 0.28, dark) +
    round(0.3, 0.1, 0.27, dark) +
    round(0, -0.08, 0.36, dark) +
    round(-0.1, -0.18, 0.22, bright) +
    round(0.2, -0.02, 0.13, bright)
  );
}

/**
 * Three overlapping triangles, measured as shares of the height from the base up. The upper snow
 * cap narrows at the same slope as the top tier, so it follows the edges; no colour for snow means
 * no caps.
 */
export function pine(x: number, base: number, tall: number, color: string, snow?: string): string {
  const tier = (top: number, low: number, wide: number) =>
    `M${n(x)} ${n(base - tall * top)}L${n(x + wide * tall)} ${n(base - tall * low)}H${n(x - wide * tall)}z`;
  const body = `<path d="${tier(1, 0.58, 0.14)}${tier(0.8, 0.3, 0.2)}${tier(0.55, 0, 0.26)}" fill="${color}"/>`;
  return snow ? `${body}<path d="${tier(1, 0.8, 0.066)}${tier(0.66, 0.56, 0.1)}" fill="${snow}" opacity="0.9"/>` : body;
}

export function birds(canvas: Canvas, x: number, y: number, color: string): string {
  let path = '';
  for (let bird = 0; bird < 4; bird++) {
    const size = canvas.random(5, 9);
    // Two equal arcs in a row make the wings, so a bird is twice its size wide and starts at its
    // left wing tip.
    path += `M${n(x + canvas.random(-40, 40))} ${n(y + canvas.random(-16, 16))}q${n(size / 2)} ${n(-size / 2)} ${n(size)} 0q${n(size / 2)} ${n(-size / 2)} ${n(size)} 0`;
  }
  return `<path d="${path}" fill="none" stroke="${color}" stroke-width="1.6" stroke-linecap="round" opacity="0.7"/>`;
}

/** A long-tail boat with a high bow and a bright cloth. */
export function boat(x: number, y: number, size: number, light: Light): string {
  const wood = mix(light.roof, light.land, 0.35);
  // The boat is drawn in its own units, from about -8 at the stern to 82 at the bow. So x and y
  // place a point near the stern at the waterline, not the middle, and a size of 1 is about 90
  // units long.
  return (
    `<g transform="translate(${n(x)} ${n(y)}) scale(${n(size * 10) / 10})">` +
    `<ellipse cx="34" cy="11" rx="44" ry="3.2" fill="${light.land}" opacity="0.25"/>` +
    `<path d="M-8 1C8 5 46 5 66-3C74-7 79-16 81-27C85-14 82 0 72 9C60 13 10 13 2 10C-3 8-6 5-8 1z" fill="${wood}"/>` +
    `<path d="M-8 1C8 5 46 5 66-3L70-5C60 3 20 8-5 4z" fill="${light.wall}" opacity="0.65"/>` +
    `<path d="M12 2V-13M44 1V-13" stroke="${wood}" stroke-width="2"/><path d="M6-12Q28-21 51-12L49-9Q28-16 8-9z" fill="${light.wall}"/>` +
    `<path d="M77-20l8 2-1 9-5-3-4 5z" fill="${light.gold}"/><path d="M78-14l6 6-5 6-3-6z" fill="${light.roof}"/>` +
    `</g>`
  );
}
