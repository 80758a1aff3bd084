/** A sheet to draw on. Its shorter side is 400 units, so that a drawing looks alike in every shape. */
export class Canvas {
  readonly width: number;
  readonly height: number;
  readonly name: string;
  readonly words: ReadonlySet<string>;
  /** Further texts of the address: a banner's title, a logo's colour. */
  readonly texts: Readonly<Record<string, string | undefined>>;
  private readonly definitions: string[] = [];
  private readonly prefix: string;
  private seed: number;

  constructor(
    name: string,
    width: number,
    height: number,
    texts: Readonly<Record<string, string | undefined>> = {},
    prefix = 'd',
  ) {
    this.prefix = prefix;
    // Small pictures show fewer and larger things.
    const side = Math.min(width, height) < 110 ? 280 : 400;
    const scale = side / Math.min(width, height);
    this.width = Math.round(width * scale);
    this.height = Math.round(height * scale);
    this.name = name;
    this.words = new Set(name.toLowerCase().split(/[^\p{L}\p{N}]+/u));
    this.texts = texts;
    this.seed = 2166136261;
    for (const letter of name) this.seed = Math.imul(this.seed ^ (letter.codePointAt(0) ?? 0), 16777619);
  }

  /** The next number of this name's own row: the same name draws the same picture. */
  random(from = 0, to = 1): number {
    this.seed = (this.seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.seed ^ (this.seed >>> 15), 1 | this.seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return from + (((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296) * (to - from);
  }

  pick<T>(items: readonly T[]): T {
    const item = items[Math.floor(this.random(0, items.length))];
    if (item === undefined) throw new Error('Nothing to pick from');
    return item;
  }

  has(...words: string[]): boolean {
    return words.some((word) => this.words.has(word));
  }

  define(element: (id: string) => string): string {
    const id = this.prefix + this.definitions.length;
    this.definitions.push(element(id));
    return id;
  }

  /** A fill that runs from top to bottom (or along `direction`): "#aabbcc", "#aabbcc 40%" or "#aabbcc 40% 0.5". */
  gradient(stops: readonly string[], direction = 'x1="0" y1="0" x2="0" y2="1"'): string {
    return `url(#${this.define((id) => `<linearGradient id="${id}" ${direction}>${stopTags(stops)}</linearGradient>`)})`;
  }

  glow(stops: readonly string[]): string {
    return `url(#${this.define((id) => `<radialGradient id="${id}">${stopTags(stops)}</radialGradient>`)})`;
  }

  /** Another drawing inside this one: the view from a window. */
  inset(draw: (canvas: Canvas) => string, name: string, x: number, y: number, width: number, height: number): string {
    const inner = new Canvas(name, width, height, {}, `${this.prefix}${this.definitions.length}i`);
    this.definitions.push('');
    return inner.finish(draw(inner), n(width), n(height)).replace('<svg ', `<svg x="${n(x)}" y="${n(y)}" `);
  }

  finish(drawing: string, width: number, height: number): string {
    const box = `viewBox="0 0 ${this.width} ${this.height}" preserveAspectRatio="xMidYMid slice"`;
    const definitions = this.definitions.length ? `<defs>${this.definitions.join('')}</defs>` : '';
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ${box}>${definitions}${drawing}</svg>`;
  }
}

function stopTags(stops: readonly string[]): string {
  return stops
    .map((stop, n) => {
      const [color, offset = `${Math.round((100 * n) / Math.max(1, stops.length - 1))}%`, opacity] = stop.split(' ');
      return `<stop offset="${offset}" stop-color="${color}"${opacity ? ` stop-opacity="${opacity}"` : ''}/>`;
    })
    .join('');
}

/** A colour between two "#rrggbb" colours: 0 gives the first, 1 the second. */
export function mix(first: string, second: string, part: number): string {
  const channel = (color: string, n: number) => Number.parseInt(color.slice(1 + 2 * n, 3 + 2 * n), 16);
  return `#${[0, 1, 2]
    .map((n) =>
      Math.round(channel(first, n) + (channel(second, n) - channel(first, n)) * Math.min(1, Math.max(0, part))),
    )
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

export type Point = readonly [x: number, y: number];

export const n = (value: number) => Math.round(value * 10) / 10;

/** The path text of a line through points, without its beginning. */
export const line = (points: readonly Point[]) => points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');

/** The same, rounded at every point. */
export function curve(points: readonly Point[]): string {
  const [first, ...rest] = points;
  if (!first) return '';
  let path = `${n(first[0])} ${n(first[1])}`;
  rest.forEach(([x, y], at) => {
    const next = rest[at + 1];
    const [toX, toY] = next ? [(x + next[0]) / 2, (y + next[1]) / 2] : [x, y];
    path += `Q${n(x)} ${n(y)} ${n(toX)} ${n(toY)}`;
  });
  return path;
}

export const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');
