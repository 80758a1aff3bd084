import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say a text: at once, or after what it is saying. */
export function announce(text: string, inTurn = false): void {
  if (inTurn) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  else AccessibilityInfo.announceForAccessibility(text);
}
