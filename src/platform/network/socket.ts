/*
 * Connects through socket.io in the calling thread, with the options passed on unchanged.
 */
import { io } from 'socket.io-client';
import type { LiveSocket, LiveSocketOptions } from './socket.types';

export const openSocket = (url: string, options: LiveSocketOptions): LiveSocket => io(url, options);
