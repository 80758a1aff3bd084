/** "Krabi, Thailand", but "Singapore" once. */
export const placeLine = ({ destination, country }: { destination: string; country: string }): string =>
  [...new Set([destination, country])].filter(Boolean).join(', ');
