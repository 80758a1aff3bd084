/*
 * Composes two sea views: limestone islands with a boat, and a beach with palms in front of a city
 * or a single island. Light, horizon and the sun's side are settled first, because sky, water and
 * land all depend on them. The drawing then grows from back to front, each layer hiding part of
 * the one before. The karst, parasol and suitcase helpers return SVG for one object, placed by its
 * x and its base.
 */
import { skyline } from './buildings.ts';
import { type Canvas, curve, mix, n, type Point } from './Canvas.ts';
import { type Light, lightOf } from './light.ts';
import { range } from './peaks.ts';
import { birds, boat, mirrored, palm, sky, sunSide, tree, water, waves } from './scenery.ts';

/** A limestone island: steep sides, a green crown, pale rock where the light falls. */
function karst(canvas: Canvas, x: number, base: number, wide: number, tall: number, light: Light, far: number): string {
  // far is the share of haze in the three colours: near 0 the island keeps its full colour, and
  // higher values let it fade into the distance.
  const rock = mix(mix(light.land, light.leaf, 0.35), light.haze, far);
  const green = mix(mix(light.land, light.leaf, 0.8), light.haze, far);
  const pale = mix(mix(light.wall, light.leaf, 0.25), light.haze, far);
  const half = wide / 2;
  // The cosine lowers the outer summits only a little: at -0.62 it still gives 0.85 of the full
  // height, before the random loss of up to 14%. With the feet close below, that makes the sides
  // steep.
  const tops = [-0.62, -0.3, 0.05, 0.36, 0.66].map(
    (at): Point => [x + at * half, base - tall * (0.62 + 0.38 * Math.cos(at * 1.5)) * canvas.random(0.86, 1)],
  );
  const outline: Point[] = [
    [x - half * 0.96, base],
    [x - half * 0.9, base - tall * 0.3],
    ...tops,
    [x + half * 0.9, base - tall * 0.34],
    [x + half * 0.94, base],
  ];
  // The green starts 1 above the rock's summits, so no rim of rock shows along the top.
  const crown = [...tops.map(([px, py]): Point => [px, py - 1]), [x + half * 0.86, base - tall * 0.42] as Point];
  // The lower edge runs back from right to left, which lets crown and hem form one closed shape.
  // Hanging by turns 0.2 and 0.34 of the height below the summits makes it ragged.
  const hem = tops.toReversed().map(([px, py], at): Point => [px + half * 0.08, py + tall * (at % 2 ? 0.34 : 0.2)]);
  // Bare rock between the green and the water, cut by cracks.
  const top: Point[] = [-0.7, -0.42, -0.16, 0.14, 0.42, 0.66].map((at, step) => [
    x + at * half,
    base - tall * ((step % 2 ? 0.26 : 0.44) + canvas.random(-0.05, 0.06)),
  ]);
  const face = `M${curve([[x - half * 0.8, base - tall * 0.05], ...top, [x + half * 0.78, base - tall * 0.05]])}`;
  // Only the four inner points get a crack; those at either end would put it too near the edge of
  // the pale face.
  const cracks = top
    .slice(1, 5)
    .map(([px, py]) => `M${n(px + half * 0.06)} ${n(py + tall * 0.08)}l${n(canvas.random(-3, 3))} ${n(tall * 0.14)}`)
    .join('');
  return (
    `<path d="M${curve(outline)}z" fill="${rock}"/><path d="${face}z" fill="${pale}" opacity="0.42"/>` +
    `<path d="${cracks}" stroke="${rock}" stroke-width="${n(half * 0.05)}" stroke-linecap="round" opacity="0.8"/>` +
    `<path d="M${curve([...crown, ...hem])}z" fill="${green}"/>`
  );
}

