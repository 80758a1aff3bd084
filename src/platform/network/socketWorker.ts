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
  socket.on('connect', () => page.postMessage(['connect']));
  socket.on('connect_error', () => page.postMessage(['connect_error']));
  socket.on('disconnect', (reason) => page.postMessage(['disconnect', reason]));
  socket.onAny((event: string, message: unknown) => page.postMessage([event, sent.write(message)]));
};
