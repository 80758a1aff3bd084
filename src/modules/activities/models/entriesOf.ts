/** The entries of a reply that is a list itself; anything else has none. */
export const entriesOf = (reply: unknown): readonly unknown[] => (Array.isArray(reply) ? reply : []);
