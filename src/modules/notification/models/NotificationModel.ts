import { Fields } from '@/core/network/Fields';

/** An entry of the inbox. */
export class NotificationModel {
  readonly id: string;
  readonly title: string;
  readonly message: string;
  /** Markup. */
  readonly content: string;
  readonly createdAt: string;
  readonly publishTime: string;
  /** A link of the web or of the app; empty without one. */
  readonly link: string;
  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.title = fields.text('title');
    this.message = fields.text('message');
    this.content = fields.text('content');
    this.createdAt = fields.text('createdAt');
    this.publishTime = fields.text('publishTime');
    this.link = fields.text('link');
  }
}
