/*
 * Adds a content type to the member service's common headers; the flag given at construction picks
 * form data or JSON.
 */
import { BasicCMSAPIRequest } from './BasicCMSAPIRequest';

/** Base of the member service's calls. */
export abstract class CMSAPIRequest extends BasicCMSAPIRequest {
  constructor(private readonly useFormData = false) {
    super();
  }
  override makeHeader(): Record<string, string> {
    return {
      ...super.makeHeader(),
      'Content-Type': this.useFormData ? 'multipart/form-data;' : 'application/json',
    };
  }
}
