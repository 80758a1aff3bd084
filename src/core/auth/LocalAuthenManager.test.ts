/*
 * Checks how the biometric kinds a phone reports become a label and an icon, and how hardware and
 * enrolment become the state of a switch. The platform calls are mocked, so no real sensor is
 * involved.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type BiometricKind, biometrics } from '@/platform/device/biometrics';
import { Translations } from '../locale/Translations';
import { LocalAuthenManager } from './LocalAuthenManager';

beforeEach(() => {
  // Each text is the last part of its own key, so an expected label shows which keys were looked
  // up.
  const text = (kind: string) => [`member.enable.security.biometric.${kind}`, kind];
  const resources = Object.fromEntries(['fingerprint', 'iris', 'faceId'].map(text));
  Translations.addResource({ lng: 'en', ns: 'translation', resources });
});

// The icon follows the first kind alone, while the label joins them all.
test.each<[BiometricKind[], string, string | undefined]>([
  [[], '', undefined],
  [['fingerprint', 'face'], 'fingerprint/faceId', 'fingerprint_32px'],
  [['iris'], 'iris', 'faceID_32px'],
])('a phone that knows %j reads "%s"', async (kinds, text, icon) => {
  vi.spyOn(biometrics, 'kinds').mockResolvedValue(kinds);
  await LocalAuthenManager.init();
  expect([LocalAuthenManager.renderText(), LocalAuthenManager.renderIcon()]).toEqual([text, icon]);
});

test('biometrics without an enrolled finger are shown, but cannot be switched on', async () => {
  vi.spyOn(biometrics, 'hasHardware').mockResolvedValue(true);
  vi.spyOn(biometrics, 'isEnrolled').mockResolvedValue(false);
  expect(await LocalAuthenManager.checkBiometric()).toEqual({ visible: true, disable: true });
});
