/** Nothing for a text that is no address. Not every browser has `URL.parse`. */
export function readUrl(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
