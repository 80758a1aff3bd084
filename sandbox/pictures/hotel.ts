/*
 * Chooses a hotel picture from the words in the canvas name: a room from inside, or one of four
 * outside scenes, with a pick among those scenes when no word fits. A scene takes the canvas and
 * returns markup, joined from back to front. The resort paints its own sky and hills, while the
 * other three set a picture from place behind the building. Those three choose an hour first,
 * write it into the inset's name and take their own colours from the same hour.
 */
import { type Canvas, mix, n } from './Canvas.ts';
import { cabin } from './highlands.ts';
import { hourOf, type Light, lightOf, lights } from './light.ts';
import { range } from './peaks.ts';
import { place } from './place.ts';
import { interior } from './room.ts';
import { palm, pine, sky, tree, water } from './scenery.ts';

type Scene = (canvas: Canvas) => string;

/** A pool with deck chairs under palms, in front of low white buildings. */
const resort: Scene = (canvas) => {
  const light = lightOf(canvas, ['morning', 'noon', 'golden', 'sunset', 'dusk']);
  const { width, height } = canvas;
  const ground = height * 0.62;
  let drawing = sky(canvas, light, ground);
  drawing += range(canvas, {
    base: ground,
    height: height * 0.3,
    color: mix(light.leaf, light.haze, 0.55),
    fade: light.haze,
  });
  for (let x = 0; x < width + 20; x += canvas.random(26, 48))
    drawing += tree(canvas, x, ground + 4, height * 0.24, light, false);
  // Lit windows when the light has a lamp, otherwise a pale tone of the water colour.
  const glass = light.lamp ?? mix(light.sea[1], '#ffffff', 0.35);
  const middle = width * 0.5;
  // Building widths and storeys are measured in this unit, limited by both sides of the canvas so
  // that neither a wide nor a tall one is overrun. On 400 by 300 it is 136.
  const unit = Math.min(width * 0.34, height * 0.62);
  // Draws one building from its left edge x, stacking storeys upwards from the ground and closing
  // with the roof. On each storey the balcony rail and the eaves follow the windows, because they
  // have to cross in front of them.
  const block = (x: number, wide: number, floors: number) => {
    const floor = unit * 0.27;
    let markup = '';
    for (let at = 0; at < floors; at++) {
      const top = ground - floor * (at + 1);
      markup += `<rect x="${n(x)}" y="${n(top)}" width="${n(wide)}" height="${n(floor)}" fill="${mix(light.wall, light.land, 0.06 * at)}"/>`;
      // The room count follows the width: the main block gives 1 / 0.24, rounded to 4, and a wing
      // 0.78 / 0.24, rounded to 3. The minimum of two keeps a narrow block from ending up with one
      // window or none.
      const rooms = Math.max(2, Math.round(wide / (unit * 0.24)));
      for (let room = 0; room < rooms; room++) {
        // A window fills 0.72 of its room, so the 0.14 here leaves the same margin on both sides.
        const px = x + (wide / rooms) * (room + 0.14);
        markup += `<rect x="${n(px)}" y="${n(top + floor * 0.2)}" width="${n((wide / rooms) * 0.72)}" height="${n(floor * 0.8)}" fill="${glass}"/>`;
        markup += `<path d="M${n(px + (wide / rooms) * 0.36)} ${n(top + floor * 0.2)}v${n(floor * 0.8)}" stroke="${light.wall}" stroke-width="1.6"/>`;
      }
      markup += `<path d="M${n(x - 5)} ${n(top + floor * 0.66)}h${n(wide + 10)}" stroke="${light.wall}" stroke-width="2.4"/><path d="M${n(x - 6)} ${n(top + 1)}h${n(wide + 12)}" stroke="${mix(light.roof, light.wall, 0.25)}" stroke-width="5"/>`;
    }
    const top = ground - floor * floors;
    // The roof overhangs by 12 on each side: its parts add up to 0.16 + 0.68 + 0.16 of the width
    // plus 24.
    return `${markup}<path d="M${n(x - 12)} ${n(top)}l${n(wide * 0.16)} ${n(-unit * 0.15)}h${n(wide * 0.68 + 24)}l${n(wide * 0.16)} ${n(unit * 0.15)}z" fill="${light.roof}"/>`;
  };
  const high = canvas.pick([1, 2, 2]);
  // Left edges of the wings, in units from the middle. A wing is 0.78 wide, so -1.3 ends at -0.52
  // and leaves a sliver before the main block, which spans -0.5 to 0.5. The main block is as high
  // as the wings or one storey higher.
  const wings = canvas.pick([[-1.3, 0.52], [-1.34], [0.56], [-1.3, 0.52]]);
  for (const wing of wings) drawing += block(middle + unit * wing, unit * 0.78, high);
  drawing += block(middle - unit * 0.5, unit, high + canvas.pick([0, 1]));
  const deck = mix(light.sand, light.roof, 0.14);
  drawing += `<rect y="${n(ground)}" width="${width}" height="${n(height - ground)}" fill="${mix(light.leaf, light.land, 0.15)}"/>`;
  drawing += `<path d="M${n(-width * 0.05)} ${height}L${n(width * 0.12)} ${n(ground + 6)}H${n(width * 0.88)}L${n(width * 1.05)} ${height}z" fill="${deck}"/>`;
  // The pool begins 28 percent of the way down the ground, which leaves a strip of deck between it
  // and the buildings.
  const from = ground + (height - ground) * 0.28;
  const pool = canvas.gradient([mix(light.sea[0], '#ffffff', 0.25), light.sea[1]]);
  const shape = `M${n(width * 0.24)} ${n(from)}H${n(width * 0.76)}Q${n(width * 0.8)} ${n(from)} ${n(width * 0.83)} ${n(from + 10)}L${n(width * 0.96)} ${height + 4}H${n(width * 0.04)}L${n(width * 0.17)} ${n(from + 10)}Q${n(width * 0.2)} ${n(from)} ${n(width * 0.24)} ${n(from)}z`;
  drawing += `<path d="${shape}" fill="${pool}" stroke="${light.wall}" stroke-width="6"/>`;
  let ripples = '';
  for (let at = 0; at < 16; at++) {
    // Ripples stay between 12 below the pool's far edge and 2 above the bottom of the canvas. All
    // sixteen go into one path, so they share a single stroke and opacity.
    const y = from + 12 + canvas.random() * (height - from - 14);
    ripples += `M${n(width * canvas.random(0.24, 0.7))} ${n(y)}q8-4 16 0t16 0`;
  }
  drawing += `<path d="${ripples}" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" opacity="0.5"/>`;
  for (const x of [0.13, 0.87])
    drawing += lounger(width * x, from + (height - from) * 0.22, height * 0.1, light, x > 0.5);
  drawing += palm(canvas, width * 0.04, ground + height * 0.14, height * 0.6, 0.1, light);
  return drawing + palm(canvas, width * 0.95, ground + height * 0.12, height * 0.52, -0.12, light);
};

