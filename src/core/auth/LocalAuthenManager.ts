/*
 * Wraps the platform's biometric calls for screens that offer or ask for them. `init` stores the
 * supported kinds, and `renderText` and `renderIcon` read that stored list synchronously. The
 * other methods ask the platform afresh and do not need `init`.
 */
import { type BiometricKind, biometrics } from '@/platform/device/biometrics';
import { t } from '../locale/Translations';

const kinds: Record<BiometricKind, { text: string; icon: 'fingerprint_32px' | 'faceID_32px' }> = {
  fingerprint: { text: 'member.enable.security.biometric.fingerprint', icon: 'fingerprint_32px' },
  iris: { text: 'member.enable.security.biometric.iris', icon: 'faceID_32px' },
  face: { text: 'member.enable.security.biometric.faceId', icon: 'faceID_32px' },
};

/** The phone's fingerprint or face check. */
class LocalAuthen {
  /**
   * Empty until `init` has resolved: until then the label is '' and the icon undefined, just as on
   * a phone without biometrics.
   */
  supportedAuthenticationTypes: readonly BiometricKind[] = [];

  async init(): Promise<void> {
    this.supportedAuthenticationTypes = await this.checkSupportedAuthenticationTypes();
  }

  hasHardware = () => biometrics.hasHardware();
  isEnrolled = () => biometrics.isEnrolled();
  getEnrolledLevel = () => biometrics.enrolledLevel();
  checkSupportedAuthenticationTypes = () => biometrics.kinds();

  /** Whether biometrics can be offered at all, and whether their switch must stay off. */
  async checkBiometric(): Promise<{ visible: boolean; disable: boolean }> {
    // Hardware without an enrolment gives { visible: true, disable: true }: the switch is shown
    // but stays off.
    const [hasHardware, isEnrolled] = await Promise.all([this.hasHardware(), this.isEnrolled()]);
    return { visible: hasHardware, disable: !isEnrolled };
  }

  useBiometric(): Promise<{ success: boolean }> {
    return biometrics.ask(t('alert.fingerprint.title'), t('alert.fingerprint.cancle'));
  }

  /**
   * Follows the order of the list: fingerprint and face give two translated names with a slash
   * between them.
   */
  renderText(): string {
    return this.supportedAuthenticationTypes.map((kind) => t(kinds[kind].text)).join('/');
  }

  /** The key of the first kind's picture in the 32-point set. */
  renderIcon() {
    const first = this.supportedAuthenticationTypes[0];
    return first && kinds[first].icon;
  }
}

export const LocalAuthenManager = new LocalAuthen();
