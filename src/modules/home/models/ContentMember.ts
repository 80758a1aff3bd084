import { Fields } from '@/core/network/Fields';
import { ImageContent, pictureFor } from './ImageContent';
import { readEntries } from './readEntries';
import { Section } from './Section';

/** A banner with one look and link for visitors ("inactive") and one for members ("active"). */
export class Member {
  readonly deeplinkInactive: string;
  readonly deeplinkActive: string;
  readonly imageInactive: readonly ImageContent[];
  readonly imageActive: readonly ImageContent[];
  /** Dates and times: the banner is for accounts that were created between them. */
  readonly registerAfter: string;
  readonly registerBefore: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.deeplinkInactive = fields.text('deeplink_inactive');
    this.deeplinkActive = fields.text('deeplink_active');
    this.imageInactive = readEntries(fields, 'image_inactive.data', ImageContent);
    this.imageActive = readEntries(fields, 'image_active.data', ImageContent);
    this.registerAfter = fields.text('register_after');
    this.registerBefore = fields.text('register_before');
  }

  imageInactiveLocale(locale: string): string {
    return pictureFor(locale, this.imageInactive);
  }
  imageActiveLocale(locale: string): string {
    return pictureFor(locale, this.imageActive);
  }
}

export class ContentMember extends Section<Member> {
  constructor(reply?: unknown) {
    super(reply, Member);
  }
}
