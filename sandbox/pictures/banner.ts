import { readFileSync } from 'node:fs';
import { type Canvas, escaped, mix, n } from './Canvas.ts';
import { place } from './place.ts';

// A picture cannot use the page's fonts: it brings its own, Thai and Latin.
const file = `${import.meta.dirname}/../../node_modules/@expo-google-fonts/noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf`;
let font: string | undefined;

const family = "Words,'Noto Sans Thai',Thonburi,system-ui,sans-serif";

const panels = ['#1f5fe0', '#0d7f86', '#c83f5b', '#5a45c6', '#d2582a', '#0f4c81'];

/** How wide a text is set at size 1; marks above and below Thai letters take no room. */
const breadth = (text: string) => [...text.replace(/[\u0E31\u0E34-\u0E3A\u0E47-\u0E4E]/g, '')].length * 0.6;

const segments = new Intl.Segmenter('th', { granularity: 'word' });

/** The text in one line or two, whichever lets it be larger. Thai has few blanks: it may also break between words. */
function fitted(text: string, width: number, height: number, largest = height): { lines: string[]; size: number } {
  const set = (lines: string[]) => {
    const widest = Math.max(...lines.map(breadth));
    return { lines, size: Math.min(width / widest, height / lines.length / 1.22, largest), widest };
  };
  const breaks = [...segments.segment(text)].map(({ index }) => index).filter((at) => at > 0 && text[at] !== ' ');
  const atBlanks = breaks.filter((at) => text[at - 1] === ' ');
  const [best] = (atBlanks.length ? atBlanks : breaks)
    .map((at) => set([text.slice(0, at).trim(), text.slice(at)]))
    .sort((one, other) => one.widest - other.widest);
  const whole = set([text]);
  return best && best.size > whole.size * 1.12 ? best : whole;
}

/** A landscape beside a coloured field that holds a title and a line of text. */
export function banner(canvas: Canvas): string {
  const { width: w, height: h } = canvas;
  const { title = '', text = '' } = canvas.texts;
  if (!title) return canvas.inset(place, canvas.name, 0, 0, w, h);
  const tall = h > w * 0.8;
  const panel = canvas.pick(panels);
  const deep = mix(panel, '#0a1440', 0.35);
  const view = tall
    ? canvas.inset(place, canvas.name, 0, h * 0.26, w, h * 0.74)
    : canvas.inset(place, canvas.name, w * 0.4, 0, w * 0.6, h);
  const edge = (by: number) =>
    tall
      ? `M0 0H${w}V${n(h * (0.27 + by))}C${n(w * 0.7)} ${n(h * (0.35 + by))} ${n(w * 0.35)} ${n(h * (0.25 + by))} 0 ${n(h * (0.34 + by))}z`
      : `M0 0H${n(w * (0.47 + by))}C${n(w * (0.55 + by))} ${n(h * 0.35)} ${n(w * (0.42 + by))} ${n(h * 0.65)} ${n(w * (0.5 + by))} ${h}H0z`;
  const margin = tall ? w * 0.1 : Math.min(h * 0.16, w * 0.06);
  // A pop-up has its close button in the upper right corner.
  const room = tall ? w * 0.72 : w * 0.46 - margin;
  const head = fitted(title, room, tall ? h * 0.14 : h * 0.48);
  const note = fitted(text, room, tall ? h * 0.07 : h * 0.26, head.size * 0.62);
  const small = note.size;
  const block = head.lines.length * head.size * 1.22 + (text ? note.lines.length * small * 1.3 + small * 0.5 : 0);
  let y = (tall ? h * 0.17 : h / 2) - block / 2;
  const rows = (lines: readonly string[], size: number, step: number, fill: string) =>
    lines
      .map((line) => {
        y += size * step;
        return `<text x="${n(margin)}" y="${n(y - size * 0.22)}" font-size="${n(size)}" fill="${fill}">${escaped(line)}</text>`;
      })
      .join('');
  const heading = rows(head.lines, head.size, 1.22, '#ffffff');
  y += small * 0.5;
  const below = text ? rows(note.lines, small, 1.3, '#ffe59a') : '';
  font ??= readFileSync(file, 'base64');
  return (
    `<style>@font-face{font-family:Words;src:url(data:font/ttf;base64,${font})}</style>${view}` +
    `<path d="${edge(0.035)}" fill="${panel}" opacity="0.5"/><path d="${edge(0)}" fill="${canvas.gradient([deep, panel], 'x1="0" y1="1" x2="1" y2="0"')}"/>` +
    `<circle cx="0" cy="${h}" r="${n(Math.min(w, h) * 0.42)}" fill="#fff" opacity="0.07"/><circle cx="${n(tall ? w * 0.92 : w * 0.3)}" cy="0" r="${n(Math.min(w, h) * 0.26)}" fill="#fff" opacity="0.06"/>` +
    `<g font-family="${family}" font-weight="700">${heading}${below}</g>`
  );
}
