/*
 * Draws hotel rooms as SVG in flat layers. interior picks one Style and chooses the room by the
 * words of the canvas; the room then lays down wall and floor through base, adds windows with an
 * inset landscape, and puts furniture, lamps and plants on top. Later markup covers earlier
 * markup, so the order of the calls is the depth of the room. Sizes are mostly shares of the
 * canvas, often capped by its height so that wide pictures do not stretch the furniture.
 */
import { type Canvas, mix, n } from './Canvas.ts';
import { place } from './place.ts';

/**
 * One colour scheme, shared by everything in a room. The accent goes to headboards, seats, curtain
 * folds and plant pots, the fabric to blankets, cushions and rugs, and the wood to frames, legs
 * and the lines of the floor.
 */
interface Style {
  readonly wall: string;
  readonly accent: string;
  readonly wood: string;
  readonly fabric: string;
  readonly floor: string;
}

const styles: readonly Style[] = [
  { wall: '#e9ecdf', accent: '#7d9a83', wood: '#b98a5e', fabric: '#f3c9a5', floor: '#d9b88f' },
  { wall: '#f5e8db', accent: '#cc7f5f', wood: '#9c6b48', fabric: '#7fa8a3', floor: '#c89b72' },
  { wall: '#dfe8f0', accent: '#4f7396', wood: '#c09a74', fabric: '#f0c56d', floor: '#cdb190' },
  { wall: '#efe6ee', accent: '#8d6f95', wood: '#a87c5a', fabric: '#e7a6a1', floor: '#d3ad8d' },
  { wall: '#f4f1ea', accent: '#36504f', wood: '#8b6244', fabric: '#d8a657', floor: '#b98f68' },
];

type Rect = readonly [x: number, y: number, width: number, height: number];
const box = ([x, y, width, height]: Rect, fill: string, radius = 0) =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}" rx="${n(radius)}" fill="${fill}"/>`;

/** What the windows look out on. */
function viewOf(canvas: Canvas): string {
  const hour = canvas.pick(['morning', 'golden', 'dusk', 'noon']);
  if (canvas.has('city', 'river', 'bangkok')) return `city-${hour}`;
  const land = canvas.pick(['islands', 'beach', 'mountains', 'fields']);
  return `${canvas.has('beach', 'sea', 'resort') ? 'islands' : land}-${hour}`;
}

/** A large window with curtains, and a landscape outside. */
function windowOn(canvas: Canvas, [x, y, width, height]: Rect, style: Style, view = viewOf(canvas)): string {
  const curtain = mix('#ffffff', style.wall, 0.3);
  // One curtain, from 8 above the window to 14 below it, with three fold lines at the quarters of
  // its width: at 10, 20 and 30 for a width of 40.
  const folds = (from: number, wide: number) => {
    let markup = box([from, y - 8, wide, height + 22], curtain, 3);
    for (let fold = 1; fold < 4; fold++)
      markup += `<path d="M${n(from + (wide * fold) / 4)} ${n(y - 6)}v${n(height + 18)}" stroke="${style.accent}" stroke-width="1.5" opacity="0.22"/>`;
    return markup;
  };
  // The landscape's name includes the window's position and the room's name, so windows with one
  // view still get different pictures. The curtains come after the frame and overlap its sides by
  // 6% of the width, and the rail, 1.28 widths long, reaches past both of them.
  return (
    canvas.inset(place, `${view}-${Math.round(x)}-${canvas.name}`, x, y, width, height) +
    `<path d="M${n(x + width / 2)} ${n(y)}v${n(height)}M${n(x)} ${n(y + height * 0.3)}h${n(width)}" stroke="#fff" stroke-width="4"/>` +
    `<rect x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}" fill="none" stroke="#fff" stroke-width="8"/>` +
    folds(x - width * 0.1, width * 0.16) +
    folds(x + width * 0.94, width * 0.16) +
    `<path d="M${n(x - width * 0.14)} ${n(y - 10)}h${n(width * 1.28)}" stroke="${style.wood}" stroke-width="5" stroke-linecap="round"/>`
  );
}

