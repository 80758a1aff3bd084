/*
 * Draws a table seen from above as SVG markup. The exported function picks the table colour and
 * the dish, lays a striped cloth, adds side items on wide canvases and paints the main dish last.
 * Each dish function takes the canvas and a circle for its plate, and places its pieces by angle
 * and by distance as a share of that circle's radius. Dishes therefore scale with the plate, and
 * within each one the order of joining decides what lies on top.
 */
import { type Canvas, mix, n } from './Canvas.ts';

const tables = ['#e9d5b8', '#cfe3dd', '#f3d9cf', '#d9dfec', '#5d4636', '#2f4f4b'];

/**
 * A circle in canvas units. The at helper turns one into a smaller one inside it, with far and
 * size both as shares of the parent's r. With r = 100, angle 0, far 0.5 and size 0.2, the piece
 * lies 50 to the right with a radius of 20.
 */
interface Spot {
  readonly x: number;
  readonly y: number;
  readonly r: number;
}
const circle = ({ x, y, r }: Spot, fill: string, more = '') =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${fill}"${more}/>`;
/** A place within a plate, by angle and distance. */
const at = ({ x, y, r }: Spot, angle: number, far: number, size: number): Spot => ({
  x: x + Math.cos(angle) * far * r,
  y: y + Math.sin(angle) * far * r,
  r: size * r,
});

/**
 * The shadow is slightly larger than the plate and shifted right and down, so it has to come first
 * and shows as a thin edge. The inner circle at 0.84 of the radius is the flat part that the food
 * should stay within.
 */
function plate(spot: Spot, rim = '#ffffff'): string {
  return (
    `<ellipse cx="${n(spot.x + spot.r * 0.05)}" cy="${n(spot.y + spot.r * 0.08)}" rx="${n(spot.r * 1.03)}" ry="${n(spot.r * 1.02)}" fill="#1b1530" opacity="0.16"/>` +
    circle(spot, rim) +
    circle({ ...spot, r: spot.r * 0.84 }, mix(rim, '#8a93a8', 0.1))
  );
}

/**
 * Here r is half the leaf's length. A quadratic curve reaches halfway to its control point, so the
 * leaf is 0.4 of r wide on each side. The second subpath is a bare line that has no area to fill
 * and shows through the stroke as the midrib.
 */
const leaf = ({ x, y, r }: Spot, turn: number, color = '#4f9a4a') =>
  `<path transform="translate(${n(x)} ${n(y)}) rotate(${n(turn)})" d="M${n(-r)} 0Q0 ${n(-r * 0.8)} ${n(r)} 0Q0 ${n(r * 0.8)} ${n(-r)} 0zM${n(-r)} 0H${n(r)}" fill="${color}" stroke="${mix(color, '#ffffff', 0.35)}" stroke-width="${n(r * 0.07)}"/>`;

function lime(spot: Spot): string {
  let wedges = '';
  // Eight spokes, 45 degrees apart, each start again at the centre. Their length of 0.76 matches
  // the innermost circle, so they end where the pale ring begins.
  for (let wedge = 0; wedge < 8; wedge++) {
    const angle = (wedge / 8) * Math.PI * 2;
    wedges += `M${n(spot.x)} ${n(spot.y)}l${n(Math.cos(angle) * spot.r * 0.76)} ${n(Math.sin(angle) * spot.r * 0.76)}`;
  }
  return `${circle(spot, '#79b843')}${circle({ ...spot, r: spot.r * 0.84 }, '#e6f3c0')}${circle({ ...spot, r: spot.r * 0.76 }, '#b9dc6b')}<path d="${wedges}" stroke="#e6f3c0" stroke-width="${n(spot.r * 0.09)}"/>`;
}

/**
 * The shape is drawn at a radius of about one and scaled by r, which scales its stroke too: at r =
 * 20 the 0.12 stripes become 2.4 wide.
 */
