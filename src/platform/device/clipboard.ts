/*
 * Puts text on the phone's clipboard through expo-clipboard.
 */
import * as Clipboard from 'expo-clipboard';
import { done } from '../settle';

export const clipboard = { copy: (text: string) => done(() => Clipboard.setStringAsync(text), 3000) };