/**
 * Stands on base and is size high. With base 200 and size 50 the stem goes up to 175 and the shade
 * runs from 150 to 176, so the shade, drawn later, hides the end of the stem.
 */
function lamp(canvas: Canvas, x: number, base: number, size: number, style: Style): string {
  const halo = canvas.glow(['#ffe9b0 0% 0.7', '#ffe9b0 100% 0']);
  return (
    `<circle cx="${n(x)}" cy="${n(base - size * 0.75)}" r="${n(size * 1.5)}" fill="${halo}"/>` +
    `<path d="M${n(x)} ${n(base)}v${n(-size * 0.5)}" stroke="${style.wood}" stroke-width="${n(size * 0.1)}"/>` +
    `<path d="M${n(x - size * 0.26)} ${n(base - size)}h${n(size * 0.52)}l${n(size * 0.16)} ${n(size * 0.52)}h${n(-size * 0.84)}z" fill="#fff3d4"/>`
  );
}

function plant(x: number, base: number, size: number, style: Style): string {
  // Six leaves turned about one point just below the rim of the pot. The remainder by 3 gives the
  // green shares of 0, 0.4 and 0.8, so that neighbours differ.
  const leaves = [-62, -36, -12, 14, 38, 64].map((turn, at) => {
    const green = mix('#3d8a62', '#8fc59a', (at % 3) / 2.5);
    return `<path transform="rotate(${turn} ${n(x)} ${n(base - size * 0.32)})" d="M${n(x)} ${n(base - size * 0.3)}q${n(-size * 0.17)} ${n(-size * 0.4)} 0 ${n(-size * 0.72)}q${n(size * 0.17)} ${n(size * 0.32)} 0 ${n(size * 0.72)}z" fill="${green}"/>`;
  });
  // The pot follows the leaves to cover their lower ends. Its rim is 0.4 of the size wide and its
  // foot 0.28.
  return `${leaves.join('')}<path d="M${n(x - size * 0.2)} ${n(base - size * 0.34)}h${n(size * 0.4)}l${n(-size * 0.06)} ${n(size * 0.34)}h${n(-size * 0.28)}z" fill="${style.accent}"/>`;
}

function bed(x: number, base: number, wide: number, style: Style): string {
  // Grows with the width up to 190, which is reached at a width of about 306; wider beds only get
  // longer.
  const tall = Math.min(wide * 0.62, 190);
  const pillow = (px: number, shade: string) =>
    box([px, base - tall * 0.74, wide * 0.36, tall * 0.24], shade, tall * 0.09);
  // From back to front: headboard, mattress, two pillows, a cushion, cover, blanket and legs. The
  // cushion spans 0.35 to 0.65 of the width and so overlaps both pillows, which end at 0.45 and
  // begin at 0.55.
  return (
    box([x - 8, base - tall * 1.12, wide + 16, tall], style.accent, 12) +
    [0.25, 0.5, 0.75]
      .map(
        (part) =>
          `<path d="M${n(x + wide * part)} ${n(base - tall * 1.08)}v${n(tall * 0.5)}" stroke="#fff" stroke-width="2" opacity="0.25"/>`,
      )
      .join('') +
    box([x, base - tall * 0.58, wide, tall * 0.5], '#ffffff', 10) +
    pillow(x + wide * 0.09, '#ffffff') +
    pillow(x + wide * 0.55, '#ffffff') +
    box([x + wide * 0.35, base - tall * 0.68, wide * 0.3, tall * 0.18], style.fabric, tall * 0.07) +
    box([x - 2, base - tall * 0.5, wide + 4, tall * 0.42], mix('#ffffff', style.wall, 0.55), 8) +
    box([x - 2, base - tall * 0.3, wide + 4, tall * 0.22], style.fabric, 4) +
    `<path d="M${n(x)} ${n(base - tall * 0.25)}h${n(wide)}" stroke="#fff" stroke-width="2" opacity="0.5"/>` +
    `<path d="M${n(x + 10)} ${n(base)}v${n(-tall * 0.09)}M${n(x + wide - 10)} ${n(base)}v${n(-tall * 0.09)}" stroke="${style.wood}" stroke-width="8"/>`
  );
}

