import { vi } from 'vitest';

/** The next calls whose address ends so are carried out, but their answers never arrive. */
export function loseAnswer(ending = '', calls = 1): void {
  let left = calls;
  const send = globalThis.fetch;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...call) => {
    const reply = await send(...call);
    if (!String(call[0]).endsWith(ending)) return reply;
    if (--left === 0) spy.mockRestore();
    throw new TypeError('The connection was lost');
  });
}
