import type { ManagerOptions, Socket, SocketOptions } from 'socket.io-client';

/** A connection over which messages come by name. It connects again by itself when it is lost. */
export type LiveSocket = Pick<Socket, 'on' | 'emit' | 'disconnect' | 'connected'>;

export type LiveSocketOptions = Partial<ManagerOptions & SocketOptions>;