/**
 * Fills the whole canvas, so it has to come before anything else in a room. The value floor is the
 * y where the wall ends.
 */
function base(canvas: Canvas, style: Style, floor: number): string {
  const { width, height } = canvas;
  let boards = '';
  // Boards run from the bottom edge to the wall and close in on the middle by a fifth: at width
  // 1000 the line from 0 ends at 100. The lines from -100 and 1100 therefore still enter the
  // picture, at 20 and 980, which is why the count goes beyond 0 to 10.
  for (let at = -3; at < 14; at++)
    boards += `M${n((at / 10) * width)} ${height}L${n(width * (0.5 + (at / 10 - 0.5) * 0.8))} ${n(floor)}`;
  return (
    `<rect width="${width}" height="${n(floor)}" fill="${canvas.gradient([mix(style.wall, '#ffffff', 0.35), style.wall])}"/>` +
    `<rect y="${n(floor)}" width="${width}" height="${n(height - floor)}" fill="${canvas.gradient([mix(style.floor, style.wood, 0.25), style.floor])}"/>` +
    `<path d="${boards}" stroke="${style.wood}" stroke-width="1.5" opacity="0.35"/>` +
    `<path d="M0 ${n(floor)}H${width}" stroke="#fff" stroke-width="7"/>`
  );
}

function bedroom(canvas: Canvas, style: Style): string {
  const { width, height } = canvas;
  const floor = height * 0.78;
  // The bed and its tables stand on this line, in front of the edge where floor and wall meet.
  const line = height * 0.9;
  const flip = canvas.random() < 0.5;
  // Mirrors the room when flip is set. The width of the thing is needed to get its left edge: at
  // width 600 an item at 60 that is 200 wide moves to 340, again 60 from the side.
  const side = (x: number, wide = 0) => (flip ? width - x - wide : x);
  const wide = Math.min(width * 0.46, height * 0.82);
  const twin = canvas.has('twin');
  const bedX = side(width * 0.1, wide);
  const glass = Math.min(width * 0.26, height * 0.46);
  let drawing = base(canvas, style, floor);
  drawing += windowOn(canvas, [side(width * 0.66, glass), height * 0.14, glass, height * 0.52], style);
  drawing += `<ellipse cx="${n(bedX + wide / 2)}" cy="${n(line + 6)}" rx="${n(wide * 0.76)}" ry="${n(height * 0.055)}" fill="${mix(style.fabric, '#ffffff', 0.45)}"/>`;
  const frame = height * 0.17;
  const art = [canvas.pick(['islands', 'sky', 'fields']), canvas.pick(['pagoda', 'mountains', 'temple'])];
  // Each picture hangs at a share of the bed's width, further apart for twin beds. Rounding the
  // share gives 0 or 1 and so selects the first or second motif.
  for (const part of twin ? [0.25, 0.75] : [0.36, 0.64]) {
    const x = bedX + wide * part - frame / 2;
    // The wooden frame is 4 larger on each side and is drawn first, so the inset leaves a border
    // of it.
    drawing += box([x - 4, height * 0.12 - 4, frame + 8, frame * 1.2 + 8], style.wood, 2);
    drawing += canvas.inset(place, `${art[Math.round(part)]}-${canvas.name}`, x, height * 0.12, frame, frame * 1.2);
  }
  if (twin)
    drawing += bed(bedX - wide * 0.02, line, wide * 0.46, style) + bed(bedX + wide * 0.56, line, wide * 0.46, style);
  else drawing += bed(bedX, line, wide, style);
  const table = height * 0.14;
  // A table on either side, a quarter of its own width away from the space of the bed.
  for (const x of [bedX - table * 1.25, bedX + wide + table * 0.25]) {
    drawing += box([x, line - table * 1.3, table, table * 1.16], style.wood, 4);
    drawing += `<path d="M${n(x + table * 0.35)} ${n(line - table * 0.95)}h${n(table * 0.3)}M${n(x + table * 0.35)} ${n(line - table * 0.5)}h${n(table * 0.3)}" stroke="#fff" stroke-width="3" opacity="0.7"/>`;
    // The base of the lamp equals the top of the table, 1.3 table widths above the line; both must
    // change together.
    drawing += lamp(canvas, x + table / 2, line - table * 1.3, height * 0.14, style);
  }
  // On the window's side, whichever way the room is flipped.
  return drawing + plant(side(width * 0.94), height * 0.96, height * 0.36, style);
}

