/*
 * Builds the pictures' architecture as SVG strings: a Thai hall, a chedi, a pagoda, a modern
 * skyline and a row of old houses. The single buildings are designed in units of a hundredth of
 * their width or height, measured up from the base, and scaled by u. The two rows walk x from just
 * outside the left edge until it passes the picture's width, drawing sizes and shapes from the
 * canvas as they go. Colours come from the caller's light or options, and a lamp turns doors and
 * windows into lit ones.
 */
import { type Canvas, line, mix, n, type Point } from './Canvas.ts';
import type { Light } from './light.ts';

/** A Thai hall: two steep roofs one above the other with gilded edges, on white walls. */
export function thaiHall(x: number, base: number, wide: number, light: Light): string {
  // The width is nominal: the lower eaves reach 48 units to each side and their horns about 56,
  // and the finial ends 107 units up. A hall 200 wide has u = 2 and stands about 214 tall.
  const u = wide / 100;
  const at = (px: number, py: number): Point => [x + px * u, base - py * u];
  // The outline runs from the peak to the right eave, across to the left eave and back up. The
  // control point sits at 42% of the half width but only 30% of the rise, where a straight slope
  // would be at 58%; that makes the roof sag inwards.
  const roof = (half: number, low: number, top: number) => {
    const side = (sign: number) =>
      `Q${line([at(sign * half * 0.42, low + (top - low) * 0.3)])} ${line([at(sign * half, low)])}`;
    return `M${line([at(0, top)])}${side(1)}L${line([at(-half, low)])}Q${line([at(-half * 0.42, low + (top - low) * 0.3)])} ${line([at(0, top)])}z`;
  };
  const horn = (px: number, py: number, sign: number) =>
    `M${line([at(px, py)])}q${n(sign * 5 * u)} ${n(-1 * u)} ${n(sign * 7 * u)} ${n(-8 * u)}q${n(sign * 1 * u)} ${n(9 * u)} ${n(-sign * 5 * u)} ${n(11 * u)}z`;
  // The gold shape is 3 units wider, 2 lower and 5 higher than the roof painted over it, so it
  // shows only as a rim. Swapping the two would hide the roof.
  const tier = (half: number, low: number, top: number) =>
    `<path d="${roof(half + 3, low - 2, top + 5)}" fill="${light.gold}"/><path d="${roof(half, low, top)}" fill="${light.roof}"/>` +
    `<path d="${roof(half * 0.62, low, top - (top - low) * 0.24)}" fill="${mix(light.roof, '#1d6b4e', 0.55)}"/>` +
    `<path d="${horn(half + 1, low, 1)}${horn(-half - 1, low, -1)}" fill="${light.gold}"/>`;
  // px is a column's left edge, not its middle. With a width of 4, the columns at -34 and 30 end
  // at -30 and 34 and so stand evenly about the centre.
  const column = (px: number) =>
    `<rect x="${n(x + px * u)}" y="${n(base - 30 * u)}" width="${n(4 * u)}" height="${n(30 * u)}" fill="${mix(light.wall, light.gold, 0.35)}"/>`;
  const [gx, gy] = at(0, 98);
  // The order matters: the roofs cover the tops of walls and columns, and the upper tier, whose
  // eaves lie at 52, covers the lower one's peak at 72.
  return (
    `<rect x="${n(x - 46 * u)}" y="${n(base - 5 * u)}" width="${n(92 * u)}" height="${n(6 * u)}" fill="${mix(light.wall, light.land, 0.25)}"/>` +
    `<rect x="${n(x - 36 * u)}" y="${n(base - 36 * u)}" width="${n(72 * u)}" height="${n(32 * u)}" fill="${light.wall}"/>` +
    [-34, -20, 16, 30].map(column).join('') +
    `<path d="M${line([at(-8, 4), at(-8, 24), at(0, 32), at(8, 24), at(8, 4)])}z" fill="${light.lamp ?? mix(light.roof, light.land, 0.45)}"/>` +
    tier(48, 30, 72) +
    tier(32, 52, 90) +
    `<path d="M${line([at(-9, 62), at(0, 76), at(9, 62)])}z" fill="${light.gold}"/>` +
    `<path d="M${n(gx)} ${n(gy + 6 * u)}q${n(-5 * u)} ${n(-7 * u)} ${n(1 * u)} ${n(-15 * u)}q${n(-1 * u)} ${n(8 * u)} ${n(3 * u)} ${n(14 * u)}z" fill="${light.gold}"/>`
  );
}

