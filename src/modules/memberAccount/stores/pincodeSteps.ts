import { AuthManager } from '@/core/auth/AuthManager';
import type { Navigation } from '@/core/navigation/Navigation';
import { whileBusy } from '@/core/state/whileBusy';

/** How the message above the dots looks. */
export const TextPincodeTypeEnum = { normal: 'normal', error: 'error' } as const;
export type TextPincodeType = (typeof TextPincodeTypeEnum)[keyof typeof TextPincodeTypeEnum];

/** Which pincode a flow asks for: the one in use, the new one, or the new one once more. */
export type PincodeState = 'CURRENT' | 'NEW' | 'RENEW';
export type StepNavigation = Pick<Navigation, 'navigate' | 'push' | 'pop'>;
export interface PincodeStep {
  readonly message: string;
  readonly mode: TextPincodeType;
  /** Takes the six digits that were entered. */
  readonly onSubmit: (navigation: StepNavigation, code: string) => Promise<void> | void;
}

/** The number of misses that are forgiven; the next one starts anew. */
export const MISSES = 2;
export const modeAfter = (misses: number): TextPincodeType =>
  misses > 0 ? TextPincodeTypeEnum.error : TextPincodeTypeEnum.normal;

export const PINCODE_LENGTH = 6;

/** Takes what the keypad holds now. Six digits are handed in, and stay until they are judged. */
export function enterPincode(entry: { value: string }, value: string, submit: (code: string) => unknown): void {
  if (entry.value.length === PINCODE_LENGTH) return;
  entry.value = value;
  if (value.length === PINCODE_LENGTH) submit(value);
}

/** How long a wrong pincode stays in the dots (ms). */
const PAUSE = 100;

/** Whether the digits of an entry are the member's pincode. Wrong ones are soon taken away and counted. */
export async function authPincode(entry: { value: string; countFail: number }): Promise<boolean> {
  const { value } = entry;
  if (await whileBusy(() => AuthManager.checkPincode(value))) return true;
  setTimeout(() => {
    if (entry.value !== value) return; // the screen has closed
    entry.value = '';
    entry.countFail += 1;
  }, PAUSE);
  return false;
}
