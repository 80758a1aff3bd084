import { Fields } from '@/core/network/Fields';

export class ModelImage {
  readonly imageUrl: string;

  /** Reads an address, or a record's field of that name. */
  constructor(reply?: unknown, field?: string) {
    this.imageUrl = field ? new Fields(reply).text(field) : typeof reply === 'string' ? reply : '';
  }
}