/** A bell-shaped chedi with a ringed spire. */
export function chedi(canvas: Canvas, x: number, base: number, tall: number, light: Light): string {
  const u = tall / 100;
  const bright = mix(light.gold, '#ffffff', 0.35);
  const fill = canvas.gradient([light.gold, bright, mix(light.gold, light.land, 0.35)], '');
  // The right-hand profile from the ground to the tip, as distance from the axis and height. Equal
  // heights in neighbouring points make the flat steps of the base.
  const half: Point[] = [
    [30, 0],
    [30, 6],
    [26, 6],
    [26, 12],
    [22, 12],
    [22, 18],
    [19, 20],
    [18, 30],
    [14, 42],
    [10, 48],
    [8, 50],
    [8, 55],
    [5, 57],
    [4, 66],
    [2.4, 80],
    [1, 92],
    [0, 100],
  ];
  // The mirrored half is walked from the tip back down, so the outline closes along the ground
  // without crossing itself. toReversed leaves the original list as it was.
  const outline = [...half, ...half.toReversed().map(([px, py]): Point => [-px, py])];
  // The rings shrink with the spire: the lowest is 10.8 units wide at height 58, the highest 6 at
  // height 74.
  const rings = [58, 62, 66, 70, 74]
    .map((py, at) => `M${n(x - (5.4 - at * 0.6) * u)} ${n(base - py * u)}h${n((10.8 - at * 1.2) * u)}`)
    .join('');
  return (
    `<path d="M${line(outline.map(([px, py]): Point => [x + px * u, base - py * u]))}z" fill="${fill}"/>` +
    `<path d="${rings}" stroke="${mix(light.gold, light.land, 0.3)}" stroke-width="${n(1.3 * u)}"/>` +
    `<path d="M${n(x - 17 * u)} ${n(base - 31 * u)}h${n(34 * u)}M${n(x - 25 * u)} ${n(base - 9 * u)}h${n(50 * u)}" stroke="${mix(light.gold, light.land, 0.3)}" stroke-width="${n(u)}" opacity="0.6"/>`
  );
}

/** Five curved roofs, one above the other. */
export function pagoda(x: number, base: number, tall: number, light: Light): string {
  const u = tall / 100;
  const roof = light.roof;
  // The mast reaches down to 82 units, just inside the top roof, which ends at 83. As the tiers
  // are put before it in the string, it is painted over them.
  let drawing = `<path d="M${n(x)} ${n(base - 100 * u)}v${n(18 * u)}" stroke="${light.gold}" stroke-width="${n(1.6 * u)}"/>`;
  for (let tier = 0; tier < 5; tier++) {
    const low = 2 + tier * 16;
    const half = 23 - tier * 2.4;
    const y = base - (low + 11) * u;
    // Each higher tier goes in front of the string and is therefore painted earlier, so the roof
    // below hides its foot. The second tier's walls end 17 units up, while the first roof reaches
    // 19.
    drawing =
      `<rect x="${n(x - half * 0.62 * u)}" y="${n(y)}" width="${n(half * 1.24 * u)}" height="${n(12 * u)}" fill="${light.wall}"/>` +
      `<path d="M${n(x - half * 0.3 * u)} ${n(y + 3 * u)}v${n(9 * u)}M${n(x + half * 0.3 * u)} ${n(y + 3 * u)}v${n(9 * u)}M${n(x)} ${n(y + 3 * u)}v${n(9 * u)}" stroke="${light.lamp ?? mix(roof, light.land, 0.3)}" stroke-width="${n(2.2 * u)}"/>` +
      `<path d="M${n(x - half * 1.1 * u)} ${n(y - 1 * u)}Q${n(x - half * 0.5 * u)} ${n(y + 1 * u)} ${n(x - half * 0.45 * u)} ${n(y - 6 * u)}H${n(x + half * 0.45 * u)}Q${n(x + half * 0.5 * u)} ${n(y + 1 * u)} ${n(x + half * 1.1 * u)} ${n(y - 1 * u)}L${n(x + half * 0.95 * u)} ${n(y + 2.6 * u)}H${n(x - half * 0.95 * u)}z" fill="${tier % 2 ? roof : mix(roof, light.land, 0.12)}"/>` +
      drawing;
  }
  return `${drawing}<rect x="${n(x - 20 * u)}" y="${n(base - 3 * u)}" width="${n(40 * u)}" height="${n(4 * u)}" fill="${mix(light.wall, light.land, 0.35)}"/>`;
}

