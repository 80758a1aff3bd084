/** A number from 0 up to 1 that belongs to the text: the same text always gives the same one. */
export function chance(text: string): number {
  let hash = 2166136261;
  for (let n = 0; n < text.length; n++) hash = Math.imul(hash ^ text.charCodeAt(n), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return ((hash ^ (hash >>> 15)) >>> 0) / 4294967296;
}

export function pick<T>(items: readonly T[], text: string): T {
  const item = items[Math.floor(chance(text) * items.length)];
  if (item === undefined) throw new Error('Nothing to pick from');
  return item;
}
