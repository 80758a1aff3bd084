/*
 * Draws three landscapes as SVG markup: mountains, terraced fields and snow. Each picks a light,
 * paints the sky and then adds layers from far to near, so nearer ones cover the feet of those
 * behind. Colours are mixed from that one light, which keeps a scene in one mood, and sizes are
 * mostly shares of the canvas. Words in the canvas name add or swap parts such as the road, the
 * volcano or the train. The cabin is exported because the hotel pictures use it too.
 */
import { type Canvas, curve, mix, n, type Point } from './Canvas.ts';
import { type Light, lightOf, lights } from './light.ts';
import { mountainRanges, range, volcanoShape } from './peaks.ts';
import { birds, palm, pine, sky, sunSide, waves } from './scenery.ts';

export const mountains = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['dawn', 'mist', 'golden', 'morning', 'dusk', 'mist']);
  const { width, height } = canvas;
  // Kept in a variable because the sky and the birds both need it: the birds fly 60 units to the
  // right of the sun.
  const sunX = sunSide(canvas);
  let drawing = sky(canvas, light, height * 0.6, { sunX }) + mountainRanges(canvas, light, height * 0.5, height);
  if (canvas.has('road')) drawing += road(canvas, light);
  const color = mix(light.land, light.leaf, 0.12);
  drawing += range(canvas, { base: height + 20, height: height * 0.17, color, fade: light.land });
  for (let x = -4; x < width; x += canvas.random(13, 30)) {
    // Zero in the middle and one at the sides, so x at a tenth of the width gives 0.8. It raises
    // both the chance of a pine, from 0.35 to 0.95, and its height, from 0.1 to at most 0.27 of
    // the canvas, which leaves the view open in the middle.
    const gap = Math.abs(x / width - 0.5) * 2;
    if (canvas.random() < 0.35 + gap * 0.6)
      drawing += pine(x, height + 4, height * (0.1 + 0.17 * gap * canvas.random(0.6, 1)), color);
  }
  return drawing + birds(canvas, sunX + 60, height * 0.2, light.land);
};

function road(canvas: Canvas, light: Light): string {
  const { width: w, height: h } = canvas;
  const shape = `M${n(w * 0.36)} ${h}C${n(w * 0.56)} ${n(h * 0.86)} ${n(w * 0.7)} ${n(h * 0.84)} ${n(w * 0.57)} ${n(h * 0.77)}`;
  // The S command mirrors the last control point of the curve before it, so this piece has to
  // follow shape directly or the bend gets a kink.
  const tail = `S${n(w * 0.5)} ${n(h * 0.72)} ${n(w * 0.56)} ${n(h * 0.68)}`;
  return (
    `<path d="${shape}${tail}L${n(w * 0.565)} ${n(h * 0.68)}Q${n(w * 0.53)} ${n(h * 0.73)} ${n(w * 0.6)} ${n(h * 0.765)}C${n(w * 0.8)} ${n(h * 0.84)} ${n(w * 0.72)} ${n(h * 0.9)} ${n(w * 0.6)} ${h}z" fill="${mix(light.sand, light.land, 0.25)}"/>` +
    `<path d="M${n(w * 0.49)} ${h}C${n(w * 0.63)} ${n(h * 0.88)} ${n(w * 0.74)} ${n(h * 0.84)} ${n(w * 0.585)} ${n(h * 0.767)}" fill="none" stroke="#fff" stroke-width="2.4" stroke-dasharray="10 9" opacity="0.8"/>`
  );
}