/**
 * Drawn around its own foot, with the raised back on the left; flip mirrors it by a negative
 * horizontal scale before it is moved into place. In the resort this turns the right chair to face
 * the left one.
 */
function lounger(x: number, base: number, size: number, light: Light, flip: boolean): string {
  return (
    `<g transform="translate(${n(x)} ${n(base)}) scale(${flip ? -1 : 1} 1)">` +
    `<path d="M${n(-size * 0.7)} 0l${n(size * 0.1)} ${n(-size * 0.22)}L${n(-size * 0.9)} ${n(-size * 0.6)}l${n(size * 0.1)} ${n(-size * 0.05)}L${n(-size * 0.44)} ${n(-size * 0.3)}H${n(size * 0.7)}v${n(size * 0.1)}L${n(size * 0.62)} 0h${n(-size * 0.08)}v${n(-size * 0.18)}H${n(-size * 0.52)}L${n(-size * 0.62)} 0z" fill="${light.wall}"/>` +
    `<path d="M${n(-size * 0.44)} ${n(-size * 0.34)}H${n(size * 0.3)}" stroke="${light.gold}" stroke-width="${n(size * 0.1)}"/></g>`
  );
}

/** An edge of water above a far view. */
const infinityPool: Scene = (canvas) => {
  const { width, height } = canvas;
  // The hour is kept by name, not just as a light, because the inset needs the word and the pool
  // needs the colours.
  const hour = hourOf(canvas, ['golden', 'sunset', 'morning', 'dusk']);
  // City words are tested before mountain words, so a name with both gets the city; a name with
  // neither looks out over islands.
  const view = canvas.has('city', 'river') ? 'city' : canvas.has('mountain', 'lodge') ? 'mountains' : 'islands';
  const light: Light = lights[hour];
  const edge = height * 0.64;
  // Except for mountains, the view is drawn 1.24 times as tall as the part that shows, which
  // brings its lower portion behind the pool. At a height of 300 the edge is at 192 and the view
  // runs down to about 238.
  let drawing = canvas.inset(
    place,
    `${view}-${hour}-quiet-${canvas.name}`,
    0,
    0,
    width,
    edge * (view === 'mountains' ? 1 : 1.24),
  );
  // Hides the part of the view that hangs below the edge, so it must come after the inset and
  // before the water.
  drawing += `<rect y="${n(edge)}" width="${width}" height="${n(height - edge)}" fill="#fff"/>`;
  // The spread makes a copy with greener pool water, so the palm and the chair still use the plain
  // light.
  drawing += water(
    canvas,
    { ...light, sea: [mix(light.sea[0], '#37c3cf', 0.45), mix(light.sea[1], '#0b7f9f', 0.5)] },
    edge,
    height,
    width * 0.4,
  );
  drawing += `<path d="M0 ${n(edge)}H${width}" stroke="#fff" stroke-width="3" opacity="0.8"/>`;
  const deck = mix(light.roof, light.sand, 0.55);
  // A triangle of deck in the lower right corner. The chair and the palm are placed to stand on
  // it, so move all three together.
  drawing += `<path d="M${width} ${n(height * 0.78)}L${n(width * 0.56)} ${height}H${width}z" fill="${deck}"/>`;
  drawing += lounger(width * 0.87, height * 0.95, height * 0.17, light, true);
  return drawing + palm(canvas, width * 0.97, height * 0.86, height * 0.72, -0.14, light);
};

