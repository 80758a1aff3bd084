import { openSocket } from '@/platform/network/socket';
import type { LiveSocket } from '@/platform/network/socket.types';
import { ServiceURLs } from './ServiceURLs';

/** Owns the one connection to the stream of the live flight search. */
export class SocketManager {
  static readonly default = new SocketManager();

  socket?: LiveSocket;

  /** Ends the connection of the search before, whose handlers then hear nothing more, and opens a new one. */
  initializeSocket(): LiveSocket {
    this.socket?.disconnect();
    this.socket = openSocket(ServiceURLs.flight.apiStandardSocket, {
      path: '/v4/socket.io',
      transports: ['websocket', 'polling'],
      tryAllTransports: true, // else a network that bars web sockets is never tried another way
      forceNew: true,
    });
    return this.socket;
  }
}