export const islands = (canvas: Canvas): string => {
  const light = lightOf(canvas);
  const { width, height } = canvas;
  const horizon = height * 0.62;
  const sunX = sunSide(canvas);
  let land = range(canvas, {
    base: horizon,
    height: height * 0.1,
    color: mix(light.leaf, light.haze, 0.72),
    fade: light.haze,
  });
  // About one island for each 130 of width, but at least three: a width of 800 gives 6.
  const count = Math.max(3, Math.round(width / 130));
  // Each island stays within the middle 60% of its own slot, so they spread over the whole width.
  // Sorting by falling far paints the most distant first and lets nearer ones overlap them.
  const spots = Array.from({ length: count }, (_, at) => ({
    x: ((at + canvas.random(0.2, 0.8)) / count) * width,
    far: [0.62, 0.28, 0.45, 0.08][at % 4] ?? 0.4,
  })).sort((a, b) => b.far - a.far);
  for (const { x, far } of spots) {
    // Nearer islands are larger: in a picture 300 high, a far of 0.08 gives a size of 312 and 0.62
    // gives 150. The cap at 400 stops them from growing with very tall pictures.
    const size = (1.12 - far) * Math.min(height, 400);
    land += karst(
      canvas,
      x,
      horizon + 2,
      size * canvas.random(0.3, 0.46),
      size * canvas.random(0.36, 0.58),
      light,
      far,
    );
  }
  const boatX = width * canvas.random(0.12, 0.5);
  return (
    sky(canvas, light, horizon, { sunX }) +
    water(canvas, light, horizon, height, sunX) +
    mirrored(canvas, land, horizon + 1) +
    birds(canvas, width * canvas.random(0.3, 0.7), horizon * 0.32, light.land) +
    (canvas.has('quiet') ? '' : boat(boatX, horizon + (height - horizon) * 0.55, height / 300, light))
  );
};

export const beach = (canvas: Canvas): string => {
  const light = lightOf(canvas, ['morning', 'noon', 'golden', 'sunset', 'noon']);
  const { width, height } = canvas;
  const horizon = height * 0.5;
  const sunX = sunSide(canvas);
  const left = sunX > width / 2;
  // The scene is laid out with the palms on the left; this mirrors it when the sun is on that
  // side, so that palms and sun stand apart.
  const side = (x: number) => (left ? x : width - x);
  const shore = height * 0.74;
  let drawing = sky(canvas, light, horizon, { sunX });
  const far = { base: horizon + 1, fade: light.haze };
  drawing += range(canvas, { ...far, height: height * 0.16, color: mix(light.leaf, light.haze, 0.55) });
  drawing += water(canvas, light, horizon, height, sunX);
  if (canvas.has('city', 'pattaya')) {
    const towers = skyline(canvas, {
      base: horizon + 1,
      tall: height * 0.26,
      color: mix(light.wall, light.haze, 0.35),
      fade: light.haze,
      lamp: light.lamp,
      shine: light.sea[1],
      gap: 12,
    });
    drawing += towers;
  } else drawing += karst(canvas, side(width * 0.7), horizon + 2, height * 0.34, height * 0.2, light, 0.35);
  // Wet sand, foam and dry sand follow one line.
  const swing = waves(canvas);
  // The shoreline drops by 0.17 of the height on its way from the palms to the far side, so the
  // beach is deepest under the palms. A negative lift moves it out to sea.
  const edge = (lift: number): Point[] =>
    Array.from({ length: 9 }, (_, at): Point => {
      const x = (at / 8) * width;
      return [side(x), shore + lift + (at / 8) * height * 0.17 + swing(at * 0.7) * 9];
    });
  // Closes the shoreline along the picture's bottom. The areas are painted from the outermost
  // inwards, each leaving a strip of the last: 15 of shallow water between -26 and -11, 6 of foam,
  // then 12 of wet sand up to the dry sand at 7.
  const area = (lift: number) => `M${curve(edge(lift))}V${height}H${n(side(0))}z`;
  const shallow = mix(light.sea[0], '#ffffff', 0.35);
  drawing += `<path d="${area(-26)}" fill="${shallow}" opacity="0.5"/><path d="${area(-11)}" fill="#fff" opacity="0.75"/>`;
  drawing += `<path d="${area(-5)}" fill="${mix(light.sand, light.sea[1], 0.3)}"/>`;
  drawing += `<path d="${area(7)}" fill="${canvas.gradient([light.sand, mix(light.sand, light.land, 0.18)])}"/>`;
  if (canvas.has('packing', 'family')) drawing += suitcase(side(width * 0.5), height * 0.95, height * 0.26, light);
  else drawing += parasol(side(width * 0.43), height * 0.94, height * 0.24, light);
  // The sign turns with the side, so the palms lean the mirrored way when the scene is flipped.
  const lean = left ? 0.32 : -0.32;
  drawing += palm(canvas, side(width * 0.06), height * 0.98, height * 0.74, lean, light);
  drawing += palm(canvas, side(width * 0.015), height * 1.02, height * 0.56, lean * 1.3, light);
  return drawing + tree(canvas, side(width * 0.02), height * 1.04, height * 0.3, light, false);
};

