import { io } from '../kits';
import { Received } from '../repeats';
import type { LiveSocket, LiveSocketOptions } from './socket.types';

/**
 * The live search repeats megabytes with every message: read in the page itself, they would hold up whoever scrolls. So a
 * worker reads them, and hands over only what is new.
 */
export function openSocket(url: string, options: LiveSocketOptions): LiveSocket {
  if (typeof Worker === 'undefined') return io(url, options);
  const worker = new Worker(new URL('./socketWorker', import.meta.url));
  const handlers = new Map<string, ((message: unknown) => void)[]>();
  const received = new Received();
  worker.onmessage = ({ data: [event, message] }: MessageEvent<[string, unknown]>) => {
    if (event === 'connect' || event === 'disconnect') socket.connected = event === 'connect';
    const whole = received.read(message);
    for (const handler of handlers.get(event) ?? []) handler(whole);
  };
  const socket = {
    connected: false,
    on(event: string, handler: (message: unknown) => void) {
      handlers.set(event, [...(handlers.get(event) ?? []), handler]);
      return socket;
    },
    emit(event: string, message: unknown) {
      worker.postMessage([event, message]);
      return socket;
    },
    disconnect() {
      socket.connected = false;
      worker.terminate();
      return socket;
    },
  };
  worker.postMessage([new URL(url, window.location.href).href, options]);
  return socket as unknown as LiveSocket;
}
