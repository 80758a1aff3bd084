import { Fields } from '@/core/network/Fields';

export type PreferenceChoice = {
  readonly key: string;
  readonly text: string;
  readonly isTranslateInCMS: true;
  readonly value: string;
  /** What is sent when it is chosen. */
  readonly keyRef: string;
};

/** A special request that a booked room takes. */
export class ModelBookingPreferences {
  readonly key: string;
  /** "choice" or "text". */
  readonly type: string;
  readonly choice: readonly PreferenceChoice[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.type = fields.text('type');
    this.choice = fields.list('choice').map((entry) => {
      const choice = new Fields(entry);
      return {
        key: choice.text('key'),
        text: choice.text('text'),
        isTranslateInCMS: true,
        value: choice.text('value'),
        keyRef: choice.text('keyRef'),
      };
    });
  }
}
