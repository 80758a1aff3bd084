import { Platform } from 'react-native';
import { latinDigits } from './latinDigits';
import type { TextInputHandle } from './TextInput';

/**
 * Keeps the caret of a field that puts its text into a form at every change: in a browser that throws it to the end.
 * Call this when the text changes, and the caret stays behind the digit that it is behind.
 */
export function keepCaret(field: TextInputHandle | null): void {
  if (Platform.OS !== 'web' || !field) return;
  const input = field as unknown as HTMLInputElement;
  const caret = input.selectionStart ?? input.value.length;
  if (caret === input.value.length) return;
  const digits = latinDigits(input.value.slice(0, caret)).replace(/\D/g, '').length;
  queueMicrotask(() => {
    const upToDigit = new RegExp(`^(?:\\D*\\d){${digits}}`).exec(input.value);
    const place = upToDigit?.[0].length ?? input.value.length;
    input.setSelectionRange(place, place);
  });
}