const shrimp = ({ x, y, r }: Spot, turn: number) =>
  `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(turn)}) scale(${n(r * 10) / 10})"><path d="M-1-.1A1 1 0 0 1 .9-.5Q1.1-.2.8 0A.62.62 0 0 0-.36.1L-.3.5-.75.45z" fill="#f58a5d"/><path d="M-.62-.62l.3.42M-.1-.9l.08.5M.45-.8l-.2.42" stroke="#ffd7c2" stroke-width=".12"/></g>`;

const egg = (spot: Spot) =>
  circle(spot, '#fffdf5') +
  circle({ x: spot.x + spot.r * 0.1, y: spot.y - spot.r * 0.06, r: spot.r * 0.46 }, '#f9b233') +
  circle({ x: spot.x, y: spot.y - spot.r * 0.2, r: spot.r * 0.12 }, '#ffe1a1');

function curry(canvas: Canvas, spot: Spot): string {
  const soup = canvas.pick(['#f08a3c', '#8fb55a', '#e8b043', '#d9532f']);
  const bowl = { ...spot, r: spot.r * 0.8 };
  let drawing =
    plate(spot, canvas.pick(['#ffffff', '#2f4f6b', '#e9eef2'])) +
    circle(bowl, canvas.glow([mix(soup, '#ffffff', 0.18), soup]));
  drawing += `<path d="M${n(spot.x - spot.r * 0.44)} ${n(spot.y - spot.r * 0.1)}q${n(spot.r * 0.2)} ${n(-spot.r * 0.34)} ${n(spot.r * 0.46)} ${n(-spot.r * 0.06)}t${n(spot.r * 0.4)} ${n(spot.r * 0.02)}" fill="none" stroke="#fff4dd" stroke-width="${n(spot.r * 0.06)}" stroke-linecap="round" opacity="0.9"/>`;
  // Steps of 1.26 radians are close to a fifth of a full turn, so the five shrimps form an even
  // ring; the leaves below use 1.6, close to a quarter turn.
  for (let piece = 0; piece < 5; piece++) drawing += shrimp(at(spot, piece * 1.26 + 0.4, 0.46, 0.17), piece * 70);
  for (let piece = 0; piece < 4; piece++) drawing += leaf(at(spot, piece * 1.6 + 1, 0.26, 0.14), piece * 80 + 20);
  // An angle range up to 6.3 covers a full turn of about 6.283. The farthest dot reaches 0.66 +
  // 0.035 = 0.695 of the radius, inside the bowl at 0.8.
  for (let piece = 0; piece < 6; piece++)
    drawing += circle(at(spot, canvas.random(0, 6.3), canvas.random(0.1, 0.66), 0.035), '#c7281f');
  return drawing;
}

function noodles(canvas: Canvas, spot: Spot): string {
  const color = canvas.pick(['#f0b35a', '#e89a4e', '#f5d08a']);
  let drawing = plate(spot) + circle({ ...spot, r: spot.r * 0.7 }, mix(color, '#b4571d', 0.25));
  // The three points need no radius, hence the size 0. A strand bends towards its control point at
  // 0.8 without reaching it: at most 0.5 * 0.62 + 0.5 * 0.8 = 0.71 of the radius, which keeps it
  // within the plate's inner circle.
  for (let strand = 0; strand < 20; strand++) {
    const from = at(spot, canvas.random(0, 6.3), canvas.random(0.2, 0.62), 0);
    const to = at(spot, canvas.random(0, 6.3), canvas.random(0.2, 0.62), 0);
    const bend = at(spot, canvas.random(0, 6.3), 0.8, 0);
    drawing += `<path d="M${n(from.x)} ${n(from.y)}Q${n(bend.x)} ${n(bend.y)} ${n(to.x)} ${n(to.y)}" fill="none" stroke="${mix(color, strand % 2 ? '#ffffff' : '#c9772e', 0.22)}" stroke-width="${n(spot.r * 0.055)}" stroke-linecap="round"/>`;
  }
  for (let piece = 0; piece < 3; piece++) drawing += shrimp(at(spot, piece * 0.8 - 2.2, 0.3, 0.2), piece * 50 - 30);
  drawing += egg(at(spot, 0.5, 0.36, 0.24)) + lime(at(spot, 2.4, 0.6, 0.2));
  for (let piece = 0; piece < 7; piece++)
    drawing += leaf(at(spot, canvas.random(0, 6.3), canvas.random(0, 0.5), 0.06), canvas.random(0, 180), '#6db356');
  return drawing;
}

