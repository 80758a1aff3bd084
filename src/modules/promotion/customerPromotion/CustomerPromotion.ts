import { Fields } from '@/core/network/Fields';

/** A promotion as the content service describes it; its `code` is the one that members enter. */
export class CustomerPromotion {
  readonly key: string;
  readonly code: string;
  /** Only for signed-in members. */
  readonly login: boolean;
  readonly deeplink: string;
  /** Keys of the texts on its pages, by place. */
  readonly data: ReadonlyMap<string, string>;
  readonly banner: string;
  readonly cover: string;
  readonly popup: string;
  readonly popupDeeplink: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    this.code = fields.text('code');
    this.login = fields.flag('login');
    this.deeplink = fields.text('deepLink');
    this.data = new Map(Object.entries(fields.value('data') ?? {}).filter(([, text]) => typeof text === 'string'));
    this.banner = fields.text('banner.data.attributes.url');
    this.cover = fields.text('cover.data.attributes.url');
    this.popup = fields.text('popup.data.attributes.url');
    this.popupDeeplink = fields.text('popupDeepLink');
  }
}
