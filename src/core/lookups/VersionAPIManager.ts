import { APIManager } from '../network/APIManager';
import { Fields } from '../network/Fields';
import { PlainAPIRequest } from '../network/PlainAPIRequest';
import { ServiceURLs } from '../network/ServiceURLs';

class GetVersionAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.authen}/api/version`;
}

/** Which version of the member service answers, for the developers' line of the account screen. */
class ServiceVersion {
  version?: string;
  /** ISO 8601. */
  deploy_date?: string;

  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new GetVersionAPIRequest());
    const version = new Fields(reply.data).record('data');
    this.version = version.optionalText('version');
    this.deploy_date = version.optionalText('deploy_date');
    return 'success';
  }
}

export const VersionAPIManager = new ServiceVersion();
