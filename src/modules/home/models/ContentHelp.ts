import { Fields } from '@/core/network/Fields';
import { SectionWithIcon } from './Section';

export class Help {
  readonly title: string;
  readonly subTitle: string;
  /** The address of a vector picture. */
  readonly icon: string;
  readonly deeplink: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.title = fields.text('title');
    this.subTitle = fields.text('sub_title');
    this.icon = fields.text('icon.data.attributes.url');
    this.deeplink = fields.text('deeplink');
  }
}

export class ContentHelp extends SectionWithIcon<Help> {
  /** A label's key or the text itself, like the title. */
  readonly subTitle: string;

  constructor(reply?: unknown) {
    super(reply, Help);
    this.subTitle = new Fields(reply).text('attributes.sub_title');
  }
}
