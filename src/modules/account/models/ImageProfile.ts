import { Fields } from '@/core/network/Fields';
import { type Id, readId } from './readId';

/** A picture that the service keeps for a person. */
export class ImageProfile {
  readonly id: Id | undefined;
  readonly url: string | undefined;
  readonly filename: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id', 'id');
    this.url = fields.optionalText('url');
    this.filename = fields.optionalText('filename');
  }
}
