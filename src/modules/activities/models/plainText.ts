/** A line of the service's short markup as words alone. */
export const plainText = (markup: string): string =>
  markup
    .replace(/<br\s*\/?>/gi, ' ')
    .replace(/<[^>]*>|• /g, '')
    .trim();
