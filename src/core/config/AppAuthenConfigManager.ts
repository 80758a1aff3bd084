/*
 * Loads the sign-in table of the content service, icons included, into a `MenuTable`, so that a
 * key without a row reads as hidden.
 */
import { ContentAPIRequest, WHOLE_TABLE } from '../network/ContentAPIRequest';
import { ServiceURLs } from '../network/ServiceURLs';
import { MenuTable } from './MenuTable';

class AppAuthenAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-authens`;
  override makeQuery() {
    return { populate: 'icon,icon_in_active', ...WHOLE_TABLE };
  }
}

/** The ways to sign in. */
export const AppAuthenConfigManager = new MenuTable(AppAuthenAPIRequest);
