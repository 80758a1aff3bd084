import type { ContactPhone } from '../../models/ContactPhone';
import type { Email } from '../../models/Email';

/** Where the code for a forgotten password can go. */
export interface Choice {
  readonly mobile?: ContactPhone;
  readonly email?: Email;
}

/** The one that the member chose. */
export type Destination =
  { readonly type: 'email'; readonly record: Email } | { readonly type: 'phone'; readonly record: ContactPhone };
