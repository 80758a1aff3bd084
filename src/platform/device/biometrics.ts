/*
 * Asks expo-local-authentication what check the phone offers and runs it. Each call goes through
 * `settle` with a fallback that means no: false, NONE, an empty list or no success.
 */
import * as Local from 'expo-local-authentication';
import { settle } from '../settle';

export type BiometricKind = 'fingerprint' | 'face' | 'iris';

/**
 * A kind that is missing here is dropped by the `flatMap` in `kinds`, so callers see only the
 * three names.
 */
const names: Record<number, BiometricKind> = {
  [Local.AuthenticationType.FINGERPRINT]: 'fingerprint',
  [Local.AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [Local.AuthenticationType.IRIS]: 'iris',
};

/** The phone's fingerprint or face check. */
export const biometrics = {
  hasHardware: () => settle(() => Local.hasHardwareAsync(), false, 3000),
  isEnrolled: () => settle(() => Local.isEnrolledAsync(), false, 3000),
  enrolledLevel: () => settle<number>(() => Local.getEnrolledLevelAsync(), Local.SecurityLevel.NONE, 3000),
  kinds: () =>
    settle<BiometricKind[]>(
      async () => (await Local.supportedAuthenticationTypesAsync()).flatMap((kind) => names[kind] ?? []),
      [],
      3000,
    ),
  /** The phone's own passcode does not count: the app has a pincode of its own. */
  ask: (promptMessage: string, cancelLabel: string) =>
    settle<{ success: boolean }>(
      () => Local.authenticateAsync({ promptMessage, cancelLabel, disableDeviceFallback: true }),
      { success: false },
    ),
};
