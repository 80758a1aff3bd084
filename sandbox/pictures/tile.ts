/*
 * Draws one square map tile as SVG from its zoom, column and row. The coastlines are read once,
 * kept as rings on a world map from 0 to 1, and then scaled and cut for each tile. Streets and
 * parks come from a hash of their grid cell, not from random numbers, so neighbouring tiles agree
 * where they meet. City names go on top.
 */
import { readFileSync } from 'node:fs';
import { airportsOf, cities } from '../geography/places.ts';
import { curve, escaped, line, n, type Point } from './Canvas.ts';

/**
 * Points on the 0 to 1 world map, with the box as left, top, right, bottom; y grows to the south.
 */
type Ring = { readonly points: readonly Point[]; readonly box: readonly [number, number, number, number] };

const size = 256;
const colors = {
  sea: '#c3e2f4',
  land: '#f5f2ea',
  coast: '#a5cde6',
  park: '#d5ebca',
  road: '#ffffff',
  edge: '#e2dccd',
  main: '#ffe6ad',
};

/** Longitude and latitude on the square map of the world, from 0 to 1. */
function mercator(longitude: number, latitude: number): Point {
  // At a pole the logarithm below would be infinite, so latitudes stop at 85 degrees, which keeps
  // y between about 0.002 and 0.998.
  const sine = Math.sin((Math.max(-85, Math.min(85, latitude)) * Math.PI) / 180);
  return [longitude / 360 + 0.5, 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)];
}

/**
 * Set only after the whole file is read and converted, so a failed read is tried again by the next
 * tile.
 */
let coast: readonly Ring[] | undefined;

/** The coastlines of the world: read when the first tile is asked for. */
function coastlines(): readonly Ring[] {
  if (coast) return coast;
  const file = `${import.meta.dirname}/../../node_modules/world-atlas/land-10m.json`;
  const { arcs, transform, objects } = JSON.parse(readFileSync(file, 'utf8'));
  const [[scaleX, scaleY], [fromX, fromY]] = [transform.scale, transform.translate];
  // In TopoJSON each point of an arc is a step from the one before: [5,5], [2,-1] means 5,5 and
  // then 7,4. The sums start afresh for each arc, and scale and shift apply to the sum, not to the
  // step.
  const lines: Point[][] = arcs.map((arc: Point[]) => {
    let [x, y] = [0, 0];
    return arc.map(([dx, dy]) => {
      x += dx;
      y += dy;
      return mercator(x * scaleX + fromX, y * scaleY + fromY);
    });
  });
  const polygons: number[][][] = objects.land.geometries.flatMap((shape: { arcs: number[][][] }) => shape.arcs);
  // Flattening puts holes and outer rings in one list, so the fill must use the even-odd rule to
  // keep holes open.
  coast = polygons.flat().map((ring) => {
    // An arc that is walked backwards has the number ~n.
    const points = ring.flatMap((arc) => (arc < 0 ? (lines[~arc]?.toReversed() ?? []) : (lines[arc] ?? [])));
    const xs = points.map(([x]) => x);
    const ys = points.map(([, y]) => y);
    // Folding avoids spreading a very long ring into function arguments, which can exceed the
    // engine's limit. Starting from 1 here and 0 below works because the map lies between 0 and 1.
    const least = (values: number[]) => values.reduce((a, b) => Math.min(a, b), 1);
    const most = (values: number[]) => values.reduce((a, b) => Math.max(a, b), 0);
    return { points, box: [least(xs), least(ys), most(xs), most(ys)] };
  });
  return coast;
}

