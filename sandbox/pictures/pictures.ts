/*
 * Serves the drawn pictures and map tiles over HTTP. A request's kind, size, name and query become
 * a Canvas, the drawing for that kind fills it, and the finished SVG is sent with an hour of
 * caching. The asset route maps file names onto the same drawings at fixed sizes.
 */
import type { FastifyReply } from 'fastify';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { Canvas } from './Canvas.ts';
import { drawings, type PictureKind } from './drawings.ts';
import { tile } from './tile.ts';

type Texts = Record<string, string | undefined>;

/**
 * Own keys only, so an inherited name such as "constructor" is not taken for a kind.
 */
const isKind = (kind: string): kind is PictureKind => Object.hasOwn(drawings, kind);

function draw(kind: PictureKind, name: string, width: number, height: number, texts: Texts = {}): string {
  const canvas = new Canvas(name, width, height, texts);
  // The drawing is an argument, so it has run to its end on the canvas before finish begins.
  return canvas.finish(drawings[kind](canvas), width, height);
}

const send = (reply: FastifyReply, picture: string) =>
  reply.type('image/svg+xml').header('cache-control', 'public, max-age=3600').send(picture);

/**
 * Drops the last ending only: "a.b.svg" becomes "a.b".
 */
const withoutEnding = (file: string) => file.replace(/\.\w+$/, '');

/** Pictures drawn by rule: always vector pictures, whatever ending their address has. */
export const pictures: Service = (app) => {
  app.get<{ Params: { kind: string; size: string; name: string }; Querystring: Texts }>(
    '/pictures/:kind/:size/:name',
    async ({ params, query }, reply) => {
      const [width = 0, height = 0] = params.size.split('x').map(Number);
      // Written as a negated condition so that NaN, which fails every comparison, is refused too,
      // as is a missing height, which counts as 0.
      if (!isKind(params.kind) || !(width > 0 && height > 0 && width <= 4000 && height <= 4000))
        throw new Refusal(404, 'No such picture', 404);
      return send(reply, draw(params.kind, withoutEnding(params.name), width, height, query));
    },
  );

  app.get<{ Params: Record<'z' | 'x' | 'y', string> }>('/tiles/:z/:x/:y', async ({ params }, reply) => {
    const [z = 0, x = 0, y = 0] = [params.z, params.x, withoutEnding(params.y)].map(Number);
    if (!(z >= 0 && z <= 22 && [z, x, y].every(Number.isInteger))) throw new Refusal(404, 'No such tile', 404);
    return send(reply, tile(z, x, y));
  });

  /** The asset host: the app knows these by their file names. */
  app.get<{ Params: { '*': string } }>('/production/application/*', async ({ params }, reply) => {
    // "a/Profile_Default.png" becomes "profile-default".
    const name = withoutEnding(params['*'].split('/').at(-1) ?? '')
      .replaceAll('_', '-')
      .toLowerCase();
    if (name === 'consent-image') return send(reply, draw('consent', name, 716, 400));
    if (name === 'payment-provider') return send(reply, draw('payment', name, 84, 24));
    if (name === 'profile-default') return send(reply, draw('nobody', name, 200, 200));
    // Any other file name gets a landscape rather than a refusal.
    return send(reply, draw('place', name, 716, 358));
  });
};
