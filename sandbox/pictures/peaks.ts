/*
 * Draws ranges of hills and mountains, and a single volcano, as SVG paths coloured from a Light.
 * mountainRanges stacks four calls of range from far to near, and range builds a ridge from two
 * waves before it adds snow and shade to sharp peaks. Since y grows downwards, a higher point has
 * a smaller y throughout.
 */
import { type Canvas, curve, line, mix, n, type Point } from './Canvas.ts';
import type { Light } from './light.ts';
import { waves } from './scenery.ts';

interface Range {
  readonly base: number;
  readonly height: number;
  readonly color: string;
  readonly fade: string;
  /** 0: round hills; 1: sharp peaks with lit and shaded sides. */
  readonly sharp?: number;
  readonly snow?: string;
  /**
   * The distance between ridge points; 0 lets range choose 26 for sharp ranges and 44 for round
   * ones.
   */
  readonly step?: number;
}

/** One range of hills or mountains across the picture, fading into mist at its foot. */
export function range(canvas: Canvas, { base, height, color, fade, sharp = 0, snow, step = 0 }: Range): string {
  const { width } = canvas;
  const large = waves(canvas);
  const small = waves(canvas);
  const stride = step || (sharp ? 26 : 44);
  const points: Point[] = [];
  // Starts one stride left of the picture and runs past its right edge, so the ends of the ridge
  // lie out of sight.
  for (let x = -stride; x <= width + stride; x += stride) {
    const peak = large(x / (sharp ? 90 : 150)) * 0.5 + 0.5;
    const detail = small(x / 31) * (sharp ? 0.16 : 0.06);
    // The ridge keeps at least 6% of the height above the base. Only sharp ranges shift their
    // points sideways, by up to 0.3 of a stride, so with a stride of 26 neighbours stay at least
    // 10.4 apart and in order.
    points.push([x + canvas.random(-0.3, 0.3) * stride * sharp, base - height * Math.max(0.06, peak * 0.86 + detail)]);
  }
  const fill = canvas.gradient([color, `${mix(color, fade, 0.2)} 45%`, mix(color, fade, 0.75)]);
  const ridge = sharp ? line(points) : curve(points);
  let drawing = `<path d="M${ridge}V${n(base + 4)}H${-stride}z" fill="${fill}"/>`;
  if (!sharp) return drawing;
  for (let at = 1; at < points.length - 1; at++) {
    const [before, top, after] = [points[at - 1], points[at], points[at + 1]];
    // Only a point no lower than both its neighbours counts as a peak.
    if (!before || !top || !after || top[1] > before[1] || top[1] > after[1]) continue;
    const tall = base - top[1];
    if (tall < height * 0.35) continue;
    if (snow) {
      // The snow reaches down a third of the peak but stops at 30% of the range's height: a peak
      // of 100 in a range of 100 gets 30, not 34.
      const cap = Math.min(tall * 0.34, height * 0.3);
      const left = slope(top, before, cap);
      const right = slope(top, after, cap);
      const wide = right[0] - left[0];
      // Listed from right to left, because the outline goes from the top down the right side and
      // returns along this jagged edge to the left.
      const teeth: Point[] = [0.8, 0.62, 0.45, 0.28, 0.12].map((part, tooth) => [
        left[0] + wide * part,
        top[1] + cap * (tooth % 2 ? 0.72 : 1.12),
      ]);
      drawing += `<path d="M${line([top, right, ...teeth, left])}z" fill="${snow}"/>`;
    }
    // The shaded side falls away from the peak in a few bends.
    const shade: Point[] = [
      top,
      [top[0] + tall * 0.06, top[1] + tall * 0.22],
      [top[0] - tall * 0.05, top[1] + tall * 0.42],
      [top[0] + tall * 0.1, top[1] + tall * 0.8],
      [after[0] + (after[0] - top[0]) * 0.5, Math.min(base, after[1] + tall * 0.5)],
      after,
    ];
    drawing += `<path d="M${line(shade)}z" fill="${mix(color, '#10183a', 0.5)}" opacity="0.16"/>`;
  }
  return drawing;
}

/** The point on the way from a peak to its neighbour that lies `down` lower, or the neighbour. */
function slope(top: Point, next: Point, down: number): Point {
  // A neighbour 60 lower with 30 asked for gives the halfway point; one only 20 lower gives the
  // neighbour itself. The inner maximum prevents a division by zero on level ground.
  const part = Math.min(1, down / Math.max(1, next[1] - top[1]));
  return [top[0] + (next[0] - top[0]) * part, top[1] + (next[1] - top[1]) * part];
}

/** Ranges of mountains from the haze to the foot of the picture. */
export function mountainRanges(canvas: Canvas, light: Light, from: number, to: number, snow?: string): string {
  const { height } = canvas;
  const count = 4;
  let drawing = `<rect y="${n(from)}" width="${canvas.width}" height="${n(height - from)}" fill="${light.haze}"/>`;
  for (let at = 0; at < count; at++) {
    // Runs 0, 1/3, 2/3, 1 from far to near. Far ranges are drawn first so that nearer ones cover
    // their feet; the first two are sharp and may carry snow.
    const near = at / (count - 1);
    const sharp = at < 2 ? 1 : 0;
    drawing += range(canvas, {
      base: from + (to - from) * (0.25 + 0.75 * near),
      height: height * (sharp ? 0.42 - near * 0.16 : 0.24 - near * 0.08),
      color: mix(mix(light.haze, light.leaf, 0.22 + near * 0.9), light.land, near ** 2 * 0.5),
      fade: light.haze,
      sharp,
      snow: sharp ? snow : undefined,
    });
  }
  return drawing;
}

export function volcanoShape(canvas: Canvas, x: number, base: number, tall: number, light: Light): string {
  const half = tall * 1.5;
  const color = mix(mix(light.land, light.sea[1], 0.55), light.haze, 0.42);
  const snow = mix('#ffffff', light.haze, 0.12);
  const fill = canvas.gradient([color, `${mix(color, light.haze, 0.3)} 50%`, mix(color, light.haze, 0.9)]);
  // Maps shares of the shape to the picture: px from -1 to 1 across the foot, py from 0 at the
  // base to 1 at the top. With x 300, base 200 and tall 100, the pair 0.1 and 0.98 lands at 315,
  // 102.
  const at = (px: number, py: number) => `${n(x + px * half)} ${n(base - py * tall)}`;
  return (
    `<path d="M${at(-1, 0)}Q${at(-0.34, 0.3)} ${at(-0.1, 0.98)}Q${at(0, 1.02)} ${at(0.1, 0.98)}Q${at(0.34, 0.3)} ${at(1, 0)}z" fill="${fill}"/>` +
    `<path d="M${at(-0.215, 0.66)}Q${at(-0.15, 0.82)} ${at(-0.1, 0.98)}Q${at(0, 1.02)} ${at(0.1, 0.98)}Q${at(0.15, 0.82)} ${at(0.215, 0.66)}L${at(0.15, 0.74)}L${at(0.1, 0.6)}L${at(0.04, 0.73)}L${at(-0.03, 0.56)}L${at(-0.09, 0.73)}L${at(-0.15, 0.61)}z" fill="${snow}"/>`
  );
}