export const fields = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['morning', 'golden', 'mist', 'dawn']);
  const { width, height } = canvas;
  const from = height * 0.52;
  const sunX = sunSide(canvas);
  let drawing = sky(canvas, light, from, { sunX });
  // The volcano takes the place of the far range; the lower range after it is drawn in both cases
  // and covers its foot.
  if (canvas.has('volcano', 'bali')) drawing += volcanoShape(canvas, width * 0.6, from + 6, height * 0.34, light);
  else
    drawing += range(canvas, {
      base: from + 8,
      height: height * 0.26,
      color: mix(light.haze, light.leaf, 0.5),
      fade: light.haze,
      sharp: 1,
    });
  drawing += range(canvas, {
    base: from + 12,
    height: height * 0.12,
    color: mix(light.leaf, light.haze, 0.25),
    fade: light.haze,
  });
  // Under a light with stars the yellow green is mixed in far more weakly, or the fields would
  // glow at night.
  const bright = mix(light.leaf, '#d9ef6a', light.stars ? 0.1 : 0.42);
  // One wave function serves all nine terraces. Each step reads it 0.34 further along, so
  // neighbouring edges look related without being copies.
  const bend = waves(canvas);
  const steps = 9;
  for (let step = 0; step < steps; step++) {
    const near = step / (steps - 1);
    // The power crowds the far terraces together and spreads the near ones, which gives depth. At
    // a height of 400 the fields start at 208, and step 4 has near = 0.5, so y is 208 + 192 *
    // 0.392, about 283 instead of the even 304.
    const y = from + (height - from) * near ** 1.35;
    const rise = height * (0.02 + 0.1 * near);
    // Dividing by 7 puts the eight points from exactly 0 to the full width. Each band is then
    // closed along the bottom edge, so the next one must be painted over it.
    const edge = Array.from(
      { length: 8 },
      (_, at): Point => [(at / 7) * width, y + bend(at * 0.8 + step * 0.34) * rise],
    );
    const green = mix(bright, light.land, near * 0.38 + (step % 2 ? 0.1 : 0));
    drawing += `<path d="M${curve(edge)}V${height}H0z" fill="${green}"/>`;
    // Steps 0, 3 and 6 get an edge in the water colour and the others in the wall colour, thicker
    // towards the viewer.
    drawing += `<path d="M${curve(edge)}" fill="none" stroke="${step % 3 ? light.wall : light.sea[0]}" stroke-width="${n(1 + near * 3)}" opacity="0.45"/>`;
  }
  if (canvas.has('train')) drawing += train(canvas, light, height * 0.74);
  else drawing += hut(width * 0.3, height * 0.72, height * 0.17, light);
  return drawing + palm(canvas, width * 0.93, height * 0.98, height * 0.58, -0.12, light);
};

/**
 * The posts come first so that the walls and roof hide their tops. The walls stop 0.24 of size
 * above base, which leaves the hut standing on legs.
 */
function hut(x: number, base: number, size: number, light: Light): string {
  const roof = mix(light.sand, light.roof, 0.45);
  return (
    `<path d="M${n(x - size * 0.4)} ${n(base)}v${n(-size * 0.6)}M${n(x + size * 0.4)} ${n(base)}v${n(-size * 0.6)}M${n(x)} ${n(base)}v${n(-size * 0.6)}" stroke="${light.land}" stroke-width="${n(size * 0.05)}"/>` +
    `<rect x="${n(x - size * 0.42)}" y="${n(base - size * 0.52)}" width="${n(size * 0.84)}" height="${n(size * 0.28)}" fill="${mix(light.wall, light.roof, 0.3)}"/>` +
    `<path d="M${n(x - size * 0.64)} ${n(base - size * 0.46)}Q${n(x - size * 0.3)} ${n(base - size * 0.62)} ${n(x - size * 0.16)} ${n(base - size)}H${n(x + size * 0.16)}Q${n(x + size * 0.3)} ${n(base - size * 0.62)} ${n(x + size * 0.64)} ${n(base - size * 0.46)}z" fill="${roof}"/>`
  );
}

/**
 * The y is the bottom of the cars, with the rail just below. Three cars of 0.3 of the width start
 * at 0.04, so on a width of 400 the last one ends at 384. That car alone gets the rounder corners,
 * as the front.
 */
function train(canvas: Canvas, light: Light, y: number): string {
  const long = canvas.width * 0.3;
  const tall = canvas.height * 0.09;
  let drawing = `<path d="M0 ${n(y + 4)}H${canvas.width}" stroke="${light.land}" stroke-width="4"/>`;
  for (let car = 0; car < 3; car++) {
    const x = canvas.width * 0.04 + car * (long + 4);
    let windows = '';
    // Windows are short thick strokes rather than rectangles, so x and length set their width and
    // the stroke width sets their height.
    for (let at = 0; at < 7; at++)
      windows += `M${n(x + long * (0.1 + at * 0.125))} ${n(y - tall * 0.62)}h${n(long * 0.075)}`;
    drawing +=
      `<rect x="${n(x)}" y="${n(y - tall)}" width="${n(long)}" height="${n(tall)}" rx="${car === 2 ? 12 : 4}" fill="${light.wall}"/>` +
      `<rect x="${n(x)}" y="${n(y - tall * 0.3)}" width="${n(long)}" height="${n(tall * 0.16)}" fill="${light.roof}"/>` +
      `<path d="${windows}" stroke="${mix(light.sea[1], light.land, 0.3)}" stroke-width="${n(tall * 0.3)}"/>`;
  }
  return drawing;
}

