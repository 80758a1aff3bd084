import { io, type Socket } from 'socket.io-client';
import { Sent } from '../repeats';

// Runs beside the page. The first message says where to connect to, the others what to send.
const page = globalThis as unknown as Pick<Worker, 'postMessage' | 'onmessage'>;
const sent = new Sent();
let socket: Socket | undefined;

page.onmessage = ({ data: [name, value] }: MessageEvent<[string, object]>) => {
  if (socket) {
    socket.emit(name, value);
    return;
  }
  socket = io(name, value);
  for (const event of ['connect', 'disconnect']) socket.on(event, () => page.postMessage([event]));
  socket.onAny((event: string, message: unknown) => page.postMessage([event, sent.write(message)]));
};
