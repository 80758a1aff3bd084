/*
 * Draws cars from the side, alone or on a road through a landscape, and signs for rental
 * companies. A table holds each shape's outlines and measures, and sideView turns one of them into
 * a painted car in the table's own coordinates. placed then moves and scales that drawing into the
 * picture. The paint and the sign's ground both come from the canvas's color text.
 */
import { type Canvas, escaped, mix, n } from './Canvas.ts';
import { place } from './place.ts';

interface Shape {
  /**
   * Body and glass are SVG path data; the other measures must fit them, as doors, wheels and
   * lights are placed by those numbers alone.
   */
  readonly body: string;
  readonly glass: string;
  /** Where the doors part, and the window's top. */
  readonly pillars: readonly number[];
  readonly roof: number;
  /** The line under the windows. */
  readonly belt: number;
  /**
   * The x of the wheels' centres. Their y follows from the radius, so that tyres of any size touch
   * the road.
   */
  readonly wheels: readonly [rear: number, front: number];
  readonly radius: number;
  /**
   * The body's outermost x at either end, from which the shadow's width and the lights' places are
   * worked out.
   */
  readonly ends: readonly [tail: number, nose: number];
}

// The cars are seen from the side, on a field of 300 by 120 whose road lies at 112. The nose points right.
const sedan: Shape = {
  body: 'M16 92V70Q17 59 30 57L62 53Q88 28 118 26H160Q182 27 210 53L262 61Q284 66 285 79V92Q285 98 278 98H23Q16 98 16 92z',
  glass: 'M76 54Q96 33 120 32H159Q176 33 197 54z',
  pillars: [136],
  roof: 31,
  belt: 54,
  wheels: [72, 230],
  radius: 20,
  ends: [16, 285],
};

/**
 * The keys are the names a picture can ask for. The luxury shape takes only its wheel radius from
 * the sedan.
 */
const shapes: Record<string, Shape> = {
  sedan,
  compact: {
    body: 'M42 92V66Q44 52 52 40Q60 23 84 22H150Q172 23 202 53L238 61Q258 66 259 80V92Q259 98 252 98H49Q42 98 42 92z',
    glass: 'M62 53Q68 30 88 28H149Q166 29 189 54z',
    pillars: [124],
    roof: 27,
    belt: 54,
    wheels: [84, 214],
    radius: 20,
    ends: [42, 259],
  },
  luxury: {
    ...sedan,
    body: 'M8 92V72Q9 62 22 60L52 57Q86 34 116 32H150Q172 33 198 56L268 63Q292 67 293 81V93Q293 99 286 99H15Q8 99 8 92z',
    glass: 'M70 57Q94 39 118 38H149Q166 39 185 57z',
    pillars: [128],
    roof: 37,
    belt: 57,
    wheels: [66, 238],
    ends: [8, 293],
  },
  suv: {
    body: 'M20 88V54L32 22Q35 14 48 14H166Q180 15 208 45L262 52Q281 56 282 70V88Q282 94 275 94H27Q20 94 20 88z',
    glass: 'M36 46L44 24Q45 21 51 21H164Q174 22 195 46z',
    pillars: [80, 136],
    roof: 20,
    belt: 46,
    wheels: [74, 228],
    radius: 23,
    ends: [20, 282],
  },
  pickup: {
    body: 'M10 88V48H98L104 22Q106 15 116 15H178Q190 16 216 45L270 51Q289 55 290 69V88Q290 94 283 94H17Q10 94 10 88z',
    glass: 'M108 46L112 25Q113 22 118 22H176Q184 23 203 46z',
    pillars: [150],
    roof: 21,
    belt: 46,
    wheels: [64, 238],
    radius: 23,
    ends: [10, 290],
  },
  van: {
    body: 'M14 92V24Q15 8 32 8H206Q222 9 252 48L274 56Q286 61 287 74V92Q287 98 280 98H21Q14 98 14 92z',
    glass: 'M24 48V25Q25 17 34 17H204Q216 18 238 48z',
    pillars: [74, 128, 182],
    roof: 16,
    belt: 48,
    wheels: [68, 232],
    radius: 20,
    ends: [14, 287],
  },
};

/**
 * Takes exactly six hex digits without a leading #, so no other text gets into the markup.
 * "c83f5b" becomes "#c83f5b", while "red", "#c83f5b" or nothing gives the blue.
 */
const colorOf = ({ texts }: Canvas) => (/^[\da-f]{6}$/i.test(texts.color ?? '') ? `#${texts.color}` : '#3f7fe0');

