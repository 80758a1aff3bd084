import { io, type Socket } from 'socket.io-client';
import { ServiceURLs } from './ServiceURLs';

/** Owns the one connection to the stream of the live flight search. */
export class SocketManager {
  static readonly default = new SocketManager();

  socket?: Socket;

  /** Ends the connection of the search before, whose handlers then hear nothing more, and opens a new one. */
  initializeSocket(): Socket {
    this.socket?.disconnect();
    this.socket = io(ServiceURLs.flight.apiStandardSocket, {
      path: '/v4/socket.io',
      transports: ['websocket', 'polling'],
      tryAllTransports: true, // else a network that bars web sockets is never tried another way
      forceNew: true,
    });
    return this.socket;
  }
}
