import type { BiometricKind } from './biometrics';

/** A browser has no check of the app's own. */
export const biometrics = {
  hasHardware: async () => false,
  isEnrolled: async () => false,
  enrolledLevel: async () => 0,
  kinds: async (): Promise<BiometricKind[]> => [],
  ask: async (_promptMessage: string, _cancelLabel: string) => ({ success: false }),
};
