/*
 * Describes the calls that check, add, change and remove a pincode, and reads the token from their
 * answers. `AuthManager` sends them: checking, adding and changing count as proved when
 * `PincodeResponse` finds a token, while removal goes by the reply's success flag.
 */
import { CMSAPIRequest } from '../network/CMSAPIRequest';
import { Fields } from '../network/Fields';
import { HTTPMethod } from '../network/HTTPMethod';
import { ServiceURLs } from '../network/ServiceURLs';

abstract class PincodeAPIRequest extends CMSAPIRequest {
  readonly method = HTTPMethod.POST;
}

export class AuthPincodeAPIRequest extends PincodeAPIRequest {
  readonly url = `${ServiceURLs.authen}/auth/pincode`;
  constructor(private readonly pincode: string) {
    super();
  }
  override makeBody() {
    return { pincode: this.pincode };
  }
}

export class CreatePincodeAPIRequest extends PincodeAPIRequest {
  readonly url = `${ServiceURLs.authen}/account/pincode/add`;
  constructor(private readonly pincode: string) {
    super();
  }
  override makeBody() {
    return { pincode: this.pincode };
  }
}

export class ChangePincodeAPIRequest extends PincodeAPIRequest {
  readonly url = `${ServiceURLs.authen}/account/pincode/change`;
  constructor(
    private readonly oldPincode: string,
    private readonly newPincode: string,
  ) {
    super();
  }
  /**
   * The service's field names are in snake case, unlike the properties here.
   */
  override makeBody() {
    return { old_pincode: this.oldPincode, new_pincode: this.newPincode };
  }
}

export class DeletePincodeAPIRequest extends PincodeAPIRequest {
  readonly url = `${ServiceURLs.authen}/account/pincode/remove`;
  constructor(private readonly pincode: string) {
    super();
  }
  override makeBody() {
    return { pincode: this.pincode };
  }
}

export class PincodeResponse {
  readonly pincodeToken: string | undefined;
  /**
   * `data` is left out when the request failed, and the token then has to come out undefined,
   * which `AuthManager` takes as not proved.
   */
  constructor(data?: unknown) {
    this.pincodeToken = new Fields(data).optionalText('pincode_token');
  }
}
