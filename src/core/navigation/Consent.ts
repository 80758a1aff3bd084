/** The routes of the consent stack. Its first one shares its name with the root route that holds the stack. */
export const Consent = {
  ConsentMain: 'ConsentMain',
  ConsentSeting: 'ConsentSeting',
  TermAndPolicyDetail: 'TermAndPolicyDetail',
  ConsentDetail: 'ConsentDetail',
} as const;
