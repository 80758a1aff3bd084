/*
 * Paints a view from above the clouds, from back to front: sky, sea of clouds, three loose clouds
 * and an aeroplane on top. One light colours it all, and places are shares of the canvas, so the
 * picture fits other sizes.
 */
import { type Canvas, mix, n } from './Canvas.ts';
import { lightOf } from './light.ts';
import { cloud, cloudSea, sky } from './scenery.ts';

/** The view above the clouds, with an aeroplane and its trail. */
export function birdsEye(canvas: Canvas): string {
  const light = lightOf(canvas, ['morning', 'noon', 'sunset', 'golden', 'dawn']);
  const { width, height } = canvas;
  // The whole height serves as the horizon, so the sky fills the picture. Its own clouds are
  // turned off because the cloud sea would cover them; the loose ones come later.
  let drawing = sky(canvas, light, height, { clouds: 0 });
  drawing += cloudSea(canvas, light, height * 0.66);
  for (let at = 0; at < 3; at++)
    drawing += cloud(
      canvas,
      light.cloud,
      width * canvas.random(0, 1),
      height * canvas.random(0.15, 0.55),
      canvas.random(0.7, 1.2),
    );
  return drawing + aeroplane(canvas, width * 0.64, height * 0.34, height / 330, light.wall, light.roof);
}

/**
 * Drawn in its own units around the middle of the body, with the nose at 82 and the trail back to
 * -300. The lower wing comes before the body, which hides its root; the upper wing lies over it.
 */
export function aeroplane(canvas: Canvas, x: number, y: number, size: number, body: string, tail: string): string {
  const trail = canvas.gradient(['#ffffff 0% 0', '#ffffff 100% 0.8'], '');
  return (
    `<g transform="translate(${n(x)} ${n(y)}) rotate(-12) scale(${Math.round(size * 100) / 100})">` +
    `<path d="M-300 6H-70V-1z" fill="${trail}"/>` +
    `<path d="M-16 4L-52 46h14L18 6z" fill="${mix(body, '#10183a', 0.22)}"/>` +
    `<path d="M-72-4L-88-34h15L-48-7z" fill="${tail}"/>` +
    `<path d="M-78 0C-60-9-20-11 30-10C62-9 80-3 82 1C78 8 50 11 20 11H-40C-60 10-72 6-78 0z" fill="${body}"/>` +
    `<path d="M-10-9L-34-40h11L16-10z" fill="${mix(body, '#10183a', 0.12)}"/>` +
    `<path d="M58-5q8 0 13 4h-13z" fill="#27406b"/><path d="M-40-3H48" stroke="#27406b" stroke-width="3" stroke-dasharray="3.4 4.6"/>` +
    `</g>`
  );
}