/**
 * base is the y of the towers' feet and tall the limit for their bodies; a spire rises above that.
 * The bodies shade from color towards fade, lamp colours windows at night, and gap is the widest
 * space between two towers.
 */
interface Skyline {
  readonly base: number;
  readonly tall: number;
  readonly color: string;
  readonly fade: string;
  readonly lamp?: string;
  readonly gap?: number;
  /** Glass that catches the light by day. */
  readonly shine?: string;
}

/** A row of towers with set-backs, slopes and spires; lit windows when there is a lamp. */
export function skyline(canvas: Canvas, { base, tall, color, fade, lamp, gap = 0, shine }: Skyline): string {
  const { width } = canvas;
  const fill = canvas.gradient([color, mix(color, fade, 0.55)]);
  let bodies = '';
  let windows = '';
  let sides = '';
  const middle = width * canvas.random(0.35, 0.65);
  for (let x = -canvas.random(0, 20); x < width; ) {
    const wide = canvas.random(24, 50) * (tall > 150 ? 1.15 : 1);
    // 1 for a tower at the middle of the cluster, falling to 0 at 0.6 of the picture's width from
    // it. With a width of 600 and the middle at 300, a tower centred on 120 gets 0.5.
    const near = 1 - Math.min(1, Math.abs(x + wide / 2 - middle) / (width * 0.6));
    // The shares add up to at most 0.26 + 0.5 + 0.24 = 1, so no body is taller than tall. Far from
    // the middle a tower may shrink to 0.26 of it.
    const high = tall * (0.26 + 0.5 * near * canvas.random(0.5, 1) + canvas.random(0, 0.24));
    const top = base - high;
    const shape = canvas.pick(['flat', 'step', 'slope', 'spire', 'round', 'flat', 'crown']);
    // Each outline starts at the tower's left edge and must end at its right edge, because the
    // code after it only drops to the base and returns to x. A new shape needs an entry here as
    // well as in the pick.
    const tops: Record<string, string> = {
      flat: `M${n(x)} ${n(top)}h${n(wide)}`,
      step: `M${n(x)} ${n(top + 22)}h${n(wide * 0.2)}v-22h${n(wide * 0.6)}v22h${n(wide * 0.2)}`,
      slope: `M${n(x)} ${n(top + 20)}L${n(x + wide)} ${n(top)}`,
      spire: `M${n(x)} ${n(top + 14)}h${n(wide * 0.3)}v-10h${n(wide * 0.16)}l${n(wide * 0.04)} ${n(-high * 0.24)}l${n(wide * 0.04)} ${n(high * 0.24)}h${n(wide * 0.16)}v10h${n(wide * 0.3)}`,
      round: `M${n(x)} ${n(top + wide * 0.4)}Q${n(x)} ${n(top)} ${n(x + wide / 2)} ${n(top)}T${n(x + wide)} ${n(top + wide * 0.4)}`,
      crown: `M${n(x)} ${n(top + 8)}l${n(wide * 0.25)} -8l${n(wide * 0.25)} 8l${n(wide * 0.25)} -8l${n(wide * 0.25)} 8`,
    };
    bodies += `${tops[shape]}V${n(base)}H${n(x)}z`;
    // The shaded side starts 24 below the top, lower than the deepest notch of any shape: 22 for a
    // step, 23 for the widest round top.
    if (shine) sides += `M${n(x + wide * 0.72)} ${n(top + 24)}h${n(wide * 0.28)}V${n(base)}h${n(-wide * 0.28)}z`;
    if (lamp || shine)
      for (let y = top + 28; y < base - 8; y += 9)
        for (let px = x + 5; px < x + wide - 6; px += 7.5)
          if (canvas.random() < (lamp ? 0.42 : 0.5)) windows += `M${n(px)} ${n(y)}h3.6`;
    x += wide + canvas.random(0, gap);
  }
  return (
    `<path d="${bodies}" fill="${fill}"/>` +
    (sides ? `<path d="${sides}" fill="#10183a" opacity="0.1"/>` : '') +
    (windows ? `<path d="${windows}" stroke="${lamp ?? shine}" stroke-width="4" opacity="${lamp ? 0.85 : 0.5}"/>` : '')
  );
}

