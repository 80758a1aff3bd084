/*
 * Sends messages through `Sent`, JSON text and `Received`, and compares content, object identity
 * and length.
 */
import { expect, it } from 'vitest';
import { Received, Sent } from './repeats';

it('sends every entry of a list once, and gives the same object for it', () => {
  const [sent, received] = [new Sent(), new Received()];
  // The trip through text drops all references, so a shared object can only come from the memory
  // of `Received`.
  const pass = (message: unknown) => {
    const text = JSON.stringify(sent.write(message));
    return { length: text.length, message: received.read(JSON.parse(text)) as typeof first };
  };
  const first = { room: 'there', data: { list: [{ key: 'a', price: 900 }, 7, null], table: { codes: ['x', 'x'] } } };
  // The first message numbered its entries 0 to 3, "x" being 3; here only "b" is new and gets 4,
  // so the list travels as [["b" entry], 0, 1, 2].
  const grown = { ...first, data: { ...first.data, list: [{ key: 'b', price: 800 }, ...first.data.list] } };
  const before = pass(first);
  const after = pass(grown);
  expect(before.message).toEqual(first);
  expect(after.message).toEqual(grown);
  expect(after.message.data.list[1]).toBe(before.message.data.list[0]);
  expect(pass(grown).length).toBeLessThan(before.length);
  for (const plain of [undefined, null, 'text', 3]) expect(received.read(sent.write(plain))).toEqual(plain);
});
