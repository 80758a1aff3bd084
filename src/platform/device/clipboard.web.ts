/*
 * Writes text with the browser's own asynchronous clipboard interface.
 */
import { done } from '../settle';

export const clipboard = { copy: (text: string) => done(() => navigator.clipboard.writeText(text), 3000) };
