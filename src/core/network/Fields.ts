/** What a service knows something by. It goes back as it came: "7" is not 7 to every service. */
export type Id = string | number;

const own = (record: unknown, name: string): unknown =>
  typeof record === 'object' && record !== null && Object.hasOwn(record, name)
    ? (record as Record<string, unknown>)[name]
    : undefined;

/**
 * Reads a service's reply, of which nothing is certain. A path names nested fields ("icon.data.attributes.url"); a
 * missing value, or one of another kind, gives the default and never throws.
 */
export class Fields {
  constructor(private readonly reply: unknown) {}

  value(path: string): unknown {
    // Most fields lie on top, and a search reads them by the hundred thousand.
    if (!path.includes('.')) return own(this.reply, path) ?? undefined;
    let found = this.reply;
    for (const name of path.split('.')) found = own(found, name);
    return found ?? undefined;
  }

  /** Services give ids and codes now as texts, now as numbers: both read as text. */
  text(path: string, otherwise = ''): string {
    return this.optionalText(path) ?? otherwise;
  }
  optionalText(path: string): string | undefined {
    const value = this.value(path);
    if (typeof value === 'string') return value;
    return typeof value === 'number' && Number.isFinite(value) ? String(value) : undefined;
  }

  /** None when it is missing or empty; 0 is one. */
  id(path: string): Id | undefined {
    const value = this.value(path);
    return this.optionalText(path) ? (value as Id) : undefined;
  }

  /** A number, also when written as a text ("1290.50"). */
  number(path: string, otherwise = 0): number {
    return this.optionalNumber(path) ?? otherwise;
  }
  optionalNumber(path: string): number | undefined {
    const value = this.value(path);
    const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
    return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
  }

  flag(path: string, otherwise = false): boolean {
    const value = this.value(path);
    return typeof value === 'boolean' ? value : otherwise;
  }

  list(path: string): readonly unknown[] {
    const value = this.value(path);
    return Array.isArray(value) ? value : [];
  }

  /** A list of texts, without what is none. */
  texts(path: string): readonly string[] {
    return this.list(path).filter((entry) => typeof entry === 'string');
  }

  /** A list of nested records. */
  records(path: string): readonly Fields[] {
    return this.list(path).map((entry) => new Fields(entry));
  }

  /** A nested record; what it lacks reads as missing. */
  record(path: string): Fields {
    return new Fields(this.value(path));
  }

  has(path: string): boolean {
    return this.value(path) !== undefined;
  }
}
