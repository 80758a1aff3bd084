import { ContentAPIRequest, WHOLE_TABLE } from '../network/ContentAPIRequest';
import { ContentTable } from '../network/ContentTable';
import { ServiceURLs } from '../network/ServiceURLs';
import { MenuConfig } from './MenuConfig';

export class AppAuthenAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-authens`;
  override makeQuery() {
    return { populate: 'icon,icon_in_active', ...WHOLE_TABLE };
  }
}

/** The switch of one way to sign in. */
export class AuthenConfig extends MenuConfig {}

class AppAuthenConfig extends ContentTable<AuthenConfig> {
  get(key: string): AuthenConfig {
    return this.find(key) ?? new AuthenConfig();
  }
}

export const AppAuthenConfigManager = new AppAuthenConfig(AppAuthenAPIRequest, AuthenConfig);
