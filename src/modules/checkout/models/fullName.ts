/** The parts of a name that there are, joined by blanks. */
export const fullName = (...parts: readonly string[]): string => parts.filter(Boolean).join(' ');
