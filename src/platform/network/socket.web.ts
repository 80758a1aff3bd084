import { io } from '../kits';
import { Received } from '../repeats';
import type { LiveSocket, LiveSocketOptions } from './socket.types';

/** The pause before a worker that could not be fetched is started again. */
const PAUSE_MS = 2000;

/**
 * The live search repeats megabytes with every message: read in the page itself, they would hold up whoever scrolls. So a
 * worker reads them, and hands over only what is new.
 */
export function openSocket(url: string, options: LiveSocketOptions): LiveSocket {
  if (typeof Worker === 'undefined') return io(url, options);
  const handlers = new Map<string, ((message: unknown) => void)[]>();
  const hear = (event: string, message?: unknown) => {
    if (event === 'connect' || event === 'disconnect') socket.connected = event === 'connect';
    for (const handler of handlers.get(event) ?? []) handler(message);
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const start = () => {
    const worker = new Worker(new URL('./socketWorker', import.meta.url));
    const received = new Received();
    worker.onmessage = ({ data: [event, message] }: MessageEvent<[string, unknown]>) =>
      hear(event, received.read(message));
    worker.onerror = () => {
      worker.terminate();
      timer = setTimeout(() => {
        running = start();
      }, PAUSE_MS);
      hear('connect_error');
    };
    worker.postMessage([new URL(url, window.location.href).href, options]);
    return worker;
  };
  const socket = {
    connected: false,
    on(event: string, handler: (message: unknown) => void) {
      handlers.set(event, [...(handlers.get(event) ?? []), handler]);
      return socket;
    },
    emit(event: string, message: unknown) {
      running.postMessage([event, message]);
      return socket;
    },
    disconnect() {
      socket.connected = false;
      clearTimeout(timer);
      running.terminate();
      return socket;
    },
  };
  let running = start();
  return socket as unknown as LiveSocket;
}
