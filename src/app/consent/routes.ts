import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** The parameters of the consent stack's routes. */
export type ConsentParams = {
  ConsentMain: undefined;
  /** `isInitial`: opened from the gate, so that accepting leaves it. */
  ConsentSeting: { isInitial?: boolean } | undefined;
  TermAndPolicyDetail: { type: string };
  ConsentDetail: { type: string };
};

export type ConsentScreenProps<Route extends keyof ConsentParams> = NativeStackScreenProps<ConsentParams, Route>;
