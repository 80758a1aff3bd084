import type { FastifyInstance } from 'fastify';
import type { Server } from 'socket.io';
import type { World } from '../world.ts';
import { content } from './content.ts';
import { control } from './control.ts';
import { member } from './member.ts';

export type Service = (app: FastifyInstance, world: World, sockets: Server) => void;

/** One file a service; a new one is named here. */
export const services: readonly Service[] = [control, content, member];