function wheel(x: number, radius: number): string {
  // The hub lies one radius above the road at 112: at y 92 for a radius of 20, at 89 for 23.
  const y = 112 - radius;
  const spokes = [0, 72, 144, 216, 288]
    .map((turn) => `<path transform="rotate(${turn} ${x} ${y})" d="M${x} ${y}v${n(-radius * 0.56)}"/>`)
    .join('');
  return (
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="#232a36"/><circle cx="${x}" cy="${y}" r="${n(radius * 0.62)}" fill="#6b7686" stroke="#dfe5ec" stroke-width="2"/>` +
    `<g stroke="#dfe5ec" stroke-width="3.6">${spokes}</g><circle cx="${x}" cy="${y}" r="3" fill="#3a4352"/>`
  );
}

function sideView(canvas: Canvas, name: string | undefined): string {
  // hasOwn keeps names such as "constructor" from finding something inherited by the table object.
  // Unknown, empty and missing names all give the sedan.
  const shape = name && Object.hasOwn(shapes, name) ? shapes[name] : undefined;
  const { body, glass, pillars, roof, belt, wheels, radius, ends } = shape ?? sedan;
  const [tail, nose] = ends;
  const color = colorOf(canvas);
  const dark = mix(color, '#101830', 0.32);
  // Sill, wheel arches and lights are clipped to the body. The lights are deliberately drawn past
  // its ends: the sedan's rear light runs from 12 to 28 and is cut off at the tail near 16, so it
  // follows the outline.
  const inside = canvas.define((id) => `<clipPath id="${id}"><path d="${body}"/></clipPath>`);
  // A broad stroke in nearly the body's colour splits the glass, so it must be painted after it.
  // Below the belt a thin dark line marks the door's edge, with the handle 6 to its right.
  const doors = pillars.map(
    (x) =>
      `<path d="M${x} ${roof}V${belt + 1}" stroke="${mix(color, '#ffffff', 0.1)}" stroke-width="5"/><path d="M${x} ${belt}V90" stroke="${dark}" stroke-width="0.8"/>` +
      `<rect x="${x + 6}" y="${belt + 8}" width="11" height="2.6" rx="1.3" fill="${dark}"/>`,
  );
  const arches = wheels.map((x) => `<circle cx="${x}" cy="${112 - radius}" r="${radius + 4}" fill="#161b26"/>`);
  return (
    `<ellipse cx="150" cy="112" rx="${(nose - tail) / 2 + 4}" ry="5" fill="#101830" opacity="0.16"/>` +
    `<path d="${body}" fill="${canvas.gradient([mix(color, '#ffffff', 0.25), `${color} 55%`, mix(color, '#101830', 0.2)])}" stroke="${dark}" stroke-width="0.8"/>` +
    `<path d="${glass}" fill="${canvas.gradient(['#27364f', '#7fa6c9'], 'x1="0" y1="0" x2="1" y2="1"')}"/>${doors.join('')}` +
    `<g clip-path="url(#${inside})"><path d="M0 ${belt + 16}H300" stroke="#fff" stroke-width="1.4" opacity="0.35"/><rect y="89" width="300" height="12" fill="#161b26" opacity="0.55"/>${arches.join('')}` +
    `<rect x="${tail - 4}" y="${belt + 8}" width="16" height="8" rx="3" fill="#e03a3a"/><rect x="${nose - 22}" y="${belt + 13}" width="26" height="7" rx="3.5" fill="#fff6d0"/></g>` +
    wheels.map((x) => wheel(x, radius)).join('')
  );
}

const placed = (drawing: string, x: number, y: number, scale: number) =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${scale.toFixed(3)})">${drawing}</g>`;

/** A car from the side: its name is its shape ("suv"), and `color` its paint. */
export function car(canvas: Canvas): string {
  // The larger scale that still fits both ways. On 600 by 200 it is 1.667, which fills the height
  // and leaves 50 free at each side.
  const scale = Math.min(canvas.width / 300, canvas.height / 120);
  return placed(sideView(canvas, canvas.name), canvas.width / 2 - 150 * scale, canvas.height / 2 - 60 * scale, scale);
}

/** A car of this `shape` on a road through the landscape that the name asks for. */
export function road(canvas: Canvas): string {
  const { width, height } = canvas;
  const edge = height * 0.74;
  return (
    canvas.inset(place, canvas.name, 0, 0, width, edge) +
    `<rect y="${n(edge)}" width="${width}" height="${n(height - edge)}" fill="#4a5364"/><rect y="${n(edge - 2)}" width="${width}" height="6" fill="#d9dee6"/>` +
    `<path d="M0 ${n(height * 0.86)}H${width}" stroke="#f4e3a1" stroke-width="4" stroke-dasharray="40 28"/>` +
    placed(sideView(canvas, canvas.texts.shape), width * 0.16, height * 0.83 - 112, 1)
  );
}

/** A rental company's sign: the first word of its name on its `color`. */
export function carCompany(canvas: Canvas): string {
  const { width, height } = canvas;
  const [word = ''] = canvas.name.split(' ');
  // Long words shrink to fit: on 300 by 100, four letters get the full 42 and twelve get 30. The 1
  // prevents a division by zero when the word is empty.
  const size = Math.min(height * 0.42, (width * 1.2) / Math.max(1, word.length));
  // The line under the word is 0.68 of the width long, which holds four dashes of 0.12 and three
  // gaps of 0.066 almost exactly.
  return (
    `<rect width="${width}" height="${height}" rx="${n(height * 0.16)}" fill="${colorOf(canvas)}"/>` +
    `<text x="${width / 2}" y="${n(height * 0.56)}" text-anchor="middle" font-family="system-ui,Roboto,sans-serif" font-weight="800" font-style="italic" font-size="${n(size)}" fill="#fff">${escaped(word)}</text>` +
    `<path d="M${n(width * 0.16)} ${n(height * 0.74)}H${n(width * 0.84)}" stroke="#fff" stroke-width="${n(height * 0.05)}" stroke-dasharray="${n(width * 0.12)} ${n(width * 0.066)}" opacity="0.7"/>`
  );
}
