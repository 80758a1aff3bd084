/*
 * Builds three pictures as strings of SVG markup: a temple, a city and an old town by the water.
 * Each picks a light, sets `ground` as a share of the height, and then appends shapes from the
 * back to the front, because later SVG elements cover earlier ones. Where there is water, the
 * buildings are gathered in a string of their own and reach the picture only through `mirrored`,
 * after the water has been drawn. The order of the appends is therefore part of the picture.
 */
import { chedi, oldHouses, skyline, thaiHall } from './buildings.ts';
import { type Canvas, mix, n } from './Canvas.ts';
import { type Light, lightOf, lights } from './light.ts';
import { mountainRanges, range } from './peaks.ts';
import { boat, mirrored, sky, sunSide, tree, water } from './scenery.ts';

export const temple = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['dawn', 'golden', 'sunset', 'dusk', 'morning']);
  const { width, height } = canvas;
  const river = canvas.has('river', 'bangkok', 'lake');
  // A river gets the lowest 28% of the picture, a lawn only 14%: at a height of 400 the ground
  // lies at 288 or at 344.
  const ground = height * (river ? 0.72 : 0.86);
  const sunX = sunSide(canvas);
  let drawing = sky(canvas, light, ground * 0.94, { sunX });
  if (canvas.has('mountains', 'chiang', 'mist')) drawing += mountainRanges(canvas, light, ground * 0.7, ground + 8);
  else {
    const hills = { base: ground + 2, fade: light.haze };
    drawing += range(canvas, { ...hills, height: height * 0.22, color: mix(light.haze, light.leaf, 0.4) });
  }
  const size = Math.min(height * 0.62, width * 0.5);
  // Moves the hall 8% of the width away from the sun, so that it does not stand in front of it.
  // With a width of 800 and the sun at 600, the middle is 400 - 64 = 336.
  const middle = width * 0.5 + (sunX > width / 2 ? -1 : 1) * width * 0.08;
  let scene = '';
  for (let x = 0; x < width + 20; x += canvas.random(24, 44)) {
    // `off` is 0 behind the hall and about 1 at the edges, so the trees grow from 0.16 to roughly
    // 0.4 of `size` outwards and leave the roofs clear.
    const off = Math.abs(x - middle) / (width / 2);
    scene += tree(canvas, x, ground + 3, size * (0.16 + 0.22 * off), light, false);
  }
  // The hall follows both chedis, so it covers them where they overlap.
  scene += chedi(canvas, middle - size * 0.72, ground, size * 0.94, light);
  scene += chedi(canvas, middle + size * 0.76, ground, size * 0.6, light);
  scene += thaiHall(middle, ground + 2, size * 0.98, light);
  for (const x of [middle - size * 1.08, middle + size * 1.1]) scene += tree(canvas, x, ground + 3, size * 0.36, light);
  if (river) {
    drawing += water(canvas, light, ground, height, sunX) + mirrored(canvas, scene, ground + 1, 0.34);
    drawing += boat(width * canvas.random(0.1, 0.25), ground + (height - ground) * 0.6, height / 420, light);
  } else {
    // The lawn comes after the scene and hides the feet of the trees, which reach 3 below the
    // ground line.
    const lawn = canvas.gradient([mix(light.leaf, light.land, 0.3), light.land]);
    drawing += `${scene}<rect y="${n(ground)}" width="${width}" height="${n(height - ground)}" fill="${lawn}"/>`;
    // A path that widens towards the viewer: with a `size` of 200 it is 40 wide at the hall and
    // 136 at the lower edge.
    drawing += `<path d="M${n(middle - size * 0.1)} ${n(ground + 1)}h${n(size * 0.2)}L${n(middle + size * 0.34)} ${height}H${n(middle - size * 0.34)}z" fill="${light.sand}" opacity="0.85"/>`;
  }
  if (light.lamp || canvas.has('lantern')) drawing += lanterns(canvas, light, ground * 0.7);
  return drawing;
};

