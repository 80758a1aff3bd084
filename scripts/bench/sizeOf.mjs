import { gzipSync } from 'node:zlib';

/** The size of files as they travel, in kB. */
export async function sizeOf(addresses) {
  const bodies = await Promise.all(addresses.map(async (address) => (await fetch(address)).arrayBuffer()));
  return bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1000;
}
