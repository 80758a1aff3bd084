import type { FastifyRequest } from 'fastify';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';

export const CARS = '/carrentals/api/amdapi';

/** The caller and their language. A call without the service's key is refused. */
export function callerOf(world: World, { headers }: FastifyRequest) {
  if (headers['x-api-key'] !== 'sandbox-car-rental') throw new Refusal('API_KEY', 'Wrong key', 403);
  return {
    member: world.members.byToken(headers.authorization),
    lang: headers.lang,
    deviceRef: headers.device_ref?.toString(),
  };
}

/** "3,600.00" */
export const amountText = (amount: number) => amount.toLocaleString('en', { minimumFractionDigits: 2 });
