/*
 * Turns a canvas into SVG markup for small signs: emojis, glyphs, brand and card signs, and the
 * pictures of the payment screens. Artwork comes from icon packages under node_modules or is
 * written out here as paths, and is then coloured and scaled to the canvas. The emoji set is
 * parsed once and kept in a module variable, while single SVG files are read again at each call. A
 * name without artwork makes emoji, icon and brand throw; card writes the name as text instead,
 * and payment leaves a card sign out.
 */
import { existsSync, readFileSync } from 'node:fs';
import { type Canvas, escaped, mix } from './Canvas.ts';

/**
 * Taken from the folder of this module, so it does not depend on the directory the process was
 * started in.
 */
const packages = `${import.meta.dirname}/../../node_modules`;

/**
 * Fits a square drawing of side by side units into the canvas by the shorter edge and shares the
 * spare room equally. A 48 by 24 canvas with side 24 gives scale 1 and an offset of 12 across and
 * 0 down.
 */
const centred = ({ width, height }: Canvas, side: number, markup: string) => {
  const scale = Math.min(width, height) / side;
  const [x, y] = [(width - side * scale) / 2, (height - side * scale) / 2];
  return `<g transform="translate(${x} ${y}) scale(${scale})">${markup}</g>`;
};
/**
 * The text holds six hex digits without the hash. Anything else, such as "fff", "#2f77ff" or no
 * colour, gives the fallback, so what goes into the fill attributes has a known form.
 */
const colorOf = (canvas: Canvas, otherwise: string) => {
  const { color = '' } = canvas.texts;
  return /^[\da-f]{6}$/i.test(color) ? `#${color}` : otherwise;
};
/**
 * Removes the opening svg tag with whatever precedes it, the closing tag and the title, because
 * the shapes are put inside another picture. The s flag lets the dot run over line breaks. The
 * colour is then written into each path tag that has a space after its name.
 */
const filled = (svg: string, color: string) =>
  svg.replace(/^.*?<svg[^>]*>|<\/svg>|<title>.*?<\/title>/gs, '').replaceAll('<path ', `<path fill="${color}" `);

/**
 * Undefined until the first emoji is drawn. If reading or parsing throws, it stays undefined and
 * the next call tries again.
 */
let emojis: Record<string, { body: string } | undefined> | undefined;

