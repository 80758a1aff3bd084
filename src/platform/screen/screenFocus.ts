import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';
import { announce } from './announce';

/** A view as React Native hands it out. */
interface NativeView {
  readonly parentElement: { readonly children: Iterable<NativeView> } | null;
  readonly children: Iterable<NativeView>;
  readonly firstChild: { readonly nodeType: number } | null;
  readonly textContent: string;
  setNativeProps(props: { importantForAccessibility: 'auto' | 'no-hide-descendants' }): void;
}

const TEXT_NODE = 3;

/** The first text in a view, whole. */
function firstWords(view: NativeView): string {
  if (view.firstChild?.nodeType === TEXT_NODE) return view.textContent.trim();
  for (const child of view.children) {
    const words = firstWords(child);
    if (words) return words;
  }
  return '';
}

/** What keyboards and screen readers are on. A phone moves them to a new screen, and back, by itself. */
export const screenFocus = {
  /** This screen is in front now; none when the app ends. */
  follow(_screen: string | undefined): void {},
  /** The view covers those beside it: it has the focus to itself from now on. Gives the way to end that. */
  cover(view: unknown): () => void {
    // iOS knows it by `accessibilityViewIsModal`.
    const beside = Platform.OS === 'android' ? ((view as NativeView | null)?.parentElement?.children ?? []) : [];
    const beneath = [...beside].filter((each) => each !== view);
    for (const each of beneath) each.setNativeProps({ importantForAccessibility: 'no-hide-descendants' });
    return () => {
      for (const each of beneath) each.setNativeProps({ importantForAccessibility: 'auto' });
    };
  },
  /** A view that covers others has slid in: iOS's screen reader goes on there, Android's says its label or first words. */
  enter(view: unknown, label?: string): void {
    if (!view) return;
    if (Platform.OS === 'ios') {
      AccessibilityInfo.sendAccessibilityEvent(view as HostInstance, 'focus');
      return;
    }
    const words = label ?? firstWords(view as NativeView);
    if (words) announce(words);
  },
  /** A window has closed: what the screen had before has the focus again. */
  regain(): void {},
};