/** Narrow gabled houses side by side, one of them with a clock tower. */
export function oldHouses(canvas: Canvas, base: number, tall: number, light: Light): string {
  const colors = ['#e9a07a', '#f0c987', '#d98b86', '#a9c3b8', '#f2dfc0', '#c9a6a0', '#9db4cd'];
  let drawing = '';
  const tower = canvas.width * canvas.random(0.3, 0.7);
  let towerDone = false;
  for (let x = -8; x < canvas.width; ) {
    const wide = canvas.random(40, 58);
    const wall = mix(canvas.pick(colors), light.wall, light.stars ? 0.72 : 0.18);
    const roof = mix(light.roof, light.land, canvas.random(0, 0.35));
    // The first house to start beyond the chosen place becomes the tower, and the flag keeps it
    // the only one. The place is at most 0.7 of the width and houses are no wider than 58, so a
    // picture wider than about 194 gets its tower.
    if (!towerDone && x > tower) {
      towerDone = true;
      const high = tall * 1.75;
      const slim = wide * 0.72;
      const cx = x + slim / 2;
      drawing +=
        `<rect x="${n(x)}" y="${n(base - high)}" width="${n(slim)}" height="${n(high)}" fill="${mix(light.wall, light.sand, 0.5)}"/>` +
        `<rect x="${n(x + slim * 0.66)}" y="${n(base - high)}" width="${n(slim * 0.34)}" height="${n(high)}" fill="#10183a" opacity="0.12"/>` +
        `<path d="M${n(x - 4)} ${n(base - high)}h${n(slim + 8)}l${n(-slim * 0.3)} -16h${n(-slim * 0.1 - 2)}L${n(cx)} ${n(base - high - 64)}l${n(-slim * 0.1 - 2)} 48h${n(-slim * 0.1 - 2)}z" fill="${roof}"/>` +
        `<circle cx="${n(cx)}" cy="${n(base - high + 24)}" r="${n(slim * 0.3)}" fill="${light.lamp ?? '#fffdf4'}"/>` +
        `<path d="M${n(cx)} ${n(base - high + 24)}v${n(-slim * 0.2)}M${n(cx)} ${n(base - high + 24)}h${n(slim * 0.14)}" stroke="${light.land}" stroke-width="2" stroke-linecap="round"/>` +
        `<path d="M${n(cx - 6)} ${n(base - high * 0.62)}v20M${n(cx + 6)} ${n(base - high * 0.62)}v20M${n(cx - 6)} ${n(base - high * 0.38)}v20M${n(cx + 6)} ${n(base - high * 0.38)}v20" stroke="${light.lamp ?? mix(light.land, light.wall, 0.35)}" stroke-width="5"/>`;
      x += slim;
      continue;
    }
    const high = tall * canvas.random(0.72, 1.08);
    const y = base - high;
    const gable = canvas.random(18, 34);
    // Rows of windows are 26 apart. A wall 100 high gets 3, starting 10, 36 and 62 below its top;
    // one lower than 40 gets none, and its window path stays empty.
    const floors = Math.floor((high - 14) / 26);
    let windows = '';
    for (let floor = 0; floor < floors; floor++)
      for (let pane = 0; pane < 3; pane++)
        windows += `M${n(x + wide * (0.22 + pane * 0.28))} ${n(y + 10 + floor * 26)}v13`;
    drawing +=
      `<rect x="${n(x)}" y="${n(y)}" width="${n(wide + 0.6)}" height="${n(high)}" fill="${wall}"/>` +
      (canvas.random() < 0.5
        ? `<path d="M${n(x - 2)} ${n(y + 1)}L${n(x + wide / 2)} ${n(y - gable)}L${n(x + wide + 2)} ${n(y + 1)}z" fill="${roof}"/>`
        : `<path d="M${n(x - 2)} ${n(y + 1)}l7 ${n(-gable * 0.8)}h${n(wide - 10)}l7 ${n(gable * 0.8)}z" fill="${roof}"/>`) +
      `<path d="${windows}" stroke="${light.lamp ?? mix(light.land, '#ffffff', 0.25)}" stroke-width="6.4" opacity="${light.lamp ? 0.95 : 0.75}"/>`;
    x += wide;
  }
  return drawing;
}