function bathroom(canvas: Canvas, style: Style): string {
  const { width, height } = canvas;
  const floor = height * 0.8;
  // Floor and wood are replaced for base alone, to give a pale floor; the window, tap and sink
  // below still use the real style.
  let drawing = base(canvas, { ...style, floor: '#e3ded6', wood: '#c9c2b8' }, floor);
  let tiles = '';
  // Both loops step by the height, which makes the tiles square at any width. They stop at the
  // floor.
  for (let x = 0; x < width; x += height * 0.11) tiles += `M${n(x)} 0V${n(floor)}`;
  for (let y = 0; y < floor; y += height * 0.11) tiles += `M0 ${n(y)}H${width}`;
  drawing += `<path d="${tiles}" stroke="#fff" stroke-width="2" opacity="0.55"/>`;
  const glass = Math.min(width * 0.44, height * 0.8);
  drawing += windowOn(canvas, [width * 0.38, height * 0.1, glass, height * 0.42], style);
  const x = width * 0.34;
  const tub = Math.min(width * 0.5, height * 0.92);
  const y = height * 0.6;
  // The rim is tub wide, and the sides curve in to leave 0.16 of that free at each end of the
  // foot.
  drawing += `<path d="M${n(x)} ${n(y)}h${n(tub)}q${n(tub * 0.02)} ${n(height * 0.26)} ${n(-tub * 0.16)} ${n(height * 0.29)}H${n(x + tub * 0.16)}Q${n(x - tub * 0.02)} ${n(y + height * 0.26)} ${n(x)} ${n(y)}z" fill="#fff"/>`;
  drawing += `<path d="M${n(x - 8)} ${n(y)}h${n(tub + 16)}" stroke="${mix('#ffffff', style.accent, 0.18)}" stroke-width="11" stroke-linecap="round"/>`;
  // Nine bubbles spread from 0.14 to 0.82 of the tub, short of the tap at 0.92. They follow the
  // rim so that the foam covers it.
  for (let at = 0; at < 9; at++)
    drawing += `<circle cx="${n(x + tub * (0.14 + at * 0.085))}" cy="${n(y - canvas.random(2, 11))}" r="${n(canvas.random(8, 17))}" fill="#fff" opacity="0.92"/>`;
  drawing += `<path d="M${n(x + tub * 0.92)} ${n(y)}v${n(-height * 0.13)}q0 -12 -14 -12h-16" fill="none" stroke="${style.wood}" stroke-width="7" stroke-linecap="round"/>`;
  // The basin is 6 wider than its cabinet on both sides, and the round mirror below uses the same
  // centre.
  const sink = Math.min(width * 0.22, height * 0.36);
  drawing +=
    box([width * 0.05, height * 0.56, sink, height * 0.3], style.wood, 6) +
    box([width * 0.05 - 6, height * 0.53, sink + 12, height * 0.045], '#fff', 5);
  drawing += `<circle cx="${n(width * 0.05 + sink / 2)}" cy="${n(height * 0.29)}" r="${n(sink * 0.4)}" fill="#dcebf0" stroke="${style.wood}" stroke-width="6"/>`;
  return drawing + plant(width * 0.95, height * 0.95, height * 0.4, style);
}

