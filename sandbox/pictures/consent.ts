/*
 * Builds the whole picture as one string of SVG markup, taking its sizes from the canvas width and
 * height. Pieces are joined back to front, since SVG paints later elements over earlier ones:
 * backdrop, dotted route, phone, three cards, then the shield and the plane. The phone screen is
 * another picture, drawn by place and set into the body through canvas.inset. The local card
 * helper is called three times and differs by position, switch state and dot colour.
 */
import { type Canvas, mix, n } from './Canvas.ts';
import { place } from './place.ts';

/** A phone on its way, with a shield and the choices that the traveller makes. */
export function consent(canvas: Canvas): string {
  const { width: w, height: h } = canvas;
  const blue = '#2F77FF';
  // Draws one white card with a soft shadow, a coloured dot, two grey text lines and a switch. The
  // switch track runs from 1.02 to 0.24 of tall before the right edge, and the knob centre sits at
  // 0.46 when on or 0.8 when off. Both lie 0.22 of tall from their end of the track, so change
  // these numbers together.
  const card = (x: number, y: number, wide: number, on: boolean, color: string) => {
    const tall = h * 0.15;
    const knob = tall * 0.2;
    return (
      `<rect x="${n(x)}" y="${n(y + 5)}" width="${n(wide)}" height="${n(tall)}" rx="${n(tall * 0.28)}" fill="#1b3f8f" opacity="0.12"/>` +
      `<rect x="${n(x)}" y="${n(y)}" width="${n(wide)}" height="${n(tall)}" rx="${n(tall * 0.28)}" fill="#fff"/>` +
      `<circle cx="${n(x + tall * 0.5)}" cy="${n(y + tall / 2)}" r="${n(tall * 0.26)}" fill="${color}"/>` +
      `<path d="M${n(x + tall)} ${n(y + tall * 0.4)}h${n(wide * 0.3)}M${n(x + tall)} ${n(y + tall * 0.64)}h${n(wide * 0.2)}" stroke="#c9d6ee" stroke-width="${n(tall * 0.1)}" stroke-linecap="round"/>` +
      `<rect x="${n(x + wide - tall * 1.02)}" y="${n(y + tall * 0.28)}" width="${n(tall * 0.78)}" height="${n(tall * 0.44)}" rx="${n(tall * 0.22)}" fill="${on ? blue : '#cfd8e8'}"/>` +
      `<circle cx="${n(x + wide - tall * (on ? 0.46 : 0.8))}" cy="${n(y + tall / 2)}" r="${n(knob * 0.82)}" fill="#fff"/>`
    );
  };
  // Measured from the height alone, so the phone keeps its shape on any canvas. Half of wide is
  // 0.24 of h, which is what x subtracts to centre it.
  const phone = { x: w / 2 - h * 0.24, y: h * 0.08, wide: h * 0.48, tall: h * 0.86 };
  // The shield path is about 152 units tall around its own origin, so a scale of h * 0.0033 makes
  // it roughly half the canvas height.
  const [sx, sy, size] = [w / 2 + h * 0.26, h * 0.62, h * 0.0033];
  // The phone outline comes after the inset screen because its stroke reaches 0.023 of h inward,
  // just past the screen's margin of 0.02, and so covers the seam.
  return (
    `<rect width="${w}" height="${h}" rx="28" fill="${canvas.gradient(['#e4efff', '#f5faff'])}"/>` +
    `<ellipse cx="${n(w * 0.5)}" cy="${n(h * 0.54)}" rx="${n(w * 0.36)}" ry="${n(h * 0.42)}" fill="#d2e4ff"/>` +
    `<path d="M${n(w * 0.07)} ${n(h * 0.76)}Q${n(w * 0.2)} ${n(h * 0.12)} ${n(w * 0.42)} ${n(h * 0.3)}T${n(w * 0.93)} ${n(h * 0.2)}" fill="none" stroke="#8db6ff" stroke-width="4" stroke-dasharray="2 12" stroke-linecap="round"/>` +
    `<rect x="${n(phone.x)}" y="${n(phone.y)}" width="${n(phone.wide)}" height="${n(phone.tall)}" rx="${n(h * 0.07)}" fill="#1d2c55"/>` +
    canvas.inset(
      place,
      'islands-morning-quiet',
      phone.x + h * 0.02,
      phone.y + h * 0.02,
      phone.wide - h * 0.04,
      phone.tall - h * 0.04,
    ) +
    `<rect x="${n(phone.x + h * 0.01)}" y="${n(phone.y + h * 0.01)}" width="${n(phone.wide - h * 0.02)}" height="${n(phone.tall - h * 0.02)}" rx="${n(h * 0.062)}" fill="none" stroke="#1d2c55" stroke-width="${n(h * 0.026)}"/>` +
    `<rect x="${n(w / 2 - h * 0.06)}" y="${n(phone.y + h * 0.035)}" width="${n(h * 0.12)}" height="${n(h * 0.025)}" rx="${n(h * 0.0125)}" fill="#1d2c55"/>` +
    card(w * 0.1, h * 0.3, w * 0.3, true, '#ffc861') +
    card(w * 0.14, h * 0.52, w * 0.3, true, '#7fd6c2') +
    card(w * 0.1, h * 0.74, w * 0.3, false, '#ff9e8a') +
    `<g transform="translate(${n(sx)} ${n(sy)}) scale(${size.toFixed(3)})"><path d="M0-74C26-54 46-50 66-50C68 10 50 52 0 78C-50 52-68 10-66-50C-46-50-26-54 0-74z" fill="#fff"/><path d="M0-58C22-42 38-38 54-38C55 10 40 44 0 64C-40 44-55 10-54-38C-38-38-22-42 0-58z" fill="${canvas.gradient([mix(blue, '#ffffff', 0.2), blue])}"/><path d="M-24 4L-6 22L28-16" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/></g>` +
    `<g transform="translate(${n(w * 0.86)} ${n(h * 0.22)}) rotate(-14) scale(${(h / 420).toFixed(2)})"><path d="M-40 4C-20-8 20-10 44-2Q50 3 42 7C20 14-20 14-40 4z" fill="#fff"/><path d="M4-4L-18-34h10L22-5zM0 8L-22 38h10L18 9zM-34 1l-12-18h9l14 15z" fill="#bcd4ff"/></g>`
  );
}
