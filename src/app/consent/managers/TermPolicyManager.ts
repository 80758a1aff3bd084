/*
 * Keeps the published policies and the answers to them in one shared instance. Loading, reading
 * and storing come from AnsweredList; what is decided here is when the policies count as accepted.
 */
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { TranslatedTableAPIRequest } from '@/core/network/TranslatedTableAPIRequest';
import { type Answer, AnsweredList, PublishedText } from './AnsweredList';

class GetAppPolicyAPIRequest extends TranslatedTableAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-policies`;
}

/** A term or policy, which the traveller accepts as it is. */
export class Policy extends PublishedText {}

class TermPolicies extends AnsweredList<Policy> {
  get policy(): readonly Policy[] {
    return this.entries;
  }
  get policyAccept(): ReadonlyMap<string, string | undefined> {
    return this.answers;
  }

  policyByType(type: string): boolean {
    return this.isYes(type);
  }
  /** Fails when the phone cannot keep an answer. */
  setPolicy(answers: readonly Answer[]): Promise<void> {
    return this.keep(answers);
  }
  clearPolicy(): Promise<void> {
    return this.forget();
  }

  /**
   * Any stored text that is not empty counts, so '1' passes and '' does not. With an empty list,
   * as after a failed first load, the result is true.
   */
  get acceptedPolicy(): boolean {
    return this.entries.every(({ type }) => this.answers.get(type));
  }
}

export const TermPolicyManager = new TermPolicies(GetAppPolicyAPIRequest, Policy);