function parasol(x: number, base: number, tall: number, light: Light): string {
  const half = tall * 0.62;
  const top = base - tall;
  // The curve's highest point lies halfway between its ends and its control point, 0.04 of the
  // height below top. The pole therefore shows as a small tip above the cloth.
  const canopy = `M${n(x - half)} ${n(top + tall * 0.36)}Q${n(x)} ${n(top - tall * 0.28)} ${n(x + half)} ${n(top + tall * 0.36)}`;
  // from and to are shares of the half width, from -1 at the left hem to 1 at the right. Each
  // stripe narrows to a point at the top, and the canopy's own colour shows between them.
  const stripe = (from: number, to: number) =>
    `M${n(x)} ${n(top + tall * 0.03)}Q${n(x + half * from * 0.8)} ${n(top + tall * 0.1)} ${n(x + half * from)} ${n(top + tall * 0.36)}H${n(x + half * to)}Q${n(x + half * to * 0.8)} ${n(top + tall * 0.1)} ${n(x)} ${n(top + tall * 0.03)}z`;
  // cx is the chair's left foot, and the chair is about 0.77 of tall long. The one placed at -0.78
  // therefore ends right at the pole.
  const chair = (cx: number) =>
    `<path d="M${n(cx)} ${n(base)}l${n(tall * 0.1)} ${n(-tall * 0.13)}h${n(tall * 0.42)}l${n(tall * 0.2)} ${n(-tall * 0.2)}l${n(tall * 0.05)} ${n(tall * 0.04)}l${n(-tall * 0.21)} ${n(tall * 0.23)}l${n(tall * 0.03)} ${n(tall * 0.06)}h${n(-tall * 0.06)}l${n(-tall * 0.03)} ${n(-tall * 0.05)}h${n(-tall * 0.38)}l${n(-tall * 0.06)} ${n(tall * 0.05)}z" fill="${light.wall}"/>`;
  return (
    `<ellipse cx="${n(x + tall * 0.1)}" cy="${n(base + 1)}" rx="${n(half * 1.15)}" ry="${n(tall * 0.06)}" fill="${light.land}" opacity="0.18"/>` +
    chair(x - tall * 0.78) +
    chair(x + tall * 0.12) +
    `<path d="M${n(x)} ${n(top)}V${n(base)}" stroke="${light.wall}" stroke-width="${n(tall * 0.03)}"/>` +
    `<path d="${canopy}z" fill="${light.wall}"/><path d="${stripe(-1, -0.56)}${stripe(-0.18, 0.2)}${stripe(0.58, 1)}" fill="${light.roof}"/>`
  );
}

function suitcase(x: number, base: number, tall: number, light: Light): string {
  const wide = tall * 0.66;
  const body = mix(light.roof, '#ff5f57', 0.35);
  // x is the middle of the case and base its shadow; the body stops 0.05 of tall above it, and the
  // handle adds 0.22 on top. The golden shape and its ellipse come last, lying on the case and
  // reaching 0.4 of its width past the right edge.
  return (
    `<ellipse cx="${n(x + 6)}" cy="${n(base)}" rx="${n(wide * 0.72)}" ry="${n(tall * 0.05)}" fill="${light.land}" opacity="0.2"/>` +
    `<path d="M${n(x - wide * 0.2)} ${n(base - tall)}v${n(-tall * 0.22)}h${n(wide * 0.4)}v${n(tall * 0.22)}" fill="none" stroke="${mix(light.land, light.wall, 0.3)}" stroke-width="${n(tall * 0.04)}"/>` +
    `<rect x="${n(x - wide / 2)}" y="${n(base - tall)}" width="${n(wide)}" height="${n(tall * 0.95)}" rx="${n(tall * 0.09)}" fill="${body}"/>` +
    `<path d="M${n(x - wide * 0.22)} ${n(base - tall * 0.9)}v${n(tall * 0.74)}M${n(x)} ${n(base - tall * 0.9)}v${n(tall * 0.74)}M${n(x + wide * 0.22)} ${n(base - tall * 0.9)}v${n(tall * 0.74)}" stroke="#fff" stroke-width="${n(tall * 0.02)}" opacity="0.5"/>` +
    `<path d="M${n(x + wide * 0.1)} ${n(base - tall * 1.0)}q${n(wide * 0.5)} ${n(-tall * 0.3)} ${n(wide * 0.62)} ${n(tall * 0.02)}z" fill="${light.gold}"/>` +
    `<ellipse cx="${n(x + wide * 0.4)}" cy="${n(base - tall)}" rx="${n(wide * 0.5)}" ry="${n(tall * 0.05)}" fill="${mix(light.gold, light.roof, 0.25)}"/>`
  );
}