export const snow = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['morning', 'dusk', 'dawn', 'night']);
  const { width, height } = canvas;
  const ground = height * 0.72;
  const white = mix('#ffffff', light.haze, light.stars ? 0.42 : 0.08);
  const sunX = sunSide(canvas);
  // A copy with bluer leaves for the far mountains alone; the pines and the cabin go on using the
  // unchanged light.
  const cold = { ...light, leaf: mix(light.leaf, '#7fa3c9', 0.6) };
  let drawing = sky(canvas, light, ground, { sunX }) + mountainRanges(canvas, cold, ground * 0.8, ground + 30, white);
  const hill = (base: number, tall: number, shade: number) =>
    range(canvas, { base, height: tall, color: mix(white, light.haze, shade), fade: white });
  drawing += `<rect y="${n(ground + 20)}" width="${width}" height="${height}" fill="${mix(white, light.haze, 0.3)}"/>`;
  drawing += hill(ground + height * 0.12, height * 0.16, 0.4);
  const green = mix(light.land, light.leaf, 0.25);
  for (let x = 0; x < width; x += canvas.random(14, 34))
    drawing += pine(
      x,
      ground + canvas.random(0.02, 0.1) * height,
      height * canvas.random(0.1, 0.2),
      mix(green, light.haze, 0.25),
      white,
    );
  drawing += hill(height + 20, height * 0.26, 0.12);
  drawing += cabin(width * 0.62, height * 0.88, height * 0.2, light, white);
  // The large pines stand near the sides with a gap between 0.24 and 0.86 of the width, where the
  // cabin at 0.62 stays in view.
  for (const x of [0.04, 0.12, 0.24, 0.86, 0.95])
    drawing += pine(width * x, height * canvas.random(0.93, 1), height * canvas.random(0.3, 0.46), green, white);
  let flakes = '';
  // The number of flakes follows the width: 400 gives 45. They come last, so snow falls in front
  // of the trees and the cabin.
  for (let at = 0; at < width / 9; at++)
    flakes += `<circle cx="${n(canvas.random(0, width))}" cy="${n(canvas.random(0, height))}" r="${n(canvas.random(0.8, 2.2))}"/>`;
  return `${drawing}<g fill="#fff" opacity="0.75">${flakes}</g>`;
};

/**
 * Here x is the middle, base the foot of the walls and size their width; the ridge rises to 1.05
 * of size. The caller gives the roof colour as top, white in the snow scene. Windows take the dusk
 * lamp whatever the light, because other lights may have no lamp.
 */
export function cabin(x: number, base: number, size: number, light: Light, top: string): string {
  const wood = mix(light.roof, light.land, 0.4);
  return (
    `<rect x="${n(x - size * 0.5)}" y="${n(base - size * 0.55)}" width="${n(size)}" height="${n(size * 0.55)}" fill="${wood}"/>` +
    `<path d="M${n(x - size * 0.7)} ${n(base - size * 0.45)}L${n(x)} ${n(base - size * 1.05)}L${n(x + size * 0.7)} ${n(base - size * 0.45)}l${n(-size * 0.05)} ${n(size * 0.07)}L${n(x)} ${n(base - size * 0.86)}L${n(x - size * 0.65)} ${n(base - size * 0.38)}z" fill="${top}"/>` +
    `<path d="M${n(x - size * 0.22)} ${n(base - size * 0.38)}v${n(size * 0.2)}M${n(x + size * 0.22)} ${n(base - size * 0.38)}v${n(size * 0.2)}" stroke="${lights.dusk.lamp}" stroke-width="${n(size * 0.17)}"/>` +
    `<rect x="${n(x - size * 0.07)}" y="${n(base - size * 0.32)}" width="${n(size * 0.14)}" height="${n(size * 0.32)}" fill="${light.land}"/>`
  );
}