/** The part of a ring inside the tile and a little around it; points closer than half a pixel are left out. */
function clipped(points: readonly Point[]): Point[] {
  // The cut edges get a coast stroke too; the margin keeps that line outside the visible tile.
  const margin = 12;
  const sides: readonly [axis: 0 | 1, limit: number, sign: 1 | -1][] = [
    [0, -margin, 1],
    [0, size + margin, -1],
    [1, -margin, 1],
    [1, size + margin, -1],
  ];
  let kept: readonly Point[] = points;
  // Cuts by one side at a time, each pass working on the result of the one before. A ring wholly
  // outside ends up empty.
  for (const [axis, limit, sign] of sides) {
    const inside = (point: Point) => (point[axis] - limit) * sign >= 0;
    const next: Point[] = [];
    kept.forEach((point, at) => {
      // For the first point this is the last one, which closes the ring.
      const before = kept.at(at - 1) ?? point;
      if (inside(point) !== inside(before)) {
        // The share of the way at which the edge meets the limit: from -20 to 12 with the limit at
        // -12 it is 8 / 32, or 0.25. One end is inside and the other is not, so the divisor is
        // never zero.
        const part = (limit - before[axis]) / (point[axis] - before[axis]);
        next.push([before[0] + (point[0] - before[0]) * part, before[1] + (point[1] - before[1]) * part]);
      }
      if (inside(point)) next.push(point);
    });
    kept = next;
  }
  let last: Point = [-1e9, 0];
  return kept.filter((point) => {
    // Measured from the last point kept, not the last one seen, so many tiny steps still add up to
    // a new point.
    if (Math.abs(point[0] - last[0]) + Math.abs(point[1] - last[1]) < 0.5) return false;
    last = point;
    return true;
  });
}

/** The same number for the same place, whichever tile asks. */
function chance(x: number, y: number, salt: number): number {
  // Math.imul keeps the low 32 bits exactly, where a plain product would round them away.
  // Different salts give one cell separate numbers.
  let mixed = Math.imul(x ^ Math.imul(salt, 0x9e3779b1), 0x85ebca6b) ^ Math.imul(y + salt, 0xc2b2ae35);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x2c1b3c6d);
  // The unsigned shift removes the sign, so the result runs from 0 to just below 1.
  return ((mixed ^ (mixed >>> 13)) >>> 0) / 4294967296;
}

/** Streets join the points of a shaken grid; a finer grid comes in with every two steps of zoom. */
function streets(zoom: number, x: number, y: number, grid: number): string {
  // A cell's width in pixels: grid 16 gives 64 at zoom 14 and 256 at zoom 16.
  const cell = size * 2 ** (zoom - grid);
  const [fromX, fromY] = [x * size, y * size];
  // A crossing moves at most 0.31 of a cell from the middle, so it stays in its own cell and
  // streets keep their order.
  const crossing = (cx: number, cy: number): Point => [
    (cx + 0.5 + (chance(cx, cy, grid) - 0.5) * 0.62) * cell - fromX,
    (cy + 0.5 + (chance(cx, cy, grid + 40) - 0.5) * 0.62) * cell - fromY,
  ];
  let path = '';
  // Starts before the tile and ends beyond it, so streets from outside cells that reach in are
  // drawn here as well.
  for (let cx = Math.floor(fromX / cell) - 2; cx * cell <= fromX + size + cell; cx++)
    for (let cy = Math.floor(fromY / cell) - 2; cy * cell <= fromY + size + cell; cy++) {
      const here = crossing(cx, cy);
      // Only the neighbours to the right and below are joined, or each street would be drawn
      // twice.
      const ways = [crossing(cx + 1, cy), crossing(cx, cy + 1)];
      ways.forEach((there, way) => {
        // Leaves out about one street in seven, so the grid looks less regular.
        if (chance(cx, cy, grid + 80 + way) > 0.86) return;
        const bend = (chance(cx, cy, grid + 90 + way) - 0.5) * cell * 0.3;
        // The bend goes across the street: a street to the right is moved in y, a street downwards
        // in x.
        const middle: Point = [(here[0] + there[0]) / 2 + bend * way, (here[1] + there[1]) / 2 + bend * (1 - way)];
        path += `M${curve([here, middle, there])}`;
      });
    }
  return path;
}

function parks(zoom: number, x: number, y: number): string {
  const grid = 14;
  const cell = size * 2 ** (zoom - grid);
  let path = '';
  for (let cx = Math.floor((x * size) / cell) - 1; cx * cell <= (x + 1) * size + cell; cx++)
    for (let cy = Math.floor((y * size) / cell) - 1; cy * cell <= (y + 1) * size + cell; cy++) {
      // About one cell in five holds a park. Its corners lie at most 0.42 of a cell from the
      // middle, so they do not leave the cell.
      if (chance(cx, cy, 7) > 0.2) continue;
      const [px, py] = [(cx + 0.5) * cell - x * size, (cy + 0.5) * cell - y * size];
      const corners = [0, 1, 2, 3, 4, 5, 6].map((at): Point => {
        const far = cell * (0.2 + 0.22 * chance(cx + at, cy, 9));
        return [px + Math.cos((at / 7) * 6.283) * far, py + Math.sin((at / 7) * 6.283) * far];
      });
      const [first, second] = corners;
      // The first two corners are repeated so that the curve runs on smoothly past its start
      // before it closes.
      if (first && second) path += `M${curve([...corners, first, second])}z`;
    }
  return path;
}

