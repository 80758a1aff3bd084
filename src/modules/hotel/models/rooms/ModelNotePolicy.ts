import { Fields } from '@/core/network/Fields';

/** A note of a rate or of a booked room. */
export class ModelNotePolicy {
  readonly title: string;
  readonly description: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.title = fields.text('title');
    this.description = fields.text('description');
  }
}

/** Services send a single text, or a list of notes. */
export function readNotes(note: unknown): readonly ModelNotePolicy[] {
  if (Array.isArray(note)) return note.map((entry) => new ModelNotePolicy(entry));
  return typeof note === 'string' && note ? [new ModelNotePolicy({ description: note })] : [];
}
