/** The widths of bar, gap, bar, gap, bar, gap for every value; the last one ends a barcode. */
const symbols = (
  '212222 222122 222221 121223 121322 131222 122213 122312 132212 221213 221312 231212 112232 122132 122231 113222 ' +
  '123122 123221 223211 221132 221231 213212 223112 312131 311222 321122 321221 312212 322112 322211 212123 212321 ' +
  '232121 111323 131123 131321 112313 132113 132311 211313 231113 231311 112133 112331 132131 113123 113321 133121 ' +
  '313121 211331 231131 213113 213311 213131 311123 311321 331121 312113 312311 332111 314111 221411 431111 111224 ' +
  '111422 121124 121421 141122 141221 112214 112412 122114 122411 142112 142211 241211 221114 413111 241112 134111 ' +
  '111242 121142 121241 114212 124112 124211 411212 421112 421211 212141 214121 412121 111143 111341 131141 114113 ' +
  '114311 411113 411311 113141 114131 311141 411131 211412 211214 211232 2331112'
).split(' ');

const START_B = 104;
const START_C = 105;
const TO_C = 99;
const TO_B = 100;
/** The next sign is a control character. */
const SHIFT = 98;
const END = 106;

/** Signs are written one by one (set B), long runs of digits in pairs (set C). */
function valuesOf(text: string): number[] {
  const values: number[] = [];
  const enter = (set: number, start: number) => values.push(values.length === 0 ? start : set);
  for (const [piece] of text.matchAll(/(?:\d\d){2,}|(?:(?!\d{4})[\s\S])+/g)) {
    if (/^\d{4}/.test(piece)) {
      enter(TO_C, START_C);
      for (let at = 0; at < piece.length; at += 2) values.push(Number(piece.slice(at, at + 2)));
    } else {
      enter(TO_B, START_B);
      for (const sign of piece) {
        const code = sign.charCodeAt(0);
        if (code < 32) values.push(SHIFT, code + 64);
        else values.push(code - 32);
      }
    }
  }
  return values;
}

/** The widths of a CODE128 barcode's bars and gaps, beginning with a bar; none for a text that has no such barcode. */
export function code128(text: string): number[] {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: payment barcodes hold line breaks
  if (!/^[\x00-\x7f]+$/.test(text)) return [];
  const values = valuesOf(text);
  const check = values.reduce((sum, value, place) => sum + value * Math.max(place, 1), 0) % 103;
  return [...values, check, END].flatMap((value) => [...(symbols[value] ?? '')].map(Number));
}
