/** A list on its way: what was sent before goes as its number, what is new in a list of its own. */
interface Packed {
  readonly packed: readonly (number | readonly [entry: unknown])[];
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const mapValues = (record: Record<string, unknown>, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

/** Messages that repeat the entries of their lists, written so that each entry is sent once. */
export class Sent {
  private readonly numbers = new Map<string, number>();

  write(message: unknown): unknown {
    if (Array.isArray(message)) return { packed: message.map((entry) => this.writeEntry(entry)) } satisfies Packed;
    return isRecord(message) ? mapValues(message, (value) => this.write(value)) : message;
  }

  private writeEntry(entry: unknown): number | [unknown] {
    const text = JSON.stringify(entry);
    const number = this.numbers.get(text);
    if (number !== undefined) return number;
    this.numbers.set(text, this.numbers.size);
    return [entry];
  }
}

/** The same messages at the other end. An entry that is repeated is the same object again. */
export class Received {
  private readonly entries: unknown[] = [];

  read(message: unknown): unknown {
    if (!isRecord(message)) return message;
    const { packed } = message as Partial<Packed>;
    return packed ? packed.map((entry) => this.readEntry(entry)) : mapValues(message, (value) => this.read(value));
  }

  private readEntry(entry: number | readonly [unknown]): unknown {
    if (typeof entry === 'number') return this.entries[entry];
    this.entries.push(entry[0]);
    return entry[0];
  }
}
