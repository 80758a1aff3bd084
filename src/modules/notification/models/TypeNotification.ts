import { Fields } from '@/core/network/Fields';

/** A kind of notification that can be switched off. */
export class TypeNotification {
  readonly key: string;
  /** Its name at the service. */
  readonly type: string;
  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.type = fields.text('type');
  }
}
