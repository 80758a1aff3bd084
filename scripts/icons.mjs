/**
 * Draws the icon registry: `npm run icons` reads scripts/icons.json and writes src/common/assets/icons/. Commit both.
 *
 * A picture is written as "<source>:<name>?<options>", as a list of such layers, or as { size, layers }:
 *   mdi:home          an icon package: mdi, simple-icons or fluent-emoji-flat
 *   own:pin           a drawing of ours, scripts/icons/pin.svg
 *   done:flight       a template of the map around one of its motifs (or any other picture), which stands for "$"
 *   bell_illus        another key of the same group, or a motif
 *   <path d='…'/>     plain markup
 * Options: size=32 or 53x51, color=#FFFFFF, tint=#FFB02E, grey, scale=1.5, turn=90; for a layer also at=x,y,size.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const root = `${import.meta.dirname}/../`;
const map = JSON.parse(readFileSync(`${root}scripts/icons.json`, 'utf8'));
const emoji = require('@iconify-json/fluent-emoji-flat/icons.json').icons;

const round = (number, digits = 2) => String(Number(number.toFixed(digits)));

/** Writes a path shorter: two decimals are finer than any screen shows. */
const trimPath = (path) =>
  path.replace(/([a-z])([^a-z]*)/gi, (_, command, rest) => {
    const arc = command.toLowerCase() === 'a';
    let text = command;
    for (let index = 0; ; index++) {
      // The two flags of an arc are single digits and may stand without a blank: "a1 1 0 01.5.5".
      const flag = arc && (index % 7 === 3 || index % 7 === 4);
      const [found, number] = (flag ? /^[\s,]*([01])/ : /^[\s,]*([-+]?(?:\d*\.\d+|\d+)(?:e-?\d+)?)/).exec(rest) ?? [];
      if (!found) return text;
      const short = round(Number(number)).replace(/^(-?)0\./, '$1.');
      const open = index === 0 || short.startsWith('-') || (short.startsWith('.') && /\.\d*$/.test(text));
      text += (open ? '' : ' ') + short;
      rest = rest.slice(found.length);
    }
  });

const trim = (markup) =>
  markup
    .replace(/ clip-rule="evenodd"/g, '')
    .replace(/\s*\n\s*/g, '')
    .replace(/\sd="([^"]+)"/g, (_, path) => ` d="${trimPath(path)}"`);

const parts = (color) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