/** City names, the first of two that would overlap. */
function labels(zoom: number, x: number, y: number): string {
  if (zoom < 5 || zoom > 10) return '';
  const taken: Point[] = [];
  let drawing = '';
  for (const city of cities) {
    const [airport] = airportsOf(city.code);
    if (!airport) continue;
    const [mx, my] = mercator(airport.longitude, airport.latitude);
    const spot: Point = [mx * 2 ** zoom * size, my * 2 ** zoom * size];
    // Compared in pixels of the whole world and before the check for this tile, so every tile
    // drops the same names. Otherwise a name could be cut off at a tile's edge.
    if (taken.some(([px, py]) => Math.abs(px - spot[0]) < 90 && Math.abs(py - spot[1]) < 24)) continue;
    taken.push(spot);
    const [px, py] = [spot[0] - x * size, spot[1] - y * size];
    // Names are centred on their city, so one just outside the tile can still reach into it.
    if (px < -90 || px > size + 90 || py < -20 || py > size + 20) continue;
    drawing += `<circle cx="${n(px)}" cy="${n(py)}" r="3" fill="#5c6b85"/><text x="${n(px)}" y="${n(py - 8)}" text-anchor="middle">${escaped(city.en)}</text>`;
  }
  return drawing;
}

/** A map tile: true coasts, invented streets. */
export function tile(zoom: number, x: number, y: number): string {
  const scale = 2 ** zoom;
  const [left, top, right, bottom] = [x / scale, y / scale, (x + 1) / scale, (y + 1) / scale];
  // The box test comes first and spares most of the work for distant rings. Fewer than three
  // points left enclose no area.
  const land = coastlines()
    .filter(({ box }) => box[0] <= right && box[2] >= left && box[1] <= bottom && box[3] >= top)
    .map(({ points }) => clipped(points.map(([px, py]): Point => [(px * scale - x) * size, (py * scale - y) * size])))
    .filter((points) => points.length > 2)
    .map((points) => `M${line(points)}z`)
    .join('');
  // The wider edge goes below the whole grid's colour, so crossings stay open.
  const road = (grid: number, wide: number, color: string) => {
    const path = streets(zoom, x, y, grid);
    return `<path d="${path}" stroke="${colors.edge}" stroke-width="${n(wide + 1.6)}"/><path d="${path}" stroke="${color}" stroke-width="${n(wide)}"/>`;
  };
  // Finer grids come first, so wider roads lie over them. Zoom 12 draws grids 14, 12 and 10 with
  // widths 2, 3.8 and 5.2.
  const ways = [
    zoom >= 16 ? road(18, 2.4 + (zoom - 16) * 2, colors.road) : '',
    zoom >= 14 ? road(16, 2.2 + (zoom - 14) * 1.6, colors.road) : '',
    zoom >= 12 ? road(14, 2 + (zoom - 12) * 1.3, colors.road) : '',
    zoom >= 10 ? road(12, 1.6 + (zoom - 10) * 1.1, colors.road) : '',
    zoom >= 8 ? road(10, 1.6 + (zoom - 8) * 0.9, colors.main) : '',
  ].join('');
  // Streets and parks are clipped to the land, so none run into the sea; a tile without land has
  // only water and names.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">` +
    `<rect width="${size}" height="${size}" fill="${colors.sea}"/>` +
    (land
      ? `<clipPath id="l"><path d="${land}" clip-rule="evenodd"/></clipPath><path d="${land}" fill="${colors.land}" fill-rule="evenodd" stroke="${colors.coast}"/>` +
        `<g clip-path="url(#l)" fill="none" stroke-linecap="round">${zoom >= 12 ? `<path d="${parks(zoom, x, y)}" fill="${colors.park}"/>` : ''}${ways}</g>`
      : '') +
    `<g font-family="system-ui,sans-serif" font-size="12" font-weight="600" fill="#4a5872" stroke="#fff" stroke-width="3" paint-order="stroke">${labels(zoom, x, y)}</g></svg>`
  );
}