/** A city hotel: one tall front with its entrance, warm windows and trees. */
const tower: Scene = (canvas) => {
  const hour = hourOf(canvas, ['dusk', 'dusk', 'golden', 'morning', 'sunset']);
  const light: Light = lights[hour];
  const { width, height } = canvas;
  const ground = height * 0.88;
  // Limited by both sides, so the front stays a tower on wide canvases: 400 by 300 gives 184, with
  // 108 left on each side.
  const wide = Math.min(width * 0.46, height * 0.74);
  const x = width / 2 - wide / 2;
  const top = height * 0.14;
  let drawing = canvas.inset(place, `city-${hour}-hills-${canvas.name}`, 0, 0, width, height);
  const stone = mix(light.wall, canvas.pick(['#c9a27e', '#8fa9c2', '#d7c6b2', '#a7b8a4']), 0.45);
  const lamp = light.lamp ?? mix('#ffffff', light.sea[1], 0.35);
  drawing += `<rect x="${n(x)}" y="${n(top)}" width="${n(wide)}" height="${n(ground - top)}" fill="${stone}"/>`;
  drawing += `<rect x="${n(x + wide * 0.84)}" y="${n(top)}" width="${n(wide * 0.16)}" height="${n(ground - top)}" fill="#10183a" opacity="0.12"/>`;
  drawing += `<path d="M${n(x - 7)} ${n(top)}h${n(wide + 14)}v-9h${n(-wide - 14)}z" fill="${mix(stone, light.land, 0.4)}"/>`;
  const floors = 7;
  // The storeys share the height of the front less 0.17 of the canvas, which is held back for the
  // entrance. At a height of 300 the front is 222 tall, so each storey gets (222 - 51) / 7, about
  // 24.
  const step = (ground - top - height * 0.17) / floors;
  for (let floor = 0; floor < floors; floor++)
    for (let bay = 0; bay < 6; bay++) {
      const px = x + wide * (0.07 + bay * 0.148);
      const py = top + 14 + floor * step;
      // By day there is no lamp and each window gets the same glass colour, without drawing a
      // random number. With a lamp, a window is lit when its number falls below 0.7.
      const lit = !light.lamp || canvas.random() < 0.7;
      drawing += `<rect x="${n(px)}" y="${n(py)}" width="${n(wide * 0.105)}" height="${n(step * 0.62)}" rx="2" fill="${lit ? lamp : mix(light.land, stone, 0.35)}"/>`;
    }
  const door = ground - height * 0.14;
  drawing += `<rect x="${n(x + wide * 0.08)}" y="${n(door)}" width="${n(wide * 0.84)}" height="${n(ground - door)}" fill="${light.lamp ?? mix(light.land, '#ffffff', 0.45)}"/>`;
  // The first and last post stand on the edges of the glass, which runs from 0.08 to 0.92 of the
  // front.
  for (const part of [0.08, 0.29, 0.5, 0.71, 0.92])
    drawing += `<path d="M${n(x + wide * part)} ${n(door)}V${n(ground)}" stroke="${mix(stone, light.land, 0.5)}" stroke-width="4"/>`;
  // The canopy widens by 10 on each side towards its lower edge. It follows the posts so that it
  // covers their tops.
  drawing += `<path d="M${n(x + wide * 0.2)} ${n(door + 3)}h${n(wide * 0.6)}l10 13H${n(x + wide * 0.2 - 10)}z" fill="${light.roof}"/>`;
  drawing += `<rect y="${n(ground)}" width="${width}" height="${n(height - ground)}" fill="${mix(light.sand, light.land, 0.4)}"/>`;
  // Trees keep to the outer fifths of the width, so the entrance stays clear.
  for (const part of [0.03, 0.12, 0.2, 0.8, 0.89, 0.97])
    drawing += tree(canvas, width * part, ground + 6, height * canvas.random(0.16, 0.24), light);
  return drawing;
};