function lanterns(canvas: Canvas, light: Light, low: number): string {
  // A light without a lamp gets here when lanterns were asked for by word; it borrows the lamp
  // colour of dusk.
  const color = light.lamp ?? lights.dusk.lamp;
  const halo = canvas.glow([`${color} 0% 0.5`, `${color} 100% 0`]);
  let drawing = '';
  // One lantern for each 55 of width, rounded up: 15 for a width of 800.
  for (let at = 0; at < canvas.width / 55; at++) {
    const x = canvas.random(0, canvas.width);
    const y = canvas.random(low * 0.1, low);
    const size = canvas.random(4, 11);
    // The body tapers downwards: at size 10 it is 12 wide at the top and 8.4 at the bottom, inside
    // a halo of radius 30.
    drawing += `<circle cx="${n(x)}" cy="${n(y)}" r="${n(size * 3)}" fill="${halo}"/><path d="M${n(x - size * 0.6)} ${n(y - size * 0.7)}q${n(size * 0.6)} ${n(-size * 0.5)} ${n(size * 1.2)} 0l${n(-size * 0.18)} ${n(size * 1.6)}h${n(-size * 0.84)}z" fill="${color}"/>`;
  }
  return drawing;
}

export const city = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['dusk', 'night', 'sunset', 'morning', 'dusk']);
  const { width, height } = canvas;
  const wet = !canvas.has('desert', 'hills');
  const ground = height * (wet ? 0.72 : 0.9);
  const sunX = sunSide(canvas);
  let drawing = sky(canvas, light, ground, { sunX, clouds: Math.round(width / 260) });
  if (canvas.has('hills', 'harbour', 'seoul', 'taipei'))
    drawing += range(canvas, {
      base: ground,
      height: height * 0.44,
      color: mix(light.haze, light.leaf, 0.38),
      fade: light.haze,
      sharp: 1,
    });
  // A light that has no lamp counts as day; this decides the colours, the windows and the shine
  // below.
  const day = !light.lamp;
  const shades = day ? [0.74, 0.46, 0.16] : [0.68, 0.36, 0.05];
  let towers = '';
  // Three rows from back to front, each lower than the one behind it: 0.62, 0.49 and 0.36 of the
  // height. The amount of haze falls with each row, and the rear one gets neither lamp nor shine.
  shades.forEach((far, at) => {
    const near = day ? mix('#3f6d96', light.roof, at === 1 ? 0.3 : 0.08) : mix(light.land, light.leaf, 0.4);
    towers += skyline(canvas, {
      base: ground + 1,
      tall: height * (0.62 - at * 0.13),
      color: mix(near, light.haze, far),
      fade: light.haze,
      lamp: at ? light.lamp : undefined,
      shine: day && at ? '#ffffff' : undefined,
      gap: at * 9,
    });
  });
  if (!wet) {
    drawing += `${towers}<rect y="${n(ground)}" width="${width}" height="${n(height - ground)}" fill="${mix(light.land, light.leaf, 0.3)}"/>`;
    // These trees stand just below the lower edge and are drawn last, as the foreground.
    for (let x = 0; x < width + 20; x += canvas.random(16, 34))
      drawing += tree(canvas, x, height + 6, height * canvas.random(0.12, 0.2), light, false);
    return drawing;
  }
  let quay = `<rect y="${n(ground - 1)}" width="${width}" height="4" fill="${mix(light.sand, light.land, 0.45)}"/>`;
  // Each tree is put before the string so far, so the quay's strip stays last and covers the feet
  // of them all.
  for (let x = -6; x < width + 20; x += canvas.random(9, 30))
    quay = tree(canvas, x, ground + 1, height * canvas.random(0.05, 0.1), light, false) + quay;
  return drawing + water(canvas, light, ground, height, sunX) + mirrored(canvas, towers + quay, ground + 1, 0.36);
};

export const oldTown = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['morning', 'golden', 'dusk', 'dawn']);
  const { width, height } = canvas;
  const ground = height * 0.7;
  const sunX = sunSide(canvas);
  const hills = { base: ground, height: height * 0.3, color: mix(light.leaf, light.haze, 0.6), fade: light.haze };
  const houses = oldHouses(canvas, ground + 1, height * 0.28, light);
  let drawing = sky(canvas, light, ground, { sunX }) + range(canvas, hills);
  drawing += water(canvas, light, ground, height, sunX) + mirrored(canvas, houses, ground + 3, 0.4);
  // Drawn after the reflection, this strip covers the seam at `ground + 3` where houses and mirror
  // image meet.
  drawing += `<rect y="${n(ground - 1)}" width="${width}" height="7" fill="${mix(light.sand, light.land, 0.4)}"/>`;
  // These trees are added after `mirrored`, so they have no reflection.
  for (const x of [0.04, 0.13, 0.9])
    drawing += tree(canvas, width * x, ground + 5, height * canvas.random(0.16, 0.24), light);
  return drawing;
};
