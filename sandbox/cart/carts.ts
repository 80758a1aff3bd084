import type { FastifyRequest } from 'fastify';
import type { Line } from '../activities/booking/lines.ts';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';

export interface Entry extends Line {
  /** "1" once a checkout has asked for it. */
  readonly enabled: '0' | '1';
}
export interface Cart {
  readonly id: string;
  /** The entries by their ids, which are never given twice. */
  readonly entries: Map<number, Entry>;
  lastId: number;
}

/** A phone has one cart, whoever is signed in. A browser has no id, but a reference of its own. */
export const deviceOf = ({ headers }: FastifyRequest): string => String(headers.deviceid || headers.device_ref || '');

/** Refuses the id of another phone's cart. */
export function cartOf(world: World, request: FastifyRequest, cartId: unknown): Cart {
  const cart = world.activities.carts.get(deviceOf(request));
  if (!cart || cart.id !== cartId) throw new Refusal('CART', 'There is no such cart', 404);
  return cart;
}
