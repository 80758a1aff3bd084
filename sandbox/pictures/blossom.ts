/*
 * Composes two landscapes framed by a blossoming bough: a volcano behind water, and a pagoda among
 * pink trees. Each picks its light first and hands it to the helpers, so that sky, land and
 * flowers agree in colour. The strings are joined from back to front, because SVG paints later
 * shapes over earlier ones; the bough comes last and lies over everything.
 */
import { pagoda, skyline } from './buildings.ts';
import { type Canvas, curve, mix, n, type Point } from './Canvas.ts';
import { type Light, lightOf } from './light.ts';
import { mountainRanges, range, volcanoShape } from './peaks.ts';
import { mirrored, sky, sunSide, tree, water } from './scenery.ts';

/** A bough with blossoms reaching into the picture from a corner. */
function blossoms(canvas: Canvas, light: Light): string {
  const { width, height } = canvas;
  const right = canvas.random() < 0.5;
  // The bough is laid out as if it came from the left; this flips x when it should come from the
  // right. The flowers must pass through it too, or they would leave the bough.
  const side = (x: number) => (right ? width - x : x);
  const reach = Math.min(width * 0.52, height * 0.9);
  const bough: Point[] = [
    [side(-8), height * 0.05],
    [side(reach * 0.3), height * 0.13],
    [side(reach * 0.62), height * 0.1],
    [side(reach), height * 0.22],
  ];
  const colors = ['#ffd3e0', '#ffb3cb', '#ffe6ee'].map((color) => mix(color, light.haze, light.stars ? 0.35 : 0.05));
  let flowers = '';
  for (let at = 0; at < 46; at++) {
    const part = canvas.random();
    const x = reach * part;
    // Flowers follow the bough's slope: at part 0.5 the middle is 0.13 of the height, and a flower
    // lands up to 0.085 above or below it.
    const y = height * (0.07 + 0.12 * part) + canvas.random(-1, 1) * height * 0.085;
    flowers += `<circle cx="${n(side(x))}" cy="${n(y)}" r="${n(canvas.random(0.012, 0.034) * height)}" fill="${canvas.pick(colors)}"/>`;
  }
  return `<path d="M${curve(bough)}" fill="none" stroke="${mix(light.land, light.roof, 0.3)}" stroke-width="${n(height * 0.013)}" stroke-linecap="round"/>${flowers}`;
}

export const volcano = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['dawn', 'morning', 'sunset', 'dusk']);
  const { width, height } = canvas;
  const ground = height * 0.7;
  const sunX = sunSide(canvas);
  // The volcano stands on the other side of the middle from the sun, so it does not hide it.
  const x = width * (sunX > width / 2 ? 0.42 : 0.58);
  // Everything that should be reflected is gathered in land, since mirrored draws both it and its
  // image in the water.
  let land = volcanoShape(canvas, x, ground, height * 0.5, light);
  land += range(canvas, {
    base: ground + 1,
    height: height * 0.12,
    color: mix(light.leaf, light.haze, 0.3),
    fade: light.haze,
  });
  if (canvas.has('city', 'tokyo'))
    land += skyline(canvas, {
      base: ground + 1,
      tall: height * 0.2,
      color: mix(light.land, light.leaf, 0.5),
      fade: light.haze,
      lamp: light.lamp,
      shine: '#ffffff',
      gap: 8,
    });
  return (
    sky(canvas, light, ground, { sunX }) +
    water(canvas, light, ground, height, sunX) +
    mirrored(canvas, land, ground + 1, 0.34) +
    blossoms(canvas, light)
  );
};

export const pagodas = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['morning', 'dawn', 'golden', 'dusk']);
  const { width, height } = canvas;
  const ground = height * 0.88;
  const sunX = width * 0.7;
  let drawing = sky(canvas, light, ground * 0.9, { sunX }) + mountainRanges(canvas, light, ground * 0.66, ground + 10);
  const x = width * 0.36;
  // The foot reaches 2 below the ground line, and the ground painted next covers it, so no gap
  // shows.
  drawing += pagoda(x, ground + 2, height * 0.7, light);
  drawing += `<rect y="${n(ground)}" width="${width}" height="${n(height - ground)}" fill="${mix(light.land, light.leaf, 0.35)}"/>`;
  const pink = { ...light, leaf: '#ffc4d6', land: mix('#e58aa8', light.land, 0.2) };
  for (let at = 0; at < width; at += canvas.random(30, 60))
    if (Math.abs(at - x) > height * 0.12)
      drawing += tree(canvas, at, height + 4, height * canvas.random(0.2, 0.34), canvas.random() < 0.6 ? pink : light);
  return drawing + blossoms(canvas, light);
};
