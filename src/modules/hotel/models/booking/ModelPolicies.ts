/*
 * Gathers the policies and the notes of a hotel into groups of one shape, so that a view can show
 * them in one loop. Policies become plain text and notes become HTML, told apart by `type`.
 */
import { t } from '@/core/locale/Translations';
import type { Fields } from '@/core/network/Fields';
import { readList } from '../content/readList';

export interface PolicyGroup {
  readonly key: string;
  readonly headingText: string;
  readonly description: readonly { readonly content: string; readonly type: 'Text' | 'html' }[];
}

/** The rules of a booked hotel. Its notes make the last group. */
export class ModelPolicies {
  readonly policies: readonly PolicyGroup[];
  readonly isVisible: boolean;

  constructor(hotel: Fields) {
    const rules = readList<PolicyGroup>(hotel, 'policy', (rule) => ({
      key: rule.text('key'),
      headingText: rule.text('title'),
      description: [{ content: rule.text('text'), type: 'Text' }],
    }));
    const description = readList(hotel, 'notes', (note) => ({ content: note.text('text'), type: 'html' as const }));
    // A list of one heading or none, so that a hotel without notes gets no empty group. The
    // heading is translated here, once, and doubles as the group's key.
    const others = description.length > 0 ? [t('hotel.policies.type.others')] : [];
    this.policies = [...rules, ...others.map((key) => ({ key, headingText: key, description }))];
    this.isVisible = this.policies.length > 0;
  }
}