/** A small picture in flat colours, by the name of its emoji ("airplane", "wrapped-gift"); `grey=1` takes them away. */
export function emoji(canvas: Canvas): string {
  // A file without icons gives an empty table, so the lookup below ends in the "No emoji" error.
  emojis ??= JSON.parse(readFileSync(`${packages}/@iconify-json/fluent-emoji-flat/icons.json`, 'utf8')).icons ?? {};
  const body = emojis?.[canvas.name]?.body;
  if (!body) throw new Error(`No emoji ${canvas.name}`);
  // The lightness of a colour, 0 to 1, sets its place between a dark and a pale grey, so light and
  // dark parts stay apart; a share of 0.08 is given to the old colour. Only runs of six hex digits
  // are replaced, so a short form such as #fff stays as it is.
  const greyed = (color: string) => mix(mix('#5b6678', '#e6eaf1', lightness(color)), color, 0.08);
  return centred(canvas, 32, canvas.texts.grey ? body.replace(/#[\da-f]{6}/gi, greyed) : body);
}

/**
 * The mean of the three channels as a share of full white: 765 is 3 times 255, and #ff0000 gives
 * 255 / 765, a third. The slices start at 1 to step over the hash.
 */
const lightness = (color: string) =>
  [1, 3, 5].reduce((sum, at) => sum + Number.parseInt(color.slice(at, at + 2), 16), 0) / 765;

/** A one-colour glyph ("map-marker"), blue unless `color=rrggbb` says otherwise. */
export function icon(canvas: Canvas): string {
  const file = `${packages}/@mdi/svg/svg/${canvas.name}.svg`;
  // The pattern lets no dot or slash through, so the name stays a single file name inside the icon
  // folder. It is tested before the disk is touched.
  if (!/^[\w-]+$/.test(canvas.name) || !existsSync(file)) throw new Error(`No icon ${canvas.name}`);
  return centred(canvas, 24, filled(readFileSync(file, 'utf8'), colorOf(canvas, '#2F97FF')));
}

/** The sign of a sign-in provider ("google", "line"), or the app's own wordmark ("wendora"). */
export function brand(canvas: Canvas): string {
  // Answered before the file lookup, since the wordmark is drawn here; it does not read the colour
  // text.
  if (canvas.name === 'wendora') return wordmark(canvas);
  const file = `${packages}/simple-icons/icons/${canvas.name}.svg`;
  if (!/^\w+$/.test(canvas.name) || !existsSync(file)) throw new Error(`No brand ${canvas.name}`);
  return centred(canvas, 24, filled(readFileSync(file, 'utf8'), colorOf(canvas, '#26334d')));
}

function wordmark(canvas: Canvas): string {
  const { height } = canvas;
  // The badge is drawn on a grid 100 high and sized by the height alone. The text stands outside
  // the scaled group, so its numbers are multiplied by hand: at height 40 the unit is 0.4, the
  // badge ends at 35.2 and the text starts at 41.6.
  const unit = height / 100;
  return (
    `<g transform="scale(${unit})"><rect x="4" y="8" width="84" height="84" rx="26" fill="${canvas.gradient(['#2F77FF', '#2F97FF'])}"/>` +
    `<path d="M20 36C26 60 34 70 40 70C46 70 46 56 48 50C50 56 52 70 58 70C66 70 72 54 78 30C66 40 60 48 57 58C54 50 50 42 47 42C44 42 41 50 38 58C34 48 28 40 20 36z" fill="#fff"/></g>` +
    `<text x="${104 * unit}" y="${70 * unit}" font-family="system-ui,Roboto,sans-serif" font-weight="800" font-size="${60 * unit}" fill="#2F77FF">Wendora</text>`
  );
}

/**
 * Card names to file names in simple-icons. The order of the keys is also the order of the row
 * that payment draws.
 */
const cardBrands: Record<string, string> = {
  visa: 'visa',
  mastercard: 'mastercard',
  jcb: 'jcb',
  amex: 'americanexpress',
};

/** A card type's sign on a small card. */
export function card(canvas: Canvas): string {
  const { width, height } = canvas;
  const color = colorOf(canvas, '#26334d');
  const file = `${packages}/simple-icons/icons/${cardBrands[canvas.name]}.svg`;
  // A card without a file, be it missing from the table or from the package, shows its own name in
  // capitals. That name goes into markup, hence the escaping.
  const sign = existsSync(file)
    ? filled(readFileSync(file, 'utf8'), color)
    : `<text x="12" y="16" text-anchor="middle" font-family="system-ui,sans-serif" font-weight="800" font-style="italic" font-size="9.5" fill="${color}">${escaped(canvas.name.toUpperCase())}</text>`;
  // The stroke is 8 wide and centred on the outline, so starting at 4 brings its outer edge
  // exactly to the top and bottom of the canvas. The sign takes 72% of the height: on a card 100
  // high it runs from 14 to 86.
  return (
    `<rect x="${width * 0.06}" y="4" width="${width * 0.88}" height="${height - 8}" rx="${height * 0.12}" fill="#fff" stroke="#d8dfea" stroke-width="8"/>` +
    `<g transform="translate(${width / 2 - height * 0.36} ${height * 0.14}) scale(${(height * 0.72) / 24})">${sign}</g>`
  );
}

/** A shop that takes payments at its counter. */
export function counter(canvas: Canvas): string {
  const color = colorOf(canvas, '#0E9F6E');
  // The four arcs of the awning are 5.5 wide each, 22 together, and so span the roof's lower edge
  // from 5 to 27. They come last to hang over the wall.
  return centred(
    canvas,
    32,
    `<rect x="1" y="1" width="30" height="30" rx="8" fill="${mix(color, '#ffffff', 0.86)}"/>` +
      `<path d="M7 9h18l2 6H5z" fill="${color}"/><path d="M7 15h18v10H7z" fill="#fff"/><path d="M9 18h5v7H9zM17 18h6v4h-6z" fill="${mix(color, '#ffffff', 0.45)}"/>` +
      `<path d="M5 15a2.75 2.75 0 0 0 5.5 0a2.75 2.75 0 0 0 5.5 0a2.75 2.75 0 0 0 5.5 0a2.75 2.75 0 0 0 5.5 0z" fill="${mix(color, '#000000', 0.15)}"/>`,
  );
}

/**
 * Signs of the payment screens: "thaiqr" is the banner over the code, "thaiqr-mark" the sign inside it, and
 * "payment-provider" stands in white on the provider's strip.
 */
export function payment(canvas: Canvas): string {
  // Three names have drawings of their own; any other name falls through to a row of card signs.
  const { width, height } = canvas;
  // Made for a grid 84 by 24, the size the asset route asks for. The fixed text length of 62 ends
  // the words at 83 whichever font is found.
  if (canvas.name === 'payment-provider')
    return (
      `<g transform="scale(${height / 24})"><path d="M9 2l8 3v6c0 5-3.4 9-8 11c-4.6-2-8-6-8-11V5z" fill="#7fe0d2"/><path d="M5.5 12l2.7 2.7l4.8-5.2" fill="none" stroke="#12294d" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>` +
      `<text x="21" y="15.8" font-family="system-ui,Roboto,sans-serif" font-weight="700" font-size="10.5" textLength="62" lengthAdjust="spacingAndGlyphs" fill="#fff">Wendora Pay</text></g>`
    );
  // Drawn on a grid of 48, which both users below rely on: the mark moves it by 8 to centre it in
  // 64, and the banner divides its scale by 48.
  const code = (color: string) =>
    `<path d="M6 6h14v14H6zM28 6h14v14H28zM6 28h14v14H6z" fill="none" stroke="${color}" stroke-width="5"/><path d="M28 28h6v6h-6zM36 36h6v6h-6zM38 27h5v5h-5zM27 38h5v5h-5z" fill="${color}"/>`;
  if (canvas.name === 'thaiqr-mark')
    return `<rect width="${width}" height="${height}" rx="${height * 0.2}" fill="#fff"/>${centred(canvas, 64, `<g transform="translate(8 8)">${code('#123f74')}</g>`)}`;
  // Everything is measured from the middle in shares of the height. At height 100 the code runs
  // from 98 to 42 left of the middle, and the words start 20 left of it.
  if (canvas.name === 'thaiqr')
    return (
      `<rect width="${width}" height="${height}" rx="${height * 0.09}" fill="#123f74"/>` +
      `<g transform="translate(${width / 2 - height * 0.98} ${height * 0.22}) scale(${(height * 0.56) / 48})">${code('#ffffff')}</g>` +
      `<text x="${width / 2 - height * 0.2}" y="${height * 0.48}" font-family="system-ui,Roboto,sans-serif" font-weight="800" font-size="${height * 0.26}" fill="#fff">THAI QR</text>` +
      `<text x="${width / 2 - height * 0.2}" y="${height * 0.72}" font-family="system-ui,Roboto,sans-serif" font-weight="600" letter-spacing="${height * 0.03}" font-size="${height * 0.17}" fill="#7fe0d2">PAYMENT</text>`
    );
  // The signs run from the left edge at a pitch of 1.5 times their size: at height 100 they are 86
  // wide and start at 17.2, 146.2 and so on. A missing file leaves its place empty, as the index
  // still counts.
  return Object.keys(cardBrands)
    .map((name, at) => {
      const file = `${packages}/simple-icons/icons/${cardBrands[name]}.svg`;
      const size = height * 0.86;
      return existsSync(file)
        ? `<g transform="translate(${at * size * 1.5 + size * 0.2} ${height * 0.07}) scale(${size / 24})">${filled(readFileSync(file, 'utf8'), '#7b879b')}</g>`
        : '';
    })
    .join('');
}
