/**
 * Provides an empty list of plans under `INSURANCE`.
 */
export const mockInsuranceSSRs: { INSURANCE: readonly { structure: unknown }[] } = { INSURANCE: [] };
