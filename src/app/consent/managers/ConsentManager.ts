import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { TranslatedTableAPIRequest } from '@/core/network/TranslatedTableAPIRequest';
import { type Answer, AnsweredList, PublishedText } from './AnsweredList';

class GetAppConsentAPIRequest extends TranslatedTableAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-consents`;
}

/** One use of the traveller's data, to allow or to decline. Its type is one of `ConsentTypeEnum`. */
export class Consent extends PublishedText {
  /** It cannot be declined. */
  readonly forceEnable: boolean;
  readonly subTitle: string;

  constructor(attributes?: unknown) {
    super(attributes);
    const fields = new Fields(attributes);
    this.forceEnable = fields.flag('force_enable');
    this.subTitle = fields.text('sub_title');
  }
}

class Consents extends AnsweredList<Consent> {
  get consent(): readonly Consent[] {
    return this.entries;
  }
  get consentAccept(): ReadonlyMap<string, string | undefined> {
    return this.answers;
  }

  consentByType(type: string): boolean {
    return this.isYes(type);
  }
  /** Whether any answer of that type is stored. */
  acceptConsentByType(type: string): boolean {
    return Boolean(this.answers.get(type));
  }
  /** Fails when the phone cannot keep an answer. */
  setConsent(answers: readonly Answer[]): Promise<void> {
    return this.keep(answers);
  }
  clearConsent(): Promise<void> {
    return this.forget();
  }

  /** Whether every consent is answered, be it with yes or with no. */
  get acceptedConsent(): boolean {
    return this.entries.every(({ type }) => ['true', 'false'].includes(this.answers.get(type) ?? ''));
  }
}

export const ConsentManager = new Consents(GetAppConsentAPIRequest, Consent);
