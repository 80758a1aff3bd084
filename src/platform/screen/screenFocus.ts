import { Platform } from 'react-native';

/** A view as React Native hands it out. */
interface NativeView {
  readonly parentElement: { readonly children: Iterable<NativeView> } | null;
  setNativeProps(props: { importantForAccessibility: 'auto' | 'no-hide-descendants' }): void;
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
  /** A window has closed: what the screen had before has the focus again. */
  regain(): void {},
};
