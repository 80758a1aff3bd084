/*
 * Reads and overwrites what a signed-in member saved under a key, in one shared map. Both routes
 * end in the same reply, so a write answers with what is then stored.
 */
import type { FastifyRequest } from 'fastify';
import { answer } from '../reply.ts';
import type { Service } from '../services.ts';
import { signedIn } from './signedIn.ts';

type Call = { Querystring: { key?: string }; Body?: { jsonData?: unknown } };

/** A member's favourites: one record for each product ("hotel", "tour" ...), which the app writes whole. */
export const favourites: Service = (app, world) => {
  const idOf = (request: FastifyRequest<Call>) => `${signedIn(world, request).id}-${request.query.key}`;
  const recordsOf = (request: FastifyRequest<Call>) => {
    const [id, userID] = [idOf(request), signedIn(world, request).id];
    // Nothing stored, or an empty value, gives an empty list and not an error.
    const jsonData = world.favourites.get(id);
    return answer(jsonData ? [{ id, attributes: { userID, jsonData } }] : []);
  };

  app.get<Call>('/CMS/account/favorite', async (request) => recordsOf(request));
  app.post<Call>('/CMS/account/favorite', async (request) => {
    world.favourites.set(idOf(request), request.body?.jsonData);
    return recordsOf(request);
  });
};
