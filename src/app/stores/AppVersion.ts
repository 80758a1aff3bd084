import { APP_BUILD_NUMBER, APP_VERSION } from '@/core/constants';
import { APIManager } from '@/core/network/APIManager';
import { ContentAPIRequest, contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';

class CheckVersionAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-versions`;
  override makeQuery() {
    return { 'pagination[limit]': 2, sort: 'id:DESC' };
  }
}

/** A published version of the app. */
export class AppVersion {
  readonly version: string;
  readonly buildNumber: string;
  /** "app" comes over the air, anything else from the app store. */
  readonly type: string;
  readonly note: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.version = fields.text('version');
    this.buildNumber = fields.text('build_number');
    this.type = fields.text('type');
    this.note = fields.text('note');
  }

  /** Any other version than this one's counts as an update, an older one too. */
  get isThisApp(): boolean {
    return this.version === APP_VERSION && this.buildNumber === APP_BUILD_NUMBER;
  }
}

export async function fetchNewestVersion(): Promise<AppVersion | undefined> {
  const [newest] = contentRecords(await APIManager.fetch(new CheckVersionAPIRequest()));
  return newest === undefined ? undefined : new AppVersion(newest);
}
