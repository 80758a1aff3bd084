import { AccessibilityInfo, type HostInstance } from 'react-native';

/**
 * Brings keyboards and screen readers to what a press has made appear elsewhere on the screen, which others point at by
 * themselves. `find` gives its view once that is drawn.
 */
export function followPress(_press: unknown, find: () => unknown): void {
  setTimeout(() => {
    const view = find() as HostInstance | null;
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  });
}
