import { Platform } from 'react-native';

/** Tells a screen reader whether a button is the chosen one. On the web a button cannot be "selected", only "pressed". */
export const chosenState = (isChosen: boolean | undefined) =>
  Platform.OS === 'web' ? { 'aria-pressed': isChosen } : { 'aria-selected': isChosen };
