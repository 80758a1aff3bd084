/*
 * Spoils chosen requests before their handlers run, by the first matching entry of world.faults.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import type { World } from '../world.ts';

/** Makes calls whose path contains `path` slow, refused or cut off, until `times` calls were hit. */
export interface Fault {
  readonly path: string;
  readonly kind: 'slow' | 'refused' | 'cut';
  readonly ms?: number;
  readonly status?: number;
  times?: number;
}

export function faults(app: FastifyInstance, world: World): void {
  app.addHook('onRequest', async (request, reply) => {
    // The control calls stay reachable, or a fault on "/" could not be removed again.
    if (request.method === 'OPTIONS' || request.url.startsWith('/_sandbox')) return;
    const fault = world.faults.find(({ path, times }) => times !== 0 && request.url.includes(path));
    if (!fault) return;
    // With times 2, two calls are hit; at 0 the fault stays listed but is skipped. Without times
    // it never runs out.
    if (fault.times !== undefined) fault.times--;
    if (fault.kind === 'slow') await wait(fault.ms ?? 3000);
    else if (fault.kind === 'cut') request.raw.destroy();
    else {
      const status = fault.status ?? 503;
      return reply.code(status).send({ status, code: 'UNAVAILABLE', message: 'The service is out of order' });
    }
  });
}