/**
 * The canvas goes unread because this dish has no random parts, but the parameter must stay first:
 * food calls whichever dish it chose with (canvas, spot).
 */
function mangoRice(_canvas: Canvas, spot: Spot): string {
  let drawing =
    plate(spot, '#e3efe6') +
    `<ellipse cx="${n(spot.x - spot.r * 0.3)}" cy="${n(spot.y)}" rx="${n(spot.r * 0.36)}" ry="${n(spot.r * 0.44)}" fill="#fffdf6"/>`;
  // Turning 2.4 radians per grain, near the golden angle, while the distance grows with the square
  // root spreads the grains evenly instead of crowding the middle. Grain 13 lies at sqrt(0.5) *
  // 0.34 = 0.24 of the radius, and the last at about 0.33, still inside the rice's half width of
  // 0.36.
  for (let grain = 0; grain < 26; grain++) {
    const { x, y } = at({ ...spot, x: spot.x - spot.r * 0.3 }, grain * 2.4, Math.sqrt(grain / 26) * 0.34, 0);
    drawing += `<path d="M${n(x)} ${n(y)}l${n(spot.r * 0.045)} ${n(spot.r * (grain % 2 ? 0.02 : -0.03))}" stroke="${grain % 3 ? '#e8e2d0' : '#f7d98a'}" stroke-width="${n(spot.r * 0.03)}" stroke-linecap="round"/>`;
  }
  // Slices are 0.095 apart but 0.26 wide, so each overlaps the one before. The third is the
  // tallest at 0.46 of the radius, and the heights fall away to 0.31 at the last.
  for (let slice = 0; slice < 6; slice++) {
    const x = spot.x + spot.r * (0.12 + slice * 0.095);
    drawing += `<ellipse cx="${n(x)}" cy="${n(spot.y + spot.r * 0.02)}" rx="${n(spot.r * 0.13)}" ry="${n(spot.r * (0.46 - Math.abs(slice - 2) * 0.05))}" fill="${mix('#fdb52e', '#ffd978', slice / 6)}" stroke="#f39c1f" stroke-width="${n(spot.r * 0.012)}"/>`;
  }
  return drawing + leaf(at(spot, 2.2, 0.56, 0.17), 30) + leaf(at(spot, 2.5, 0.6, 0.13), 80);
}

function breakfast(canvas: Canvas, spot: Spot): string {
  let drawing = plate(spot) + egg(at(spot, 3.6, 0.34, 0.32)) + egg(at(spot, 4.9, 0.4, 0.28));
  // For the toast, r means half the side of the slice. It is rotated about its own centre, so the
  // tilt does not move it on the plate.
  const toast = at(spot, 0.5, 0.42, 0.3);
  drawing += `<rect transform="rotate(18 ${n(toast.x)} ${n(toast.y)})" x="${n(toast.x - toast.r)}" y="${n(toast.y - toast.r)}" width="${n(toast.r * 2)}" height="${n(toast.r * 1.9)}" rx="${n(toast.r * 0.35)}" fill="#f3cd8d" stroke="#c98a45" stroke-width="${n(toast.r * 0.16)}"/>`;
  for (let piece = 0; piece < 5; piece++)
    drawing += circle(at(spot, 1.9 + piece * 0.32, 0.54, 0.09), piece % 2 ? '#e1472f' : '#f0694a');
  for (let piece = 0; piece < 5; piece++)
    drawing += leaf(at(spot, 2.2 + piece * 0.3, 0.3, 0.13), canvas.random(0, 180), '#78b455');
  return drawing;
}

/**
 * The given circle is the saucer; the cup takes 0.62 of it and the drink 0.52. The handle is
 * painted before the cup, which hides its inner end at 0.5.
 */