const lodge: Scene = (canvas) => {
  const hour = hourOf(canvas, ['dusk', 'dawn', 'mist', 'golden']);
  const light = lights[hour];
  const { width, height } = canvas;
  let drawing = canvas.inset(place, `mountains-${hour}-${canvas.name}`, 0, 0, width, height);
  const green = mix(light.land, light.leaf, 0.3);
  drawing += range(canvas, {
    base: height + 10,
    height: height * 0.3,
    color: mix(green, light.leaf, 0.5),
    fade: green,
  });
  // The gap between 0.2 and 0.78 is where the two cabins go. The second cabin is larger and stands
  // lower, which makes it look nearer, so it is painted last.
  for (const x of [0.1, 0.2, 0.78, 0.9, 0.98])
    drawing += pine(width * x, height * 0.92, height * canvas.random(0.4, 0.58), green);
  drawing += cabin(width * 0.34, height * 0.84, height * 0.24, light, mix(light.roof, light.wall, 0.15));
  return drawing + cabin(width * 0.56, height * 0.93, height * 0.38, light, mix(light.roof, light.land, 0.2));
};

/** A hotel from outside, or one of its rooms when the name says so ("...-room", "...-bath", "...-lobby"). */
export const hotel: Scene = (canvas) => {
  // The tests run in order and the first match wins, so keep the more specific words on top. A
  // name with "mountain" and "room" shows the room, and one with "city" and "view" shows the pool,
  // which then finds "city" itself and looks out over the city.
  if (canvas.has('room', 'suite', 'bed', 'bath', 'bathroom', 'lobby', 'restaurant', 'dining', 'spa'))
    return interior(canvas);
  if (canvas.has('infinity', 'rooftop', 'view')) return infinityPool(canvas);
  if (canvas.has('city', 'tower', 'river', 'business')) return tower(canvas);
  if (canvas.has('lodge', 'mountain', 'mountains', 'hill', 'camp')) return lodge(canvas);
  if (canvas.has('resort', 'pool', 'beach', 'villa')) return resort(canvas);
  return canvas.pick([resort, infinityPool, tower, lodge, resort])(canvas);
};
