/** A code or a surname that a caller typed, as it is compared. */
export const capitals = (text: unknown): string =>
  String(text ?? '')
    .trim()
    .toUpperCase();
