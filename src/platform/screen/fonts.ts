/*
 * Loads fonts through `expo-font`, and fails after 30 seconds without an answer.
 */
import * as Font from 'expo-font';
import { answer } from '../settle';

export const loadFonts = (faces: Record<string, Font.FontSource>): Promise<void> =>
  answer(() => Font.loadAsync(faces), 30_000);
