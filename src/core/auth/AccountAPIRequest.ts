import { CMSAPIRequest } from '../network/CMSAPIRequest';
import { HTTPMethod } from '../network/HTTPMethod';
import { ServiceURLs } from '../network/ServiceURLs';

/** The member's own account: only a token that is no longer good is refused here. */
export class AccountAPIRequest extends CMSAPIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.authen}/personal/profile/account/get`;
}
