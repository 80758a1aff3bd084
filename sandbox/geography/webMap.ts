/*
 * Serves a small map page made of fixed tiles around one point, with the place's name in a label
 * above it. A second address form is redirected to the first, so one handler draws both.
 */
import { escaped } from '../pictures/Canvas.ts';
import type { Service } from '../services.ts';

const ZOOM = 15;
const TILE = 256;
/** The number of tiles on each side of the middle one. */
const AROUND = 3;

function tiles(lat: number, long: number): string {
  // Web Mercator: x and y are the point's position counted in tiles, with fractions. Longitude
  // 100.75 gives x = 25554.49, so columns 25551 to 25557 are drawn, and column 25554 starts 125
  // pixels left of the point, which sits at the middle of the window.
  const x = ((long + 180) / 360) * 2 ** ZOOM;
  const y = ((1 - Math.asinh(Math.tan((lat * Math.PI) / 180)) / Math.PI) / 2) * 2 ** ZOOM;
  const around = (middle: number) => Array.from({ length: 2 * AROUND + 1 }, (_, n) => Math.floor(middle) - AROUND + n);
  const tile = (column: number, row: number) =>
    `<img alt="" src="/tiles/${ZOOM}/${column}/${row}.png" style="left:${Math.round((column - x) * TILE)}px;top:${Math.round((row - y) * TILE)}px">`;
  return around(x)
    .flatMap((column) => around(y).map((row) => tile(column, row)))
    .join('');
}

/** The web map that the app's map links open: "/maps/?q=NAME&center=LAT,LONG". */
export const webMap: Service = (app) => {
  // The same map, as "/maps/search/NAME/@LAT,LONG,15z".
  app.get<{ Params: { '*': string } }>('/maps/search/*', async ({ params }, reply) => {
    // The greedy match splits at the last "/@". Without one, both parts stay empty.
    const [, q = '', center = ''] = /^(.*)\/@([^/]*)$/.exec(params['*']) ?? [];
    return reply.redirect(`/maps/?${new URLSearchParams({ q, center })}`);
  });

  app.get<{ Querystring: { q?: unknown; center?: unknown } }>('/maps/', async ({ query }, reply) => {
    // A car's counter comes as "q=NAME@LAT,LONG".
    const [, q = query.q, center = query.center] = /^(.*)@([-\d.,]+)$/.exec(String(query.q)) ?? [];
    // Only the first two parts are used, which drops a trailing "15z". Whatever is not a number
    // becomes 0.
    const [lat = 0, long = 0] = String(center)
      .split(',')
      .map((degrees) => Number(degrees) || 0);
    const name = escaped(String(q ?? ''));
    return reply.type('text/html; charset=utf-8').send(
      `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1"><title>${name}</title>
<style>body { overflow: hidden; font: 600 16px system-ui } main { position: fixed; top: 50%; left: 50% }
main * { position: absolute } img { width: ${TILE}px }
b { translate: -50% -100%; padding: 6px 12px; border-radius: 16px; white-space: nowrap; background: #2f77ff; color: #fff }</style>
<main>${tiles(lat, long)}<b>${name}</b></main>`,
    );
  });
};
