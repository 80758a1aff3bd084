/*
 * Drives `openStream` through its reconnects with a fake clock and a fake `fetch`. Each request
 * adds an entry to `lines`, so the length of that list counts the connections, and the test speaks
 * or hangs up through an entry. The mocked comeback module keeps the stream's listener in `phone`,
 * which lets the test play a return to the app.
 */
import { expect, test, vi } from 'vitest';
import { openStream } from './sse';

/**
 * Hoisted, because the mock's factory is moved above the imports and needs this object.
 */
const phone = vi.hoisted(() => ({ comeBack: () => {} }));
vi.mock('../device/comeback', () => ({
  onComeback: (listener: () => void) => {
    phone.comeBack = listener;
    return () => {
      phone.comeBack = () => {};
    };
  },
}));

/** A service that keeps every connection open and says only what it is told to. */
function playService() {
  const lines: { lastId: string | null; say: (text: string) => void; end: () => void }[] = [];
  const open = async (_url: string, { headers, signal }: { headers: HeadersInit; signal: AbortSignal }) => {
    const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>();
    const writer = writable.getWriter();
    // An abort must break the body too, as with a real `fetch`.
    signal.addEventListener('abort', () => void writer.abort(signal.reason).catch(() => {}));
    lines.push({
      lastId: new Headers(headers).get('Last-Event-ID'),
      say: (text) => void writer.write(new TextEncoder().encode(text)),
      end: () => void writer.close(),
    });
    return new Response(readable);
  };
  vi.stubGlobal('fetch', vi.fn(open));
  return lines;
}

test('a stream is opened again when it ends, falls silent or was cut behind an app that was left', async () => {
  vi.useFakeTimers();
  const lines = playService();
  const [onEvent, onReturn] = [vi.fn(), vi.fn()];
  const close = openStream('https://pay.example/events', { onEvent, onReturn });
  const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
  await pass(40_000);
  // A bare comment carries no event, yet it restarts the wait for silence: 80 seconds pass on one
  // connection.
  lines[0]?.say(':\n\n');
  await pass(40_000);
  lines[0]?.say('id: 7\ndata: paid\n\n');
  await pass(0);
  expect([lines.length, onEvent.mock.calls]).toEqual([1, [[expect.objectContaining({ data: 'paid' })]]]);

  lines[0]?.end();
  await pass(3000);
  expect([lines.length, lines[1]?.lastId]).toEqual([2, '7']);
  await pass(45_000);
  expect(lines).toHaveLength(3);
  phone.comeBack();
  await pass(0);
  // Four connections, of which three were returns.
  expect([lines.length, onReturn.mock.calls.length]).toEqual([4, 3]);

  lines[3]?.end();
  await pass(100);
  phone.comeBack(); // the pause before the next try is cut short
  await pass(0);
  expect(lines).toHaveLength(5);
  close();
  await pass(100_000);
  expect(lines).toHaveLength(5);
});
