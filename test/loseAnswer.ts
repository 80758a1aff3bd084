import { vi } from 'vitest';

/** The next call whose address ends so is carried out, but its answer never arrives. */
export function loseAnswer(ending = ''): void {
  const send = globalThis.fetch;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...call) => {
    const reply = await send(...call);
    if (!String(call[0]).endsWith(ending)) return reply;
    spy.mockRestore();
    throw new TypeError('The connection was lost');
  });
}
