import { LocaleManager } from '@/core/locale/LocaleManager';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { TranslatedTableAPIRequest } from '@/core/network/TranslatedTableAPIRequest';

/** `data` holds a list for `Relationship`: flat records, without "attributes". */
export class GetRelationshipAPIRequest extends TranslatedTableAPIRequest {
  readonly url = `${ServiceURLs.insurance}/masterdata/relationship`;
  constructor() {
    super(LocaleManager.locale);
  }
}
