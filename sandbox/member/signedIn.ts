import type { FastifyRequest } from 'fastify';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';
import type { Member } from './members.ts';

/** The member whose token a call bears. A call without one, or with an old one, is refused. */
export function signedIn(world: World, request: FastifyRequest): Member {
  const member = world.members.byToken(request.headers.authorization);
  if (!member) throw new Refusal('UNAUTHORIZED', 'Please sign in again', 401);
  return member;
}

/** The same for calls that visitors make too: nobody's without a token. */
export const callerOf = (world: World, request: FastifyRequest): Member | undefined =>
  request.headers.authorization ? signedIn(world, request) : undefined;
