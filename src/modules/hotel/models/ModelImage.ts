import { Fields } from '@/core/network/Fields';

export class ModelImage {
  readonly imageUrl: string;

  /** From an address, or from a record and the name of the field that holds it. */
  constructor(reply?: unknown, field?: string) {
    this.imageUrl = field ? new Fields(reply).text(field) : typeof reply === 'string' ? reply : '';
  }
}
