import { ContentAPIRequest } from '../network/ContentAPIRequest';
import { ContentTable } from '../network/ContentTable';
import { Fields } from '../network/Fields';
import { ServiceURLs } from '../network/ServiceURLs';
import { session } from '../session';

class ConfigurationAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-configurations`;
}

class Configuration {
  readonly key: string;
  readonly value: string;
  readonly note: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    this.value = fields.text('value');
    this.note = fields.text('note');
  }
}

/** The values that are tuned without a new build. Every reader has its own default for a missing key. */
class RemoteConfiguration extends ContentTable<Configuration> {
  override async fetch() {
    const result = await super.fetch();
    session.businessUnitId = this.get('bu.id');
    session.appId = this.get('app.id');
    return result;
  }

  get(key: string): string | undefined {
    return this.find(key)?.value;
  }
  /** A whole number; none when the key is missing or holds no number. */
  getNumber(key: string): number | undefined {
    const number = Number.parseInt(this.get(key) ?? '', 10);
    return Number.isNaN(number) ? undefined : number;
  }
  /** Days from today. None when they lead to no date before the year 10000: a time in milliseconds, say. */
  getDays(key: string): number | undefined {
    const days = this.getNumber(key);
    const year = new Date(Date.now() + (days ?? 0) * 86_400_000).getFullYear();
    return year < 10_000 ? days : undefined;
  }
}

export const ConfigurationManager = new RemoteConfiguration(ConfigurationAPIRequest, Configuration);
