import { vi } from 'vitest';

/** Calls whose address contains `path` are answered with status 200 and `body`, and reach no service. Gives the end of it. */
export function wrongBody(path: string, body: unknown = {}): () => void {
  const ask = globalThis.fetch;
  vi.stubGlobal('fetch', (...call: Parameters<typeof fetch>) =>
    String(call[0]).includes(path) ? Promise.resolve(new Response(JSON.stringify(body))) : ask(...call),
  );
  return () => void vi.stubGlobal('fetch', ask);
}