/** The same picture in the tones of one colour, from `dark` to nearly white. */
function tone(dark, color) {
  const [red, green, blue] = parts(color);
  const light = ((0.299 * red + 0.587 * green + 0.114 * blue) / 255) ** 1.2;
  const mixed = parts(dark).map((part) => Math.round(part + (251 - part) * light));
  return `#${mixed.map((part) => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

const recolour = (markup, change) =>
  markup.replace(/\b(fill|stroke)="(#[0-9a-f]{3,6})"/gi, (_, name, color) => {
    const full = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
    return `${name}="${change(full.toUpperCase())}"`;
  });

function read(file) {
  const svg = readFileSync(file, 'utf8');
  const [, width, height] = /viewBox="0 0 ([\d.]+) ([\d.]+)"/.exec(svg);
  const markup = svg.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$|<title>.*?<\/title>/g, '').replace(/ \/>/g, '/>');
  return { width: Number(width), height: Number(height), markup };
}

function glyph(file, color) {
  const picture = read(require.resolve(file));
  return { ...picture, markup: picture.markup.replace(/<path /g, `<path fill="${color}" `) };
}

/** The packages of pictures in one colour, and what their outlines are kept under. */
const glyphs = { mdi: 'mdi', 'simple-icons': 'brands' };

const sources = {
  mdi: (name, color) => glyph(`@mdi/svg/svg/${name}.svg`, color),
  'simple-icons': (name, color) => glyph(`simple-icons/icons/${name}.svg`, color),
  'fluent-emoji-flat': (name) => {
    const markup = emoji[name].body.replace(/^<g fill="none">(.*)<\/g>$/, '$1').replace(/"black"/g, '"#000"');
    return { width: 32, height: 32, markup: recolour(markup, (color) => map.palette[color] ?? color) };
  },
  own: (name) => read(`${root}scripts/icons/${name}.svg`),
};

/** Draws a picture into a box, centred and as large as fits. */
function place(picture, [x, y, width, height = width], { scale = 1, turn } = {}) {
  const factor = Math.min(width / picture.width, height / picture.height) * scale;
  const left = x + (width - picture.width * factor) / 2;
  const top = y + (height - picture.height * factor) / 2;
  const moves = [
    Math.abs(left) + Math.abs(top) > 0.001 && `translate(${round(left)} ${round(top)})`,
    Math.abs(factor - 1) > 0.0001 && `scale(${round(factor, 4)})`,
    turn && `rotate(${turn} ${picture.width / 2} ${picture.height / 2})`,
  ].filter(Boolean);
  if (moves.length === 0) return picture.markup;
  const transform = ` transform="${moves.join('')}"`;
  const alone = /^<\w+ (?![^>]*transform)[^>]*\/>$/.test(picture.markup);
  return alone ? picture.markup.replace(/^<\w+/, `$&${transform}`) : `<g${transform}>${picture.markup}</g>`;
}

const options = (spec) =>
  typeof spec === 'string' && !spec.startsWith('<')
    ? Object.fromEntries(new URLSearchParams(spec.split('?')[1]?.replaceAll('#', '%23')))
    : {};

/**
 * The pictures of the sources by what stands for them in the modules: a glyph by its outline, which is the same in every
 * colour, and all others by their markup.
 */
const pieces = new Map();

function remember(spec, markup) {
  const [, source = 'motifs', name] = /^(?:(.*):)?(.*)/.exec(spec.replace(/[?&](at|size|scale|turn)=[^&]*/g, ''));
  const text = trim(markup);
  const [, outline] = source in glyphs ? / d="([^"]+)"/.exec(text) : [];
  const key = (outline ? name.split('?')[0] : name).replace(/\W+(\w)/g, (_, letter) => letter.toUpperCase());
  pieces.set(outline ?? text, { table: glyphs[source] ?? source.split('-')[0], key });
}

const asTemplates = (text) => text.replace(/'(.*\$\{.*)'/g, '`$1`');

/** Puts references in the place of the pictures. Gives the text, and the pictures that it refers to. */
function refer(text, nameOf) {
  const pictures = [...pieces.keys()]
    .sort((a, b) => b.length - a.length)
    .filter((picture) => {
      const parts = text.split(picture);
      text = parts.join(`\${${nameOf(pieces.get(picture))}}`);
      return parts.length > 1;
    });
  return { text: asTemplates(text), pictures };
}

function draw(spec, group, motif) {
  if (typeof spec === 'object') {
    const layers = (Array.isArray(spec) ? spec : spec.layers).map((layer) => [
      draw(layer, group, motif),
      options(layer),
    ]);
    const [width, height] = spec.size ?? [layers[0][0].width, layers[0][0].height];
    const markup = layers.map(([layer, wish]) =>
      layer.width ? place(layer, wish.at?.split(',').map(Number) ?? [0, 0, width, height], wish) : layer.markup,
    );
    return { width, height, markup: markup.join('') };
  }
  if (spec.startsWith('<')) return { markup: spec.replaceAll("'", '"') };
  const { color, tint, grey } = options(spec);
  const picture = find(spec.split('?')[0], group, motif, color);
  const dark = grey === undefined ? tint : '#8FA1B1';
  const change = color ? () => color : dark && ((old) => tone(dark, old));
  const drawn = change ? { ...picture, markup: recolour(picture.markup, change) } : picture;
  const named = spec.replace('$', motif);
  if (sources[named.split(':')[0]] || (change && map.motifs[named.split('?')[0]])) remember(named, drawn.markup);
  return drawn;
}

function find(name, group, motif, color = group.color) {
  if (name === '$') return draw(motif, group);
  const [source, ...rest] = name.split(':');
  if (sources[source]) return sources[source](rest.join(':'), color);
  if (map.templates[source]) return draw(map.templates[source], group, rest.join(':'));
  if (map.motifs[name]) return draw(map.motifs[name], group);
  if (group.icons[name]) return finish(group.icons[name], group);
  throw new Error(`Nothing is called "${name}"`);
}

/** A picture has the size it asks for, else that of its group, else its own. */
function finish(spec, group) {
  const picture = draw(spec, group);
  const wish = options(spec);
  const [width, height = width] = wish.size?.split('x').map(Number) ??
    spec.size ?? [group.size ?? picture.width, group.size ?? picture.height];
  return { width, height, markup: place(picture, [0, 0, width, height], wish) };
}

const svg = ({ width, height, markup }) =>
  `'<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${trim(markup)}</svg>'`;

function entries(icons, write) {
  return Object.entries(icons).map(([key, spec]) => {
    try {
      return [key, write(spec)];
    } catch (error) {
      throw new Error(`${key}: ${error.message}`);
    }
  });
}

const record = (icons, write) =>
  `{\n${entries(icons, write)
    .map(([key, text]) => `  ${key}: ${text},\n`)
    .join('')}}`;

function group({ apart, ...group }) {
  const write = (spec) => svg(finish(spec, group));
  if (apart)
    return entries(group.icons, write)
      .map(([key, text]) => `export const ${key} = ${text};\n`)
      .join('');
  return `export const ${group.name} = ${record(group.icons, write)};\n`;
}

/** Four sets of the same shapes, kept once. A set writes out only what it draws in another way. */
function olderSets({ color, icons, sets }) {
  const drawings = record(icons, (spec) => `'${trim(finish(spec, { size: 24, color, icons }).markup)}'`);
  const set = ({ name, size, icons: own }) =>
    `export const ${name} = ${record(own, (spec) => svg(finish(spec, { size, color, icons }))).replace(
      '{',
      `{\n  ...sized(${size}),`,
    )};\n`;
  return `/** The icons on a grid of 24. */
const drawings = ${drawings};

const sized = (size: number) => {
  const draw = (shape: string) =>
    \`<svg width="\${size}" height="\${size}" viewBox="0 0 \${size} \${size}" fill="none"><g transform="scale(\${size / 24})">\${shape}</g></svg>\`;
  return Object.fromEntries(Object.entries(drawings).map(([key, shape]) => [key, draw(shape)])) as typeof drawings;
};

${sets.map(set).join('\n')}`;
}

const keyOf = (picture) => pieces.get(picture).key;
const tableOf = (picture) => pieces.get(picture).table;
const lines = (pictures, write) => pictures.map((picture) => write(keyOf(picture), picture)).sort();

/** A browser loads these modules at every start, and most of their pictures are others in a new size, colour or company. */
function withShapes(modules) {
  const used = new Set();
  const written = modules.map(([name, module]) => {
    const { text, pictures } = refer(module, ({ table, key }) => `${table}.${key}`);
    for (const picture of pictures) used.add(picture);
    const short = text.replace(
      /(['`])<svg width="([\d.]+)" height="([\d.]+)"[^>]*>(.*)<\/svg>\1/g,
      'svg($2, $3, $1$4$1)',
    );
    const names = [...new Set(pictures.map(tableOf)), ...(short.includes('svg(') ? ['svg'] : [])].sort();
    return [name, `import { ${names.join(', ')} } from './shapes';\n\n${short}`];
  });
  const shapes = [...Map.groupBy(used, tableOf)].map(
    ([table, pictures]) =>
      `export const ${table} = {\n${lines(pictures, (key, picture) => `  ${key}: '${picture}',\n`).join('')}};\n`,
  );
  const svg = `export const svg = (width: number, height: number, markup: string) =>
  \`<svg width="\${width}" height="\${height}" viewBox="0 0 \${width} \${height}" fill="none">\${markup}</svg>\`;
`;
  return [['shapes', [...shapes, svg].join('\n')], ...written];
}

/** A module that loads apart holds its pictures itself. */
function alone(module) {
  const { text, pictures } = refer(module, ({ key }) => key);
  return `${lines(pictures, (key, picture) => `const ${key} = '${picture}';\n`).join('')}\n${text}`;
}

const notice = `// Written by scripts/icons.mjs: change scripts/icons.json and run \`npm run icons\`.
// Holds pictures of Material Design Icons (Apache-2.0), Simple Icons (CC0) and Fluent Emoji (MIT, Microsoft Corporation).
`;
const folder = `${root}src/common/assets/icons`;
mkdirSync(folder, { recursive: true });
const groups = map.groups.filter(({ apart }) => !apart).map((one) => [one.file, group(one)]);
const apart = map.groups.filter(({ apart }) => apart).map((one) => [one.file, alone(group(one))]);
const modules = [...withShapes([...groups, ['older', olderSets(map.older)]]), ...apart];
for (const [name, text] of modules) writeFileSync(`${folder}/${name}.ts`, `${notice}\n${text}`);
execFileSync(`${root}node_modules/.bin/biome`, ['check', '--write', folder], { stdio: 'inherit' });