function lounge(canvas: Canvas, style: Style): string {
  const { width, height } = canvas;
  const floor = height * 0.76;
  const tables = canvas.has('restaurant', 'dining');
  let drawing = base(canvas, style, floor);
  const glass = width * 0.19;
  // Worked out once, so that the three windows share a scene and an hour.
  const view = viewOf(canvas);
  for (const part of [0.09, 0.405, 0.72])
    drawing += windowOn(canvas, [width * part, height * 0.16, glass, height * 0.46], style, view);
  for (const part of [0.345, 0.655]) {
    drawing += `<path d="M${n(width * part)} 0v${n(height * 0.2)}" stroke="${style.accent}" stroke-width="2.5"/>`;
    // The same lamp used as a hanging one: its shade begins at 0.18 of the height, over the end of
    // the cord at 0.2. Giving the stem the colour of the shade makes it look like a part of it.
    drawing += lamp(canvas, width * part, height * 0.3, height * 0.12, { ...style, wood: '#fff3d4' });
  }
  // A back, two arms and a cushion. The arms stand out by 10 on both sides, so the seat takes 20
  // more than the width given.
  const seat = (x: number, wide: number, color: string) =>
    box([x, height * 0.58, wide, height * 0.22], mix(color, '#000000', 0.08), 14) +
    box([x - 10, height * 0.68, 24, height * 0.2], color, 10) +
    box([x + wide - 14, height * 0.68, 24, height * 0.2], color, 10) +
    box([x + 8, height * 0.74, wide - 16, height * 0.12], mix(color, '#ffffff', 0.16), 9);
  const y = height * 0.9;
  if (tables)
    for (const part of [0.2, 0.5, 0.8]) {
      // The two seats mirror each other, from 0.12 to 0.26 of the height away from the table's
      // middle. The table top is drawn after them and, at a radius of 0.15, reaches over their
      // inner edges.
      const x = width * part;
      drawing +=
        seat(x - height * 0.26, height * 0.14, style.accent) + seat(x + height * 0.12, height * 0.14, style.accent);
      drawing += `<path d="M${n(x)} ${n(y)}V${n(height * 0.72)}M${n(x - 18)} ${n(y)}h36" stroke="${style.wood}" stroke-width="7" stroke-linecap="round"/>`;
      drawing += `<ellipse cx="${n(x)}" cy="${n(height * 0.72)}" rx="${n(height * 0.15)}" ry="9" fill="#fff"/>`;
      drawing += `<path d="M${n(x - 4)} ${n(height * 0.715)}v-20h8v20z" fill="${style.fabric}"/>`;
    }
  else {
    drawing += `<ellipse cx="${n(width / 2)}" cy="${n(height * 0.92)}" rx="${n(width * 0.34)}" ry="${n(height * 0.06)}" fill="${mix(style.fabric, '#ffffff', 0.5)}"/>`;
    // A wide sofa up to the middle of the room and an armchair from 0.6 of the width, with a small
    // table drawn over the space between.
    drawing += seat(width * 0.2, width * 0.3, style.accent) + seat(width * 0.6, width * 0.16, style.fabric);
    drawing += `<ellipse cx="${n(width * 0.53)}" cy="${n(height * 0.87)}" rx="${n(height * 0.13)}" ry="9" fill="${style.wood}"/><path d="M${n(width * 0.53)} ${n(height * 0.87)}v${n(height * 0.08)}" stroke="${style.wood}" stroke-width="6"/>`;
  }
  return (
    drawing +
    plant(width * 0.045, height * 0.95, height * 0.42, style) +
    plant(width * 0.96, height * 0.95, height * 0.36, style)
  );
}

/** The inside of a hotel: the words choose between a bedroom, a bathroom, a lobby and a restaurant. */
export function interior(canvas: Canvas): string {
  // The style is picked before the words are read. Bath words are tested first, so "spa-lobby"
  // gives a bathroom, and a name with none of the words gives a bedroom.
  const style = canvas.pick(styles);
  if (canvas.has('bath', 'bathroom', 'spa')) return bathroom(canvas, style);
  if (canvas.has('lobby', 'restaurant', 'dining', 'living')) return lounge(canvas, style);
  return bedroom(canvas, style);
}