function drink(spot: Spot, color: string): string {
  return (
    plate(spot, '#ffffff') +
    `<path d="M${n(spot.x + spot.r * 0.5)} ${n(spot.y - spot.r * 0.1)}h${n(spot.r * 0.5)}" stroke="#fff" stroke-width="${n(spot.r * 0.2)}" stroke-linecap="round"/>` +
    circle({ ...spot, r: spot.r * 0.62 }, '#ffffff', ' stroke="#dfe4ec" stroke-width="2"') +
    circle({ ...spot, r: spot.r * 0.52 }, color) +
    `<path d="M${n(spot.x)} ${n(spot.y + spot.r * 0.3)}q${n(-spot.r * 0.42)} ${n(-spot.r * 0.3)} ${n(-spot.r * 0.14)} ${n(-spot.r * 0.48)}q${n(spot.r * 0.1)} 0 ${n(spot.r * 0.14)} ${n(spot.r * 0.12)}q${n(spot.r * 0.04)} ${n(-spot.r * 0.12)} ${n(spot.r * 0.14)} ${n(-spot.r * 0.12)}q${n(spot.r * 0.28)} ${n(spot.r * 0.18)} ${n(-spot.r * 0.14)} ${n(spot.r * 0.48)}z" fill="#fff3df" opacity="0.9"/>`
  );
}

/** A laid table from above; "curry", "noodles", "mango" or "breakfast" in the name choose the dish. */
export function food(canvas: Canvas): string {
  const { width, height } = canvas;
  const table = canvas.pick(tables);
  const dishes = { curry, noodles, mango: mangoRice, breakfast };
  // The key order of dishes settles a name that holds several dish words: curry wins over noodles.
  // The pick on the next line runs just when no word matched.
  const asked = (Object.keys(dishes) as (keyof typeof dishes)[]).find((dish) => canvas.has(dish));
  const main = dishes[asked ?? canvas.pick(['curry', 'noodles', 'mango', 'breakfast'] as const)];
  let weave = '';
  for (let y = 14; y < height; y += 22) weave += `M0 ${y}H${width}`;
  // The shorter side sets the plate's size. On 400 by 300 the radius is 114 and the centre is at
  // 188, 159, a little left of the middle to leave room for the drink.
  const spot = { x: width * 0.47, y: height * 0.53, r: Math.min(width, height) * 0.38 };
  let drawing = `<rect width="${width}" height="${height}" fill="${table}"/><path d="${weave}" stroke="${mix(table, '#ffffff', 0.3)}" stroke-width="2" opacity="0.6"/>`;
  // Side items need spare width: 400 by 300 passes, as 400 is more than 345, while a square canvas
  // gets the main dish alone.
  if (width > height * 1.15) {
    drawing += drink(
      { x: width * 0.88, y: height * 0.22, r: height * 0.19 },
      canvas.pick(['#8d5a35', '#e58a3a', '#b9cf6a']),
    );
    drawing +=
      plate({ x: width * 0.9, y: height * 0.8, r: height * 0.2 }) +
      lime({ x: width * 0.88, y: height * 0.8, r: height * 0.08 }) +
      leaf({ x: width * 0.93, y: height * 0.76, r: height * 0.06 }, 40);
    const [x, y] = [width * 0.1, height * 0.2];
    // This compares strings, so the first hex digit decides: the two dark tables, starting with 5
    // and 2, sort before '#8' and get pale chopsticks. A new table colour must keep the six-digit
    // hex form for this to work.
    drawing += `<path d="M${n(x)} ${n(y)}L${n(x + height * 0.05)} ${n(height * 0.92)}M${n(x + height * 0.06)} ${n(y)}L${n(x + height * 0.08)} ${n(height * 0.92)}" stroke="${mix(table, table < '#8' ? '#e9b98a' : '#6b3c22', 0.75)}" stroke-width="7" stroke-linecap="round"/>`;
  }
  return drawing + main(canvas, spot);
}
